/*
 * Runs a pass in which tasks give experience, experience reaches levels, and levels pay rewards on
 * a free and a paid track. Experience is an item count, from which standing works the level out
 * afresh; the rest of the state is in notes.heroPass. Level rewards go through isDue, which
 * decides, and collect, which marks and names them without checking. The chosen hero opens the
 * task rewards and settles whose fragments are paid. At a new run the leftovers must be settled
 * before state and experience are reset.
 */
import { Track } from '#common/pass/track.ts'
import { Goal } from '#enums/Goal.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, HeroRecord, TaskRecord } from '#model/LoginSnapshot.ts'
import {
  CHOOSABLE_QUALITY,
  HERO_PASS_TEMPLATE,
  PASS_EXPERIENCE,
  PASS_GROUP,
  PassTask,
} from '#modules/heroWarOrderAct/kinds.ts'
import {
  type ActivityRun,
  claimTask,
  countOf,
  defineFeature,
  ensure,
  grant,
  isClaimable,
  isUnderWay,
  mailUnclaimed,
  newTasks,
  openActivity,
  type Player,
  placeActivityOrder,
  row,
  runningActivity,
  setCount,
  thisRun,
  whole,
} from '#server/kit.ts'
import { sameId } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Of the running pass. Its experience is counted as an item. */
    heroPass: {
      /**
       * 0 until a hero is chosen; after that 14029 refuses another choice until the next run.
       */
      heroId: number
      isPaid: boolean
      /** By track: rows of `HeroWarOrderDB`. */
      claimed: [free: number[], paid: number[]]
      tasks: ById<TaskRecord>
    }
  }
  interface Sales {
    /** The paid track of this run. */
    heroPass: ActivityRun
  }
}

type Level = Row<'HeroWarOrderDB'>

const Badge = { TASKS: 94, LEVELS: 95, NO_HERO: 124 } as const
const TRACKS = [Track.FREE, Track.PAID]

const passOf = ({ notes }: Player) => notes.heroPass
const levels = () => DBMgr.heroWarOrderMap[PASS_GROUP] ?? []

function tasksOf(...types: number[]): Row<'TaskDB'>[] {
  const tasks = DBMgr.heroWarOrderTaskMap[PASS_GROUP] ?? []
  return tasks.filter(({ type }) => types.includes(type)).map(({ id }) => row('TaskDB', id))
}

function currentPass(player: Player) {
  const activity = runningActivity(player, HERO_PASS_TEMPLATE)
  ensure(activity, '本期战令已结束')
  return activity
}

/** The level that the player's experience reaches, and what is left of it inside that level. */
function standing(player: Player): { lv: number; exp: number } {
  const steps = levels()
  let exp = countOf(player, PASS_EXPERIENCE)
  let place = 0
  // Each step's active is the price of leaving it. With 100, 200 and 300 and 250 experience, the
  // first step is passed, 150 remain and the second is the standing. The last step is never left,
  // so experience piles up there. Steps must be in rising order.
  while (place < steps.length - 1 && exp >= steps[place]!.active) exp -= steps[place++]!.active
  return { lv: steps[place]?.warOrderLv ?? 0, exp }
}

// --- levels

const rewardOf = ({ freeReward, paidReward }: Level, track: number) => (track === Track.FREE ? freeReward : paidReward)

/**
 * The default looks up the standing for a single level; allDue passes one in, so that it isn't
 * worked out again for each pair.
 */
function isDue(player: Player, level: Level, track: number, { lv } = standing(player)): boolean {
  const { heroId, isPaid, claimed } = passOf(player)
  const reward = rewardOf(level, track)
  // Levels reached before the purchase become due on the paid track as soon as isPaid is set.
  if (!reward.length || (track !== Track.FREE && !isPaid)) return false
  // fragments wait until it is known whose they are
  if (!heroId && reward.some(([item]) => !Number(item))) return false
  // Track values double as indexes into claimed, so its order of free, then paid must match them.
  return lv >= level.warOrderLv && !claimed[track]?.includes(level.id)
}

/** Marks rewards as claimed and answers them, with the fragments of the chosen hero. */
function collect(player: Player, due: readonly (readonly [Level, track: number])[]) {
  // Callers must pass due pairs only. isDue holds back fragment rewards while heroId is 0, so the
  // fallback of 0 isn't paid out for want of a choice.
  const { heroId, claimed } = passOf(player)
  const fragment = DBMgr.data.RoleDB[heroId]?.debrisItemsID ?? 0
  return due.flatMap(([level, track]) => {
    claimed[track]?.push(level.id)
    // An item of 0, or one that is no number, stands for fragments.
    return rewardOf(level, track).map(([item, count]) => [Number(item) || fragment, count])
  })
}

function allDue(player: Player) {
  const reached = standing(player)
  return levels().flatMap(level =>
    TRACKS.filter(track => isDue(player, level, track, reached)).map(track => [level, track] as const),
  )
}

// --- tasks

function dueTasks(player: Player): Row<'TaskDB'>[] {
  // Without a chosen hero no task is due, not even when newRun settles the pass.
  const { heroId, tasks } = passOf(player)
  return heroId ? tasksOf(...Object.values(PassTask)).filter(task => isClaimable(task, tasks[task.id])) : []
}

function claimTasks(player: Player, tasks: readonly Row<'TaskDB'>[]) {
  currentPass(player)
  ensure(passOf(player).heroId, '请先选择心仪英雄')
  ensure(tasks.length, '暂无可领取的奖励')
  // Taken before the grant, which may add experience. The answer holds lv when it has risen, as
  // spreading false adds nothing.
  const before = standing(player).lv
  for (const task of tasks) claimTask(task, passOf(player).tasks[task.id])
  const { rewardMap } = grant(
    player,
    tasks.flatMap(({ rewardItemsId }) => rewardItemsId),
  )
  const { lv } = standing(player)
  return { itemNumMap: rewardMap, ...(lv > before && { lv }) }
}

/** Claims the tasks that are left at the end of a pass. Their experience still raises it, and the rest is answered. */
function claimLeftTasks(player: Player): Pair[] {
  // Doesn't mark the tasks as claimed, so it fits only where the records are thrown away
  // afterwards, as in newRun.
  const rewards = dueTasks(player).flatMap(({ rewardItemsId }) => rewardItemsId)
  const isExperience = ([item]: Pair) => sameId(item, PASS_EXPERIENCE)
  grant(player, rewards.filter(isExperience))
  return rewards.filter(reward => !isExperience(reward))
}

/**
 * Writes over the records of the given types and leaves the others, so a new day keeps the
 * progress of weekly tasks.
 */
const restartTasks = (player: Player, ...types: number[]) =>
  Object.assign(passOf(player).tasks, newTasks(tasksOf(...types)))

const isChoosable = ({ roleId }: HeroRecord) => DBMgr.data.RoleDB[roleId]?.quality === CHOOSABLE_QUALITY
const chosenHero = (player: Player): HeroRecord | undefined => player.info.heroMap[passOf(player).heroId]

/** A pass of four weeks for the growth of one hero, whom the player chooses at its beginning. */
export default defineFeature({
  notes: { heroPass: { heroId: 0, isPaid: false, claimed: [[], []], tasks: {} } },
  messages: {
    14025(player, { activityId }) {
      openActivity(player, activityId, HERO_PASS_TEMPLATE)
      const { heroId, isPaid, claimed } = passOf(player)
      // Turns ids into lookups: claimed [[3, 4], []] becomes commonMap {3: 1, 4: 1} and an empty
      // vipMap.
      const [commonMap, vipMap] = claimed.map(ids => Object.fromEntries(ids.map(id => [id, 1])))
      const chargeState = isPaid ? 1 : 0
      const totalExp = countOf(player, PASS_EXPERIENCE)
      return {
        heroWarOrder: { heroId, chargeState, totalExp, ...standing(player) },
        commonMap: commonMap ?? {},
        vipMap: vipMap ?? {},
      }
    },
    14026(player, { activityId, type, configId }) {
      openActivity(player, activityId, HERO_PASS_TEMPLATE)
      const track = whole(type, Track.FREE, Track.PAID)
      const level = row('HeroWarOrderDB', configId)
      ensure(isDue(player, level, track), '暂不能领取')
      return grant(player, collect(player, [[level, track]]))
    },
    14027(player, { activityId }) {
      openActivity(player, activityId, HERO_PASS_TEMPLATE)
      const due = allDue(player)
      ensure(due.length, '暂无可领取的奖励')
      return grant(player, collect(player, due))
    },
    14028(player, { activityId }) {
      const activity = openActivity(player, activityId, HERO_PASS_TEMPLATE)
      // The order carries the run it was placed in, and isOnSale asks whether that run is still
      // under way.
      return placeActivityOrder(player, activity, { kind: 'heroPass', details: thisRun(player, activity) })
    },
    14029(player, ask) {
      currentPass(player)
      const pass = passOf(player)
      ensure(!pass.heroId, '本期心仪英雄已选定')
      const hero = player.info.heroMap[whole(ask.heroId)]
      ensure(hero && isChoosable(hero), '仅可选择已获得的橙色英雄')
      pass.heroId = hero.heroId
    },
    14030(player) {
      currentPass(player)
      return { taskHeroGrowMap: passOf(player).tasks }
    },
    14031: (player, { configId }) => claimTasks(player, [row('TaskDB', configId)]),
    14032(player) {
      const { itemNumMap } = claimTasks(player, dueTasks(player))
      return { itemNumMap }
    },
  },
  goods: {
    heroPass: {
      isOnSale: (player, run) => isUnderWay(player, run) && !passOf(player).isPaid,
      deliver(player) {
        passOf(player).isPaid = true
        return { items: row('PricingDB', currentPass(player).pricingId).extraRewards }
      },
    },
  },

  newDay: player => restartTasks(player, PassTask.DAILY),
  newWeek: player => restartTasks(player, PassTask.WEEKLY),
  /** What was earned and not claimed comes by mail. */
  newRun(player, { activityId, name }) {
    if (activityId !== HERO_PASS_TEMPLATE) return
    const ofTasks = claimLeftTasks(player)
    // The experience from claimLeftTasks is already counted when allDue runs, so levels reached
    // through it are mailed too.
    mailUnclaimed(player, name, [...ofTasks, ...collect(player, allDue(player))])
    player.notes.heroPass = { heroId: 0, isPaid: false, claimed: [[], []], tasks: {} }
    // Has to follow allDue, which reads the experience. restartTasks in turn has to follow the new
    // heroPass, whose tasks it fills.
    setCount(player, PASS_EXPERIENCE, 0)
    restartTasks(player, ...Object.values(PassTask))
  },
  /** They also count on the day on which the player gets to the pass. */
  tasks: player => [{ records: passOf(player).tasks, rows: DBMgr.data.TaskDB }],
  measures: {
    [Goal.CHOSEN_HERO_LEVEL]: player => chosenHero(player)?.lv ?? 0,
    [Goal.CHOSEN_HERO_STARS]: player => chosenHero(player)?.starLv ?? 0,
  },
  badges(player) {
    const activity = runningActivity(player, HERO_PASS_TEMPLATE)
    if (!activity) return {}
    // At the last level more experience brings no further level, so unclaimed tasks no longer
    // light their badge.
    const isFull = standing(player).lv >= (levels().at(-1)?.warOrderLv ?? 0)
    const flags = {
      [Badge.LEVELS]: allDue(player).length > 0,
      [Badge.TASKS]: !isFull && dueTasks(player).length > 0,
      [Badge.NO_HERO]: !passOf(player).heroId && Object.values(player.info.heroMap).some(isChoosable),
    }
    return { ...flags, [activity.redTipId || activity.id]: Object.values(flags).some(Boolean) }
  },
})
