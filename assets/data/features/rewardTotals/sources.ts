/*
 * Adds up the tickets and jade that seven sources of the first days can give, and ties each sum to
 * the way that leads there. No sum is typed in: when the module loads, `rewardSources` gathers the
 * rewards from the goals and tasks of each source and passes them through `totalOf`, so the
 * figures follow changes to those tables. The ids in `Way` join the two lists, since a source's
 * `jump` has to be the id of a row in `sourceWays`.
 */
import type { ActivityTargetRow } from '#db/ActivityGuixuLevelDB.ts'
import { rows as clearanceGoals } from '#db/activityClearanceDB.ts'
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { RewardTotalRow } from '#db/RewardTotalDB.ts'
import { rows as signInDays } from '#db/SignInDB.ts'
import { rows as checkpoints } from '#db/ThreadCheckpointsDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { RewardSource } from '#modules/activity/RewardSource.ts'
import { activity } from '../../activities.ts'
import { place } from '../../itemWays.ts'
import { growthTasks } from '../celebration/growth.ts'
import { collectionTasks } from '../hallPages/collection.ts'
import { powerTargets, towerTargets } from '../hallPages/targets.ts'

/** Where the tickets and the jade of a server's first days come from. */
export const totalsActivity = activity(19_001, '福缘总览', {
  days: 14,
  circulate: Circulate.ONCE,
  parameter1: 2,
  sort: 90,
  unlockId: Feature.ACTIVITY_HALL,
})

/**
 * The one `jump` without a row in `sourceWays`; the others take their ids from `Way`.
 */
const MAIN_LINE_WAY = 1
const Way = {
  CLEARANCE: 57_300,
  SIGN_IN: 57_301,
  GROWTH: 57_302,
  TOWER: 57_303,
  POWER: 57_304,
  COLLECTION: 57_305,
} as const

/**
 * Where a way has an `activeId`, it is the same number as the `act_ID` of its source below, so the
 * two have to change together.
 */
export const sourceWays: ItemsGetWayRow[] = [
  place(Way.CLEARANCE, '闯关有礼', Feature.ACTIVITY_HALL, UIEnums.ZANDORACTIVITY),
  place(Way.SIGN_IN, '八日签到', Feature.EIGHT_DAY_SIGN_IN, UIEnums.CELEBRATIONSIGNIN),
  { ...place(Way.GROWTH, '登仙七日', Feature.EIGHT_DAY_SIGN_IN, UIEnums.CELEBRATIONGROWTASK), activeId: 13 },
  { ...place(Way.TOWER, '归墟争锋', Feature.TOWER_EVENT, UIEnums.GUIXUACTIVITY), activeId: 3 },
  { ...place(Way.POWER, '战力突破', Feature.ACTIVITY_HALL, UIEnums.COMBATPOWERACTY), activeId: 17 },
  { ...place(Way.COLLECTION, '群英汇聚', Feature.HERO_COLLECTION, UIEnums.HEROCOLLECT), activeId: 5 },
]

/** How many tickets and how much jade there is in these rewards. */
function totalOf(rewards: readonly Pair[]): Pair[] {
  // Both halves of a pair go through `Number`, because a pair may hold strings: '5' would
  // otherwise match no item, and counts would be strung together instead of added.
  const sumOf = (wanted: number) =>
    rewards.reduce((sum, [item, count]) => sum + (Number(item) === wanted ? Number(count) : 0), 0)
  // Tickets come first and jade second, whatever the order of the rewards, and an item with a sum
  // of 0 is left out. Two tickets, 50 jade and one more ticket give three tickets and 50 jade;
  // rewards with neither give an empty list.
  return [ItemEnums.CHOUKA, ItemEnums.GOLD].flatMap(item => (sumOf(item) ? [[item, sumOf(item)]] : []))
}

/** The second one comes when this overview has ended. */
const rewardsOfFirstStage = (targets: readonly ActivityTargetRow[]) =>
  targets.flatMap(({ activityId, reward }) => (activityId === 1 ? reward : []))

/**
 * The tower and power goals go through `rewardsOfFirstStage` first, so targets with another
 * `activityId` than 1 don't count. The other goals take in the whole of their tables.
 */
export const rewardSources: RewardTotalRow[] = [
  {
    id: RewardSource.MAIN_LINE,
    name: '主线闯关',
    explain: '首次通关与关卡宝箱的奖励',
    goal: totalOf(Object.values(checkpoints).flatMap(({ firstReward, boxReward }) => [...firstReward, ...boxReward])),
    act_ID: '',
    jump: MAIN_LINE_WAY,
  },
  {
    id: RewardSource.CLEARANCE,
    name: '闯关有礼',
    explain: '每通关五个主线关卡可领一次',
    goal: totalOf(Object.values(clearanceGoals).flatMap(({ reward }) => reward)),
    act_ID: 4,
    jump: Way.CLEARANCE,
  },
  {
    id: RewardSource.SIGN_IN,
    name: '八日签到',
    explain: '开服前八日，每日签到领取',
    goal: totalOf(Object.values(signInDays).flatMap(({ reward }) => reward)),
    act_ID: '',
    jump: Way.SIGN_IN,
  },
  {
    id: RewardSource.GROWTH,
    name: '登仙七日',
    explain: '完成七日任务，积攒成长值',
    goal: totalOf(growthTasks.flatMap(({ rewardItemsId }) => rewardItemsId)),
    act_ID: 13,
    jump: Way.GROWTH,
  },
  {
    id: RewardSource.TOWER,
    name: '归墟争锋',
    explain: '登上归墟更高的楼层',
    goal: totalOf(rewardsOfFirstStage(towerTargets)),
    act_ID: 3,
    jump: Way.TOWER,
  },
  {
    id: RewardSource.POWER,
    name: '战力突破',
    explain: '提升总战力，达成目标',
    goal: totalOf(rewardsOfFirstStage(powerTargets)),
    act_ID: 17,
    jump: Way.POWER,
  },
  {
    id: RewardSource.COLLECTION,
    name: '群英汇聚',
    explain: '求仙、升星，广结英雄',
    goal: totalOf(collectionTasks.flatMap(({ rewardItemsId }) => rewardItemsId)),
    act_ID: 5,
    jump: Way.COLLECTION,
  },
]
