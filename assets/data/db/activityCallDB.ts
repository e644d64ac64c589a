import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { summonTargets } from '../features/hallPages/summons.ts'

/** A target of the summon event. */
export interface ActivityCallRow {
  id: number
  /** The term, and the round of targets within it. */
  activity: number
  wheel: number
  /** How many summons it asks for. */
  parameter: number
  /** Language ids of its text in the list, and of the shorter one on the summon screen. */
  describe: number
  describe2: number
  Reward: Pair[]
  /** Of a round's last target: the round's grand prize. */
  RewardShow: Pair[]
  getWayID: number
}

export const links: Links<ActivityCallRow> = { describe: 'langDB', describe2: 'langDB', Reward: 'pairs', RewardShow: 'pairs', getWayID: 'ItemsGetWayDB' }

export const rows: Rows<ActivityCallRow> = byId(summonTargets)
