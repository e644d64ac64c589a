import type { Rows } from '#model/db.ts'
import { terms } from '../skills/terms.ts'

/** A term that skill texts link to by its key in braces. */
export interface SkillGeneralAffixRow {
  id: string
  name: string
  icon: string
  description: string
}

export const rows: Rows<SkillGeneralAffixRow> = Object.fromEntries(
  Object.entries(terms).map(([id, [name, description]]) => [id, { id, name, icon: `buff_${id}`, description }]),
)
