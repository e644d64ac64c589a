/*
 * Lists the daily tasks and achievements of the towers. A daily task and the achievements of the
 * same tower share a key, such as 'kunlun', and each set of achievements has three rising targets.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { achievements, daily } from '../../dailyTasks.ts'

export const rows: TaskRow[] = [
  daily(52001, 'tower', 1, '挑战或扫荡归墟{}次', [ItemEnums.GUIXUBI, 50], 201),
  ...achievements(520, '归墟登临', 'tower', '累计挑战归墟{}次', [5, 20, 60]),
  ...achievements(521, '五族试炼', 'raceTower', '累计挑战种族塔{}次', [5, 20, 60]),
  daily(52400, 'kunlun', 3, '昆仑登仙{}层', [ItemEnums.CHANGSHENGYU, 60], 306),
  ...achievements(524, '昆仑行者', 'kunlun', '累计登临昆仑{}层', [10, 40, 100]),
  daily(52701, 'penglai', 5, '在蓬莱仙境前行{}步', [ItemEnums.YUBI, 60], 402),
  ...achievements(527, '蓬莱访客', 'penglai', '累计在蓬莱仙境前行{}步', [20, 100, 300]),
]
