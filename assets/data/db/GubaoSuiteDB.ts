import type { Attr, Rows } from '#model/db.ts'

/** Treasures that strengthen one another. */
export interface GubaoSuiteRow {
  id: number
  suitename: string
  /** Its treasures. */
  number: number[]
  /** Sum of stars that each of the three steps needs. */
  suiteLevel: number[]
  suiteAttribute1: Attr[]
  suiteAttribute2: Attr[]
  suiteAttribute3: Attr[]
}

export const rows: Rows<GubaoSuiteRow> = {
  1: {
    id: 1, suitename: '三皇遗泽', number: [101, 102, 103], suiteLevel: [3, 8, 15], suiteAttribute1: [['hpPer', '200']],
    suiteAttribute2: [['atkPer', '300']], suiteAttribute3: [['damagePer', '400']],
  },
}
