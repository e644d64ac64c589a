/*
 * Opens the creature choice for the same mission with a grown player and with a default one.
 */
import type { Sample } from '#src/dev/sample.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'

export default [
  { name: 'some', player: { grown: true }, event: 'WORLDDISPATCHCREATUR', payload: worldEvent(51504) },
  { name: 'none', event: 'WORLDDISPATCHCREATUR', payload: worldEvent(51504) },
] satisfies Sample[]
