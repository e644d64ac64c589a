/*
 * Shows the monster page for a default player and for a grown one with a cell tapped.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'none yet' },
  {
    name: 'boss',
    player: { grown: true },
    after(root, wait) {
      // The seventeenth active cell; inactive children would shift the count.
      const cell = root.need('scrollView/view/content').children.filter(({ active }) => active)[16]
      if (cell) sendTouch(cell)
      return wait(0.5)
    },
  },
] satisfies Sample[]
