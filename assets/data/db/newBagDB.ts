import type { Links, Pair, Rows } from '#model/db.ts'
import { newbieGifts } from '../features/shelves/newbieGifts.ts'
import { table } from '../table.ts'

/** A gift pack for new players. */
export interface NewBagRow {
  id: number
  /** Pack type of its activity. */
  type: number
  name: string
  label: string
  commodity: Pair[]
  limitQuantity: number
  /** Row of `RechargeDB`. */
  price1: number
  /** Yuan that it is worth. */
  price2: number
  /** Yuan that the player must have paid. */
  rechargeLimit: number
  unlockId: number
  sort: number
}

export const links: Links<NewBagRow> = { commodity: 'pairs' }

const own: Rows<NewBagRow> = {
  1: {
    id: 1, type: 1, name: '初入四海', label: '超值', commodity: [[5, '10'], [4, '300'], [20500, '50']], limitQuantity: 1, price1: 7, price2: 60,
    rechargeLimit: 0, unlockId: 0, sort: 1,
  },
}

export const rows = table<NewBagRow>('newBagDB', own, newbieGifts)
