import type { Rows } from '#model/db.ts'

/** A made-up opponent in the Guixu tower. */
export interface GuixuRobotRow {
  id: number
  /** Rows of `GuixuRobotHeroDB`. */
  ranks: number[]
  /** Skill of its treasure. */
  epicExploitId: number
}

export const rows: Rows<GuixuRobotRow> = {}
