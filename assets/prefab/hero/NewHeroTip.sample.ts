/*
 * Shows the new hero tip for hero 1001 after a short wait.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'short', event: 'NEWHEROTIP', payload: { id: 1001 }, after: (_root, wait) => wait(1) },
] satisfies Sample[]
