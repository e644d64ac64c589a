/*
 * Shows the picture page at two checkpoints, and once with a picture tapped.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'some', player: { checkpoint: 210 } },
  { name: 'all', player: { checkpoint: 610 } },
  {
    name: 'large',
    player: { checkpoint: 210 },
    after(root, wait) {
      // Takes the second child; with fewer than two, nothing is tapped.
      const [, cell] = root.need('scrollView/view/content').children
      if (cell) sendTouch(cell)
      return wait(1)
    },
  },
] satisfies Sample[]
