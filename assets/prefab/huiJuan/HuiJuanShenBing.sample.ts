/*
 * Checks the count for a default and a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'none yet', reads: { count: '0/10' } },
  { name: 'collected', player: { grown: true }, reads: { count: '10/10' } },
] satisfies Sample[]
