import type { Point } from '#engine'
import { STRONGHOLDS } from './rules.ts'

const LANES = [21, 142, -114] as const
const FRONT = 289
const SECOND = { middle: 418, sides: 325 }
const FIRST_SIDES = 525
const COLUMN = 284

/** Ten columns of three: the foremost stronghold stands alone before the others. */
function placeOf(index: number): Point {
  const lane = index % LANES.length
  const column = Math.floor(index / LANES.length)
  const [first, second] = lane ? [FIRST_SIDES, SECOND.sides] : [FRONT, SECOND.middle]
  const x = column ? first + second + COLUMN * (column - 1) : first
  return { x, y: LANES[lane] ?? 0 }
}

export const strongholdPlaces: readonly Point[] = Array.from({ length: STRONGHOLDS }, (_, index) => placeOf(index))

/** How a stronghold is drawn: the foremost is the largest. */
export function lookOf(index: number): { scale: number; nameSize: number } {
  if (index === 0) return { scale: 1.15, nameSize: 20 }
  return { scale: index < LANES.length ? 0.9 : 0.75, nameSize: 18 }
}
