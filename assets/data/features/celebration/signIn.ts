import type { SignInRow } from '#db/SignInDB.ts'
import type { Pair } from '#model/db.ts'
import { nezha } from '../../heroes/nezha.ts'
import { cardItem } from '../../heroes/rows.ts'
import * as Get from '../../mainLine/loot.ts'

const REWARDS: Pair[] = [
  Get.summons(2),
  Get.coins(30_000),
  Get.summons(3),
  // The pictures of this one and of the hero are drawn for the window, in `assets/art/celebration.ts`.
  Get.treasureShards(3),
  Get.essence(60),
  Get.jade(200),
  Get.fragmentChests(10),
  [cardItem(nezha), 1],
]

const NUMERALS = '一二三四五六七八'

export const signInDays: SignInRow[] = REWARDS.map((reward, index) => ({
  id: index + 1,
  name: `第${NUMERALS[index]}天`,
  condition: index + 1,
  reward: [reward],
}))
