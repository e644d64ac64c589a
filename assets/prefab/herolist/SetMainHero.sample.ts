/*
 * Opens the main hero picker with an empty callback as payload.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'SETMAINHERO', payload: () => {} },
  { name: 'grown', event: 'SETMAINHERO', payload: () => {}, player: { grown: true } },
] satisfies Sample[]
