import { DESIGN_HEIGHT, DESIGN_WIDTH } from './stage.ts'

/** The widest screen that is not yet a long one: 17 to 9. */
const WIDEST_PLAIN_WIDTH = 1360
/** On long screens windows move their edges outwards by fixed amounts, for which narrower ones have no room. */
export const NARROWEST_LONG_WIDTH = 1460
export const WIDEST_WIDTH = 1620

/** The widest design that fits a window of this size and at which every layout holds. What is left over stays bars. */
export function designWidthFor(width: number, height: number): number {
  // whole and even, so that the middle of the screen is a whole number too
  const room = Math.round((width / height) * (DESIGN_HEIGHT / 2)) * 2
  if (room >= NARROWEST_LONG_WIDTH) return Math.min(room, WIDEST_WIDTH)
  return Math.max(DESIGN_WIDTH, Math.min(room, WIDEST_PLAIN_WIDTH))
}
