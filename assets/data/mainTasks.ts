import type { TaskRow } from '#db/TaskDB.ts'
import type { TaskThreadRow } from '#db/TaskThreadDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair, Rows } from '#model/db.ts'

// The tasks along the main line: the stages of the main tasks, and the chain to which the main screen's bar leads.

type Goal = Pick<TaskRow, 'type' | 'parameter' | 'name' | 'getWayID'>
type Task = readonly [goal: Goal, ...reward: Pair[]]

/** Rows of `ItemsGetWayDB`. */
const Way = { STRIP: 1, SUMMON: 3, HEROES: 6, DISPATCH: 7, QUICK_BATTLE: 13, IDLE_INCOME: 15, SHOP: 21 } as const

const goal = (type: number, name: string, getWayID: number, ...parameter: number[]): Goal => ({
  type,
  name,
  getWayID,
  parameter: parameter.map(String),
})
const pass = (id: number) => goal(302, `通关主线${Math.floor(id / 100)}-${id % 100}`, Way.STRIP, id)
const summon = (times: number) => goal(304, `求仙${times}次`, Way.SUMMON, times)
const own = (heroes: number) => goal(307, `拥有${heroes}名英雄`, Way.SUMMON, heroes)
const raise = (heroes: number, level: number) => goal(308, `${heroes}名英雄达到${level}级`, Way.HEROES, level, heroes)
const breakThrough = (heroes: number) => goal(306, `${heroes}名英雄完成突破`, Way.HEROES, heroes)
const claimIncome = (times: number) => goal(312, `领取挂机收益${times}次`, Way.IDLE_INCOME, times)
const quickBattle = (times: number) => goal(314, `快速战斗${times}次`, Way.QUICK_BATTLE, times)
const dispatch = (times: number) => goal(315, `派遣英雄${times}次`, Way.DISPATCH, times)
const buy = (times: number) => goal(316, `在坊市购买${times}次`, Way.SHOP, times)

const amountOf =
  (item: number) =>
  (count: number): Pair => [item, String(count)]
const coins = amountOf(ItemEnums.COIN)
const jade = amountOf(ItemEnums.GOLD)
const calls = amountOf(ItemEnums.CHOUKA)
const pills = amountOf(ItemEnums.EXPDAN)
const orderPills = amountOf(ItemEnums.UPDAN)
const scrolls = amountOf(ItemEnums.GONGHUIKEJI)
const essence = amountOf(ItemEnums.JINGPO)

/** A stage's headline is a hero: his card, and the key of his pictures. */
const stages: readonly { hero: readonly [card: number, key: string]; more: Pair; tasks: readonly Task[] }[] = [
  {
    hero: [91017, 'dayu'],
    more: jade(100),
    tasks: [
      [pass(103), jade(30), coins(3000)],
      [raise(3, 3), pills(1000)],
      [claimIncome(1), coins(3000)],
      [pass(105), jade(50), calls(1)],
    ],
  },
  {
    hero: [91016, 'shennong'],
    more: jade(150),
    tasks: [
      [summon(10), calls(2)],
      [quickBattle(1), pills(2000)],
      [raise(3, 8), orderPills(15)],
      [pass(110), jade(100), coins(8000)],
    ],
  },
  {
    hero: [91001, 'houyi'],
    more: jade(200),
    tasks: [
      [breakThrough(3), orderPills(30)],
      [dispatch(2), coins(10_000)],
      [pass(205), pills(6000)],
      [pass(210), jade(100), calls(3)],
    ],
  },
  {
    hero: [91005, 'change'],
    more: jade(250),
    tasks: [
      [own(8), calls(2)],
      [raise(3, 24), orderPills(45)],
      [pass(305), scrolls(40)],
      [pass(310), jade(150), coins(20_000)],
    ],
  },
  {
    hero: [91002, 'xingtian'],
    more: jade(300),
    tasks: [
      [claimIncome(6), coins(20_000)],
      [raise(3, 30), pills(15_000)],
      [pass(405), orderPills(60)],
      [pass(410), jade(150), calls(5)],
    ],
  },
  {
    hero: [91013, 'nezha'],
    more: jade(400),
    tasks: [
      [summon(40), calls(3)],
      [raise(3, 38), orderPills(75)],
      [pass(505), scrolls(80)],
      [pass(510), jade(200), coins(50_000)],
    ],
  },
  {
    hero: [91014, 'nvwa'],
    more: jade(600),
    tasks: [
      [own(15), calls(5)],
      [raise(3, 42), pills(30_000)],
      [pass(605), essence(20)],
      [pass(610), jade(300), calls(10)],
    ],
  },
]

/** Each asks only for what the checkpoints before it have opened. */
const guided: readonly Task[] = [
  [pass(101), jade(20)],
  [raise(1, 2), pills(300)],
  [pass(102), coins(1000)],
  [claimIncome(1), pills(500)],
  [pass(103), jade(20)],
  [quickBattle(1), coins(2000)],
  [raise(3, 5), pills(800)],
  [pass(105), calls(1)],
  [pass(106), coins(3000)],
  [buy(1), jade(30)],
  [pass(108), pills(1500)],
  [dispatch(1), jade(30)],
  [pass(110), calls(1)],
  [raise(3, 10), orderPills(10)],
  [breakThrough(1), coins(5000)],
  ...[2, 3, 4, 5, 6].flatMap((chapter): Task[] => [
    [pass(chapter * 100 + 3), pills(chapter * 1500)],
    [pass(chapter * 100 + 6), coins(chapter * 4000)],
    [raise(3, chapter * 7), orderPills(chapter * 5)],
    [pass(chapter * 100 + 10), jade(chapter * 20)],
  ]),
]

const stageTaskId = (stage: number, task: number) => 1011 + stage * 10 + task
const FIRST_GUIDED_ID = 1101

function taskRow(id: number, typeTask: number, [goal, ...rewardItemsId]: Task): TaskRow {
  return { id, typeTask, largeGroup: 0, groupName: '', ...goal, rewardItemsId, typeUnlocking: 0, parameterUnlocking: 0 }
}

const byId = <T extends { id: number }>(rows: T[]): Rows<T> => Object.fromEntries(rows.map(row => [row.id, row]))

export const mainLineTasks = byId([
  ...stages.flatMap(({ tasks }, stage) =>
    tasks.map((task, index) => taskRow(stageTaskId(stage, index), TaskKind.MAIN, task)),
  ),
  ...guided.map((task, index) => taskRow(FIRST_GUIDED_ID + index, TaskKind.GUIDED, task)),
])

export const mainTaskStages = byId<TaskThreadRow>(
  stages.map(({ hero: [card, key], more, tasks }, stage) => ({
    id: stage + 1,
    icon: `HeroCard_${key}`,
    rewardItemsId: [[card, '1'], more],
    taskId: tasks.map((_, index) => stageTaskId(stage, index)),
  })),
)
