import type { ExpeditionMapRow } from '#db/ExpeditionMapDB.ts'
import type { ExpeditionNodeRow } from '#db/ExpeditionNodeDB.ts'
import { CAVE_MAP, SUMMIT_MAP } from '#modules/penglai/EventKind.ts'

// The maps of the expedition, a text for each column from the left, a letter for each place from the top.

/** What may wait at a place, by its letter. A gap has nothing, not even ground. */
const EVENTS: Readonly<Record<string, readonly number[]>> = {
  o: [], // where the map is entered
  f: [2001, 2002, 2003, 2004],
  e: [2011, 2012],
  k: [2021],
  c: [3001, 3002],
  r: [4001],
  v: [5001],
  g: [6001],
  q: [6002],
  h: [7001, 7002],
  s: [8001],
  b: [9001],
  w: [10001, 10002],
  x: [11001],
  d: [12001],
}
const GAP = '.'

interface ExpeditionMap {
  id: number
  /** Layer of its first column. */
  layer: number
  columns: string[]
}

/** The first stretch takes turns by the day; all of them lead up to the same summit. */
const maps: ExpeditionMap[] = [
  { id: 1, layer: 0, columns: ['o', 'fc', 'hfs', 'fwfr', 'fbxdf', 'cffh', 'fsv', 'ef', 'g'] },
  { id: 2, layer: 0, columns: ['o', 'ff', 'c.h', 'sfwf', 'xb.df', 'frfc', 'f.s', 'ev', 'g'] },
  { id: 3, layer: 0, columns: ['o', 'hf', 'fcf', '.fsr', '.fxb.', 'wfdc', 'fhf', 'ev', 'g'] },
  { id: SUMMIT_MAP, layer: 9, columns: ['o', 'fh', 'sfc', 'fbrv', 'ecf', 'ee', 'k'] },
  { id: CAVE_MAP, layer: 0, columns: ['o', 'cf', 'hws', 'fe', 'q'] },
]

const rowsOf = ({ columns }: ExpeditionMap) => Math.max(...columns.map(column => column.length))
const nodeId = (map: number, column: number, row: number) => 10_000 * map + 100 * column + row

function nodesOf(map: ExpeditionMap): ExpeditionNodeRow[] {
  const { id, layer, columns } = map
  const isThere = (column: number, row: number) => (columns[column - 1]?.[row - 1] ?? GAP) !== GAP
  return columns.flatMap((letters, index) => {
    const column = index + 1
    // Columns are centred, so that the next one lies half a place higher while they grow, and half a place lower then.
    const next = column < rowsOf(map) ? 0 : -1
    return [...letters].flatMap((letter, place) => {
      const row = place + 1
      if (letter === GAP) return []
      const around = [
        [column + 1, row + next],
        [column + 1, row + next + 1],
        [column, row - 1],
        [column, row + 1],
      ] as const
      return {
        id: nodeId(id, column, row),
        mapId: id,
        layer: layer + index,
        adjacentId: around.filter(([x, y]) => isThere(x, y)).map(([x, y]) => nodeId(id, x, y)),
        eventId: [...(EVENTS[letter] ?? [])],
      }
    })
  })
}

export const mapRows: ExpeditionMapRow[] = maps.map(map => ({ id: map.id, size: [map.columns.length, rowsOf(map)] }))
export const nodeRows = maps.flatMap(nodesOf)
