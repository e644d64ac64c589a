/*
 * Sends the dispatch requests and keeps the stored tasks and item counts in step with the answers.
 * `start`, `claim`, `refresh` and `speedUp` write what they have received before they call `done`,
 * so a caller can redraw straight from `data`. `claim` alone also takes a callback for a refusal.
 */
import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { type DispatchInfoRecord, type DispatchTaskRecord, missionOf } from './rules.ts'

interface Counts {
  itemNumMap: ById<number>
}

declare module '#types' {
  interface Messages {
    10803: { ask: object; answer: DispatchInfoRecord }
    /** Claims finished tasks. */
    10804: { ask: { idList: number[] }; answer: Counts & { heroList: { roleId: number }[] } }
    /** Starts a task. */
    10805: { ask: { id: number; heroIdList: number[] }; answer: Counts & { taskDispatch: DispatchTaskRecord } }
    /** Deals new tasks in place of those that are not started. */
    10806: { ask: object; answer: Counts & DispatchInfoRecord }
    /** Finishes a running task for gold. */
    10808: { ask: { id: number }; answer: Counts }
  }
}

const user = () => UserModel.instance

/** The dispatch tasks, which lie in the login snapshot. Replies are kept whether or not a window still waits for them. */
export class PaiqianModel {
  static get data(): DispatchInfoRecord {
    return user().info.tDInfoResult
  }

  /** Server time in seconds. */
  static get now(): number {
    return Math.floor(user().servertime / SECOND_MS)
  }

  static start(id: number, heroIdList: number[], done: (started: DispatchTaskRecord) => void): void {
    Http.send(10805, { id, heroIdList }, ({ itemNumMap, taskDispatch }) => {
      user().updateItem(itemNumMap)
      // Replaces the waiting record, so `busyHeroes` counts the heroes sent from now on.
      this.data.taskDispatchMap[id] = taskDispatch
      done(taskDispatch)
    })
  }

  static claim(tasks: readonly DispatchTaskRecord[], done: () => void, refused?: () => void): void {
    const idList = tasks.map(({ id }) => id)
    const claimed = ({ itemNumMap }: Counts) => {
      user().updateItem(itemNumMap)
      // The rewards shown come from the missions' rows, while the counts come from the answer. A
      // task without a row adds nothing to the display.
      TipMgr.showItems(tasks.flatMap(task => missionOf(task)?.rewardClearId ?? []))
      // Comes before `done`, whose redraw would otherwise still find the claimed tasks.
      for (const id of idList) delete this.data.taskDispatchMap[id]
      RedMgr.updateRed(RedMgr.PQ)
      done()
    }
    Http.send(10804, { idList }, claimed, 0, refused)
  }

  static refresh(done: () => void): void {
    Http.send(10806, {}, ({ itemNumMap, freeRefreshNum, taskDispatchMap }) => {
      // Changes the stored object in place, so references to it stay valid. A missing map becomes
      // an empty one.
      Object.assign(this.data, { freeRefreshNum, taskDispatchMap: taskDispatchMap ?? {} })
      user().updateItem(itemNumMap)
      done()
    })
  }

  /**
   * Updates just the item counts. The stored task still looks unfinished afterwards, until it is
   * claimed or the list is loaded again.
   */
  static speedUp({ id }: DispatchTaskRecord, done: () => void): void {
    Http.send(10808, { id }, ({ itemNumMap }) => {
      user().updateItem(itemNumMap)
      done()
    })
  }
}
