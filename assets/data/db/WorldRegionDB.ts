import { byId } from '../byId.ts'
import { regionRows } from '../features/worldMap/regions.ts'

/** A region of the world map; it has the id of its stronghold. */
export interface WorldRegionRow {
  id: number
  /** Where teams walk and events appear, in the map's coordinates. */
  coordinates: [x: number, y: number][]
}

export const rows = byId<WorldRegionRow>(regionRows)
