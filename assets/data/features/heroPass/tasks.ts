/*
 * Builds the battle pass's tasks from one list per task type and gives them out twice: as ordinary
 * task rows, and as pass rows that tie the same ids to a type. Both tables come from one
 * intermediate list, so their ids and order agree.
 */
import type { HeroWarOrderTaskRow } from '#db/HeroWarOrderTaskDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair } from '#model/db.ts'
import { PASS_EXPERIENCE, PassTask } from '#modules/heroWarOrderAct/kinds.ts'
import * as Get from '../../mainLine/loot.ts'
import { type Ask, task } from '../activities/tasks.ts'

type Wanted = [Ask, target: number]

/** By `type`, with what each task brings: a player who comes on most days reaches the last level. */
const lists: { type: number; firstId: number; experience: number; extra: Pair[]; wanted: Wanted[] }[] = [
  {
    type: PassTask.DAILY,
    firstId: 57_200,
    experience: 20,
    extra: [Get.coins(5000), Get.essence(3)],
    wanted: [
      ['login', 1],
      ['idleClaim', 2],
      ['heroLevelUp', 3],
      ['quickBattle', 1],
      ['summon', 1],
    ],
  },
  {
    type: PassTask.WEEKLY,
    firstId: 57_210,
    experience: 60,
    extra: [Get.jade(30), Get.hourglasses(1)],
    wanted: [
      ['idleClaim', 15],
      ['heroLevelUp', 30],
      ['summon', 15],
      ['purchase', 5],
    ],
  },
  {
    type: PassTask.SEASON,
    firstId: 57_220,
    experience: 80,
    extra: [Get.summons(1), Get.essence(20)],
    wanted: [
      ['chosenHeroLevel', 20],
      ['chosenHeroLevel', 40],
      ['chosenHeroLevel', 60],
      ['chosenHeroStars', 4],
      ['chosenHeroStars', 6],
      ['chosenHeroStars', 8],
      ['summon', 60],
      ['starUp', 5],
      ['dispatch', 30],
      ['quickBattle', 40],
    ],
  },
]

/**
 * Ids follow the place within a list, so the weekly 'summon' is 57_212. A new entry in the middle
 * shifts the ids after it, and an eleventh daily task would take the first weekly id.
 */
const all = lists.flatMap(({ type, firstId, experience, extra, wanted }) =>
  wanted.map(([ask, target], place) => {
    // The second reward takes turns through `extra`: the third weekly task, at place 2, gets jade
    // again. `extra` must hold at least one pair.
    const reward: Pair[] = [[PASS_EXPERIENCE, experience], extra[place % extra.length]!]
    return { type, row: task(firstId + place, TaskKind.HERO_PASS, ask, target, reward) }
  }),
)

export const taskRows: TaskRow[] = all.map(({ row }) => row)
export const passTasks: HeroWarOrderTaskRow[] = all.map(({ type, row: { id } }) => ({ id, activity: 1, type }))
