import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '../db.ts'
import type { TaskRecord } from '../LoginSnapshot.ts'
import type { UserModel } from '../UserModel.ts'

type Task = Row<'TaskDB'>

/** Orders daily tasks: those to be claimed, those under way, those that were claimed. */
export function dailyTaskListSort({ dailyDB }: UserModel, one: Task, other: Task): number {
  const score = (task: Task) => {
    const record = dailyDB?.taskDailyMap[task.id]
    if (!record || DBMgr.getTaskPro(task, record.progress) < DBMgr.getTaskProNeed(task)) return 0
    return record.state ? -10 : 10
  }
  return score(other) - score(one)
}

/** The achievement that is next in each group. One that is done stays until the list is made anew. */
export function curAchievementTaskArr(user: UserModel, rebuild = false): TaskRecord[] {
  const { achievements, tgMap } = user
  user.achievements =
    achievements && !rebuild
      ? achievements.map(record => tgMap[record.taskId] ?? record)
      : Object.values(DBMgr.achievementTaskGroup).flatMap(group => curAchievementTask(user, group) ?? [])
  return user.achievements
}

/** The first task of a group that is not claimed, or else its last. */
export function curAchievementTask({ tgMap }: UserModel, group: readonly Task[]): TaskRecord | undefined {
  const records = group.map(({ id }) => tgMap[id] ?? { taskId: id, progress: 0, state: false })
  return records.find(({ state }) => !state) ?? records.at(-1)
}
