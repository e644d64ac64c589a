import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface Messages {
    /** The tasks that lead to the titles. */
    12204: { ask: object; answer: { open: number; taskTianDaoMap: ById<TaskRecord> } }
  }
}

/** The player's titles. */
export class TianDaoTaskModel {
  /** Calls back only if every task of the title is done. */
  static checkIsShowGuide(allDone: () => void, title: Row<'TiandaoTaskDB'>): void {
    Http.send(12204, {}, ({ taskTianDaoMap }) => {
      const isDone = (id: number) => {
        const [task, record] = [DBMgr.row('TaskDB', id), taskTianDaoMap?.[id]]
        return task && (record?.state || DBMgr.getTaskPro(task, record?.progress) >= DBMgr.getTaskProNeed(task))
      }
      if (title.task.every(isDone)) allDone()
    })
  }
}
