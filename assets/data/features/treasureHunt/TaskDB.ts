/*
 * Builds the hunt's tasks from two short tables, a daily set and a ladder of calls, both paying
 * shovels that make further calls possible.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { type Ask, task } from '../activities/tasks.ts'
import { SHOVEL } from './offers.ts'

const { HUANGJING, GOLD } = ItemEnums

const daily: [Ask, target: number, shovels: number][] = [
  ['idleClaim', 1, 2],
  ['quickBattle', 1, 1],
  ['purchase', 1, 1],
  ['summon', 1, 1],
  ['huntCall', 3, 1],
]

const CALLS = [3, 8, 15, 30, 50, 80, 120]

/**
 * Ladder ids start 20 above the daily ones, which leaves room for 20 daily tasks. Shovels grow at
 * every second step: 3 calls bring 1 and 20 GOLD, 120 calls bring 4 and 80.
 */
export const rows: TaskRow[] = [
  ...daily.map(([ask, target, shovels], index) =>
    task(56_500 + index, TaskKind.HUNT, ask, target, [
      [SHOVEL, shovels],
      [HUANGJING, 5],
    ]),
  ),
  ...CALLS.map((calls, index) =>
    task(56_520 + index, TaskKind.HUNT_MAIN, 'huntCall', calls, [
      [SHOVEL, 1 + Math.floor(index / 2)],
      [GOLD, 20 + 10 * index],
    ]),
  ),
]
