/*
 * Adds up the tickets and jade that four sources hand out, and describes each source for an
 * overview activity. The sums are taken from the reward tables when the module loads, so a change
 * to those tables shows up here by itself. Each total points through `jump` to an item source,
 * three of which are defined here as `sourceWays`.
 */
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

/** Where the tickets and the jade of a server's first days come from. */
export const totalsActivity = activity(19_001, '福缘总览', {
  days: 14,
  circulate: Circulate.ONCE,
  parameter1: 2,
  sort: 90,
  unlockId: Feature.ACTIVITY_HALL,
})

/**
 * Unlike the other three, this source has no row in `sourceWays`.
 */
const MAIN_LINE_WAY = 1
/**
 * Ids of item sources. The passes use 57300 and 57301 too, but as pricing ids, which belong to
 * another table.
 */
const Way = { CLEARANCE: 57_300, SIGN_IN: 57_301, GROWTH: 57_302 } as const

/**
 * The `activeId` of the growth source matches the `act_ID` of its total below; change both
 * together.
 */
export const sourceWays: ItemsGetWayRow[] = [
  place(Way.CLEARANCE, '闯关有礼', Feature.ACTIVITY_HALL, UIEnums.ZANDORACTIVITY),
  place(Way.SIGN_IN, '八日签到', Feature.EIGHT_DAY_SIGN_IN, UIEnums.CELEBRATIONSIGNIN),
  { ...place(Way.GROWTH, '登仙七日', Feature.EIGHT_DAY_SIGN_IN, UIEnums.CELEBRATIONGROWTASK), activeId: 13 },
]

/** How many tickets and how much jade there is in these rewards. */
function totalOf(rewards: readonly Pair[]): Pair[] {
  // Both halves of a pair go through Number, so an id or count held as text still matches and adds
  // up instead of being joined as a string.
  const sumOf = (wanted: number) =>
    rewards.reduce((sum, [item, count]) => sum + (Number(item) === wanted ? Number(count) : 0), 0)
  // Tickets come before jade, and an item with a sum of zero is left out. Jade pairs of 30 and 20
  // without a ticket give one pair, jade 50.
  return [ItemEnums.CHOUKA, ItemEnums.GOLD].flatMap(item => (sumOf(item) ? [[item, sumOf(item)]] : []))
}

/**
 * The main line counts first clears and chests together, the others a single reward column.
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
]
