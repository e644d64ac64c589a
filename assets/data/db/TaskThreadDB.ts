import type { Links, Pair, Rows } from '#model/db.ts'

/** A stage of the main tasks. */
export interface TaskThreadRow {
  id: number
  icon: string
  rewardItemsId: Pair[]
  taskId: number[]
}

export const links: Links<TaskThreadRow> = { taskId: 'TaskDB', rewardItemsId: 'pairs' }

export const rows: Rows<TaskThreadRow> = {
  1: { id: 1, icon: 'Hero_jingwei', rewardItemsId: [[91003, '1'], [4, '100']], taskId: [1001, 1002, 1003] },
  2: { id: 2, icon: 'Hero_kuafu', rewardItemsId: [[91004, '1'], [4, '200']], taskId: [1004, 1005, 1006] },
  3: { id: 3, icon: 'Hero_change', rewardItemsId: [[91005, '1'], [4, '300']], taskId: [1007, 1008, 1009] },
}
