/*
 * Collects the pvp tasks: a daily one for the arena, lasting achievements, and the competition's
 * own tasks with three rising targets on the same count.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { achievements, daily, task } from '../../dailyTasks.ts'
import { escortTasks } from './escort.ts'

const { ARENAMONEY, YUZHU, GOLD, QUNXIANLING } = ItemEnums

/**
 * Achievement groups 540 and 541 are used here and 545 and 546 in `escort.ts`; a new group needs a
 * number outside these.
 */
export const rows: TaskRow[] = [
  daily(54001, 'arena', 2, '参加斗法{}次', [ARENAMONEY, 20], 203),
  ...achievements(540, '擂台扬名', 'arena', '累计斗法{}次', [5, 30, 100]),
  ...achievements(541, '群仙之首', 'competition', '累计参加群仙斗法{}次', [5, 30, 100]),
  ...escortTasks,

  // The competition's own
  task(54011, TaskKind.COMPETITION, 'competition', 1, '参加群仙斗法{}次', [[YUZHU, 40]]),
  task(54012, TaskKind.COMPETITION, 'competition', 3, '参加群仙斗法{}次', [
    [YUZHU, 60],
    [GOLD, 20],
  ]),
  task(54013, TaskKind.COMPETITION, 'competition', 5, '参加群仙斗法{}次', [
    [YUZHU, 80],
    [QUNXIANLING, 1],
  ]),
]
