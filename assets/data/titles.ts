/*
 * Builds the titles and the tasks that lead to them from one `ladder`. Each step gives four tasks,
 * and its title refers to them by id. Both exports call `tasksOf` with the same step and index,
 * which is what keeps the references and the tasks in agreement.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import type { TiandaoTaskRow } from '#db/TiandaoTaskDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { task } from './dailyTasks.ts'

// The ladder of titles: one for each chapter of the main line.

const HERO_EXP = 40001
/** "晋升可得…" */
const TIP_TEXT = 2405

interface Step {
  name: string
  text: string
  prize: number
  tags: string[]
  /** Health; the other bonuses are shares of it. */
  hp: number
  /**
   * `tasksOf` takes these apart by position, so their order counts. They are totals, not additions
   * to the step before: 3 summons for the first title, 10 for the second.
   */
  goals: [checkpoint: number, level: number, summons: number, heroLevelUps: number]
}

/**
 * The place in this list sets the title's id, quality, icons and task ids, so a step put in
 * between renumbers all that follow. With `hp` a multiple of 50, the bonuses derived from it stay
 * whole.
 */
const ladder: Step[] = [
  {
    name: '凡尘',
    text: '初闻大道，仍在人间。',
    prize: 91022,
    tags: ['稀有英雄', '千面丹青'],
    hp: 100,
    goals: [110, 6, 3, 10],
  },
  {
    name: '问道',
    text: '负剑出山，遍访名师。',
    prize: 91006,
    tags: ['传说英雄', '赐福镇宅'],
    hp: 200,
    goals: [210, 14, 10, 25],
  },
  {
    name: '筑基',
    text: '百脉已通，根基初成。',
    prize: 91015,
    tags: ['传说英雄', '封神太公'],
    hp: 400,
    goals: [310, 20, 20, 40],
  },
  {
    name: '御风',
    text: '乘风而行，朝游北海暮苍梧。',
    prize: 23005,
    tags: ['上古神器', '战斗中释放'],
    hp: 700,
    goals: [410, 27, 30, 55],
  },
  {
    name: '通玄真人',
    text: '山海异兽，闻名而避。',
    prize: 91023,
    tags: ['传说英雄', '九黎之君'],
    hp: 1100,
    goals: [510, 34, 40, 70],
  },
  {
    name: '太上',
    text: '与天地同寿，与日月同光。',
    prize: 91018,
    tags: ['传说英雄', '北冥灵龟'],
    hp: 1600,
    goals: [610, 40, 50, 85],
  },
]

function tasksOf({ goals: [checkpoint, level, summons, heroLevelUps] }: Step, index: number): TaskRow[] {
  const rank = index + 1
  // Ten ids are set aside for each rank, of which four are used: 7011 to 7014 for the first, 7061
  // to 7064 for the sixth.
  const first = 7000 + 10 * rank
  return [
    task(first + 1, TaskKind.TITLE, 'checkpoint', checkpoint, '通关主线{}', [[ItemEnums.GOLD, 50 * rank]]),
    task(first + 2, TaskKind.TITLE, 'level', level, '主角达到{}级', [[ItemEnums.COIN, 5000 * rank]]),
    task(first + 3, TaskKind.TITLE, 'summon', summons, '累计求仙{}次', [[ItemEnums.CHOUKA, 2]]),
    task(first + 4, TaskKind.TITLE, 'heroLevelUp', heroLevelUps, '英雄累计升级{}次', [[HERO_EXP, 2000 * rank]]),
  ]
}

export const titleTasks = ladder.flatMap(tasksOf)

/**
 * For `hp` 700 the bonuses are 70 `atk` and 28 of each defence. Only the first title has the
 * `tipType` 1.
 */
export const titles = ladder.map(
  (step, index): TiandaoTaskRow => ({
    id: index + 1,
    titleName: step.name,
    titleQuality: index + 1,
    text: step.text,
    task: tasksOf(step, index).map(({ id }) => id),
    reward: [[step.prize, '1']],
    rewardTag: step.tags,
    titleMarkup: [
      ['hp', `${step.hp}`],
      ['atk', `${step.hp / 10}`],
      ['physicsDef', `${step.hp / 25}`],
      ['magicDef', `${step.hp / 25}`],
    ],
    icon: [`title${index + 1}_0`, `title${index + 1}_1`],
    tipType: index ? 2 : 1,
    enterTipsId: TIP_TEXT,
  }),
)
