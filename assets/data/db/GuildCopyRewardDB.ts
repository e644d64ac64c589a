import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guildBossTiers } from '../features/guild/bosses.ts'

/** Rewards by damage to a guild boss. */
export interface GuildCopyRewardRow {
  id: number
  copyId: number
  /** The damage that has to be passed. */
  condition: number
  reward: Pair[]
  /** The item whose picture flies out of the boss. */
  icon: number
}

export const links: Links<GuildCopyRewardRow> = { copyId: 'GuildCopyDB', reward: 'pairs', icon: 'itemsDB' }

export const rows = byId<GuildCopyRewardRow>(guildBossTiers)
