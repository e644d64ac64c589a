/** How a text may stand on a sheet or card. */
export interface Look {
  /** Of the letters. */
  readonly size: number
  /** What the ground gains in width. */
  readonly wider: number
  /** Height up to which this look holds. */
  readonly maxHeight: number
}

const MIN_FONT_SIZE = 9

/**
 * Takes the first look that holds: long texts get a wider ground before their letters get small. What no ground can
 * hold shrinks. `set` shows a look and answers the height that it needs.
 */
export function fit(looks: readonly [...Look[], Look], set: (size: number, wider: number) => number): Look {
  const found = looks.find(({ size, wider, maxHeight }) => set(size, wider) <= maxHeight)
  if (found) return found
  const last = looks[looks.length - 1]!
  for (let size = last.size - 1; size >= MIN_FONT_SIZE && set(size, last.wider) > last.maxHeight; ) size--
  return last
}
