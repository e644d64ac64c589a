import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { WorldBossRanking } from '#modules/activityworldboss/messages.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import {
  daysBetween,
  isBot,
  latestRun,
  type Player,
  ranking,
  sendMail,
  settleRanking,
  strengthOf,
} from '#server/kit.ts'
import { bothTeams, type Role, type ScoreOf, shownTeam, withinGroup } from './standings.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** By activity: what the player has done in its latest run. */
    worldBossRuns: ById<WorldBossRun>
  }
}

export type Activity = Row<'activityDB'>

interface WorldBossRun {
  /** When the run began. */
  since: number
  /** The best damage in one attempt, and the teams that did it. */
  harm: number
  teams: ShownTeam[]
  /** Claimed tiers of the server's damage; those of his own are in the login snapshot. */
  serverTiers: number[]
  /** Its rewards have been mailed; it is only kept to be shown. */
  isSettled: boolean
}

const PLACES = { server: 100, group: 30 }
/** The made-up players do better from day to day. */
const BOT_DAMAGE_BY_DAY = [0.5, 0.75, 1]
const BOT_TOP_DAMAGE: Partial<Record<number, number>> = { 1: 450_000, 2: 900_000 }

export const stageActivity = (stage: number): Activity | undefined =>
  DBMgr.activityTemplateMap[WORLD_BOSS_TEMPLATE]?.find(activity => activity.stage === stage)

/** The player's record of the run under way; after a run it stands until the next one begins. */
export function runOf(player: Player, activity: Activity): WorldBossRun {
  const runs = player.notes.worldBossRuns
  const { begin } = latestRun(player, activity)
  let run = runs[activity.id]
  if (run?.since !== begin) run = { since: begin, harm: 0, teams: [], serverTiers: [], isSettled: false }
  runs[activity.id] = run
  return run
}

function harmOf(role: Role, { id, stage }: Activity, since: number, now: number): number {
  const run = role.notes.worldBossRuns[id]
  if (!isBot(role.uId)) return run?.since === since ? run.harm : 0
  const share = BOT_DAMAGE_BY_DAY[Math.max(0, daysBetween(since, now))] ?? 1
  // No two are alike, and no score is round.
  return Math.floor((BOT_TOP_DAMAGE[stage] ?? 0) * share * strengthOf(role.uId) ** 2) + (role.uId % 97)
}

function scoresOf(player: Player, activity: Activity, inGroup: boolean, since: number): ScoreOf {
  const scoreOf = (role: Role) => harmOf(role, activity, since, player.now)
  return inGroup ? withinGroup(player, scoreOf) : scoreOf
}

function rankedIn(player: Player, activity: Activity, inGroup: boolean, last: number) {
  return ranking(player, scoresOf(player, activity, inGroup, runOf(player, activity).since), 1, last)
}

export function ranksOf(player: Player, activity: Activity) {
  const rank = (inGroup: boolean) => rankedIn(player, activity, inGroup, 0).userRank
  return { sortNum: rank(false), groupSortNum: rank(true) }
}

/** The best fighters of the run, with their damage as `value1`. */
export const topFighters = (player: Player, activity: Activity, count: number) =>
  rankedIn(player, activity, false, count).rankList

export function worldBossRanking(player: Player, activity: Activity, inGroup: boolean): WorldBossRanking {
  const { rankList, userRank, userValue1 } = rankedIn(player, activity, inGroup, inGroup ? PLACES.group : PLACES.server)
  const recordFightValueList = rankList.map(({ value1, ...profile }) => {
    const role = player.turn.role(profile.uId)
    const fought = role?.notes.worldBossRuns[activity.id]?.teams ?? []
    const teams = fought.length || !role ? fought : botTeams(role, activity)
    return teams.map(team => ({ ...profile, ...team, damage: value1 }))
  })
  return { recordFightValueList, sortNum: userRank, harm: userValue1 }
}

/** Made-up players may have heroes for one team only. */
const botTeams = (role: Role, { stage }: Activity) =>
  bothTeams(role, TeamEnumMulti.actBossMulti)
    .slice(0, stage)
    .filter(({ heroMap }) => Object.keys(heroMap).length > 0)

/** The teams with which the player has just fought. */
export const foughtTeams = ({ record }: Player, count: number) =>
  TeamEnumMulti.actBossMulti.slice(0, count).map(type => shownTeam(record, type))

/** Mails the rewards of both rankings of the run that is over, and whatever the player left unclaimed. */
export function settleRun(player: Player, activity: Activity): void {
  const run = player.notes.worldBossRuns[activity.id]
  if (!run || run.isSettled) return
  const name = `世界首领·${DBMgr.setting('WORLDBOSS_NAME').split('|')[activity.stage - 1]}`
  if (run.harm > 0) {
    mailRankRewards(player, activity, run, name)
    mailUnclaimed(player, activity, run, name)
  }
  run.isSettled = true
  const isOver = (id: number) => DBMgr.data.WorldBossDamageRewardsDB[id]?.act_id === activity.id
  player.info.bossReceivedList = player.info.bossReceivedList?.filter(id => !isOver(id))
}

function mailRankRewards(player: Player, activity: Activity, { since }: WorldBossRun, name: string): void {
  for (const [inGroup, title, bands] of [
    [false, '全服排行', DBMgr.worldBossRankRewardActList(activity.id)],
    [true, '小组排行', DBMgr.worldBossGroupRankingRewardList(activity.id)],
  ] as const) {
    const key = `worldBoss.${activity.id}.${inGroup ? 'group' : 'server'}`
    const scoreOf = scoresOf(player, activity, inGroup, since)
    settleRanking(player, { key, name: name + title, until: since, bands, scoreOf })
  }
}

function mailUnclaimed(player: Player, activity: Activity, run: WorldBossRun, name: string): void {
  const top = ranking(player, scoresOf(player, activity, false, run.since), 1, 1).rankList[0]?.value1 ?? 0
  const lists = [
    [DBMgr.worldBossDamageRewardList(activity.id), run.harm, player.info.bossReceivedList ?? []],
    [DBMgr.worldBossDamageServerRewardList(activity.id), top, run.serverTiers],
  ] as const
  const reward = lists.flatMap(([tiers = [], damage, claimed]) =>
    [...tiers].filter(tier => tier.damage <= damage && !claimed.includes(tier.id)).flatMap(tier => tier.Reward),
  )
  const text = '首领之战已经落幕，附件是你尚未领取的伤害奖励。'
  if (reward.length) sendMail(player, { title: `${name}伤害奖励`, text, reward })
}
