/*
 * Prices each single level step of a hero, from level 1 up to level 60. The row is found by the
 * level the hero has now, not by the one he is going to, so the price of reaching level 2 stands
 * in row 1. The prices are the same for all heroes; how far a given hero may climb is limited
 * elsewhere, by `gradeUpperLimit` in `RoleOrderUpDB` and `AdvanceLevel` in `RoleStarUpDB`.
 */
import type { Links, Pair, Rows } from '#model/db.ts'

/** What a hero pays to go from this level to the next. */
export interface RoleLvUpRow {
  /**
   * The hero's present level. Going from level 1 to level 10 therefore takes rows 1 to 9, which
   * add up to 1470 of item 40001 and 4500 of item 3.
   */
  id: number
  upgradeConsume: Pair[]
  /** 1: levelling by one key stops here. */
  node: number
}

/**
 * Marks the cost as a list of item and amount. The amounts are strings, so they have to be turned
 * into numbers before they are summed: '22' + '48' would give '2248'.
 */
export const links: Links<RoleLvUpRow> = { upgradeConsume: 'pairs' }

/**
 * Both amounts follow from the level n: 2n² + 20n of item 40001 and 100n of item 3. For level 15
 * that is 450 + 300 = 750 and 1500, as in row 15. A changed row should be checked against its
 * neighbours, since the numbers are written out and nothing computes them. `node` is 1 at levels
 * 15, 25 and 60 only. The last row is 60, which is also the highest limit in `RoleOrderUpDB` and
 * `RoleStarUpDB`; raising those limits calls for further rows here.
 */
export const rows: Rows<RoleLvUpRow> = {
  1: { id: 1, upgradeConsume: [[40001, '22'], [3, '100']], node: 0 },
  2: { id: 2, upgradeConsume: [[40001, '48'], [3, '200']], node: 0 },
  3: { id: 3, upgradeConsume: [[40001, '78'], [3, '300']], node: 0 },
  4: { id: 4, upgradeConsume: [[40001, '112'], [3, '400']], node: 0 },
  5: { id: 5, upgradeConsume: [[40001, '150'], [3, '500']], node: 0 },
  6: { id: 6, upgradeConsume: [[40001, '192'], [3, '600']], node: 0 },
  7: { id: 7, upgradeConsume: [[40001, '238'], [3, '700']], node: 0 },
  8: { id: 8, upgradeConsume: [[40001, '288'], [3, '800']], node: 0 },
  9: { id: 9, upgradeConsume: [[40001, '342'], [3, '900']], node: 0 },
  10: { id: 10, upgradeConsume: [[40001, '400'], [3, '1000']], node: 0 },
  11: { id: 11, upgradeConsume: [[40001, '462'], [3, '1100']], node: 0 },
  12: { id: 12, upgradeConsume: [[40001, '528'], [3, '1200']], node: 0 },
  13: { id: 13, upgradeConsume: [[40001, '598'], [3, '1300']], node: 0 },
  14: { id: 14, upgradeConsume: [[40001, '672'], [3, '1400']], node: 0 },
  15: { id: 15, upgradeConsume: [[40001, '750'], [3, '1500']], node: 1 },
  16: { id: 16, upgradeConsume: [[40001, '832'], [3, '1600']], node: 0 },
  17: { id: 17, upgradeConsume: [[40001, '918'], [3, '1700']], node: 0 },
  18: { id: 18, upgradeConsume: [[40001, '1008'], [3, '1800']], node: 0 },
  19: { id: 19, upgradeConsume: [[40001, '1102'], [3, '1900']], node: 0 },
  20: { id: 20, upgradeConsume: [[40001, '1200'], [3, '2000']], node: 0 },
  21: { id: 21, upgradeConsume: [[40001, '1302'], [3, '2100']], node: 0 },
  22: { id: 22, upgradeConsume: [[40001, '1408'], [3, '2200']], node: 0 },
  23: { id: 23, upgradeConsume: [[40001, '1518'], [3, '2300']], node: 0 },
  24: { id: 24, upgradeConsume: [[40001, '1632'], [3, '2400']], node: 0 },
  25: { id: 25, upgradeConsume: [[40001, '1750'], [3, '2500']], node: 1 },
  26: { id: 26, upgradeConsume: [[40001, '1872'], [3, '2600']], node: 0 },
  27: { id: 27, upgradeConsume: [[40001, '1998'], [3, '2700']], node: 0 },
  28: { id: 28, upgradeConsume: [[40001, '2128'], [3, '2800']], node: 0 },
  29: { id: 29, upgradeConsume: [[40001, '2262'], [3, '2900']], node: 0 },
  30: { id: 30, upgradeConsume: [[40001, '2400'], [3, '3000']], node: 0 },
  31: { id: 31, upgradeConsume: [[40001, '2542'], [3, '3100']], node: 0 },
  32: { id: 32, upgradeConsume: [[40001, '2688'], [3, '3200']], node: 0 },
  33: { id: 33, upgradeConsume: [[40001, '2838'], [3, '3300']], node: 0 },
  34: { id: 34, upgradeConsume: [[40001, '2992'], [3, '3400']], node: 0 },
  35: { id: 35, upgradeConsume: [[40001, '3150'], [3, '3500']], node: 0 },
  36: { id: 36, upgradeConsume: [[40001, '3312'], [3, '3600']], node: 0 },
  37: { id: 37, upgradeConsume: [[40001, '3478'], [3, '3700']], node: 0 },
  38: { id: 38, upgradeConsume: [[40001, '3648'], [3, '3800']], node: 0 },
  39: { id: 39, upgradeConsume: [[40001, '3822'], [3, '3900']], node: 0 },
  40: { id: 40, upgradeConsume: [[40001, '4000'], [3, '4000']], node: 0 },
  41: { id: 41, upgradeConsume: [[40001, '4182'], [3, '4100']], node: 0 },
  42: { id: 42, upgradeConsume: [[40001, '4368'], [3, '4200']], node: 0 },
  43: { id: 43, upgradeConsume: [[40001, '4558'], [3, '4300']], node: 0 },
  44: { id: 44, upgradeConsume: [[40001, '4752'], [3, '4400']], node: 0 },
  45: { id: 45, upgradeConsume: [[40001, '4950'], [3, '4500']], node: 0 },
  46: { id: 46, upgradeConsume: [[40001, '5152'], [3, '4600']], node: 0 },
  47: { id: 47, upgradeConsume: [[40001, '5358'], [3, '4700']], node: 0 },
  48: { id: 48, upgradeConsume: [[40001, '5568'], [3, '4800']], node: 0 },
  49: { id: 49, upgradeConsume: [[40001, '5782'], [3, '4900']], node: 0 },
  50: { id: 50, upgradeConsume: [[40001, '6000'], [3, '5000']], node: 0 },
  51: { id: 51, upgradeConsume: [[40001, '6222'], [3, '5100']], node: 0 },
  52: { id: 52, upgradeConsume: [[40001, '6448'], [3, '5200']], node: 0 },
  53: { id: 53, upgradeConsume: [[40001, '6678'], [3, '5300']], node: 0 },
  54: { id: 54, upgradeConsume: [[40001, '6912'], [3, '5400']], node: 0 },
  55: { id: 55, upgradeConsume: [[40001, '7150'], [3, '5500']], node: 0 },
  56: { id: 56, upgradeConsume: [[40001, '7392'], [3, '5600']], node: 0 },
  57: { id: 57, upgradeConsume: [[40001, '7638'], [3, '5700']], node: 0 },
  58: { id: 58, upgradeConsume: [[40001, '7888'], [3, '5800']], node: 0 },
  59: { id: 59, upgradeConsume: [[40001, '8142'], [3, '5900']], node: 0 },
  60: { id: 60, upgradeConsume: [[40001, '8400'], [3, '6000']], node: 1 },
}
