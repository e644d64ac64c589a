import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guixuRobots } from '../features/towers/guixu.ts'
import { raceRobots } from '../features/towers/races.ts'

/** A made-up opponent in the Guixu tower or a race's tower. */
export interface GuixuRobotRow {
  id: number
  /** Rows of `GuixuRobotHeroDB`. */
  ranks: number[]
  /** Skill of its treasure. */
  epicExploitId: number
}

export const links: Links<GuixuRobotRow> = { ranks: 'GuixuRobotHeroDB' }

export const rows = byId<GuixuRobotRow>([...guixuRobots, ...raceRobots].map(({ team }) => team))
