/*
 * Lays out two pots of daily rewards as rows, one for each day, and hangs the grand prizes on days
 * 3, 6 and 9.
 */
import type { TreasurePotRow } from '#db/TreasurePotDB.ts'
import type { Pair } from '#model/db.ts'
import * as Get from '../../mainLine/loot.ts'

/** Nine days, and a grand prize with every third of them. */
interface Pot {
  days: readonly Pair[]
  prizes: readonly Pair[]
}

const pots: readonly Pot[] = [
  {
    days: [
      Get.jade(60),
      Get.summons(1),
      Get.hourglasses(2),
      Get.jade(80),
      Get.essence(30),
      Get.summons(2),
      Get.jade(100),
      Get.fragmentChests(5),
      Get.summons(3),
    ],
    prizes: [Get.summons(10), Get.fragmentChests(30), Get.invitations(1)],
  },
  {
    days: [
      Get.coins(50_000),
      Get.jade(60),
      Get.fragmentChests(3),
      Get.summons(2),
      Get.jade(80),
      Get.hourglasses(3),
      Get.essence(50),
      Get.jade(100),
      Get.summons(3),
    ],
    prizes: [Get.jade(680), Get.hourglasses(10), Get.invitations(1)],
  },
]

export const treasurePotRows = pots.flatMap(({ days, prizes }, index) =>
  days.map((reward, day): TreasurePotRow => {
    // `day` counts from 0: at 5 it is the sixth day, and 6 / 3 - 1 gives the second prize. Nine
    // days therefore need three prizes; a missing one would leave an ordinary day.
    const prize = (day + 1) % 3 === 0 ? prizes[(day + 1) / 3 - 1] : undefined
    // Ids run from 101 to 109 for the first pot and from 201 for the second.
    return {
      id: 100 * (index + 1) + day + 1,
      issue: index + 1,
      dailyReward: [reward],
      background: prize ? 1 : 2,
      bigPrize: prize ? [prize] : [],
    }
  }),
)
