/*
 * Keeps a small state for each task and rewards it in one of two ways. A task of the follow type
 * goes from open to claimable and is paid out by 15412; any other goes straight to done and its
 * reward comes by mail. Nothing is stored for a task until it is begun, and infoOf fills in the
 * open state for it.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { CommunityStatus, type CommunityTask } from '#modules/welfare/messages.ts'
import { defineFeature, ensure, grant, type Player, row, runningActivity, sendMail, sumItems } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** `CommunityStatus` of the tasks that were begun. */
    communityTasks: ById<number>
  }
}

const TEMPLATE = 42
const BADGE = 4200
/** `type` of the tasks that are claimed after they were done; the others send their reward. */
const FOLLOW = 1
const SITE = 'https://example.com'

/**
 * The keys are ids of rows in activityLaxinDB, and each pair is an item and its count. A task
 * without an entry here has an empty reward.
 */
const rewards: ById<Pair[]> = {
  58421: [[4, 50]],
  58422: [[3, 50_000]],
  58423: [[5, 1]],
  58424: [
    [5, 2],
    [4, 50],
  ],
}

function tasksOf(player: Player) {
  const activity = runningActivity(player, TEMPLATE)
  ensure(activity, '活动未开放')
  return DBMgr.activityLaxinMap[activity.id] ?? []
}

function infoOf({ notes }: Player, id: number): CommunityTask {
  const status = notes.communityTasks[id] ?? CommunityStatus.OPEN
  return { lxId: id, status, rewardMap: sumItems(rewards[id] ?? []), url: `${SITE}/community/${id}` }
}

/** Tasks outside the game. Nobody can tell whether they were done, so that a visit to their page counts. */
export default defineFeature({
  notes: { communityTasks: {} },
  messages: {
    15410: player => ({ infos: tasksOf(player).map(({ ID }) => infoOf(player, ID)) }),

    15411(player, ask) {
      const task = row('activityLaxinDB', ask.lxId)
      // This compares objects, not ids: it holds only while the map lists the very rows that row()
      // returns.
      ensure(tasksOf(player).includes(task), '活动未开放')
      const { lxId, status } = infoOf(player, task.ID)
      // A repeated visit gets the stored status and changes nothing, so that the mail is not sent
      // a second time.
      if (status !== CommunityStatus.OPEN) return { lxId, status }
      const next = task.type === FOLLOW ? CommunityStatus.CLAIMABLE : CommunityStatus.DONE
      player.notes.communityTasks[lxId] = next
      if (next === CommunityStatus.DONE) {
        sendMail(player, { title: task.name, text: '感谢你的关注，附件是专属礼包。', reward: rewards[lxId] ?? [] })
      }
      return { lxId, status: next }
    },

    15412(player, ask) {
      const { ID } = row('activityLaxinDB', ask.lxId)
      // Only the status counts here, not whether the activity still runs, so a reward that became
      // claimable can be fetched afterwards.
      ensure(infoOf(player, ID).status === CommunityStatus.CLAIMABLE, '暂无可领取的奖励')
      player.notes.communityTasks[ID] = CommunityStatus.DONE
      return { ...grant(player, rewards[ID] ?? []), lxId: ID, status: CommunityStatus.DONE }
    },
  },

  badges: ({ notes }) => ({ [BADGE]: Object.values(notes.communityTasks).includes(CommunityStatus.CLAIMABLE) }),
})
