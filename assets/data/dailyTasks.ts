/*
 * Makes rows of tasks out of short calls. Each row comes from `task`, which looks up in `goals`
 * what is counted and where the player is led; the helpers around it add what one kind of task has
 * in common, such as points, a group or a condition. `otherTasks` joins it all in one list. Ids
 * are written by hand or counted up from a first one, so a longer series must not run into the ids
 * of the next.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import type { Pair } from '#model/db.ts'
import { ACHIEVEMENT_POINTS, DAILY_POINTS, GUILD_POINTS } from '#modules/Daily/kinds.ts'

// The rows of `TaskDB` beside the main line's: daily tasks and their boxes, achievements, the guild's, the previews'.

const { COIN, GOLD, CHOUKA, GONGHUIBI, GONGHUIKEJI } = ItemEnums
/**
 * Item ids written as numbers, beside those that `ItemEnums` names. 40001 is the item that
 * `creatures.ts` calls PILLS.
 */
const [HERO_EXP, BREAK_PILL, GEAR_CHEST, HOURGLASS] = [40001, 20500, 7015, 7023]

/** What is counted, and the row of `ItemsGetWayDB` that leads to where it is done. */
const goals = {
  level: [301, 1],
  checkpoint: [302, 1],
  summon: [304, 3],
  heroLevelUp: [305, 6],
  heroes: [307, 3],
  dailyPoints: [310, 0],
  login: [311, 0],
  idleClaim: [312, 15],
  fight: [313, 1],
  quickBattle: [314, 13],
  dispatch: [315, 7],
  purchase: [316, 21],
  power: [334, 6],
  breakthrough: [350, 6],
  starUp: [351, 6],
  forge: [353, 19],
  artifactSummon: [355, 14],
  treasureDraw: [356, 40],
  creatures: [332, 75],
  creatureFeed: [359, 76],
  course: [374, 80],
  arena: [317, 8],
  competition: [361, 54003],
  escort: [362, 54004],
  robbery: [363, 54004],
  tower: [319, 5],
  raceTower: [364, 52003],
  kunlun: [365, 52400],
  penglai: [366, 52701],
  labyrinth: [367, 20027],
  secretArea: [368, 53001],
  realmBoss: [369, 53003],
  worldBoss: [329, 53004],
  worldBossDay: [330, 53004],
  worldBossDamage: [354, 53004],
  stronghold: [371, 51002],
  achievementPoints: [401, 0],
  guildPoints: [402, 0],
  guildStudy: [403, 55001],
  guildBoss: [322, 55301],
  duel: [323, 55001],
  duelStars: [375, 0],
  guildStars: [376, 0],
  storePoints: [404, 0],
} as const

/**
 * Ties each call to a key of `goals`, so that a misspelt goal fails in the type check and the
 * lookup in `task` always finds a pair.
 */
type Goal = keyof typeof goals

/** "{}" in the name stands for the target. */
export function task(
  id: number,
  typeTask: number,
  goal: Goal,
  target: number,
  name: string,
  rewardItemsId: Pair[],
  more: Partial<TaskRow> = {},
): TaskRow {
  const [type, getWayID] = goals[goal]
  // A checkpoint's id holds its chapter in the hundreds: 105 is shown as "1-5" and 210 as "2-10".
  // Only the text changes; `parameter` keeps the plain number.
  const said = goal === 'checkpoint' ? `${Math.floor(target / 100)}-${target % 100}` : `${target}`
  const usual = { largeGroup: 0, groupName: '', typeUnlocking: 0, parameterUnlocking: 0 }
  // `more` is spread last, so that it can replace the zeros of `usual` and any other column.
  // `replace` fills only the first "{}" and leaves a name without one as it is.
  return {
    id,
    typeTask,
    type,
    parameter: [`${target}`],
    name: name.replace('{}', said),
    rewardItemsId,
    getWayID,
    ...usual,
    ...more,
  }
}

export function daily(id: number, goal: Goal, target: number, name: string, reward: Pair, fromCheckpoint = 0): TaskRow {
  // With 0 nothing is added, and the zeros from `task` stay. The quick battle passes 103, which is
  // checkpoint 1-3.
  const offered = fromCheckpoint ? { typeUnlocking: 2, parameterUnlocking: fromCheckpoint } : {}
  // The points come first, the task's own reward second. The eight daily tasks of `otherTasks`
  // give 120 points together and the last box asks for 100, so seven of them, with 105, are
  // enough.
  return task(id, TaskKind.DAILY, goal, target, name, [[DAILY_POINTS, 15], reward], offered)
}

/** One task for each target; later ones pay more. */
export function achievements(
  largeGroup: number,
  groupName: string,
  goal: Goal,
  name: string,
  targets: number[],
): TaskRow[] {
  // `step` counts from 0 and goes into both the id and the gold: in group 1 the third target, 210,
  // gets id 4012 and 70 gold. A group has room for ten targets before its ids reach those of the
  // next group. A target put in between shifts the ids of all later ones, so new ones belong at
  // the end.
  return targets.map((target, step) => {
    // The gold grows with the step, the points do not. The 36 achievements of `otherTasks` give
    // 360 points, and the last milestone asks for 280.
    const reward: Pair[] = [
      [GOLD, 30 + 20 * step],
      [ACHIEVEMENT_POINTS, 10],
    ]
    return task(4000 + 10 * largeGroup + step, TaskKind.ACHIEVEMENT, goal, target, name, reward, {
      largeGroup,
      groupName,
    })
  })
}

/** One task for each threshold of points. */
function milestones(
  firstId: number,
  kind: number,
  goal: Goal,
  name: string,
  rewards: Record<number, Pair[]>,
): TaskRow[] {
  // JavaScript lists whole-number keys in rising order, however they are written, so the ids
  // follow the thresholds: 20 gets 3001 and 100 gets 3005. The keys arrive as strings, hence
  // `Number`. A lower threshold added later would shift the ids after it.
  return Object.entries(rewards).map(([points, reward], step) =>
    task(firstId + step, kind, goal, Number(points), name, reward),
  )
}

/**
 * Pays nothing itself, so the rewards are empty; goal, target and text work as in any other task.
 */
const preview = (id: number, goal: Goal, target: number, name: string) =>
  task(id, TaskKind.PREVIEW, goal, target, name, [])

/** A task of the day for the members of guilds; those of one group follow each other. */
export const guild = (id: number, goal: Goal, target: number, name: string, largeGroup: number, reward: Pair) =>
  task(id, TaskKind.GUILD, goal, target, name, [[GUILD_POINTS, 15], reward], { largeGroup })

/**
 * The list is built as the module loads, so it has to stand below `goals`, `preview` and `guild`:
 * constants cannot be used before their own line has run, while the function declarations could
 * stand anywhere. The achievements take the ids from 4010 to 4092, between the boxes from 3001 and
 * the milestones from 5001.
 */
export const otherTasks: TaskRow[] = [
  daily(2001, 'login', 1, '登录游戏', [GOLD, 20]),
  daily(2002, 'idleClaim', 1, '领取挂机收益{}次', [COIN, 5000]),
  daily(2003, 'fight', 3, '挑战主线关卡{}次', [HERO_EXP, 2000]),
  daily(2004, 'heroLevelUp', 3, '英雄升级{}次', [COIN, 5000]),
  daily(2005, 'summon', 1, '求仙{}次', [GOLD, 30]),
  daily(2006, 'quickBattle', 1, '快速战斗{}次', [HERO_EXP, 2000], 103),
  daily(2007, 'purchase', 1, '在坊市购买{}次', [BREAK_PILL, 5], 106),
  daily(2008, 'dispatch', 2, '派遣英雄{}次', [GOLD, 30], 108),
  ...milestones(3001, TaskKind.DAILY_BOX, 'dailyPoints', '活跃度达到{}', {
    20: [[COIN, 10_000]],
    40: [[HERO_EXP, 5000]],
    60: [[BREAK_PILL, 20]],
    80: [
      [GOLD, 100],
      [HOURGLASS, 1],
    ],
    100: [
      [CHOUKA, 2],
      [GEAR_CHEST, 1],
    ],
  }),

  ...achievements(1, '踏遍山海', 'checkpoint', '通关主线{}', [105, 110, 210, 310, 410, 510, 610]),
  ...achievements(2, '道行日深', 'level', '主角达到{}级', [5, 10, 20, 30, 40]),
  ...achievements(3, '群英荟萃', 'heroes', '拥有{}名英雄', [5, 8, 12, 18, 25]),
  ...achievements(4, '诚心求仙', 'summon', '累计求仙{}次', [10, 30, 60, 100]),
  ...achievements(5, '破境登高', 'breakthrough', '英雄累计突破{}次', [3, 6, 12]),
  ...achievements(6, '星辉加身', 'starUp', '英雄累计升星{}次', [1, 3, 8]),
  ...achievements(7, '千锤百炼', 'forge', '合成{}件装备', [1, 10, 30]),
  ...achievements(8, '游历四方', 'dispatch', '累计派遣{}次', [3, 10, 30]),
  // the way into the hall stays until its last reward has been claimed
  ...achievements(9, '演武出师', 'course', '在演武阁结业{}门课程', [1, 2, 3]),
  ...milestones(5001, TaskKind.ACHIEVEMENT_MILESTONE, 'achievementPoints', '成就点达到{}', {
    40: [[CHOUKA, 3]],
    100: [[CHOUKA, 5]],
    180: [[CHOUKA, 10]],
    280: [[7024, 1]],
  }),

  preview(6001, 'quickBattle', 1, '快速战斗{}次'),
  preview(6002, 'idleClaim', 2, '领取挂机收益{}次'),
  preview(6011, 'purchase', 1, '在坊市购买{}次'),
  preview(6012, 'purchase', 3, '在坊市购买{}次'),
  preview(6021, 'dispatch', 1, '派遣英雄{}次'),
  preview(6022, 'dispatch', 4, '派遣英雄{}次'),
  preview(6031, 'artifactSummon', 1, '神兵召唤{}次'),
  preview(6041, 'purchase', 8, '累计购买商品{}次'),
  preview(6051, 'treasureDraw', 1, '寻访古宝{}次'),
  preview(6052, 'treasureDraw', 10, '寻访古宝{}次'),
  preview(6061, 'creatures', 1, '孵化{}只灵兽'),
  preview(6062, 'creatureFeed', 3, '喂养灵兽{}次'),
  preview(6071, 'labyrinth', 1, '通关混沌迷宫{}次'),
  preview(6072, 'labyrinth', 5, '通关混沌迷宫{}次'),
  preview(6081, 'competition', 1, '参加群仙斗法{}次'),
  preview(6082, 'competition', 3, '参加群仙斗法{}次'),
  preview(6091, 'realmBoss', 1, '挑战来袭的异兽{}次'),

  // each of them raises the guild's activity as well
  guild(21001, 'login', 1, '登录游戏', 1, [GONGHUIBI, 60]),
  guild(21011, 'idleClaim', 2, '领取挂机收益{}次', 2, [GONGHUIKEJI, 15]),
  guild(21012, 'idleClaim', 5, '领取挂机收益{}次', 2, [GONGHUIBI, 60]),
  guild(21021, 'quickBattle', 2, '快速战斗{}次', 3, [GONGHUIBI, 60]),
  guild(21031, 'dispatch', 2, '派遣英雄{}次', 4, [GONGHUIKEJI, 15]),
  guild(21041, 'purchase', 2, '在坊市购买{}次', 5, [GONGHUIBI, 60]),
  guild(21051, 'guildStudy', 1, '研习仙盟技艺{}次', 6, [GONGHUIBI, 60]),
  ...milestones(22001, TaskKind.GUILD_MILESTONE, 'guildPoints', '本周活跃达到{}', {
    100: [[GONGHUIBI, 100]],
    200: [[GOLD, 50]],
    300: [[GONGHUIBI, 300]],
    400: [[CHOUKA, 2]],
  }),
]
