import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { captains } from '../features/pvp/robots.ts'

/** A made-up captain of a ship; he has the heroes of the same row in `RobotRanksDB`. */
export interface EscortrobotRow {
  id: number
  name: string
  /** His ship. */
  shipid: number
  /** A row of `ActiveGubaoDB`: his team's treasure. */
  epicExploitId: number
}

export const rows: Rows<EscortrobotRow> = byId(captains)
