/*
 * Checks the bonuses listed for the titles, from +100 in the first row to +1100 in the fifth.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'titles',
    reads: {
      'scrollView/view/content/0/attrs/0/value': '+100',
      'scrollView/view/content/0/attrs/1/value': '+10',
      'scrollView/view/content/0/attrs/2/value': '+4',
      'scrollView/view/content/1/attrs/0/value': '+200',
      'scrollView/view/content/4/attrs/0/value': '+1100',
      'scrollView/view/content/5/attrs/3/value': '+64',
    },
  },
] satisfies Sample[]
