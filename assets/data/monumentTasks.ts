import type { TaskRow } from '#db/TaskDB.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair, Rows } from '#model/db.ts'

/** For each monument: the checkpoint to pass, the player's level, the number of heroes, and the level of three of them. */
const goals = [
  [103, 3, 4, 5],
  [108, 6, 5, 10],
  [205, 10, 6, 15],
  [302, 14, 8, 20],
  [308, 18, 10, 25],
  [405, 22, 12, 30],
  [502, 26, 14, 35],
  [602, 30, 16, 40],
] as const

const tasks = goals.flatMap(([checkpoint, level, heroes, heroLevel], index) => {
  const monument = index + 1
  const task = (
    n: number,
    type: number,
    parameter: number[],
    name: string,
    reward: Pair,
    getWayID: number,
  ): TaskRow => ({
    id: 8000 + 100 * monument + n,
    typeTask: TaskKind.MONUMENT,
    largeGroup: monument,
    groupName: '',
    type,
    parameter,
    name,
    rewardItemsId: [reward],
    getWayID,
    typeUnlocking: 0,
    parameterUnlocking: 0,
  })
  return [
    task(1, 302, [checkpoint], `通关主线${Math.floor(checkpoint / 100)}-${checkpoint % 100}`, [4, 30 * monument], 1),
    task(2, 301, [level], `主角达到${level}级`, [3, 3000 * monument], 1),
    task(3, 307, [heroes], `拥有${heroes}名英雄`, [5, 1], 3),
    task(4, 308, [heroLevel, 3], `3名英雄达到${heroLevel}级`, [20500, 5 * monument], 6),
  ]
})

/** The rows of `TaskDB` that unlock the monuments: with the monument as their group. */
export const monumentTasks: Rows<TaskRow> = Object.fromEntries(tasks.map(task => [task.id, task]))
