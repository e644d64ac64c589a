/*
 * Builds two tables: the rows of the main-line tasks, and the stages that bundle some of them
 * under a hero. Small builders make goals, each with its type, text, parameters and the way that
 * leads there, while others make reward pairs; the stages and the guided list combine them. Task
 * ids come from positions in those lists, so order is part of the data. The import of heroLevels
 * has to be evaluated first, because trainFor reads the levels while the guided list is being
 * built.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import type { TaskThreadRow } from '#db/TaskThreadDB.ts'
import { Goal } from '#enums/Goal.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair } from '#model/db.ts'
import { byId } from './byId.ts'
import { heroLevels } from './mainLine/rows.ts'
import { cardItem as treasureCard, fragmentItem as treasureFragment } from './treasures/rows.ts'

// The tasks along the main line: the stages of the main tasks, and the chain to which the main screen's bar leads.

type Aim = Pick<TaskRow, 'type' | 'parameter' | 'name' | 'getWayID'>
/**
 * One goal, then any number of reward pairs: pass(506) in the guided list pays a treasure's card
 * and ten of its fragments.
 */
type Task = readonly [goal: Aim, ...reward: Pair[]]

/** Rows of `ItemsGetWayDB`. */
const Way = {
  STRIP: 1,
  SUMMON: 3,
  HEROES: 6,
  DISPATCH: 7,
  ARTIFACT: 11,
  QUICK_BATTLE: 13,
  ARTIFACT_SUMMON: 14,
  IDLE_INCOME: 15,
  WORKSHOP: 19,
  SHOP: 21,
  EQUIPMENT: 22,
  STARS: 23,
  TREASURE_DRAW: 40,
  TREASURES: 45,
  SOULS: 60,
  CREATURES: 75,
  CREATURE_ALTAR: 76,
  LESSONS: 80,
} as const

/**
 * The parameters keep the order in which they are passed, as strings. A goal with a threshold puts
 * it before the number of heroes, so raise(3, 24) yields ['24', '3'].
 */
const goal = (type: number, name: string, getWayID: number, ...parameter: number[]): Aim => ({
  type,
  name,
  getWayID,
  parameter: parameter.map(String),
})
/** "{}" in the name stands for the count. */
const counted = (type: number, name: string, way: number) => (count: number) =>
  goal(type, name.replace('{}', `${count}`), way, count)

/**
 * The id holds the chapter in its hundreds and the place in the rest: 510 reads as 5-10, just as
 * rows.ts names the checkpoint.
 */
const pass = (id: number) => goal(Goal.CHECKPOINT, `通关主线${Math.floor(id / 100)}-${id % 100}`, Way.STRIP, id)
/**
 * The text names the heroes first, but the parameters start with the level. Levels written out in
 * the lists don't follow a change to a chapter's levels; those from trainFor do. trainFor(507)
 * asks for level 40, since the seventh of ten checkpoints lies 6/9 of the way from 36 to 42. An id
 * without a checkpoint falls back to level 1.
 */
const raise = (heroes: number, level: number) =>
  goal(Goal.HEROES_OF_LEVEL, `${heroes}名英雄达到${level}级`, Way.HEROES, level, heroes)
/** To the level that a checkpoint asks for, which the victories before it have paid. */
const trainFor = (id: number) => raise(3, heroLevels[id] ?? 1)
/**
 * The number of heroes is fixed at 1 in both the text and the last parameter, and the two must
 * agree. The guided list asks for five stars after starUp(1), whose reward adds 60 fragments to
 * the third stage's 30.
 */
const reachStars = (stars: number) => goal(Goal.HEROES_OF_STARS, `1名英雄达到${stars}星`, Way.STARS, stars, 1)
/**
 * Yields a builder that still needs the count: summon(10) gives the text 求仙10次 and the parameter
 * ['10']. A name may hold the placeholder only once, because replace with a string pattern swaps
 * just the first match.
 */
const summon = counted(Goal.SUMMON, '求仙{}次', Way.SUMMON)
const own = counted(Goal.HEROES, '拥有{}名英雄', Way.SUMMON)
/**
 * The order itself is not among the parameters; breakThrough(3) passes only the number of heroes.
 */
const breakThrough = counted(Goal.HEROES_OF_ORDER, '{}名英雄完成突破', Way.HEROES)
const starUp = counted(Goal.HERO_STAR_UP, '英雄升星{}次', Way.STARS)
const claimIncome = counted(Goal.IDLE_CLAIM, '领取挂机收益{}次', Way.IDLE_INCOME)
const quickBattle = counted(Goal.QUICK_BATTLE, '快速战斗{}次', Way.QUICK_BATTLE)
const dispatch = counted(Goal.DISPATCH, '派遣英雄{}次', Way.DISPATCH)
const buy = counted(Goal.SHOP_PURCHASE, '在坊市购买{}次', Way.SHOP)
const learn = counted(Goal.LESSON_WON, '通过{}场演武', Way.LESSONS)
const wear = counted(Goal.EQUIPMENT_WORN, '主力穿戴{}件装备', Way.EQUIPMENT)
const forge = counted(Goal.EQUIPMENT_FORGED, '合成{}件装备', Way.WORKSHOP)
const callArtifacts = counted(Goal.ARTIFACT_SUMMON, '神兵召唤{}次', Way.ARTIFACT_SUMMON)
const enhanceArtifact = counted(Goal.ARTIFACT_LEVEL_UP, '强化神兵{}次', Way.ARTIFACT)
const seekTreasures = counted(Goal.TREASURE_DRAW, '寻访古宝{}次', Way.TREASURE_DRAW)
const ownTreasures = counted(Goal.TREASURES, '拥有{}件古宝', Way.TREASURE_DRAW)
/**
 * In the guided list this has to follow pass(506), which hands over the treasure and the fragments
 * to refine it with.
 */
const refineTreasure = counted(Goal.TREASURE_UPGRADE, '炼化古宝{}次', Way.TREASURES)
const ownCreatures = counted(Goal.CREATURES, '孵化{}只灵兽', Way.CREATURES)
const feedCreatures = counted(Goal.CREATURE_FEED, '喂养灵兽{}次', Way.CREATURE_ALTAR)
const enhanceSouls = counted(Goal.SOUL_ENHANCE, '强化神魂{}次', Way.SOULS)

/**
 * Rewards carry their counts as strings, so 10_000 becomes '10000'; the item id stays a number.
 */
const amountOf =
  (item: number) =>
  (count: number): Pair => [item, String(count)]
const coins = amountOf(ItemEnums.COIN)
/**
 * The enum's GOLD is what these lists call jade, while COIN is the coins. The two are paid in very
 * different amounts, so mixing them up would upset the rewards.
 */
const jade = amountOf(ItemEnums.GOLD)
const calls = amountOf(ItemEnums.CHOUKA)
const pills = amountOf(ItemEnums.EXPDAN)
const orderPills = amountOf(ItemEnums.UPDAN)
const scrolls = amountOf(ItemEnums.GONGHUIKEJI)
const essence = amountOf(ItemEnums.JINGPO)
const treasureMaps = amountOf(ItemEnums.GUBAOJUAN)
const soulCrystals = amountOf(ItemEnums.SOULSPAR)
/**
 * These bare ids are the same as those of forgeCoins, fortuneFruit and spiritFruit in
 * mainLine/loot.ts. The lists are separate, so a changed id has to be changed in both.
 */
const forgeCoins = amountOf(228)
const fortuneFruit = amountOf(215)
const spiritFruit = amountOf(5001)
/** They take the third stage's hero to five stars, where his artifact and his pills open. */
const houyiFragments = amountOf(31001)

/** The treasure that is given with the fragments for its first refining, so that no task hangs on the luck of a draw. */
const CAULDRON = 101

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
    more: houyiFragments(30),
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
      [ownTreasures(2), scrolls(40)],
      [pass(310), jade(150), coins(20_000)],
    ],
  },
  {
    hero: [91002, 'xingtian'],
    more: jade(300),
    tasks: [
      [claimIncome(3), coins(20_000)],
      [raise(3, 30), pills(15_000)],
      [ownCreatures(3), orderPills(60)],
      [pass(410), jade(150), calls(5)],
    ],
  },
  {
    hero: [91013, 'nezha'],
    more: jade(400),
    tasks: [
      [summon(40), calls(3)],
      [raise(3, 38), orderPills(75)],
      [enhanceSouls(6), scrolls(80)],
      [pass(510), jade(200), coins(50_000)],
    ],
  },
  {
    hero: [91014, 'nvwa'],
    more: jade(600),
    tasks: [
      [own(15), calls(5)],
      [raise(3, 42), pills(30_000)],
      [enhanceArtifact(8), essence(20)],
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
  [wear(3), coins(2000)],
  [pass(105), calls(1)],
  [learn(1), jade(30)],
  [pass(106), coins(3000)],
  [buy(1), jade(30)],
  [pass(108), pills(1500)],
  [dispatch(1), jade(30)],
  [pass(110), calls(1)],
  [trainFor(201), orderPills(10)],
  [breakThrough(1), coins(5000)],
  [wear(15), coins(4000)],

  [pass(203), pills(3000)],
  [trainFor(204), coins(4000)],
  [forge(1), coins(4000)],
  [pass(206), coins(8000)],
  [trainFor(207), orderPills(10)],
  [pass(210), jade(40)],
  [trainFor(301), coins(8000)],

  [pass(303), pills(4500)],
  [trainFor(304), coins(8000)],
  [callArtifacts(1), forgeCoins(60)],
  [starUp(1), houyiFragments(60)],
  [pass(306), fortuneFruit(12)],
  [seekTreasures(10), treasureMaps(5)],
  [trainFor(307), orderPills(15)],
  [pass(310), jade(60)],
  [trainFor(401), coins(12_000)],
  [reachStars(5), forgeCoins(100)],
  [enhanceArtifact(3), coins(12_000)],

  [pass(403), pills(6000)],
  [trainFor(404), coins(12_000)],
  [ownCreatures(1), spiritFruit(50)],
  [feedCreatures(3), spiritFruit(100)],
  [pass(406), coins(16_000)],
  [trainFor(407), orderPills(20)],
  [pass(410), jade(80)],
  [enhanceSouls(3), soulCrystals(200)],
  [trainFor(501), coins(16_000)],

  [pass(503), pills(7500)],
  [trainFor(504), coins(16_000)],
  [pass(506), [treasureCard(CAULDRON), '1'], [treasureFragment(CAULDRON), '10']],
  [refineTreasure(1), treasureMaps(5)],
  [trainFor(507), orderPills(25)],
  [pass(510), jade(100)],
  [trainFor(601), coins(20_000)],

  [pass(603), pills(9000)],
  [trainFor(604), coins(20_000)],
  [pass(606), coins(24_000)],
  [trainFor(607), orderPills(30)],
  [pass(610), jade(120)],
]

/**
 * Each stage owns ten ids: the first runs from 1011, the second from 1021, and the sixth stage's
 * fourth task is 1011 + 50 + 3 = 1064. An eleventh task would take the next stage's first id, and
 * a tenth stage would start at 1101, where the guided tasks begin.
 */
const stageTaskId = (stage: number, task: number) => 1011 + stage * 10 + task
/**
 * Guided tasks are numbered by position, so breakThrough(1), the seventeenth, has 1117. Inserting
 * a task anywhere but at the end shifts the ids of all that follow.
 */
const FIRST_GUIDED_ID = 1101

/**
 * Inside this function goal is the task's own aim and hides the builder of the same name.
 * Spreading it fills in type, parameter, name and getWayID.
 */
function taskRow(id: number, typeTask: number, [goal, ...rewardItemsId]: Task): TaskRow {
  return { id, typeTask, largeGroup: 0, groupName: '', ...goal, rewardItemsId, typeUnlocking: 0, parameterUnlocking: 0 }
}

/**
 * Both lists share one table, so their id ranges must not overlap. The same goal may stand in
 * both: passing 510 is task 1064 of a stage and guided task 1151, each with its own reward.
 */
export const mainLineTasks = byId([
  ...stages.flatMap(({ tasks }, stage) =>
    tasks.map((task, index) => taskRow(stageTaskId(stage, index), TaskKind.MAIN, task)),
  ),
  ...guided.map((task, index) => taskRow(FIRST_GUIDED_ID + index, TaskKind.GUIDED, task)),
])

/**
 * Task ids are worked out again from the same positions as in mainLineTasks, which keeps the two
 * tables in step. The first stage lists 1011 to 1014 and pays the hero's card together with its
 * further reward.
 */
export const mainTaskStages = byId<TaskThreadRow>(
  stages.map(({ hero: [card, key], more, tasks }, stage) => ({
    id: stage + 1,
    icon: `HeroCard_${key}`,
    rewardItemsId: [[card, '1'], more],
    taskId: tasks.map((_, index) => stageTaskId(stage, index)),
  })),
)
