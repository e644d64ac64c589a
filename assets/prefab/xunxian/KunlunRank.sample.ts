/*
 * Checks the ranking for a grown player and opens it for a new one.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'full',
    player: { grown: true },
    reads: {
      'rank/scrollView/view/content/0/main/hasBody/height': '70层',
      'rank/scrollView/view/content/3/main/lab_rank': '4',
    },
  },
  { name: 'new', player: { checkpoint: 306 } },
] satisfies Sample[]
