import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { RewardSource } from '#modules/activity/RewardSource.ts'
import { defineFeature, type Player, sumItems } from '#server/kit.ts'
import { claimedGoals } from './clearance.ts'

/** All that a player has had from each source so far. */
const rewardsHad: Readonly<Record<number, (player: Player) => Pair[]>> = {
  [RewardSource.MAIN_LINE]({ info: { mainLineInfoResult } }) {
    const { maxCheckpointId, boxAwardIdList } = mainLineInfoResult
    return Object.values(DBMgr.data.ThreadCheckpointsDB).flatMap(({ id, firstReward, boxReward }) => [
      ...(id <= maxCheckpointId ? firstReward : []),
      ...(boxAwardIdList.includes(id) ? boxReward : []),
    ])
  },
  [RewardSource.CLEARANCE]: player => claimedGoals(player).flatMap(({ reward }) => reward),
  [RewardSource.SIGN_IN]: ({ info }) => info.signInList.flatMap(day => DBMgr.data.SignInDB[day]?.reward ?? []),
  [RewardSource.GROWTH]({ notes: { celebrationGrowth } }) {
    const claimedTasks = Object.values(celebrationGrowth.tasks).flatMap(({ taskId, state }) => (state ? taskId : []))
    return [...claimedTasks, ...celebrationGrowth.claimed].flatMap(id => DBMgr.data.TaskDB[id]?.rewardItemsId ?? [])
  },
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
