import type { HeroWarOrderRow } from '#db/HeroWarOrderDB.ts'
import type { Pair } from '#model/db.ts'
import * as Get from '../../mainLine/loot.ts'

const LEVELS = 40
const EXPERIENCE_PER_LEVEL = 100
/** Item 0 stands for the fragments of the hero whom the player chooses. */
const fragments = (count: number): Pair => [0, count]

/** What the other levels bring, in turn: free, and beside the fragments of the paid track. */
const usual: [free: Pair, paid: Pair][] = [
  [Get.coins(12_000), Get.summons(1)],
  [Get.essence(8), Get.jade(60)],
  [Get.jade(20), Get.essence(20)],
  [Get.hourglasses(1), Get.coins(40_000)],
]
/** By level: the rewards for which the pass is bought. */
const big: Record<number, [free: Pair, paid: Pair[]]> = {
  10: [Get.summons(3), [fragments(20), Get.summons(10)]],
  20: [Get.jade(200), [fragments(20), Get.fragmentChests(20)]],
  30: [Get.summons(5), [fragments(30), Get.summons(15)]],
  40: [fragments(15), [fragments(50), Get.invitations(1)]],
}

function rewardsOf(level: number): Pick<HeroWarOrderRow, 'freeReward' | 'paidReward' | 'mark'> {
  const grand = big[level]
  if (grand) return { freeReward: [grand[0]], paidReward: grand[1], mark: 1 }
  const [free, paid] = usual[level % usual.length]!
  return { freeReward: [level % 5 ? free : fragments(5)], paidReward: [fragments(2), paid], mark: 0 }
}

/** The pass begins on level 0, which brings nothing. `active` is what leads from a level to the next. */
export const levels: HeroWarOrderRow[] = Array.from({ length: LEVELS + 1 }, (_, level) => ({
  id: level + 1,
  activity: 1,
  warOrderLv: level,
  active: level < LEVELS ? EXPERIENCE_PER_LEVEL : 0,
  ...(level ? rewardsOf(level) : { freeReward: [], paidReward: [], mark: 0 }),
}))
