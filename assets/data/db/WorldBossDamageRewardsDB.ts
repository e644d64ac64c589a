import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { worldBossTiers } from '../features/bosses/worldBoss.ts'

/** A reward for a player's best damage to the world boss; those of an activity are listed by rising damage. */
export interface WorldBossDamageRewardsRow {
  id: number
  act_id: number
  stage: number
  damage: number
  Reward: Pair[]
  /** The emblem that the event's screen shows; the fight's has "img" in place of "wz". */
  icon: string
  name: string
  /** 1: the main screen calls it out, in the words of `word`, until it is claimed. */
  bubble: number
  word: string
}

export const links: Links<WorldBossDamageRewardsRow> = { act_id: 'activityDB', Reward: 'pairs' }

export const rows: Rows<WorldBossDamageRewardsRow> = byId(worldBossTiers)
