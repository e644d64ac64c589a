/*
 * Lists, for five occupations at stars 3, 6 and 9, which pills may be taken and how many. The pill
 * ids in `level` are the row keys of `AttributePillEffectDB`, which holds what one of each adds.
 * The limits are the same for every occupation, so a change to one star's pills touches five rows.
 */
import type { Links, Pair, Rows } from '#model/db.ts'

/** The pills that an occupation may take at a star, and how many of each. */
export interface AttributePillRow {
  /**
   * Ten times the occupation plus a third of the star: occupation 2 at star 9 gives 20 + 3 = 23.
   */
  id: number
  /** Occupation. */
  type: number
  star: number
  /**
   * Pill and count. The counts below are strings, so `+` would join them as text.
   */
  level: Pair[]
}

export const links: Links<AttributePillRow> = { level: 'pairs' }

export const rows: Rows<AttributePillRow> = {
  11: { id: 11, type: 1, star: 3, level: [[27011, '5'], [27012, '5']] },
  12: { id: 12, type: 1, star: 6, level: [[27021, '10'], [27022, '10']] },
  13: { id: 13, type: 1, star: 9, level: [[27031, '15'], [27032, '15']] },
  21: { id: 21, type: 2, star: 3, level: [[27011, '5'], [27012, '5']] },
  22: { id: 22, type: 2, star: 6, level: [[27021, '10'], [27022, '10']] },
  23: { id: 23, type: 2, star: 9, level: [[27031, '15'], [27032, '15']] },
  31: { id: 31, type: 3, star: 3, level: [[27011, '5'], [27012, '5']] },
  32: { id: 32, type: 3, star: 6, level: [[27021, '10'], [27022, '10']] },
  33: { id: 33, type: 3, star: 9, level: [[27031, '15'], [27032, '15']] },
  41: { id: 41, type: 4, star: 3, level: [[27011, '5'], [27012, '5']] },
  42: { id: 42, type: 4, star: 6, level: [[27021, '10'], [27022, '10']] },
  43: { id: 43, type: 4, star: 9, level: [[27031, '15'], [27032, '15']] },
  51: { id: 51, type: 5, star: 3, level: [[27011, '5'], [27012, '5']] },
  52: { id: 52, type: 5, star: 6, level: [[27021, '10'], [27022, '10']] },
  53: { id: 53, type: 5, star: 9, level: [[27031, '15'], [27032, '15']] },
}
