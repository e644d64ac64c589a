import type { Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { worldBossBuffs } from '../features/bosses/worldBoss.ts'

/** A bonus against the world boss. */
export interface WorldBossBuffRow {
  id: number
  stage: number
  day: number
  icon: string
  desc: string
  /** Skills for the heroes, and for the boss, 0 for none. */
  skillid: number
  skillid1: number
}

export const links: Links<WorldBossBuffRow> = { skillid: 'SkillDB', skillid1: 'SkillDB' }

export const rows: Rows<WorldBossBuffRow> = byId(worldBossBuffs)
