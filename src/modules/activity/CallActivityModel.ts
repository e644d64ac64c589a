import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'

type TaskMap = ById<{ progress: number; state: boolean | number }>

declare module '#types' {
  interface Messages {
    /** The goals of the summon activity's current round. */
    14089: { ask: object; answer: { taskCallHeroMap: TaskMap | null } }
  }
}

export type CallTask = Row<'activityCallDB'> & { progress: number; state: GameEnum['rewardEnum'] }

const { can, cannot, has } = GameEnum.rewardEnum
const STATE_ORDER = [can, cannot, has]

/** The activity that rewards summons. */
export class CallActivityModel {
  static readonly termNum = 1

  /** What can be claimed comes first, what has been claimed last. */
  static getListDataArr(taskMap: TaskMap | null): CallTask[] {
    const tasks = Object.entries(taskMap ?? {}).flatMap(([id, { progress, state }]) => {
      const row = DBMgr.row('activityCallDB', id)
      return row ? { ...row, progress, state: state ? has : progress >= row.parameter ? can : cannot } : []
    })
    return tasks.sort((a, b) => STATE_ORDER.indexOf(a.state) - STATE_ORDER.indexOf(b.state))
  }

  static isGetedRewardAll(tasks: readonly CallTask[]): boolean {
    const lastWheel = DBMgr.callActivityMap[this.termNum]?.at(-1)?.wheel
    return tasks[0]?.wheel === lastWheel && tasks.every(({ state }) => state === has)
  }
}
