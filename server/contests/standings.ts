import { DBMgr } from '#managers/DBMgr.ts'
import { addDays } from '#model/scene/days.ts'
import type { CompetitionRank } from '#modules/competition/messages.ts'
import { mailRankReward, type Player, type PlayerRecord, profileOf } from '#server/kit.ts'
import { weekStart } from '../clock.ts'
import { lastEveningOfWeek } from './evenings.ts'

declare module '#server/types.ts' {
  interface World {
    competition: {
      /** The Sunday evening up to which the weeks' rewards were sent; 0 before the first request. */
      settledUntil: number
    }
  }
  interface Notes {
    /** The player's week in the competition. */
    competitionWeek: {
      begin: number
      /** 0 before his first series. */
      score: number
      wins: number
      /** Claimed chests. */
      claimed: number[]
    }
  }
}

type Role = Readonly<PlayerRecord>

export const FIRST_SCORE = 1000
/** Of a made-up opponent, by his row: a stronger one has a higher id. */
const ROBOT_SCORE = { base: 700, perId: 8 }
/** The most that a series can move. */
const STAKE = 40
/** So many points more mean ten times the odds. */
const SCORE_SCALE = 400

export const robotScore = (row: number): number => ROBOT_SCORE.base + ROBOT_SCORE.perId * row

/** A role's score in the week that began then. */
const scoreIn = ({ notes: { competitionWeek: week } }: Role, begin: number) => (week.begin === begin ? week.score : 0)

/** Everybody who has fought in a week, and the made-up opponents, the best first. */
export function standings(
  player: Player,
  week = weekStart(player.now),
): { uId: number; score: number; rank: number }[] {
  const robots = Object.values(DBMgr.data.ArenaMultiRobotDB).map(({ id }) => ({ uId: -id, score: robotScore(id) }))
  const roles = player.turn.everybody
    .filter(role => role.sId === player.sId)
    .map(role => ({ uId: role.uId, score: scoreIn(role, week) }))
  return [...roles.filter(({ score }) => score > 0), ...robots]
    .sort((one, other) => other.score - one.score)
    .map((entry, index) => ({ ...entry, rank: index + 1 }))
}

export function competitionRanking(player: Player, first: number, last: number) {
  const all = standings(player)
  const own = all.find(({ uId }) => uId === player.uId)
  const rankList = all
    .filter(({ rank }) => rank >= first && rank <= last)
    .map((entry): CompetitionRank => {
      const role = player.turn.role(entry.uId)
      return role ? { ...profileOf(role), ...entry } : entry
    })
  return { rankList, userRank: own?.rank ?? 0, userScore: own?.score ?? 0 }
}

/** What the winner gains: more from a rival with a higher score than his own. */
export function stakeOf(winner: number, loser: number): number {
  const expected = 1 / (1 + 10 ** ((loser - winner) / SCORE_SCALE))
  return Math.max(1, Math.round(STAKE * (1 - expected)))
}

/** Mails the rewards of a week that has ended to all who fought in it. To be called before anybody's week begins anew. */
export function settleWeek(player: Player): void {
  const thisWeek = weekStart(player.now)
  const endOfThis = lastEveningOfWeek(thisWeek)
  const until = player.now < endOfThis ? lastEveningOfWeek(addDays(thisWeek, -7)) : endOfThis
  const { settledUntil } = player.world.competition
  if (settledUntil >= until) return
  player.editWorld('competition').settledUntil = until
  // Every request settles what has ended, so that all unsettled scores are of one week.
  const weeks = player.turn.everybody.flatMap(({ sId, notes: { competitionWeek: week } }) => {
    const end = lastEveningOfWeek(week.begin)
    return sId === player.sId && week.score > 0 && end > settledUntil && end <= until ? week.begin : []
  })
  if (!weeks.length) return
  const bands = Object.values(DBMgr.data.ArenaMultiRankingDB)
  for (const { uId, rank } of standings(player, Math.max(...weeks))) {
    const role = uId > 0 ? player.turn.player(uId) : undefined
    if (role) mailRankReward(role, rank, { name: '群仙斗法周榜', bands })
  }
}
