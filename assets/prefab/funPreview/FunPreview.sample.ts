/*
 * Shows the feature preview at three points of progress, from newcomer to level 32.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'newcomer' },
  { name: 'some open', player: { checkpoint: 107, level: 7 } },
  { name: 'all listed', player: { checkpoint: 403, level: 32 } },
] satisfies Sample[]
