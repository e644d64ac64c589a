/*
 * Adds a daily task for two stronghold attacks, and achievements at 5, 30 and 100 attacks.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { achievements, daily } from '../../dailyTasks.ts'

export const rows: TaskRow[] = [
  daily(51001, 'stronghold', 2, '攻打据点{}次', [ItemEnums.JINGPO, 10], 208),
  ...achievements(510, '山海征途', 'stronghold', '累计攻打据点{}次', [5, 30, 100]),
]
