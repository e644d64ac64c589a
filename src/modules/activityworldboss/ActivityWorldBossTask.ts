/*
 * Lists the daily tasks of the boss, those with a reward to claim first. The whole set is fetched
 * on start and on flushData; after that, messages either bring changed tasks, which are merged by
 * id and sorted again, or ask the window to close. The rows send both kinds of message.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { Events } from '#types'
import { num } from '#utils/num.ts'

/**
 * Higher numbers come first in the list.
 */
const Rank = { CLAIMABLE: 10, UNDER_WAY: 0, CLAIMED: -10 } as const

/** The tasks that the world boss sets each day. */
export class ActivityWorldBossTask extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<TaskRecord>)
  private tasks: ById<TaskRecord> = {}

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ACTIVITYWORLDBOSSTASKREFRESH', this.listenRow)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(13657, {}, ({ taskBossDailyMap }) => {
      // A copy, because listenRow writes into it; an absent map becomes an empty one.
      this.tasks = { ...taskBossDailyMap }
      this.showTasks()
    })
  }

  private listenRow(news: Events['ACTIVITYWORLDBOSSTASKREFRESH'][0]): void {
    // Type 0 carries no tasks: it is the go button of a row asking to close the window.
    if (news.type === 0) {
      this.hide()
      return
    }
    for (const task of news.data.updateTaskBossDailyList ?? []) this.tasks[task.taskId] = task
    this.showTasks()
  }

  private showTasks(): void {
    this.list.setDataList(this._taskListSort(Object.values(this.tasks)))
  }

  _taskListSort(tasks: readonly TaskRecord[]): TaskRecord[] {
    // The sort is stable, so tasks of the same rank keep their order, and the given array is left
    // as it was.
    return tasks.toSorted((one, other) => rankOf(other) - rankOf(one))
  }
}

function rankOf({ taskId, progress, state }: TaskRecord): number {
  const goal = num(DBMgr.data.TaskDB[taskId]?.parameter[0] ?? 0)
  // Progress is checked before the state. With a goal of 5, progress 3 gives 0; progress 5 gives
  // 10 while unclaimed and -10 once claimed.
  if (progress < goal) return Rank.UNDER_WAY
  return state ? Rank.CLAIMED : Rank.CLAIMABLE
}
