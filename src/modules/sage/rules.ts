import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'

// The rules that the windows and the server share.

/** Template of the activity during which seats can be taken. */
export const CONTEST_TEMPLATE = 39
/** So many layers can be climbed at once. */
export const CLIMBS = [1, 2, 5, 20] as const
/** Up to this id a seat belongs to one server; the others are shared. */
export const LAST_LOCAL_SEAT = 10
/** Layers are counted up to here; what stands before tells of the seat's former contests. */
const LAYER_DIGITS = 10_000

export const layerOf = (stage: number): number => stage % LAYER_DIGITS

export const seatRobots = (seat: number): Row<'SageRobotsDB'> | undefined =>
  DBMgr.row('SageRobotsDB', LAYER_DIGITS * seat + 1)

export const difficultyOf = (seat: number, stage: number): number =>
  layerOf(stage) + (seatRobots(seat)?.FirstDifficulty ?? 1) - 1

/** Whether the seat has so many layers. */
export function hasLayer(seat: number, stage: number): boolean {
  const robots = seatRobots(seat)
  return robots !== undefined && stage <= robots.LastDifficulty - robots.FirstDifficulty + 1
}

/** A holder climbs only to higher seats, and never back from the shared ones to those of his server. */
export function mayChangeSeat(own: number, wanted: number): boolean {
  const { SageInfoDB } = DBMgr.data
  const [held, next] = [SageInfoDB[own], SageInfoDB[wanted]]
  if (own > LAST_LOCAL_SEAT && wanted < LAST_LOCAL_SEAT) return false
  const isPromoted = own < LAST_LOCAL_SEAT && wanted > LAST_LOCAL_SEAT
  return !held || !next || isPromoted || next.order < held.order
}

export function hasRankFor(seat: number, rank: Num | undefined): boolean {
  const limit = DBMgr.data.SageInfoDB[seat]?.parameter ?? 0
  return Number(rank ?? 0) > 0 && Number(rank) <= limit
}
