import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guardRows } from '../features/guild/duel.ts'

/** A made-up holder of a stronghold in the guild duel. */
export interface GuildBattleRobotRow {
  id: number
  name: string
  /** Rows of `GuildBattleRobotHeroDB`. */
  ranks: number[]
  /** Skill of his treasure. */
  epicExploitId: number
  /** His power where two stars are fought for. */
  twoStarsPower: number
}

export const links: Links<GuildBattleRobotRow> = { ranks: 'GuildBattleRobotHeroDB' }

export const rows = byId<GuildBattleRobotRow>(guardRows)
