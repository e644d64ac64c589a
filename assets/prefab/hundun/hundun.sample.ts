/*
 * Shows the area cards for two stages of progress.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first area', player: { checkpoint: 409, level: 32 } },
  { name: 'all areas', player: { grown: true }, after: (_root, wait) => wait(1) },
] satisfies Sample[]
