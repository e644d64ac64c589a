/*
 * Opens the defence window for an early player and for a grown one.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', player: { checkpoint: 501 } },
  { name: 'full', player: { grown: true } },
] satisfies Sample[]
