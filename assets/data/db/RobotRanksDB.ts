import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { arenaRobots } from '../features/pvp/robots.ts'

/** An opponent that the arena makes up. */
export interface RobotRanksRow {
  id: number
  name: string
  image: string
  leaderGrade: number
  fightingCapacity: number
  /** Three rows of `RobotHeroDB`. */
  ranks: number[]
  /** Skill of its treasure. */
  epicExploitId: number
  userModel: number
}

export const rows: Rows<RobotRanksRow> = byId(arenaRobots)
