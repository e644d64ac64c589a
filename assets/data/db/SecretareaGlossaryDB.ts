import type { Links, Rows } from '#model/db.ts'
import { affixRows } from '../features/bosses/secretAffixes.ts'

/** An affix of the secret area. */
export interface SecretareaGlossaryRow {
  ID: number
  name: string
  desc: string
  icon: string
  /** Skills for the player's side, and for the bosses. */
  skillid: number[]
  skillid1: number[]
}

export const links: Links<SecretareaGlossaryRow> = { skillid: 'SkillDB', skillid1: 'SkillDB' }

export const rows: Rows<SecretareaGlossaryRow> = Object.fromEntries(affixRows.map(row => [row.ID, row]))
