import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

export interface TraderSlot {
  /** Row of `ShopRandomDB`. */
  id: number
  location: number
  buyNum: number
}

export interface TraderState {
  /** By location, from 1 on. */
  shopRandomMap: ById<TraderSlot>
  /** Free refreshes left, and paid ones used. */
  freeNum: number
  payNum: number
  /** Paid refreshes on top of the usual number. */
  extPayTotalNum: number
  startAddFreeRefreshTime: number
}

type Counts = { itemNumMap?: ById<number> }

declare module '#types' {
  interface Messages {
    11303: { ask: object; answer: TraderState & Counts }
    /** Draws all slots anew. */
    11304: { ask: object; answer: Omit<TraderState, 'extPayTotalNum'> & Counts }
    11305: { ask: { location: number }; answer: { shopRandom: TraderSlot } & Counts }
  }
}

export const TRADER_SLOTS = 6

export function refreshCost(): [item: number, count: number] {
  const [item, count] = Tool.str2Array(DBMgr.setting('RANDOM_SHOP_PAY_REFRESH_CONSUME'))[0] ?? []
  return [int(item), int(count)]
}

export function paidRefreshes({ extPayTotalNum }: TraderState): number {
  return int(DBMgr.setting('RANDOM_SHOP_PAY_REFRESH_FREQUENCY')) + int(extPayTotalNum)
}
