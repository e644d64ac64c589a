/*
 * Defines a daily task for 2 dungeon runs and three achievements that share one group.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { ACHIEVEMENT_POINTS, DAILY_POINTS } from '#modules/Daily/kinds.ts'
import { task } from './tasks.ts'

/**
 * The achievements take their ids and gold from the step: targets 5, 30 and 100 get 57011 to 57013
 * and 30, 50 and 70 GOLD.
 */
const dungeonTasks = [
  task(
    57_001,
    TaskKind.DAILY,
    'dungeon',
    2,
    [
      [DAILY_POINTS, 15],
      [ItemEnums.COIN, 5000],
    ],
    { typeUnlocking: 2, parameterUnlocking: 206 },
  ),
  ...[5, 30, 100].map((target, step) =>
    task(
      57_011 + step,
      TaskKind.ACHIEVEMENT,
      'dungeon',
      target,
      [
        [ItemEnums.GOLD, 30 + 20 * step],
        [ACHIEVEMENT_POINTS, 10],
      ],
      {
        largeGroup: 57,
        groupName: '历练不辍',
      },
    ),
  ),
]

export const rows = [...dungeonTasks]
