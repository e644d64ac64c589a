import { Stage, stageOf } from '#common/claims.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { int } from '#utils/num.ts'
import { EventKind, NEVER_SWEPT, SUMMIT_MAP } from './EventKind.ts'
import type { Expedition, NodeEvent } from './messages.ts'

// The rules of the expedition, for its screen and the server alike.

type Place = Pick<Expedition, 'mapId' | 'nodeId' | 'childMapId' | 'childNodeId'>

const MAP_STEP = 10_000
const COLUMN_STEP = 100

/** Lists travel as one text. */
export const idsOf = (list: string | undefined): string[] => (list ? list.split(',') : [])
export const withId = (list: string | undefined, id: number): string => [...idsOf(list), id].join(',')

export const mapOf = (place: Place): number => place.childMapId || place.mapId
export const nodeOf = (place: Place): number => (place.childMapId ? place.childNodeId : place.nodeId)
export const columnOf = (node: number): number => Math.floor((node % MAP_STEP) / COLUMN_STEP)
export const nodeAt = (map: number, column: number, row: number): number => MAP_STEP * map + COLUMN_STEP * column + row

/** How many places a column of a diamond has that grows up to `tallest`. */
export const heightOf = (column: number, columns: number, tallest: number): number =>
  column <= tallest ? column : columns - column + 1

export const isAdjacent = (from: number, to: number): boolean =>
  DBMgr.data.ExpeditionNodeDB[from]?.adjacentId.includes(to) ?? false

export const eventOf = ({ eventId }: Pick<NodeEvent, 'eventId'>): Row<'ExpeditionEventDB'> | undefined =>
  DBMgr.row('ExpeditionEventDB', eventId)

/** The run ends on the last node of the summit. */
export const isRunFinished = ({ nodeId }: Place): boolean => nodeId === DBMgr.expeditionNodeMap[SUMMIT_MAP]?.at(-1)?.id

/** How deep the player has got; side maps don't count. */
export const layerOf = ({ nodeId }: Place): number => DBMgr.data.ExpeditionNodeDB[nodeId]?.layer ?? 0

export function boxStage(
  place: Pick<Expedition, 'rewardIdList'> & Place,
  box: Row<'ExpeditionExploreRewardDB'>,
): Stage {
  if (box.hierarchy > layerOf(place)) return Stage.UNDER_WAY
  return stageOf(true, idsOf(place.rewardIdList).includes(`${box.id}`))
}

/** One price for each purchase: a text of bracketed pairs. */
export function staminaPrices(): Pair[] {
  const pairs = DBMgr.setting('EXPEDITION_ENERGY_PRICE').matchAll(/\[(\d+),(\d+)\]/g)
  return [...pairs].map(([, item, count]) => [int(item), int(count)])
}

export function reviveCost(): [item: number, count: number] {
  const [item, count] = DBMgr.setting('EXPEDITION_RESURRECTION_COMSUME').split('|')
  return [int(item), int(count)]
}

export function canSweep({ type, parameter }: Row<'ExpeditionEventDB'>, finishedRuns: number): boolean {
  return type === EventKind.FIGHT && parameter[0] !== NEVER_SWEPT && finishedRuns >= DBMgr.penglaiPassTimes
}
