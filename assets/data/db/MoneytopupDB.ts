/*
 * Lists the packs of jade, each tied to the recharge row that sells it and to what it brings.
 */
import type { Links, Pair, Rows } from '#model/db.ts'

/** A pack of jade. */
export interface MoneytopupRow {
  id: number
  /** Row of `RechargeDB`. */
  money1: number
  item: Pair[]
  /** Added at the first purchase. */
  firstReward: Pair[]
  icon: string
}

export const links: Links<MoneytopupRow> = { item: 'pairs', firstReward: 'pairs' }

/**
 * In each pack the first-purchase bonus equals the pack itself, so a first purchase brings double:
 * pack 1 gives 60 + 60 = 120 of item 4. Change both columns together to keep that.
 */
export const rows: Rows<MoneytopupRow> = {
  1: { id: 1, money1: 1, item: [[4, '60']], firstReward: [[4, '60']], icon: 'topup_1' },
  2: { id: 2, money1: 2, item: [[4, '300']], firstReward: [[4, '300']], icon: 'topup_2' },
  3: { id: 3, money1: 3, item: [[4, '680']], firstReward: [[4, '680']], icon: 'topup_3' },
  4: { id: 4, money1: 4, item: [[4, '1280']], firstReward: [[4, '1280']], icon: 'topup_4' },
  5: { id: 5, money1: 5, item: [[4, '3280']], firstReward: [[4, '3280']], icon: 'topup_5' },
  6: { id: 6, money1: 6, item: [[4, '6480']], firstReward: [[4, '6480']], icon: 'topup_6' },
}
