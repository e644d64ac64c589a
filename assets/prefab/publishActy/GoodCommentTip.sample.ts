/*
 * Samples the rating popup twice, once untouched and once after a touch on the second star and 200
 * characters typed in (10 × 20), under the box's limit of 300.
 */
import { EditBox, sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'high' },
  {
    name: 'low',
    after(root) {
      sendTouch(root.need('stars/star2'))
      root.need('inputGroup/scrollView/view/content/editbox', EditBox).type('想要的英雄总是不来。'.repeat(20))
    },
  },
] satisfies Sample[]
