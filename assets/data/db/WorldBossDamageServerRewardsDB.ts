import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { worldBossServerTiers } from '../features/bosses/worldBoss.ts'

/** A reward for everybody once anyone on the server has done so much damage to the world boss. */
export interface WorldBossDamageServerRewardsRow {
  id: number
  act_id: number
  damage: number
  Reward: Pair[]
}

export const links: Links<WorldBossDamageServerRewardsRow> = { act_id: 'activityDB', Reward: 'pairs' }

export const rows: Rows<WorldBossDamageServerRewardsRow> = byId(worldBossServerTiers)
