/*
 * Plays the task bar, the stages and the titles, which all rest on `finish()`: it picks a chore by
 * the kind of goal and repeats it until the server's progress reaches the target. Checkpoint
 * victories are left to the caller. The bar stops in front of an open one, and a stage or title
 * that contains one is not begun.
 */
import type { TaskRow } from '#db/TaskDB.ts'
import { Feature } from '#enums/Feature.ts'
import { Goal } from '#enums/Goal.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { nextStage } from '#modules/maintask/stages.ts'
import { reached } from '#server/progress.ts'
import { game } from '#test/game.ts'
import { BEAT, stuck } from './finger.ts'
import { enter, goHome, goTo, tap, tapIn, tapPastPopups, waitFor } from './player.ts'
import { feedCreatures, hatchEggs } from './routines/creatures.ts'
import { takeFirstLesson } from './routines/fights.ts'
import { enhanceArtifact, forgeGear, HOUYI } from './routines/heroes.ts'
import { claimIncome, dispatchHeroes, quickBattle } from './routines/income.ts'
import { shop } from './routines/shops.ts'
import { enhanceSoul } from './routines/souls.ts'
import { summonArtifact, summonHeroes } from './routines/summons.ts'
import { refineTreasure, seekTreasures } from './routines/treasures.ts'
import { firstIn, main, openWindows } from './screen.ts'
import { dressTeam, gainStar, raiseTeam, teamLevel } from './team.ts'

// The three lines of tasks that lead through the game. When a task's turn has come, the player must be able to do it at once.

const { MAINTASK, TIANDAOTASK, TIANDAOTASKLVUP } = UIEnums
/**
 * In minutes of game time, counted for each task anew.
 */
const MINUTES_FOR_A_TASK = 3
const user = UserModel.instance

/**
 * The team's level is that of its lowest hero. At levels 12, 12 and 13 the goal is 13, so the two
 * who are behind get raised.
 */
const raiseByOne = () => raiseTeam(teamLevel() + 1)
const starUp = () => gainStar(user.heroMap[HOUYI]!)

/** What brings him nearer to each kind of goal. */
const chores: Partial<Record<number, (subject: number) => Promise<void>>> = {
  [Goal.HEROES_OF_LEVEL]: raiseTeam,
  [Goal.HEROES_OF_ORDER]: raiseByOne,
  [Goal.HERO_LEVEL_UP]: raiseByOne,
  [Goal.HERO_STAR_UP]: starUp,
  [Goal.HEROES_OF_STARS]: starUp,
  [Goal.HEROES]: summonHeroes,
  [Goal.SUMMON]: summonHeroes,
  [Goal.LESSON_WON]: takeFirstLesson,
  [Goal.IDLE_CLAIM]: claimIncome,
  [Goal.QUICK_BATTLE]: quickBattle,
  [Goal.DISPATCH]: dispatchHeroes,
  [Goal.SHOP_PURCHASE]: shop,
  [Goal.EQUIPMENT_WORN]: dressTeam,
  [Goal.EQUIPMENT_FORGED]: forgeGear,
  [Goal.ARTIFACT_SUMMON]: summonArtifact,
  [Goal.ARTIFACT_LEVEL_UP]: enhanceArtifact,
  [Goal.TREASURES]: seekTreasures,
  [Goal.TREASURE_DRAW]: seekTreasures,
  [Goal.TREASURE_UPGRADE]: refineTreasure,
  [Goal.CREATURES]: hatchEggs,
  [Goal.CREATURE_FEED]: feedCreatures,
  [Goal.SOUL_ENHANCE]: enhanceSoul,
}

/**
 * Of the parameters 20 and 3, the first is the subject and the last the amount to reach. A single
 * 5 is the amount alone, and the subject is then 0.
 */
const subjectOf = ({ parameter }: TaskRow) => (parameter.length > 1 ? Number(parameter[0]) : 0)
const isDone = (task: TaskRow) => reached(game.player, task.type, subjectOf(task)) >= Number(task.parameter.at(-1))
const waitsForFight = (task: TaskRow) => task.type === Goal.CHECKPOINT && !isDone(task)
const rowsOf = (ids: readonly number[]) => ids.map(id => DBMgr.data.TaskDB[id]!)

async function finish(task: TaskRow): Promise<void> {
  const deadline = game.now + MINUTES_FOR_A_TASK * MINUTE_MS
  // A task that is done already takes no chore and no time. Otherwise the deadline is looked at
  // between chores, so a long one may run past it.
  while (!isDone(task)) {
    if (game.now > deadline) throw stuck(`The player can't do the task "${task.name}" within a few minutes`)
    // A kind of goal without a chore can still be fulfilled by time alone; if it is not, this is
    // what brings the deadline nearer.
    await game.pass(BEAT)
    await chores[task.type]?.(subjectOf(task))
    await goHome()
  }
}

/** Does and claims what the bar of the main screen asks for, until that is the next victory. */
export async function followTaskBar(): Promise<void> {
  // Reads the row anew after each claim, and ends as well when the id has no row.
  for (let task = DBMgr.data.TaskDB[user.tgId]; task && !waitsForFight(task); task = DBMgr.data.TaskDB[user.tgId]) {
    // An undone task takes two taps on the bar: the first must open some window, and the one after
    // the chore claims the reward.
    if (!isDone(task)) {
      await enter('MainTaskLayer')
      await waitFor(() => openWindows().length)
      await finish(task)
    }
    await enter('MainTaskLayer')
    // The id moves on once the claim has gone through. Without this wait the loop would meet the
    // same task again.
    await waitFor(() => user.tgId !== task.id)
  }
}

export async function finishStage(): Promise<void> {
  const stage = nextStage(game.player.notes.mainTasks)
  const tasks = rowsOf(stage?.taskId ?? [])
  // All or nothing: one open checkpoint among the tasks puts off the whole stage, so nothing is
  // claimed halfway.
  if (!stage || tasks.some(waitsForFight)) return
  for (const task of tasks) await finish(task)
  await goTo('strip')
  // One look for each task. Each finds the first cell that shows a `get` button at the time of its
  // own tap, so three tasks make three claims without knowing their places in the list.
  await tap(main('bottom/right/main'), ...tasks.map(() => firstIn(`${MAINTASK}:info/scrollview`, 'get')))
  await tapIn(MAINTASK, 'info/get')
}

export async function earnTitle(): Promise<void> {
  // The row after the highest title held: with 4 held it is row 5. There is none after the last
  // title, and the function then returns.
  const title = DBMgr.data.TiandaoTaskDB[user.maxTianDaoId + 1]
  const tasks = rowsOf(title?.task ?? [])
  if (!title || !SceneModel.funOpen(Feature.TITLES) || tasks.some(waitsForFight)) return
  for (const task of tasks) await finish(task)
  await enter('ui_left/btnTianDao')
  // Claims the tasks one by one as in `finishStage`, before the title itself is taken.
  await tap(...tasks.map(() => firstIn(`${TIANDAOTASK}:right/task/scrollView`, 'btnGet')))
  await tapPastPopups(`${TIANDAOTASK}:effect/effectBtnNode`, [TIANDAOTASK])
  await tapPastPopups(`${TIANDAOTASKLVUP}:content/blackBg`, [TIANDAOTASK, TIANDAOTASKLVUP])
}
