/*
 * Shows the follow page untouched, and after its first entry has been followed.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 110 } },
  {
    name: 'one followed',
    player: { checkpoint: 110 },
    async after(root, wait) {
      await wait(0.5)
      // The assertion relies on the wait above: without a first row in the list, this line throws.
      sendTouch(root.need('scrollView/view/content').children[0]!.need('btnAttention'))
      await wait(0.5)
    },
  },
] satisfies Sample[]
