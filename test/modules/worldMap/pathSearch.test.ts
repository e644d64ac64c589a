/*
 * Tests the path search of the world map on small boards drawn as text, then on 400 random ones.
 * The random boards are compared with a plain flood fill, which tells only whether the end can be
 * reached. Each step of a found path is then checked by itself.
 */
import { expect, test } from 'vitest'
import { AStarUtil, type GridCell, type GridPlace } from '#modules/WorldMap/pathSearch/AStarUtil.ts'
import { seeded } from '#server/chance.ts'

/** A "#" is an obstacle. */
const gridOf = (lines: string[]): GridCell[][] =>
  lines.map((line, row) => [...line].map((sign, col) => ({ row, col, type: sign === '#' ? 1 : 0 })))

function pathOver(cellMap: GridCell[][], startCell: GridPlace, endCell: GridPlace): string {
  const grid = { row: cellMap.length, col: cellMap[0]!.length, cellMap, startCell, endCell }
  // The search returns `x` for the column and `y` for the row. Here the row is written first, so
  // "01" is row 0, column 1.
  return AStarUtil.findPath(grid)
    .map(({ x, y }) => `${y}${x}`)
    .join(' ')
}

// A path includes both ends, and an end out of reach gives an empty one. In the second case the
// diagonal from 00 to 11 would brush the taken cell 10, so the way goes by 01.
test.each([
  ['across an empty square', ['...', '...', '...'], '00 11 22'],
  ['around a corner that is taken', ['..', '#.'], '00 01 11'],
  ['to an end that is walled in', ['...', '.##', '.#.'], ''],
  ['from the only cell to itself', ['.'], '00'],
])('a way leads %s', (_, lines, path) => {
  const end = { row: lines.length - 1, col: lines[0]!.length - 1 }
  expect(pathOver(gridOf(lines), { row: 0, col: 0 }, end)).toBe(path)
})

/** Whether a flood of straight steps gets there; a diagonal leads to no other cells, as it needs both of its sides free. */
function isReachable(cells: GridCell[][], start: GridPlace, end: GridPlace): boolean {
  const reached = new Set([cells[start.row]![start.col]!])
  // A `Set` also visits what is added during the loop, so it serves as the queue and takes each
  // cell once.
  for (const { row, col } of reached) {
    for (const next of [cells[row + 1]?.[col], cells[row - 1]?.[col], cells[row]![col + 1], cells[row]![col - 1]])
      if (next && !next.type) reached.add(next)
  }
  return reached.has(cells[end.row]![end.col]!)
}

test('on many boards it finds a way exactly where a plain flood gets there, by steps that are allowed', () => {
  const ways = { found: 0, missing: 0 }
  for (let seed = 1; seed <= 400; seed++) {
    const random = seeded(seed)
    const size = 4 + Math.floor(random() * 9)
    const cells = gridOf(
      Array.from({ length: size }, () => Array.from({ length: size }, () => '.#'[+(random() < 0.35)]).join('')),
    )
    const [start, end] = [cells[0]![0]!, cells[size - 1]![size - 1]!]
    // Both are the cells of the board itself. They are freed before the snapshot below, which
    // proves that the search leaves the board unchanged.
    start.type = end.type = 0
    const before = JSON.stringify(cells)
    const path = AStarUtil.findPath({ row: size, col: size, cellMap: cells, startCell: start, endCell: end })
    expect(path.length > 0, `seed ${seed}`).toBe(isReachable(cells, start, end))
    expect(JSON.stringify(cells)).toBe(before)
    ways[path.length ? 'found' : 'missing']++
    for (const [index, { x, y }] of path.entries()) {
      const last = path[index - 1] ?? { x, y }
      // For a diagonal these include the two cells beside it, which must be free too; for a
      // straight step they are just its two ends.
      const sides = [cells[y]![x]!, cells[last.y]![x]!, cells[y]![last.x]!]
      expect(Math.max(Math.abs(x - last.x), Math.abs(y - last.y)) <= 1 && sides.every(({ type }) => !type)).toBe(true)
    }
  }
  // Both outcomes must be common, or the comparison would prove little.
  expect(Math.min(ways.found, ways.missing)).toBeGreaterThan(50)
})
