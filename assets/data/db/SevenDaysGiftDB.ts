import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { challengeGifts } from '../features/celebration/challenge.ts'

/** The two gifts of a day of the celebration's challenge: the first for items, the second for money. */
export interface SevenDaysGiftRow {
  id: number
  price: Pair[]
  article1: Pair[]
  tag1: string
  /** Row of `RechargeDB`. */
  pice2: number
  article2: Pair[]
  tag2: string
}

export const links: Links<SevenDaysGiftRow> = { price: 'pairs', article1: 'pairs', pice2: 'RechargeDB', article2: 'pairs' }

export const rows = byId(challengeGifts)
