import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { competitionRobots } from '../features/pvp/robots.ts'

/** An opponent of the three-team competition. */
export interface ArenaMultiRobotRow {
  id: number
  name: string
  image: string
  leaderGrade: number
  headsFrame: number
  /** Power of each team. */
  fightingCapacity: number[]
  ranks1: number[]
  ranks2: number[]
  ranks3: number[]
  /** Active treasure of each team. */
  epicExploitId1: number
  epicExploitId2: number
  epicExploitId3: number
}

export const rows: Rows<ArenaMultiRobotRow> = byId(competitionRobots)
