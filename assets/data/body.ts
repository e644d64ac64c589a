import { cast } from '#art/cast.ts'
import { heights } from '#assets/role/heights.ts'
import type { RoleRow } from '#db/RoleDB.ts'

/** Pixels between the top of a figure and its health bar. */
export const BAR_GAP = 15
/** What is written over a giant would otherwise lie across the boss's health bar at the top of the screen. */
const MAX_TOP = 351

/**
 * The room that a figure takes in a fight. Its health bar hangs over hat and hair, where their height is known; hits show
 * on the middle of the body, whose own height is given.
 */
export function bodyOf(key: string, width: number, height: number): Pick<RoleRow, 'high' | 'hitPosOffset'> {
  const { size = 1, ahead = 0 } = cast[key] ?? {}
  const drawn = heights[key]
  const top = drawn ? Math.min(Math.round(size * drawn) + BAR_GAP, MAX_TOP) : height
  return { high: [width, top], hitPosOffset: [-ahead, (height - top) / 2] }
}
