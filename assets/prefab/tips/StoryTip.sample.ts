/*
 * Two cases for STORYTIP, the second with the caption switched on by hand.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'entrance', event: 'STORYTIP' },
  {
    name: 'caption',
    event: 'STORYTIP',
    after(root) {
      root.need('wenzidi').active = true
    },
  },
] satisfies Sample[]
