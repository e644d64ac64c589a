import type { WorldEvent } from '#modules/WorldMap/WorldMapScene.ts'

/** An event of the world map, as a sample's window gets it. */
export const worldEvent = (eventId: number, more: Partial<WorldEvent> = {}): WorldEvent => ({
  id: 1,
  eventId,
  area: 1,
  locationX: 0,
  locationY: 0,
  dType: 0,
  dValue: 0,
  dStartTime: 0,
  ...more,
})
