import type { Attr, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { skillRows } from '../treasures/rows.ts'

/** A level of an ancient treasure's skill. */
export interface GubaoSkillRow {
  id: number
  name: string
  describe: string
  /** With a place for what the next star adds. */
  describe2: string
  /** The goal by which it counts, once for each `conditionParameter` of it; 0 always. */
  conditionType: number
  conditionParameter: Num[]
  effectFrequency: number
  attributeParameter: Attr[]
  /** One of `TreasureSkillType`. */
  skillType: number
  /** Kind and value. */
  skillParameter: Num[]
}

export const rows: Rows<GubaoSkillRow> = skillRows
