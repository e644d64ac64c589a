import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { TrialFight, TrialRanking } from '#modules/NewHeroActy/trialMessages.ts'
import {
  activityDay,
  activityRun,
  daysBetween,
  isBot,
  type Player,
  type PlayerRecord,
  periodStart,
  ranking,
  sendMail,
  strengthOf,
} from '#server/kit.ts'
import { shownTeam } from './standings.ts'

type Activity = Row<'activityDB'>
type Stage = Row<'newHeroActivityTrialDB'>

declare module '#server/types.ts' {
  interface Notes {
    /** The trial of the new-hero event: the day's best damage, how many of its rewards were claimed, and the fights. */
    heroTrial: { day: number; stage: number; harm: number; claimed: number; fights: TrialFight[] }
    /** The best damage of the event that began at `since`, with its team. */
    heroTrialBest?: { since: number; harm: number; team: ShownTeam }
  }
}

const BOT_TOP_DAMAGE = 400_000
const BOT_GROWTH_PER_DAY = 0.25

/** Today's boss. Days without a row of their own repeat the second one. */
export function stageToday(player: Player, activity: Activity): Stage | undefined {
  const stages = DBMgr.newHeroActyTrialMap[activity.id]
  return stages?.[activityDay(player, activity) - 1] ?? stages?.[1]
}

/** The targets that the day's damage has reached: as many rewards can be claimed in all. */
export function reachedTargets({ notes: { heroTrial } }: Player): number {
  const { target = [] } = DBMgr.data.newHeroActivityTrialDB[heroTrial.stage] ?? {}
  return target.filter(damage => damage <= heroTrial.harm).length
}

/** Marks the rewards as claimed that are due, and answers them. */
export function takeDueRewards(player: Player): Pair[] {
  const { heroTrial } = player.notes
  const reached = reachedTargets(player)
  const due = DBMgr.data.newHeroActivityTrialDB[heroTrial.stage]?.reward.slice(heroTrial.claimed, reached) ?? []
  heroTrial.claimed = Math.max(heroTrial.claimed, reached)
  return due
}

/** A new day brings another boss. What was earned against the last one comes by mail. */
export function beginTrialDay(player: Player, stage: number): void {
  const { heroTrial } = player.notes
  const day = periodStart(player, 'day')
  if (heroTrial.stage === stage && heroTrial.day === day) return
  const reward = takeDueRewards(player)
  const text = '昨日的试炼已经结束。附件是你尚未领取的伤害奖励，请查收。'
  if (reward.length) sendMail(player, { title: '兵主试炼奖励补发', text, reward })
  Object.assign(heroTrial, { day, stage, harm: 0, claimed: 0 })
}

const bestOf = ({ notes }: Readonly<PlayerRecord>, since: number) =>
  notes.heroTrialBest?.since === since ? notes.heroTrialBest : undefined

export function recordBest(player: Player, activity: Activity, harm: number, team: ShownTeam): void {
  const since = activityRun(player, activity).begin
  if (harm > (bestOf(player.record, since)?.harm ?? 0)) player.notes.heroTrialBest = { since, harm, team }
}

export function trialRanking(player: Player, activity: Activity): TrialRanking {
  const since = activityRun(player, activity).begin
  const growth = 1 + BOT_GROWTH_PER_DAY * daysBetween(since, player.now)
  const harmOf = (role: Readonly<PlayerRecord>) =>
    isBot(role.uId)
      ? Math.floor(BOT_TOP_DAMAGE * growth * strengthOf(role.uId) ** 2) + (role.uId % 97)
      : (bestOf(role, since)?.harm ?? 0)
  const { rankList, userRank, userValue1 } = ranking(player, harmOf)
  const entries = rankList.flatMap(entry => {
    const role = player.turn.role(entry.uId)
    return role ? { ...entry, ...(bestOf(role, since)?.team ?? shownTeam(role, activity.id)) } : []
  })
  return { rankList: entries, sortNum: userRank, harm: userValue1 }
}
