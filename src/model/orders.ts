import type { ById } from './LoginSnapshot.ts'

declare module '#types' {
  interface Messages {
    /** Orders a row of `MoneytopupDB`. Other offers have messages of their own with the same answer. */
    12602: { ask: { id: number }; answer: Order }
    /** What a paid order brought; refused while it is not paid. */
    12606: { ask: { orderId: string }; answer: FinishedOrder }
    /** Pays an order with vouchers; the answer's share result holds it as finished. */
    12607: { ask: { gameOrderId: string }; answer: object }
  }
}

/** Something that waits to be paid: a row of `RechargeDB`, and the order's id. */
export interface Order {
  rechargeId: number
  orderId: string
}

/** "RECHARGECB" brings it once or several times, by whatever way the news comes. */
export interface FinishedOrder {
  orderId: string
  rewardMap: ById<number>
  /** How many of these items the player has now. */
  itemNumMap: ById<number>
  /** Yuan, in all and in this month. */
  payTotalNum: number
  monthAmt: number
}
