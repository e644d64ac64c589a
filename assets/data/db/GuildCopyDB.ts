import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guildBossRows } from '../features/guild/bosses.ts'

/** A guild boss. */
export interface GuildCopyRow extends StageRow {
  /** A `GuildCopyType`. */
  type: number
  /** Monsters with their levels; the first is the boss. */
  MonsterinFormation: [id: number, level: number][]
  BattlePower: number
  monsterIcon: string
  /** How large the boss stands in the window, in ten-thousandths. */
  proportion: number
  /** What opening it takes from the guild's activity. */
  openConsume: Pair[]
  dropShow: Pair[]
  sceneSoundID: number
}

export const links: Links<GuildCopyRow> = { monsterWaveID: 'MonsterWaveDB', dropShow: 'pairs' }

export const rows = byId<GuildCopyRow>(guildBossRows)
