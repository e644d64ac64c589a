/*
 * Keeps the tasks of a hero-collecting activity: 10812 pays for finished ones, and newRun settles
 * what the old run left. Tasks and title milestones share the records in notes.heroCollection.
 * Milestones can't be claimed by message; giveTitle looks at them when a new run begins, before
 * the records restart.
 */
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { HERO_COLLECTION, Muster } from '#modules/activity/collection.ts'
import {
  claimTask,
  defineFeature,
  ensure,
  grant,
  isClaimable,
  isUnlocked,
  mailUnclaimed,
  newTasks,
  openActivity,
  type Player,
  row,
  runningActivity,
  sendMail,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Its tasks, and the milestones that bring a title. */
    heroCollection: ById<TaskRecord>
  }
}

const TEMPLATE = 5

/**
 * An unknown part gives an empty list, and ids without a row in TaskDB drop out.
 */
const rowsOf = (part: number) =>
  DBMgr.data.HeroMusterDB[part]?.taskGroup1.flatMap(id => DBMgr.data.TaskDB[id] ?? []) ?? []

/** A milestone's task has the id of its title; the highest one that was reached counts. */
function giveTitle(player: Player): void {
  const records = player.notes.heroCollection
  // Relies on the group listing its milestones from lowest to highest.
  const reached = rowsOf(Muster.TITLES).findLast(task => isClaimable(task, records[task.id]))
  const title = reached && DBMgr.data.HeadsTitleDB[reached.id]
  if (!title) return
  const { titleTag } = player.notes.wardrobe
  // Writing over a record of the same title starts its time anew: with a title.time of 7 it ends
  // seven days from now.
  titleTag.records[title.id] = { newest: 1, endTime: player.now + title.time * DAY_MS, ext: '' }
  titleTag.hasNews = true
  sendMail(player, {
    title: '群英汇聚称号',
    text: `“群英汇聚”已结束，你获得了称号，可在个人信息中佩戴${title.time}天。`,
  })
}

/** Tasks around collecting heroes. */
export default defineFeature({
  notes: { heroCollection: {} },
  messages: {
    10811: player => ({ taskActivityMap: player.notes.heroCollection }),
    10812(player, ask) {
      openActivity(player, HERO_COLLECTION)
      const task = row('TaskDB', ask.id)
      // TaskDB also holds the tasks of other features, which must not be paid here.
      ensure(rowsOf(Muster.TASKS).includes(task), '没有这个任务')
      const record = claimTask(task, player.notes.heroCollection[task.id])
      grant(player, task.rewardItemsId)
      return { updateTaskList: [record] }
    },
  },
  newRun(player, { id, name, unlockId }) {
    if (id !== HERO_COLLECTION) return
    const { heroCollection: records } = player.notes
    const due = rowsOf(Muster.TASKS).filter(task => isClaimable(task, records[task.id]))
    if (isUnlocked(player, unlockId)) {
      giveTitle(player)
      mailUnclaimed(
        player,
        name,
        due.flatMap(task => task.rewardItemsId),
      )
    }
    // Must come last, since the title and the mail are worked out from the old records. A player
    // who hasn't unlocked the activity gets neither, but new records all the same.
    player.notes.heroCollection = newTasks([...rowsOf(Muster.TASKS), ...rowsOf(Muster.TITLES)])
  },
  tasks: player =>
    runningActivity(player, TEMPLATE) ? [{ records: player.notes.heroCollection, rows: DBMgr.data.TaskDB }] : [],
  badges(player) {
    const records = player.notes.heroCollection
    const hasClaim = rowsOf(Muster.TASKS).some(task => isClaimable(task, records[task.id]))
    return { [HERO_COLLECTION]: !!runningActivity(player, TEMPLATE) && hasClaim }
  },
})
