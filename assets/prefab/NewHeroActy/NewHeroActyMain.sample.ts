/*
 * Opens the event's main page for a grown player and checks the time left.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'running', player: { grown: true }, reads: { 'timeGroup/timeLbl': '06天16小时' } },
] satisfies Sample[]
