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
  /** By the number of ornaments, from one on: the chance in ten-thousandths, and the coins. */
  synthesisProbability: number[]
  synthesisConsume: number[]
}

export const links: Links<OrnamentsRow> = { resetConsume: 'pairs' }

export const rows: Rows<OrnamentsRow> = {
  301: {
    id: 301, name: '青玉玦', quality: 3, score: 300, attribute: [['hpPer', '200'], ['atkPer', '200']], skillQuantity: 1, resetConsume: [[79, '10']],
    synthesisResult: 401, synthesisProbability: [0, 4000, 6000, 8000, 10000], synthesisConsume: [0, 2000, 3000, 4000, 5000],
  },
  401: {
    id: 401, name: '赤玉玦', quality: 4, score: 400, attribute: [['hpPer', '400'], ['atkPer', '400']], skillQuantity: 1, resetConsume: [[79, '20']],
    synthesisResult: 501, synthesisProbability: [0, 4000, 6000, 8000, 10000], synthesisConsume: [0, 2000, 3000, 4000, 5000],
  },
  501: {
    id: 501, name: '紫玉玦', quality: 5, score: 500, attribute: [['hpPer', '600'], ['atkPer', '600']], skillQuantity: 2, resetConsume: [[79, '30']],
    synthesisResult: 0, synthesisProbability: [], synthesisConsume: [],
  },
}
