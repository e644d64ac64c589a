import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { skillTables } from '../skills/index.ts'

/** When a line of a skill runs. Kind 1 is the cast itself, every other kind an event of the fight. */
export interface SkillConditionsRow {
  triggerConID: number
  /** A `PassiveKind`, whose entry also says what `par` holds. */
  triggerConType: number
  par: Num[]
}

export const rows: Rows<SkillConditionsRow> = skillTables.conditions
