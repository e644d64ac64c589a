/*
 * Turns the server's progress records into the sorted tasks that the summon event lists. Each
 * record is joined with its row in activityCallDB, gets a state worked out from both, and is then
 * ordered by that state.
 */
import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { sortedEntries } from '#utils/record.ts'

export const CALL_ACTIVITY = 21001

type TaskMap = ById<{ progress: number; state: boolean | number }>

declare module '#types' {
  interface Messages {
    /** The targets of the summon activity's current round. */
    14089: { ask: object; answer: { taskCallHeroMap: TaskMap | null; wheelId: number } }
  }
}

export type CallTask = Row<'activityCallDB'> & { progress: number; state: GameEnum['rewardEnum'] }

const { can, cannot, has } = GameEnum.rewardEnum
const STATE_ORDER = [can, cannot, has]

/** The activity that rewards summons. */
export class CallActivityModel {
  static readonly termNum = 1

  /** The number of rounds. */
  static get maxWheelNum(): number {
    // Reads the round of the last entry, so the term's rows must end with the highest round.
    return DBMgr.callActivityMap[CallActivityModel.termNum]?.at(-1)?.wheel ?? 0
  }

  /** What can be claimed comes first, what has been claimed last. */
  static getListDataArr(taskMap: TaskMap | null): CallTask[] {
    const tasks = sortedEntries(taskMap ?? {}).flatMap(([id, { progress, state }]) => {
      const row = DBMgr.row('activityCallDB', id)
      // With parameter 5, an unclaimed record is can at progress 5 and cannot at 4; a truthy state
      // gives has whatever the progress. A record without a row is dropped.
      return row ? { ...row, progress, state: state ? has : progress >= row.parameter ? can : cannot } : []
    })
    return tasks.sort(CallActivityModel.rewardSort)
  }

  static rewardSort(a: CallTask, b: CallTask): number {
    return STATE_ORDER.indexOf(a.state) - STATE_ORDER.indexOf(b.state)
  }

  static isGetedRewardAll(tasks: readonly CallTask[]): boolean {
    // Only the first task's round is compared. An empty list gives false, as undefined never
    // equals the number of rounds.
    const [first] = tasks
    return first?.wheel === CallActivityModel.maxWheelNum && tasks.every(({ state }) => state === has)
  }
}
