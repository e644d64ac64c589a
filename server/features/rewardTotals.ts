/*
 * Works out afresh, at each request, what a player has gained from several sources of rewards.
 * Each source has a function that turns progress or claim lists into the reward pairs of the
 * matching table rows, which are then summed and cut down to two items. Nothing is stored, so a
 * changed table row also changes what earlier claims add up to.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { RewardSource } from '#modules/activity/RewardSource.ts'
import { POWER_EVENT, TOWER_EVENT } from '#modules/activity/targets.ts'
import { defineFeature, type Player, sumItems } from '#server/kit.ts'
import { claimedGoals } from './clearance.ts'
import { claimedTargets } from './targetEvents.ts'

/**
 * A falsy state and a task that is not in the table both end in the empty list, which adds nothing
 * to the sum.
 */
const claimedTaskRewards = (records: ById<TaskRecord>): Pair[] =>
  Object.values(records).flatMap(({ taskId, state }) => (state && DBMgr.data.TaskDB[taskId]?.rewardItemsId) || [])

/** All that a player has had from each source so far. */
const rewardsHad: Readonly<Record<number, (player: Player) => Pair[]>> = {
  // First rewards follow from progress, boxes from their own claim list. With a highest checkpoint
  // of 3 and boxes [1], rows 1 to 3 give first rewards and only row 1 its box.
  [RewardSource.MAIN_LINE]({ info: { mainLineInfoResult } }) {
    const { maxCheckpointId, boxAwardIdList } = mainLineInfoResult
    return Object.values(DBMgr.data.ThreadCheckpointsDB).flatMap(({ id, firstReward, boxReward }) => [
      ...(id <= maxCheckpointId ? firstReward : []),
      ...(boxAwardIdList.includes(id) ? boxReward : []),
    ])
  },
  [RewardSource.CLEARANCE]: player => claimedGoals(player).flatMap(({ reward }) => reward),
  [RewardSource.SIGN_IN]: ({ info }) => info.signInList.flatMap(day => DBMgr.data.SignInDB[day]?.reward ?? []),
  [RewardSource.GROWTH]: ({ notes: { celebrationGrowth } }) => [
    ...claimedTaskRewards(celebrationGrowth.tasks),
    ...celebrationGrowth.claimed.flatMap(id => DBMgr.data.TaskDB[id]?.rewardItemsId ?? []),
  ],
  [RewardSource.TOWER]: player => claimedTargets(player, TOWER_EVENT).flatMap(({ reward }) => reward),
  [RewardSource.POWER]: player => claimedTargets(player, POWER_EVENT).flatMap(({ reward }) => reward),
  [RewardSource.COLLECTION]: ({ notes }) => claimedTaskRewards(notes.heroCollection),
}

function totalsOf(player: Player) {
  const entries = Object.entries(rewardsHad).map(([source, rewardsOf]) => {
    const had = sumItems(rewardsOf(player))
    return [source, { couponNum: had[ItemEnums.CHOUKA] ?? 0, goldNum: had[ItemEnums.GOLD] ?? 0 }]
  })
  return Object.fromEntries(entries)
}

/** The overview of where summon tickets and jade come from. */
export default defineFeature({
  messages: { 14080: player => ({ totalRewardMap: totalsOf(player) }) },
})
