/*
 * Daily tasks and tiered achievements for the boss modes, with "{}" in the words standing for the
 * target.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { achievements, daily } from '../../dailyTasks.ts'
import { STAMINA_BOX } from './labyrinth.ts'
import { worldBossTasks } from './worldBoss.ts'

/**
 * An item id; the daily task with the same number is unrelated to it.
 */
const SECRET_KEY = 53001

export const rows: TaskRow[] = [
  daily(53001, 'labyrinth', 2, '通关混沌迷宫{}次', [STAMINA_BOX, 1], 408),
  ...achievements(530, '迷宫行者', 'labyrinth', '累计通关混沌迷宫{}次', [5, 30, 100]),
  ...worldBossTasks,
  ...achievements(533, '伏兽者', 'realmBoss', '累计挑战来袭的异兽{}次', [3, 15, 50]),
  daily(53101, 'secretArea', 2, '在混沌秘境获胜{}次', [SECRET_KEY, 1], 409),
  ...achievements(531, '秘境寻宝', 'secretArea', '累计在混沌秘境获胜{}次', [5, 30, 100]),
]
