/*
 * Builds the dispatch missions from a short list of ids, names, prizes and conditions. The tens of
 * an id pick a grade, which supplies the draw weight, duration, price, hero places and coins, so
 * missions of equal stars differ only in name, prize and conditions. The finished list goes
 * through `table` under the name of this database.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MINUTE } from '#koru/utils/time.ts'
import type { Links, Pair } from '#model/db.ts'
import { table } from '../table.ts'

/** A mission that heroes can be sent on. */
export interface TaskDispatchRow {
  id: number
  name: string
  /** 1 to 6. */
  star: number
  weight: number
  /** Seconds. */
  time: number
  consume: Pair
  rewardClearId: Pair[]
  /** Hero places. */
  quantity: number
  /** Conditions: 1 star, 2 occupation, 3 race; with their values in `parameter`. */
  type: number[]
  /**
   * Runs parallel to `type`: the value at an index belongs to the condition at that index.
   */
  parameter: number[]
}

export const links: Links<TaskDispatchRow> = { consume: 'pairs', rewardClearId: 'pairs' }

/** What all missions of a quality share, from one star on. */
const grades = [
  { weight: 300, minutes: 3, clues: 5, quantity: 1, coins: 2000 },
  { weight: 250, minutes: 5, clues: 10, quantity: 1, coins: 4000 },
  { weight: 200, minutes: 8, clues: 15, quantity: 2, coins: 7000 },
  { weight: 120, minutes: 12, clues: 20, quantity: 2, coins: 12_000 },
  { weight: 60, minutes: 20, clues: 30, quantity: 3, coins: 20_000 },
  { weight: 20, minutes: 30, clues: 40, quantity: 4, coins: 35_000 },
] as const

/**
 * Links each key of `wants` to its condition number. This order is also the order of the
 * conditions in a row.
 */
const kinds = [['stars', 1], ['occupation', 2], ['race', 3]] as const

/** The tens of its id are its stars. */
function mission(id: number, name: string, prize: Pair, wants: { stars?: number; occupation?: number; race?: number } = { stars: 1 }): TaskDispatchRow {
  // Id 41 gives 4 stars, and so the fourth grade: weight 120, 12 minutes, 20 clues, 2 places and
  // 12000 coins. Tens outside 1 to 6 find no grade, and the destructuring below throws while the
  // module loads.
  const star = Math.floor(id / 10)
  const { weight, minutes, clues, quantity, coins } = grades[star - 1]!
  // A key that is left out or 0 makes no condition. Passing `wants` replaces the whole default, so
  // mission 22 with only `race: 3` asks for no stars.
  const conditions = kinds.filter(([key]) => wants[key])
  // Both lists come from the same filtered array, which keeps them aligned: mission 51 wants
  // occupation 5 and race 5, giving `type` [2, 3] and `parameter` [5, 5].
  return {
    id, name, star, weight, quantity, time: minutes * MINUTE, consume: [ItemEnums.CLUE, `${clues}`], rewardClearId: [[ItemEnums.COIN, coins], prize],
    type: conditions.map(([, kind]) => kind), parameter: conditions.map(([key]) => wants[key]!),
  }
}

const own: TaskDispatchRow[] = [
  mission(11, '替樵夫送信', [ItemEnums.EXPDAN, 600]),
  mission(12, '清扫山门', [ItemEnums.GOLD, 5]),
  mission(13, '寻回走失的耕牛', [ItemEnums.EXPDAN, 800]),
  mission(21, '巡视田庄', [ItemEnums.EXPDAN, 1500], { stars: 2 }),
  mission(22, '渡口驱蛟', [ItemEnums.GOLD, 10], { race: 3 }),
  mission(23, '猎取山獐', [ItemEnums.PAIQIANFU, 1], { occupation: 4 }),
  mission(31, '护送商队', [ItemEnums.GOLD, 20], { occupation: 1 }),
  mission(32, '镇守烽燧', [ItemEnums.EXPDAN, 4000], { occupation: 2 }),
  mission(33, '青丘问卜', [ItemEnums.PAIQIANFU, 2], { race: 4 }),
  mission(41, '采药昆仑', [ItemEnums.CHOUKA, 1], { stars: 3, occupation: 3 }),
  mission(42, '疏浚弱水', [ItemEnums.GOLD, 50], { stars: 3, race: 1 }),
  mission(51, '夜探古墓', [ItemEnums.CHOUKA, 2], { occupation: 5, race: 5 }),
  mission(52, '平定涿鹿', [ItemEnums.GOLD, 120], { stars: 4, race: 6 }),
  mission(61, '蓬莱访仙', [ItemEnums.CHOUKA, 4], { stars: 5, occupation: 5, race: 1 }),
]

export const rows = table<TaskDispatchRow>('TaskDispatchDB', own)
