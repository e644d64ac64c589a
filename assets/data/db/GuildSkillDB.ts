import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A skill of a guild. */
export interface GuildSkillRow {
  id: number
  name: string
  /** Rich text. */
  describe: string
  icon: string
  /** The guild's level, and the row of the tree. */
  unlockLv: number
  /** The skill that has to be active before; 0 for none. */
  unlockId: number
  position: [row: number, column: number]
  /** Arrows of its cell, from 1 on. */
  direction: number[]
  /** Of one study. */
  consume: Pair[]
  /** The progress that makes it active. */
  schedule: number
  /** `GuildSkiiEffectEnum`, by which `guildSkillSum` finds it. */
  effectType: number
  parameter: Num[]
}

export const links: Links<GuildSkillRow> = { consume: 'pairs' }

export const rows: Rows<GuildSkillRow> = {}
