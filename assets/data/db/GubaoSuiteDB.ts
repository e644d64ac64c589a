import type { Attr, Rows } from '#model/db.ts'

/** Treasures that strengthen one another. */
export interface GubaoSuiteRow {
  id: number
  suitename: string
  /** Its treasures. */
  number: number[]
  /** Sum of stars that each of the three steps needs. */
  suiteLevel: number[]
  /** What each step gives, from 1 on. */
  [step: `suiteAttribute${number}`]: Attr[]
}

export const rows: Rows<GubaoSuiteRow> = {
  1: {
    id: 1, suitename: '三皇遗泽', number: [101, 102, 103], suiteLevel: [3, 8, 15], suiteAttribute1: [['hpPer', '200']],
    suiteAttribute2: [['atkPer', '300']], suiteAttribute3: [['damagePer', '400']],
  },
}
