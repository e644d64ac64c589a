import type { Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { raceBonusRows } from '../features/pvp/competition.ts'

/** A bonus of the three-team competition; each week has one. */
export interface ArenaMultiBuffRow {
  id: number
  name: string
  /** Rich text. */
  describe: string
  /** For the heroes of both sides. */
  skillId: number
  /** The race that it favours. */
  racialType: number
}

export const links: Links<ArenaMultiBuffRow> = { skillId: 'SkillDB' }

export const rows: Rows<ArenaMultiBuffRow> = byId(raceBonusRows)
