/*
 * Runs the stages of the world boss: 13652 opens a fight and 13653 closes it and records its
 * damage. The best damage of the run is kept in the record of `runOf` and opens the player's own
 * reward tiers, while the best of the day is a note for the tasks. The tiers of the whole server
 * open by the damage of the top fighter. `currentActivity` serves what is still allowed while a
 * stage is only shown, and `fightingActivity` what needs it to be playable. `newDay` renews the
 * tasks and the day's best, and `newRun` settles the run.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { bossOfDay, hasSecondTeam, WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import {
  type Activity,
  foughtTeams,
  ranksOf,
  runOf,
  settleRun,
  stageActivity,
  topFighters,
  worldBossRanking,
} from '#server/bosses/worldBossRanks.ts'
import {
  activityRun,
  amount,
  beginFight,
  Counter,
  claimOnce,
  claimTask,
  dayStart,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  isClaimable,
  isPlayable,
  isUnlocked,
  LATE_RESULT_MS,
  newTasks,
  type Player,
  playEnd,
  progress,
  row,
  runningActivity,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    worldBossTasks: ById<TaskRecord>
    /** The best damage of the game day, for its tasks. */
    worldBossToday: number
    /** The bonus that the player has chosen, and at which midnight its day began. */
    worldBossBuff: { id: number; day: number }
  }
  interface Fights {
    worldBoss: { activityId: number; since: number }
  }
}

const Badge = { TASK: 50, BUFF: 51, REWARD: 52, SERVER_REWARD: 107, FIRST_TEAM: 110, SECOND_TEAM: 111 } as const
const BYSTANDERS = 8
const GROWN_DAMAGE = 150_000

/** The first attempts of a day pay something, whatever their damage. */
const PAID_ATTEMPTS = 3
const ATTEMPT_REWARD: Pair[] = [
  [ItemEnums.COIN, 10_000],
  [ItemEnums.SOULSPAR, 50],
]
/**
 * Counts paid attempts only: 13653 stops using it when none is left, so within a game day it goes
 * no higher than 3.
 */
const attempts = new Counter('worldBoss.attempts', 'day')

const [FIRST_TEAM, SECOND_TEAM] = TeamEnumMulti.actBossMulti
/**
 * Midnight in the time zone of the process, in milliseconds. It serves as the mark of the day on
 * which a bonus was chosen.
 */
const midnight = ({ now }: Player) => new Date(now).setHours(0, 0, 0, 0)

/** The stage that is on, also while it is only shown. */
function currentActivity(player: Player): Activity {
  ensureUnlocked(player, Feature.WORLD_BOSS)
  const activity = runningActivity(player, WORLD_BOSS_TEMPLATE)
  ensure(activity, '世界首领尚未降临')
  return activity
}

function fightingActivity(player: Player): Activity {
  const activity = currentActivity(player)
  ensure(isPlayable(player, activity), '本阶段已经结束')
  return activity
}

const isDayOfRest = (player: Player) => {
  const activity = runningActivity(player, WORLD_BOSS_TEMPLATE)
  // True when the playing time was over before this game day began but the stage is still shown.
  // If it ended at noon today, today does not count yet.
  return !!activity && playEnd(player, activity) <= dayStart(player.now)
}

const bossToday = (player: Player, activity: Activity) =>
  bossOfDay(activity.id, activityRun(player, activity).begin, player.now)

/**
 * A bonus is never cleared. It lapses because its day no longer equals today's midnight, and 0
 * then stands for no bonus.
 */
const buffToday = (player: Player) =>
  player.notes.worldBossBuff.day === midnight(player) ? player.notes.worldBossBuff.id : 0

const serverTop = (player: Player, activity: Activity) => topFighters(player, activity, 1)[0]

/**
 * All tiers up to the player's best of this run: 150 damage opens tiers at 100 and 150, but not
 * one at 200. Claimed tiers are included, so callers check that themselves.
 */
const ownTiers = (player: Player, activity: Activity) =>
  (DBMgr.worldBossDamageRewardList(activity.id) ?? []).filter(({ damage }) => damage <= runOf(player, activity).harm)

function serverTiers(player: Player, activity: Activity) {
  // As long as nobody has fought, the top damage is 0.
  const top = serverTop(player, activity)?.value1 ?? 0
  return (DBMgr.worldBossDamageServerRewardList(activity.id) ?? []).filter(({ damage }) => damage <= top)
}

function rankingOf(player: Player, term: unknown, inGroup: boolean) {
  ensureUnlocked(player, Feature.WORLD_BOSS)
  // The stage comes from the request, so a ranking can be read without that stage running.
  const activity = stageActivity(whole(term))
  ensure(activity, '没有这个阶段')
  return worldBossRanking(player, activity, inGroup)
}

/**
 * The list is copied, so later claims do not change a reply that has been built already.
 */
const claimReply = (player: Player, reward: Pair[], rewardList: number[]) => ({
  ...grant(player, reward),
  rewardList: [...rewardList],
})

function recordAttempt(player: Player, activity: Activity, harm: number): void {
  const run = runOf(player, activity)
  // Judged by the best damage before this attempt, so it must come before the record is updated.
  // The attempt that first passes the limit still counts with one team.
  const count = hasSecondTeam(activity.stage, run.harm) ? 2 : 1
  // Kept apart from the best of the run: with 500 from an earlier day and 300 now, today's best
  // becomes 300 and the run stays at 500.
  player.notes.worldBossToday = Math.max(player.notes.worldBossToday, harm)
  // Teams and damage change together, so the stored teams are those of the best attempt. An equal
  // result keeps the earlier ones.
  if (harm > run.harm) Object.assign(run, { harm, teams: foughtTeams(player, count) })
}

/** The world boss. An attempt costs nothing, and only the best one counts. */
export default defineFeature({
  notes: { worldBossRuns: {}, worldBossTasks: {}, worldBossToday: 0, worldBossBuff: { id: 0, day: 0 } },
  messages: {
    13651: (player, { term }) => rankingOf(player, term, false),
    13660: (player, { term }) => rankingOf(player, term, true),

    13652(player, { bossId }) {
      const activity = fightingActivity(player)
      ensure(row('WorldBOSSDB', bossId).act_id === activity.id, '首领已经离去')
      // The beginning of the run is stored with the fight, so that 13653 can tell whether the
      // result still belongs to the same run.
      beginFight(player, 'worldBoss', { activityId: activity.id, since: activityRun(player, activity).begin })
      return { itemNumMap: player.itemNumMap }
    },

    13653(player, ask) {
      // The activity comes from what was stored at the start and not from the request, which
      // supplies only the damage.
      const [harm, { activityId, since }] = [amount(ask.harm), endFight(player, 'worldBoss')]
      const activity = row('activityDB', activityId)
      const isSameRun = activityRun(player, activity).begin === since
      // A result from an earlier run, or one later than the grace time after the end of play, is
      // answered as not valid. It changes no record and uses up no paid attempt.
      if (!isSameRun || player.now > playEnd(player, activity) + LATE_RESULT_MS) return { rewardMap: {}, validState: 0 }
      recordAttempt(player, activity, harm)
      progress(player, Goal.WORLD_BOSS_FIGHT)
      // Read before the attempt is used. The fourth attempt of a day still records its damage and
      // counts as progress, but pays nothing.
      const pays = attempts.left(player, PAID_ATTEMPTS) > 0
      if (pays) attempts.use(player)
      return { rewardMap: pays ? grant(player, ATTEMPT_REWARD).rewardMap : {}, validState: 1 }
    },

    13654(player, { configId }) {
      const activity = currentActivity(player)
      // Searched among the reached tiers only, so an unknown id and a tier that is still too high
      // are refused alike.
      const tier = ownTiers(player, activity).find(({ id }) => id === whole(configId))
      ensure(tier, '伤害尚未达到')
      // The list may not exist before the first claim.
      player.info.bossReceivedList ??= []
      claimOnce(player.info.bossReceivedList, tier.id)
      return claimReply(player, tier.Reward, player.info.bossReceivedList)
    },

    13655(player, { buffId }) {
      const activity = fightingActivity(player)
      // Bonuses are offered by stage and by the day of today's boss. If there is no boss or no
      // entry for it, the offer is undefined and the check below refuses the choice.
      const offer = DBMgr.worldBossBuffTypeMap[activity.stage]?.[bossToday(player, activity)?.day ?? 0]
      const buff = offer?.find(({ id }) => id === whole(buffId))
      ensure(buff, '今日没有这项增益')
      // One bonus is kept at a time, so another choice on the same day replaces it.
      player.notes.worldBossBuff = { id: buff.id, day: midnight(player) }
    },

    13656(player) {
      // The player is taken out after the top eight are fetched, so seven others come back if he
      // is among them.
      const others = topFighters(player, currentActivity(player), BYSTANDERS).filter(({ uId }) => uId !== player.uId)
      return { heroList: others.map(({ userName, userModel }) => ({ userName, modelId: userModel })) }
    },

    13657(player) {
      ensureUnlocked(player, Feature.WORLD_BOSS)
      return { taskBossDailyMap: player.notes.worldBossTasks }
    },

    13658(player, { id }) {
      ensureUnlocked(player, Feature.WORLD_BOSS)
      const task = row('TaskDB', id)
      const record = claimTask(task, player.notes.worldBossTasks[task.id])
      grant(player, task.rewardItemsId)
      return { updateTaskBossDailyList: [record] }
    },

    13659(player) {
      const activity = currentActivity(player)
      const [run, top] = [runOf(player, activity), serverTop(player, activity)]
      return {
        ...ranksOf(player, activity),
        buffId: buffToday(player),
        harm: run.harm,
        rewardList: player.info.bossReceivedList ?? [],
        maxDamage: top?.value1 ?? 0,
        maxDamageUser: top && { name: top.name, headTitle: top.userTitle, headModel: top.userModel },
        topHarmRewardList: run.serverTiers,
      }
    },

    13662(player, { config }) {
      const activity = currentActivity(player)
      const tier = serverTiers(player, activity).find(({ id }) => id === whole(config))
      ensure(tier, '全服伤害尚未达到')
      // The claimed server tiers belong to the record of the run, and 13659 sends the same list as
      // `topHarmRewardList`.
      const { serverTiers: claimed } = runOf(player, activity)
      claimOnce(claimed, tier.id)
      return claimReply(player, tier.Reward, claimed)
    },

    13663(player) {
      const activity = runningActivity(player, WORLD_BOSS_TEMPLATE)
      // Answers with zeros between stages, where `currentActivity` would refuse the request.
      return { bossRankMap: activity ? ranksOf(player, activity) : { sortNum: 0, groupSortNum: 0 } }
    },
  },

  // The records are read from the notes on each call because `newDay` replaces the whole map.
  tasks: ({ notes }) => [{ records: notes.worldBossTasks, rows: DBMgr.data.TaskDB }],
  measures: {
    [Goal.WORLD_BOSS_DAMAGE]: ({ notes }) => notes.worldBossToday,
    // A day of rest counts as one attempt, so a task that asks for a single one can be met
    // although no fight is possible.
    [Goal.WORLD_BOSS_DAY]: player => (isDayOfRest(player) ? 1 : attempts.used(player)),
  },

  newDay({ notes }) {
    notes.worldBossTasks = newTasks(tasksOfKind(TaskKind.WORLD_BOSS))
    notes.worldBossToday = 0
  },

  newRun(player, activity) {
    // The hook is told of other activities as well, and those must not settle the boss.
    if (activity.activityId === WORLD_BOSS_TEMPLATE) settleRun(player, activity)
  },

  badges(player) {
    const activity = isUnlocked(player, Feature.WORLD_BOSS) && runningActivity(player, WORLD_BOSS_TEMPLATE)
    if (!activity) return {}
    const { info, notes } = player
    const [run, isOn] = [runOf(player, activity), isPlayable(player, activity)]
    // A missing team matters only while fights are possible.
    const lacksTeam = (type: number) => isOn && !info.teamMap[type]
    // Both reward flags ignore `isOn`, because tiers can still be claimed while the stage is only
    // shown. The other flags go out when play ends.
    const flags = {
      [Badge.TASK]:
        isOn && tasksOfKind(TaskKind.WORLD_BOSS).some(task => isClaimable(task, notes.worldBossTasks[task.id])),
      [Badge.BUFF]: isOn && !buffToday(player),
      [Badge.REWARD]: ownTiers(player, activity).some(({ id }) => !info.bossReceivedList?.includes(id)),
      [Badge.SERVER_REWARD]: serverTiers(player, activity).some(({ id }) => !run.serverTiers.includes(id)),
      [Badge.FIRST_TEAM]: lacksTeam(FIRST_TEAM),
      [Badge.SECOND_TEAM]: hasSecondTeam(activity.stage, run.harm) && lacksTeam(SECOND_TEAM),
    }
    // The entry of the activity itself lights up as soon as one of the flags does.
    return { ...flags, [activity.id]: Object.values(flags).some(Boolean) }
  },

  grow(player) {
    const activity = runningActivity(player, WORLD_BOSS_TEMPLATE)
    if (activity) Object.assign(runOf(player, activity), { harm: GROWN_DAMAGE, teams: foughtTeams(player, 1) })
  },
})
