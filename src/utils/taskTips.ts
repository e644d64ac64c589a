import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { Patch } from './patch.ts'
import { isRecord } from './record.ts'

declare module '#types' {
  interface Events {
    /** These tasks can be claimed now. */
    TASKFINISHTIP: [ids: Num[]]
  }
}

const DAILY = 2

/** The progress that the last patch gave a daily task: a reply may repeat the patch of an earlier one. */
const lastProgress = new WeakMap<TaskRecord, TaskRecord['progress']>()

function isDone(id: Num, record: TaskRecord): boolean {
  const task = DBMgr.data.TaskDB[id]
  return task !== undefined && DBMgr.getTaskPro(task, record.progress) >= DBMgr.getTaskProNeed(task)
}

/** Names the daily tasks that a patch has completed. */
export function tellDailyTasks({ taskDailyMap }: Patch): void {
  const { dailyDB } = UserModel.instance
  if (!dailyDB || !SceneModel.funOpen(Feature.DAILY_TASKS)) return
  const ids = Object.keys(isRecord(taskDailyMap) ? taskDailyMap : {}).filter(id => {
    const record = dailyDB.taskDailyMap[id]
    if (!record || record.state || lastProgress.get(record) === record.progress) return false
    lastProgress.set(record, record.progress)
    return Number(DBMgr.data.TaskDB[id]?.typeTask) === DAILY && isDone(id, record)
  })
  MsgMgr.emit('TASKFINISHTIP', ids)
}

/** Names the achievements that are complete. What was claimed makes room for the next one of its group first. */
export function tellAchievements(): void {
  const user = UserModel.instance
  const isClaimed = user.curAchievementTaskArr().some(({ state }) => state)
  const done = user.curAchievementTaskArr(isClaimed).filter(record => isDone(record.taskId, record))
  if (SceneModel.funOpen(Feature.ACHIEVEMENTS))
    MsgMgr.emit(
      'TASKFINISHTIP',
      done.map(({ taskId }) => taskId),
    )
}
