/*
 * Waits half a second, taps one mark inside the first ranking item found, and waits half a second
 * more.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'unfolded',
    async after(root, wait) {
      await wait(0.5)
      sendTouch(root.need('rank/scrollView/view/content/item/main/hasBody/dk_paihangbang_xiala2'))
      await wait(0.5)
    },
  },
] satisfies Sample[]
