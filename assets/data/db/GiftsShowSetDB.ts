import type { Pair } from '#model/db.ts'
import { byId } from '../byId.ts'

/** When the first recharge is offered after a fight. */
export interface GiftsShowSetRow {
  id: number
  /** 1 main line, 2 Guixu tower. */
  showSystemId: number
  /** 1 after a win, 2 after a loss. */
  showType: number
  /** The last day of the server on which it is. */
  showDays: number
  /** The tier of `FirstChargeDB` that is offered. Whoever has reached it is left in peace. */
  BuyId: number
  /** Most offers a day. */
  showtTimesMax: number
  /** Of the main line: the first and the last checkpoint of each stretch where it is offered. */
  checkPoint2Id: Pair[]
  /** Of the tower: the storeys where it is. */
  checkPoint1Id: number[]
}

const rule = (id: number, columns: Pick<GiftsShowSetRow, 'showSystemId' | 'showType'> & Partial<GiftsShowSetRow>) => ({
  id,
  showDays: 7,
  BuyId: 1,
  showtTimesMax: 1,
  checkPoint2Id: [],
  checkPoint1Id: [],
  ...columns,
})

/** The lent hero has led to the first recharge after 2-3. The next offers come when the player has played for some hours. */
export const rows = byId<GiftsShowSetRow>([
  rule(58201, { showSystemId: 1, showType: 1, checkPoint2Id: [[602, 602]] }),
  rule(58202, { showSystemId: 1, showType: 2, checkPoint2Id: [[601, 610]] }),
  rule(58203, { showSystemId: 2, showType: 1, checkPoint1Id: [2010] }),
  rule(58204, { showSystemId: 2, showType: 2, checkPoint1Id: [2005, 2015, 2020] }),
])
