/*
 * Checks the reward amounts of the three rows, addressed by position.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'plain', reads: { 'layout/0/reward': '80 1万', 'layout/1/reward': '100 20', 'layout/2/reward': '50' } },
] satisfies Sample[]
