import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { int } from '#utils/num.ts'

// The board as windows and server know it. Its tiles form a grid of six by six; the rings lie one inside the other.

export type Tile = Row<'TreasureHuntingDB'>
export type Layer = Row<'TreasureHuntingStoreyDB'>

/** The activities that are treasure hunts. */
export const HUNT_TEMPLATE = 15
/** `type` of a tile that opens others with it. */
export const SPECIAL_TILE = 1
export const INNERMOST_RING = 3

const SIDE = 6
/** From a place of the grid to the next one, by the direction of an arrow. */
const STEPS: Readonly<Record<number, number>> = { 1: -SIDE, 2: 1, 3: SIDE, 4: -1 }

/** The places of a ring in the grid, clockwise from its upper left corner. */
export function gridPlaces(ring: number): number[] {
  const steps = SIDE - 2 * (ring - 1) - 1
  let place = (SIDE + 1) * (ring - 1)
  return [STEPS[2], STEPS[3], STEPS[4], STEPS[1]].flatMap((step = 0) =>
    Array.from({ length: steps }, () => {
      place += step
      return place - step
    }),
  )
}

export const tilesOfRing = (ring: number): readonly Tile[] => DBMgr.treasureHuntingMap()[ring] ?? []

export const placeInRing = (tile: Tile): number => tilesOfRing(tile.circle).indexOf(tile)

/** Where the next walk starts after a piece has landed on a tile: behind it, or where its arrow leads. */
export function nextStart(landing: Tile, ringAfter: number): number {
  const place = placeInRing(landing)
  if (landing.circle === ringAfter) return (place + 1) % tilesOfRing(ringAfter).length
  const target = (gridPlaces(landing.circle)[place] ?? 0) + (STEPS[landing.direction] ?? 0)
  return Math.max(0, gridPlaces(ringAfter).indexOf(target))
}

/** How many steps the marker runs from `start` to `landing` in a ring of `size` tiles: half a round, and by chance up to one more. */
export function walkLength(size: number, start: number, landing: number, chance: number): number {
  const roughly = Math.floor(size / 2 + chance * size)
  const steps = roughly + landing - ((roughly + start) % size)
  return steps < 0 ? steps + size : steps
}

/** The tiles of a ring that a special tile has opened, once around from that tile on. */
export function openedFrom(landing: Tile, isOpened: (tile: Tile) => boolean): Tile[] {
  const tiles = tilesOfRing(landing.circle)
  const place = placeInRing(landing)
  return [...tiles.slice(place), ...tiles.slice(0, place)].filter(isOpened)
}

export function layersOf(activityId: number): readonly Layer[] {
  return DBMgr.treasureHuntingStoreyActivityMap[DBMgr.data.activityDB[activityId]?.activityType ?? 0] ?? []
}

/** Where a layer stands in the list; beyond its end, the last one. */
export function layerPlace(layers: readonly Layer[], layerId: number): number {
  const place = layers.findIndex(({ storey }) => storey === layerId)
  return place < 0 ? layers.length - 1 : place
}

/** The item that a call costs, and how many. */
export function callCost(): [item: number, count: number] {
  const [item, count] = DBMgr.setting('TREASURE_COMSUME').split('|')
  return [int(item), int(count)]
}
