import { TreasureKind } from '#enums/TreasureKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { Num } from '#types'

// What the pages of the paid cards and the server agree on.

/** Activities. */
export const LIFETIME_CARD = 7001
export const MONTH_CARDS = 10_001
export const PRIVILEGE_CARD = 12_001

/** `type` of the common month card; any other one is the VIP card. */
export const COMMON_CARD = 1

/** A month card that was bought. Times are milliseconds. */
export interface MonthCardState {
  chargeState: number
  beginTime: number
  endTime: number
  /** 1 once today's reward is claimed. */
  dailyReceive: number
}

export interface PrivilegeCardState {
  chargeState: number
  dailyReceive: number
  endTime: number
}

export interface LifetimeCardState {
  chargeState: number
  dailyReceive: number
  weekReceive: number
}

interface Gain {
  rewardMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    /** Month cards; one that was never bought or has run out is absent. 13627 orders one. */
    13625: { ask: { activityId: number }; answer: { monthCardResultMap?: ById<MonthCardState> | null } }
    13626: { ask: { activityId: number; cardId: number }; answer: Gain }
    /** The privilege card: its state, today's reward, an order. */
    13628: { ask: { activityId: number }; answer: PrivilegeCardState }
    13629: { ask: { activityId: number }; answer: Gain }
    13630: { ask: { activityId: number }; answer: Order }
    /** The same for the lifetime card, whose claim takes the day's and the week's reward. */
    13610: { ask: object; answer: LifetimeCardState }
    13611: { ask: object; answer: Gain }
    13613: { ask: { activityId: number }; answer: Order }
  }
}

/** The month card of one kind; of several the last one. */
export function monthCardOf(isCommon: boolean): Row<'ActivityMonthlyCardDB'> | undefined {
  const cards = DBMgr.activityMonthCardMap[DBMgr.data.activityDB[MONTH_CARDS]?.activityType ?? 0] ?? []
  return cards.findLast(({ type }) => (type === COMMON_CARD) === isCommon)
}

/** The treasure of a card item, and what it does in plain words. */
export function treasureOfItem(item: Num): { treasure: Row<'GubaoDB'>; words: string } | undefined {
  const treasure = DBMgr.row('GubaoDB', DBMgr.row('itemsDB', item)?.param[0] ?? 0)
  if (!treasure) return undefined
  const { type, skill } = treasure
  if (type !== TreasureKind.SUPREME) return { treasure, words: DBMgr.row('GubaoSkillDB', skill)?.describe ?? '' }
  return { treasure, words: (DBMgr.row('SkillDB', skill)?.skillDes ?? '').replace(/<[^>]*>/g, '') }
}
