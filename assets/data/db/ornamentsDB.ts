import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** An ornament; its item is 12000 + id. */
export interface OrnamentsRow {
  id: number
  name: string
  quality: number
  score: number
  /** Values in hundredths of a percent. */
  attribute: Attr[]
  skillQuantity: number
  resetConsume: Pair[]
  synthesisResult: number
  synthesisProbability: number[]
  synthesisConsume: Pair[]
}

export const links: Links<OrnamentsRow> = { resetConsume: 'pairs', synthesisConsume: 'pairs' }

export const rows: Rows<OrnamentsRow> = {
  301: {
    id: 301, name: '青玉玦', quality: 3, score: 300, attribute: [['hpPer', '200'], ['atkPer', '200']], skillQuantity: 1, resetConsume: [[79, '10']],
    synthesisResult: 401, synthesisProbability: [2000, 5000, 10000], synthesisConsume: [[3, '2000'], [3, '4000'], [3, '8000']],
  },
  401: {
    id: 401, name: '赤玉玦', quality: 4, score: 400, attribute: [['hpPer', '400'], ['atkPer', '400']], skillQuantity: 1, resetConsume: [[79, '20']],
    synthesisResult: 501, synthesisProbability: [2000, 5000, 10000], synthesisConsume: [[3, '2000'], [3, '4000'], [3, '8000']],
  },
  501: {
    id: 501, name: '紫玉玦', quality: 5, score: 500, attribute: [['hpPer', '600'], ['atkPer', '600']], skillQuantity: 2, resetConsume: [[79, '30']],
    synthesisResult: 0, synthesisProbability: [], synthesisConsume: [],
  },
}
