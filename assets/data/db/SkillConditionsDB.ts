import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** When a line of a skill runs. Kind 1 is the cast itself, every other kind an event of the fight. */
export interface SkillConditionsRow {
  triggerConID: number
  /** A `PassiveKind`, whose entry also says what `par` holds. */
  triggerConType: number
  par: Num[]
}

export const rows: Rows<SkillConditionsRow> = {
  1: { triggerConID: 1, triggerConType: 1, par: [] },
  2: { triggerConID: 2, triggerConType: 30, par: [] },
  3: { triggerConID: 3, triggerConType: 54, par: [1] },
  4: { triggerConID: 4, triggerConType: 7, par: [2, 3000] },
  5: { triggerConID: 5, triggerConType: 44, par: [8000] },
  6: { triggerConID: 6, triggerConType: 3, par: [10] },
  7: { triggerConID: 7, triggerConType: 91, par: [1] },
  8: { triggerConID: 8, triggerConType: 16, par: [1] },
  9: { triggerConID: 9, triggerConType: 17, par: [3] },
}
