/*
 * Opens the daily reward window for a newcomer and a grown player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'newcomer', player: { checkpoint: 203 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
