import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { teamRows } from '../features/worldMap/regions.ts'

/** An exploration team. */
export interface WorldTeamRow {
  id: number
  name: string
  /** Frame of "ui/WorldExplore". */
  picture: string
  /** 0: while it is locked, its card doesn't say how to get it. */
  unlock: number
  /** The stronghold that has to be taken for it; 0 for a team that is there from the start. */
  parameter: number
  /** How many events there may be on the map, and for how many seconds income gathers, with this as the highest team. */
  Ceiling: number
  time: number
  /** The regions in which it walks. */
  area: number[]
}

export const links: Links<WorldTeamRow> = { area: 'WorldRegionDB' }

export const rows = byId<WorldTeamRow>(teamRows)
