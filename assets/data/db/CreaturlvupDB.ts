import type { Links, Pair, Rows } from '#model/db.ts'

/** A level that all creatures share. */
export interface CreaturlvupRow {
  id: number
  /** What feeding it costs. */
  item: Pair[]
  upgradeConsume: number
}

export const links: Links<CreaturlvupRow> = { item: 'pairs' }

export const rows: Rows<CreaturlvupRow> = {
  1: { id: 1, item: [[5001, '2']], upgradeConsume: 100 },
  2: { id: 2, item: [[5001, '4']], upgradeConsume: 200 },
  3: { id: 3, item: [[5001, '6']], upgradeConsume: 300 },
  4: { id: 4, item: [[5001, '8']], upgradeConsume: 400 },
  5: { id: 5, item: [[5001, '10']], upgradeConsume: 500 },
  6: { id: 6, item: [[5001, '12']], upgradeConsume: 600 },
  7: { id: 7, item: [[5001, '14']], upgradeConsume: 700 },
  8: { id: 8, item: [[5001, '16']], upgradeConsume: 800 },
  9: { id: 9, item: [[5001, '18']], upgradeConsume: 900 },
  10: { id: 10, item: [[5001, '20']], upgradeConsume: 1000 },
  11: { id: 11, item: [[5001, '22']], upgradeConsume: 1100 },
  12: { id: 12, item: [[5001, '24']], upgradeConsume: 1200 },
  13: { id: 13, item: [[5001, '26']], upgradeConsume: 1300 },
  14: { id: 14, item: [[5001, '28']], upgradeConsume: 1400 },
  15: { id: 15, item: [[5001, '30']], upgradeConsume: 1500 },
  16: { id: 16, item: [[5001, '32']], upgradeConsume: 1600 },
  17: { id: 17, item: [[5001, '34']], upgradeConsume: 1700 },
  18: { id: 18, item: [[5001, '36']], upgradeConsume: 1800 },
  19: { id: 19, item: [[5001, '38']], upgradeConsume: 1900 },
  20: { id: 20, item: [[5001, '40']], upgradeConsume: 2000 },
}
