import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { int } from '#utils/num.ts'

// What the pill window and the server both know of pills.

declare module '#types' {
  interface Messages {
    /** One pill, at the stage of `starlv` stars. */
    13921: { ask: { heroId: number; pelletId: number; starlv: number }; answer: object }
    /** All that he can eat. */
    13922: { ask: { heroId: number }; answer: object }
    /** Undoes his pills for a fee. Here `itemNumMap` is what was given back, not what the player has now. */
    13923: { ask: { heroId: number }; answer: { itemNumMap: ById<number>; shareResult: GainResult } }
  }
}

export type PillStage = Row<'AttributePillDB'>

export const PillStageStatus = { FULL: 0, LOCK: 1, CAN_EAT: 2, NOT_PILL: 3 } as const
export type PillStageStatus = (typeof PillStageStatus)[keyof typeof PillStageStatus]

/** One kind of pill at one stage. */
export interface Dose {
  star: number
  pill: number
  limit: number
}

export function dosesOf({ star, level }: PillStage): Dose[] {
  return level.map(([pill, limit]) => ({ star, pill: int(pill), limit: int(limit) }))
}

export function eatenOf({ pelletInfoMap }: LoginAdditionInfo, hero: number, { star, pill }: Dose): number {
  return pelletInfoMap?.[hero]?.[star]?.[pill]?.num ?? 0
}

/** How many of a dose the hero could eat out of the bag, once he has reached its stage. */
export function eatableOf(info: LoginAdditionInfo, hero: number, dose: Dose): number {
  return Math.max(0, Math.min(dose.limit - eatenOf(info, hero, dose), info.itemNumMap[dose.pill] ?? 0))
}

export function resetFee(): [item: number, count: number] {
  return DBMgr.priceSetting('PILL_RESET_CONSUMPTION')
}
