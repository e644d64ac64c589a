import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A chapter of the main line; the ids are 1, 2, 3, ... */
export interface ThreadChapterRow {
  id: number
  name: string
  /** Picture of the map; its parts end in 1, 2 and 3. */
  chapterMap: string
  lineCoordinate: Num[][]
  /** How much of the route is travelled at each map point, 0 to 1. */
  segment: number[]
  /** Size of a monster group on the idle strip, and its weight. */
  quantity: Pair[]
  /** The monsters of the idle strip. */
  roleId: number[]
}

export const links: Links<ThreadChapterRow> = { roleId: 'RoleDB' }

export const rows: Rows<ThreadChapterRow> = {
  1: {
    id: 1, name: '十日并出', chapterMap: 'map_nanshan', lineCoordinate: [['0', '-40']], segment: [0.1, 0.3, 0.52, 0.74, 0.95],
    quantity: [['1', '30'], ['2', '50'], ['3', '20']], roleId: [2001, 2002, 2004, 2005],
  },
  2: {
    id: 2, name: '诛除六凶', chapterMap: 'map_xishan', lineCoordinate: [['0', '-40']], segment: [0.1, 0.3, 0.52, 0.74, 0.95],
    quantity: [['1', '30'], ['2', '50'], ['3', '20']], roleId: [2004, 2005, 2007, 2008],
  },
}
