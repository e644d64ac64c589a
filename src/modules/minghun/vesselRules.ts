/*
 * Finds and stores vessel records and answers questions about levels, awakenings and pieces.
 * Player data comes in as arguments and table data from DBMgr; storeVessel alone changes anything,
 * namely the heroVesselMap of the info it is given.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { LoginAdditionInfo, SoulItemRecord, SoulVesselRecord } from '#model/LoginSnapshot.ts'

// What the vessel window and the server both know of soul vessels.

export const VESSEL_TYPES = [1, 2, 3, 4] as const
export const AWAKENINGS = [1, 2, 3] as const
export const AFFIX_POSITIONS = [1, 2, 3] as const

/** A vessel that was never raised has no record yet. */
export function vesselOf({ heroVesselMap }: LoginAdditionInfo, heroId: number, type: number): SoulVesselRecord {
  return heroVesselMap?.[heroId]?.[type] ?? { heroId, type, lv: 0, equipId: 0 }
}

export function storeVessel(info: LoginAdditionInfo, vessel: SoulVesselRecord): SoulVesselRecord {
  const { heroId, type } = vessel
  // Copies the map and the hero's entry, which keeps the other heroes and types and also works
  // when either is still undefined.
  info.heroVesselMap = { ...info.heroVesselMap, [heroId]: { ...info.heroVesselMap?.[heroId], [type]: vessel } }
  return vessel
}

export function levelRow(type: number, level: number): Row<'SoulVesselDB'> | undefined {
  return DBMgr.soulVesselByLv[`${type}-${level}`]
}

export const topLevel = (type: number): number => DBMgr.soulVesselMaxLv[type] ?? 0
export const isAtTop = ({ type, lv }: SoulVesselRecord): boolean => lv >= topLevel(type)

/** How many awakenings the lowest of a hero's vessels has reached. */
export function awakeningOf(info: LoginAdditionInfo, heroId: number): number {
  // With levels 30, 25, 40 and 22 and thresholds of 10, 20 and 30, the lowest is 22, the first
  // unreached index is 2, and so is the answer. A missing row counts as unreachable.
  const lowest = Math.min(...VESSEL_TYPES.map(type => vesselOf(info, heroId, type).lv))
  const isReached = (id: number) => lowest >= (DBMgr.data.SoulWakeDB[id]?.soulVesselLevel ?? Number.POSITIVE_INFINITY)
  const firstUnreached = AWAKENINGS.findIndex(id => !isReached(id))
  return firstUnreached < 0 ? AWAKENINGS.length : firstUnreached
}

export function pieceRowOf({ itemId }: SoulItemRecord): Row<'SoulDB'> | undefined {
  return DBMgr.data.SoulDB[DBMgr.data.itemsDB[itemId]?.param[0] ?? 0]
}
