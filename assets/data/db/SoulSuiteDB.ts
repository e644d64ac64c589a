import type { Attr, Rows } from '#model/db.ts'

/** Souls that work together. */
export interface SoulSuiteRow {
  id: number
  suitename: string
  /** 1 gives an attribute, 2 a skill. */
  type: number
  icon: string
  /** Slots that it takes. */
  number: number[]
  desc: string
  /** By quality, from 1 on. */
  suiteAttribute: Attr[]
  suiteSkill: number[]
}

export const rows: Rows<SoulSuiteRow> = {
  1: {
    id: 1, suitename: '厚土', type: 1, icon: 'soul_houtu', number: [1, 2, 3, 4], desc: '生命提高{}',
    suiteAttribute: [['hpPer', '200'], ['hpPer', '400'], ['hpPer', '600'], ['hpPer', '800'], ['hpPer', '1000'], ['hpPer', '1200']], suiteSkill: [],
  },
  2: {
    id: 2, suitename: '焚天', type: 2, icon: 'soul_fentian', number: [5, 6], desc: '暴击率提高{}', suiteAttribute: [],
    suiteSkill: [0, 0, 0, 76041, 76051, 76061],
  },
}
