/*
 * Taps the first and the last white tile of the grid, the second child of the root; with no white
 * tile, nothing is tapped.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'way',
    after(root) {
      const tiles = root.children[1]?.children.filter(({ color }) => color === '#ffffff') ?? []
      for (const tile of [tiles[0], tiles.at(-1)]) if (tile) sendTouch(tile)
    },
  },
] satisfies Sample[]
