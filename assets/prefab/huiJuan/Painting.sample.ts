/*
 * Shows the list of paintings, and one being restored.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const player = { checkpoint: 210 }

export default [
  { name: 'list', player },
  {
    name: 'restoring',
    player,
    async after(root, wait) {
      // Comes first because `opened` is empty in the layout, so the next path exists once this tap
      // has filled it.
      sendTouch(root.need('scrollView/view/content/painting'))
      await wait(1)
      sendTouch(root.need('opened/painting/mark1'))
      await wait(0.3)
    },
  },
] satisfies Sample[]
