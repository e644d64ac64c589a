import { REWARD_STATES } from '#common/claims.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { WORLD_BOSS_GOALS, WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { standingOf, type Task } from '#modules/Daily/standing.ts'
import type { Answer } from '#types'

declare module '#types' {
  interface Messages {
    /** The tasks that lead to the titles; `open` is 0 for a player to whom they are new. */
    12204: { ask: object; answer: { open: number; taskTianDaoMap: ById<TaskRecord> } }
    /** Takes the next title, and claims a task. */
    12205: { ask: { id: number }; answer: { shareResult?: GainResult } }
    12206: { ask: { id: number }; answer: object }
  }
}

export type Title = Row<'TiandaoTaskDB'>

export interface TitleTask extends Task {
  state: GameEnum['rewardEnum']
  hasValue: number
  needValue: number
}

const { cannot } = GameEnum.rewardEnum

/** The ladder of titles, and the tasks of the one that is selected. */
export class TianDaoTaskModel {
  static rspdDataMap: ById<TaskRecord> = {}
  static curSelecteIdx = 0
  /** The reply to a rise, until its reward is shown. */
  static successData: Answer<12205> | undefined

  static get curTianDaoTaskTb(): Title | undefined {
    return DBMgr.tiandaoTaskArr[this.curSelecteIdx]
  }

  /** Selects the next title to earn, or the last one. */
  static setData({ taskTianDaoMap }: Answer<12204>): void {
    this.rspdDataMap = taskTianDaoMap ?? {}
    this.curSelecteIdx = Math.min(UserModel.instance.maxTianDaoId, DBMgr.tiandaoTaskArr.length - 1)
  }

  /** Calls back only if every task of the title is done. */
  static checkIsShowGuide(allDone: () => void, title?: Title): void {
    Http.send(12204, {}, reply => {
      this.setData(reply)
      if (title && this.tasksOf(title).every(({ state }) => state !== cannot)) allDone()
    })
  }

  /** What can't be done while the world boss is away holds nobody back. */
  static getDataListArr(title = this.curTianDaoTaskTb): TitleTask[] {
    const isPossible = ({ type }: Task) =>
      !WORLD_BOSS_GOALS.includes(type) || ActivityModel.isOpeningAct(WORLD_BOSS_TEMPLATE)
    return this.tasksOf(title).filter(task => task.state !== cannot || isPossible(task))
  }

  static getComleteCount(title = this.curTianDaoTaskTb): number {
    return title?.task.filter(id => this.rspdDataMap[id]?.state).length ?? 0
  }

  /** The title behind the one that the player holds, if all its tasks are claimed; whichever he is looking at. */
  static get earnedTitle(): Title | undefined {
    const next = DBMgr.data.TiandaoTaskDB[UserModel.instance.maxTianDaoId + 1]
    return next && this.getComleteCount(next) >= this.getDataListArr(next).length ? next : undefined
  }

  static markClaimed(taskId: number): void {
    this.rspdDataMap[taskId] = { taskId, progress: 0, ...this.rspdDataMap[taskId], state: true }
  }

  private static tasksOf(title: Title | undefined): TitleTask[] {
    return (title?.task ?? [])
      .flatMap(id => DBMgr.row('TaskDB', id) ?? [])
      .map(task => {
        const { stage, progress, need } = standingOf(task, this.rspdDataMap)
        return { ...task, state: REWARD_STATES[stage], hasValue: progress, needValue: need }
      })
  }
}

onReturnToLogin(() => Object.assign(TianDaoTaskModel, { rspdDataMap: {}, curSelecteIdx: 0, successData: undefined }))
