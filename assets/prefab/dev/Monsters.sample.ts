/*
 * Shows the sheet as it opens, or hides the early chapters and shows the late ones.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'early' },
  {
    name: 'late',
    after(root) {
      root.need('early').active = false
      root.need('late').active = true
    },
  },
] satisfies Sample[]
