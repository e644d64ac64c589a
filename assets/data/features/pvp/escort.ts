/*
 * Turns the list of ships into escort rows, and adds the rewards by rank and the achievements for
 * escorting and robbing. The achievements are exported separately because the pvp `TaskDB.ts`
 * merges them with other tasks.
 */
import type { EscortRow } from '#db/EscortDB.ts'
import type { EscortrankingRow } from '#db/EscortrankingDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { achievements } from '../../dailyTasks.ts'
import { rankBands } from './rankBands.ts'

// The ships of the escort, from the plainest to the best, and what its ranking pays.

const { COIN, GOLD, EXPDAN, UPDAN, JINGPO, SHENCUI, CHOUKA } = ItemEnums
const MUSIC = 2101
const ROBBERY_SECONDS = 90

/**
 * What differs from ship to ship; `escortRows` fills in the fields that are the same for all.
 */
interface Ship {
  name: string
  quality: number
  minutes: number
  rewards: Pair[]
  /** How often it can be robbed. */
  robberies: number
  /** Room that it takes on the map. */
  size: [w: number, h: number]
}

/**
 * The order matters: the place gives a ship its id and the number in its picture names.
 * `robots.ts` picks ids from 1 to its own `SHIPS`, which is 5, so removing a ship without lowering
 * that would leave robots with an id that doesn't exist.
 */
const ships: readonly Ship[] = [
  {
    ...{ name: '青竹筏', quality: 2, minutes: 15, robberies: 2, size: [118, 92] },
    rewards: [
      [COIN, 20_000],
      [EXPDAN, 2000],
    ],
  },
  {
    ...{ name: '白鹭舟', quality: 3, minutes: 20, robberies: 2, size: [126, 96] },
    rewards: [
      [COIN, 30_000],
      [EXPDAN, 3000],
      [UPDAN, 10],
    ],
  },
  {
    ...{ name: '玄龟舫', quality: 4, minutes: 25, robberies: 3, size: [134, 100] },
    rewards: [
      [COIN, 45_000],
      [EXPDAN, 4500],
      [UPDAN, 20],
      [JINGPO, 20],
    ],
  },
  {
    ...{ name: '青鸾画舫', quality: 5, minutes: 30, robberies: 3, size: [142, 104] },
    rewards: [
      [COIN, 60_000],
      [EXPDAN, 6000],
      [UPDAN, 30],
      [JINGPO, 40],
      [GOLD, 30],
    ],
  },
  {
    ...{ name: '应龙宝船', quality: 6, minutes: 35, robberies: 4, size: [154, 110] },
    rewards: [
      [COIN, 90_000],
      [EXPDAN, 9000],
      [UPDAN, 50],
      [SHENCUI, 40],
      [GOLD, 60],
    ],
  },
]

/**
 * `Deviation` is half the size, the middle of the ship: 118 by 92 gives 59 and 46. The suffix of
 * `image` and `role` equals the id, so art must be numbered in the same order.
 */
export const escortRows: EscortRow[] = ships.map(({ name, quality, minutes, rewards, robberies, size }, index) => ({
  id: index + 1,
  ...{ name, quality, time: minutes, rewards1: rewards, robtime: robberies },
  image: `img_ysxg_chuan${index + 1}`,
  zoom: 1,
  role: `uiEft_ysxg_chuan${index + 1}`,
  Deviation: [size[0] / 2, size[1] / 2],
  high: size,
  offset: [112],
  sceneImage: 'yunxia',
  sceneSoundID: MUSIC,
  loc: ROBBERY_SECONDS,
}))

/**
 * Six limits make seven bands, so rank 1 has step 7: 280 GOLD, 210 JINGPO and 3 CHOUKA. Rank 3 has
 * step 5 and still gets 1 CHOUKA; from rank 4 on the step is 4 or less and the pair is left out,
 * not given with a count of 0.
 */
export const escortRankingRows: EscortrankingRow[] = rankBands([1, 2, 3, 10, 20, 50], step => [
  [GOLD, 40 * step],
  [JINGPO, 30 * step],
  ...(step > 4 ? ([[CHOUKA, step - 4]] satisfies Pair[]) : []),
]).map(({ reward, ...band }) => ({ ...band, Reward: reward }))

/**
 * The group numbers must stay apart from those in `TaskDB.ts`, as all land in one table.
 */
export const escortTasks = [
  ...achievements(545, '云海行舟', 'escort', '累计护送云舟{}次', [3, 20, 80]),
  ...achievements(546, '峡谷豪客', 'robbery', '累计拦截云舟{}次', [3, 30, 100]),
]
