/*
 * Builds the seven days of growth tasks and the milestones of the growth bar, both as task rows
 * and as the rows that group them for the activity. While the module loads, a loop first adds a
 * sixth task to each day; only then are ids, rewards and rows derived from the lists. Tasks and
 * groups agree because both take their ids from dayTasks and milestoneId.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import type { SevenDaysGrowTaskRow } from '#db/SevenDaysGrowTaskDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { Goal } from '#enums/Goal.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair } from '#model/db.ts'
import { activity } from '../../activities.ts'
import { nvwa } from '../../heroes/nvwa.ts'
import * as Get from '../../mainLine/loot.ts'
import { type Ask, task } from '../activities/tasks.ts'

const GROWTH_ID = 13_001
/**
 * The challenge declares the same 3 on its own, so a change here has to be made there too for both
 * to stay in one group.
 */
const CELEBRATION_GROUP = 3
/** Seven days of tasks, and three more to make up for what was missed. */
const DAYS = 10

export const growthActivity: ActivityRow = activity(GROWTH_ID, '登仙七日', {
  days: DAYS,
  circulate: Circulate.ONCE,
  parameter1: CELEBRATION_GROUP,
  label: 'bq_qiri',
  unlockId: Feature.EIGHT_DAY_SIGN_IN,
})

// --- the tasks: each day follows the pace of a player who comes every day

const days: [name: string, tasks: [Ask, target: number][]][] = [
  [
    '初入仙途',
    [
      ['login', 1],
      ['checkpoint', 110],
      ['heroLevelUp', 10],
      ['idleClaim', 2],
      ['summon', 3],
    ],
  ],
  [
    '广结仙缘',
    [
      ['login', 2],
      ['heroes', 6],
      ['summon', 10],
      ['checkpoint', 205],
      ['quickBattle', 3],
    ],
  ],
  [
    '勤修苦练',
    [
      ['login', 3],
      ['heroLevelUp', 50],
      ['breakthrough', 3],
      ['checkpoint', 210],
      ['idleClaim', 8],
    ],
  ],
  [
    '神兵利器',
    [
      ['login', 4],
      ['forge', 3],
      ['purchase', 5],
      ['checkpoint', 305],
      ['power', 30_000],
    ],
  ],
  [
    '历练山海',
    [
      ['login', 5],
      ['dungeon', 5],
      ['dispatch', 5],
      ['checkpoint', 310],
      ['summon', 30],
    ],
  ],
  [
    '星辰加身',
    [
      ['login', 6],
      ['starUp', 3],
      ['heroes', 10],
      ['level', 28],
      ['quickBattle', 12],
    ],
  ],
  [
    '一朝登仙',
    [
      ['login', 7],
      ['breakthrough', 10],
      ['dungeon', 12],
      ['checkpoint', 405],
      ['power', 80_000],
    ],
  ],
]

/** Each day's last task leads to the challenge, which has no other entrance. */
const CHALLENGES_OF_DAY = 2
// Changes the lists in place, so it must run before growthTasks and growthRows are built, or the
// sixth task would be missing from both. The target grows by two a day: 2 on the first day, 14 on
// the seventh.
for (const [index, [, tasks]] of days.entries()) tasks.push(['celebrationChallenge', CHALLENGES_OF_DAY * (index + 1)])

/**
 * The second day has index 1 and gets 56,710 to 56,715. A ninth day would start at 56,780 and
 * collide with the milestones.
 */
const dayTasks = (index: number) => days[index]![1].map((_, place) => 56_700 + 10 * index + place)

/** The dearer rewards belong to the later days. */
const rewardsOf = (index: number, place: number): Pair[] =>
  [
    [Get.jade(20 + 10 * index)],
    [Get.summons(1 + Math.floor(index / 3))],
    [Get.coins(8000 * (index + 1)), Get.essence(5 + index)],
    [Get.jade(30), Get.coins(5000 * (index + 1))],
    [Get.hourglasses(1), Get.essence(10 + 2 * index)],
    [Get.jade(30 + 10 * index)],
  ][place] ?? []

// --- the milestones, at equal steps of the growth bar

const milestones: [growth: number, reward: Pair, isGrand?: boolean][] = [
  [40, Get.summons(3)],
  [80, Get.jade(200)],
  [120, Get.fragmentChests(10), true],
  [160, Get.summons(5)],
  [200, Get.treasureShards(5)],
  [240, Get.jade(500)],
  [280, Get.fragmentChests(20)],
  [320, Get.invitations(1), true],
]
/**
 * Eight milestones take 56,780 to 56,787; the challenge's tasks, which end up in the same table,
 * begin at 56,800.
 */
const milestoneId = (index: number) => 56_780 + index

/**
 * A reward depends on day and place: the second task of day 4 has index 3 and place 1, and gives
 * summons(1 + 1). Milestones are written out as rows, with the growth to reach as their parameter.
 */
export const growthTasks: TaskRow[] = [
  ...days.flatMap(([, tasks], index) =>
    tasks.map(([ask, target], place) =>
      task(dayTasks(index)[place]!, TaskKind.GROWTH, ask, target, rewardsOf(index, place)),
    ),
  ),
  ...milestones.map(
    ([growth, reward], index): TaskRow => ({
      id: milestoneId(index),
      typeTask: TaskKind.GROWTH_MILESTONE,
      largeGroup: 0,
      groupName: '',
      type: Goal.GROWTH_VALUE,
      parameter: [growth],
      name: `成长值达到${growth}`,
      rewardItemsId: [reward],
      getWayID: 0,
      typeUnlocking: 0,
      parameterUnlocking: 0,
    }),
  ),
]

/**
 * The given columns come last, so they replace the defaults.
 */
const row = (id: number, columns: Partial<SevenDaysGrowTaskRow>): SevenDaysGrowTaskRow => ({
  id,
  getActivityId: GROWTH_ID,
  type: 1,
  days: 0,
  name: '',
  taskId: [],
  items: [],
  effect: [],
  title: '',
  heroShow: 0,
  ...columns,
})

/**
 * Seven rows of type 1 hold the days, and row 8, of type 2, holds all milestones. Its taskId,
 * items and effect are parallel lists, so they must keep the order of the milestones; effect is 1
 * for the grand ones, at 120 and 320.
 */
export const growthRows: SevenDaysGrowTaskRow[] = [
  ...days.map(([name], index) => row(index + 1, { days: index + 1, name, taskId: dayTasks(index) })),
  row(days.length + 1, {
    type: 2,
    taskId: milestones.map((_, index) => milestoneId(index)),
    items: milestones.map(([, reward]) => reward),
    effect: milestones.map(([, , isGrand]) => (isGrand ? 1 : 0)),
    title: 'wz_czrw_dengxian',
    heroShow: nvwa.id,
  }),
]
