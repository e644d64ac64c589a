import type { ActivityCallRow } from '#db/activityCallDB.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'

// The summon event: rounds of targets. Whoever has claimed all of one goes on to the next.

const TERM = 1
const SUMMON_WAY = 3
/** Language ids of a target in the event's list, and on the summon screen. */
const [DESCRIPTION, SHORT_DESCRIPTION] = [57_401, 57_402]

const rounds: [target: number, ...Loot[]][][] = [
  [
    [5, Get.coins(10_000)],
    [10, Get.jade(50)],
    [20, Get.essence(20)],
    [30, Get.fragmentChests(3)],
    [40, Get.summons(4), Get.jade(100)],
  ],
  [
    [10, Get.coins(20_000)],
    [20, Get.jade(80)],
    [30, Get.essence(30)],
    [45, Get.fragmentChests(5)],
    [60, Get.summons(6), Get.jade(200)],
  ],
  [
    [15, Get.coins(30_000)],
    [30, Get.jade(100)],
    [50, Get.essence(50)],
    [75, Get.fragmentChests(8)],
    [100, Get.invitations(1), Get.summons(10)],
  ],
]

export const summonTargets: ActivityCallRow[] = rounds.flatMap((targets, round) =>
  targets.map(([parameter, ...reward], index) => ({
    id: 100 * (round + 1) + index + 1,
    activity: TERM,
    wheel: round + 1,
    parameter,
    describe: DESCRIPTION,
    describe2: SHORT_DESCRIPTION,
    Reward: pairs(reward),
    RewardShow: pairs(reward),
    getWayID: SUMMON_WAY,
  })),
)
