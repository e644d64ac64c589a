/*
 * Announces features before they open and hands out two separate gifts for each: the preview's own
 * reward once its tasks are done, and a fixed one for the opening itself. The first is remembered
 * in activityPreviewMap, the second in unlockRewardList, so neither claim uses up the other. Task
 * progress is kept in the same notes and reported to the shared task system through tasks.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import type { Preview, PreviewData } from '#modules/funPreview/FunPreviewModel.ts'
import {
  claimOnce,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  type Items,
  isClaimable,
  isUnlocked,
  newTasks,
  type Player,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    previews: PreviewData & { taskFunctionPreviewMap: ById<TaskRecord> }
  }
}

const PREVIEW_BADGE = 115
/** In the box of each feature that opens. */
const UNLOCK_GIFT = { [ItemEnums.GOLD]: 50 }

export default defineFeature({
  notes: { previews: { activityPreviewMap: {}, taskFunctionPreviewMap: {}, unlockRewardList: [] } },
  messages: {
    14100: ({ notes }) => notes.previews,

    14101(player, { id }) {
      const preview = row('FunctionPreviewDB', id)
      ensure(isRewardDue(player, preview), '没有可领取的奖励')
      // Any entry here makes isRewardDue false from now on, which is what prevents a second claim.
      player.notes.previews.activityPreviewMap[preview.id] = { state: 1 }
      return give(player, preview.reward)
    },

    14102(player, { configId }) {
      const { id, functionID } = row('FunctionPreviewDB', configId)
      ensureUnlocked(player, functionID)
      // The list holds ids of previews, not of the features they announce, and the badge looks for
      // the same ids.
      claimOnce(player.notes.previews.unlockRewardList, id)
      return give(player, UNLOCK_GIFT)
    },
  },

  tasks: ({ notes }) => [{ records: notes.previews.taskFunctionPreviewMap, rows: DBMgr.data.TaskDB, lifetime: true }],

  enter({ notes: { previews } }) {
    // Stored records come last and win over fresh ones, so logging in keeps progress and merely
    // adds tasks that the player did not have yet.
    previews.taskFunctionPreviewMap = { ...newTasks(tasksOfKind(TaskKind.PREVIEW)), ...previews.taskFunctionPreviewMap }
  },

  badges(player) {
    // Either gift is enough to light the badge, but a feature that is still locked does not count.
    const waits = (preview: Preview) =>
      isRewardDue(player, preview) || !player.notes.previews.unlockRewardList.includes(preview.id)
    return {
      [PREVIEW_BADGE]: DBMgr.functionPreviewArr.some(
        preview => isUnlocked(player, preview.functionID) && waits(preview),
      ),
    }
  },
})

function isRewardDue({ notes: { previews } }: Player, { id, task }: Preview): boolean {
  return (
    !previews.activityPreviewMap[id] &&
    task.every(one => isClaimable(DBMgr.data.TaskDB[one], previews.taskFunctionPreviewMap[one]))
  )
}

/**
 * Both callers record their claim before they come here, so the maps in the answer already contain
 * it.
 */
function give(player: Player, items: Items) {
  const { activityPreviewMap, unlockRewardList } = player.notes.previews
  const { rewardMap, shareResult } = grant(player, items)
  return { reward: rewardMap, shareResult, activityPreviewMap, unlockRewardList }
}
