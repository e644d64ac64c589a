import type { Point } from '#engine'

/** The five regions are slanted stripes: corners from the middle of each, in the order of their types. */
const [HALF_WIDTH, HALF_HEIGHT, SLANT] = [108, 262, 34]

const stripe: readonly Point[] = [
  { x: SLANT - HALF_WIDTH, y: HALF_HEIGHT },
  { x: SLANT + HALF_WIDTH, y: HALF_HEIGHT },
  { x: HALF_WIDTH - SLANT, y: -HALF_HEIGHT },
  { x: -HALF_WIDTH - SLANT, y: -HALF_HEIGHT },
]

export const TYPE_OUTLINES: readonly (readonly Point[])[] = [1, 2, 3, 4, 5].map(() => stripe)
