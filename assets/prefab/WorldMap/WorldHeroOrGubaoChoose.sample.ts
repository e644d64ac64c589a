/*
 * Opens the choice of a hero or treasure for a mission.
 */
import type { Sample } from '#src/dev/sample.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'

/**
 * Unless told otherwise, nobody is chosen yet and the player is grown.
 */
const choice = (name: string, eventId: number, chooseId = 0, grown = true): Sample => ({
  name,
  player: { grown },
  event: 'WORLDHEROORGUBAOCHOOSE',
  payload: worldEvent(eventId, { chooseId }),
})

export default [
  choice('heroes', 51501, 1001),
  choice('treasures', 51508),
  choice('nobody', 51512, 0, false),
] satisfies Sample[]
