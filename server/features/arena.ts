import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { ArenaInfo, ArenaReport, ArenaRival } from '#modules/arena/messages.ts'
import { freeChallengesPerDay, maySweep, ticketItem } from '#modules/arena/rules.ts'
import {
  drawRivals,
  joinLadder,
  ladderRanking,
  placeByPower,
  rankOf,
  settleEvenings,
  takeRankOf,
} from '#server/contests/ladder.ts'
import { Attempts, arenaTeamTypes, rivalProfile, teamPower } from '#server/contests/teams.ts'
import {
  beginFight,
  Counter,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  isUnlocked,
  type Player,
  progress,
  Ret,
  rivalTeam,
  toSeconds,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    arena: {
      /** The ids of the rivals that the player was last offered, by their place from 1 on. */
      offered: ById<number>
      bestRank: number
      reports: ById<ArenaReport>
      hasNewReport: boolean
    }
  }
  interface Fights {
    arena: { rival: number }
  }
}

const Badge = { FREE_CHALLENGES: 7, REPORT: 9 } as const
const MAX_REPORTS = 20
/** The share of a victory's reward that a defeat brings. */
const CONSOLATION = 0.5
/** Yuanbao for each rank that the player reaches for the first time, by the last rank of the band. */
const BEST_RANK_GOLD = [
  [10, 10],
  [50, 3],
  [Number.POSITIVE_INFINITY, 1],
] as const

const attempts = new Attempts('arena.attempts', freeChallengesPerDay, ticketItem)
const wins = new Counter('arena.wins', 'season')

/** Lets the player onto the ladder at his first visit. */
function enterArena(player: Player): void {
  ensureUnlocked(player, Feature.ARENA)
  joinLadder(player)
}

function offer(player: Player): ById<ArenaRival> {
  player.notes.arena.offered = Object.fromEntries(drawRivals(player).map((id, index) => [index + 1, id]))
  return rivalMapOf(player)
}

function rivalMapOf(player: Player): ById<ArenaRival> {
  const entries = Object.entries(player.notes.arena.offered)
  return Object.fromEntries(entries.map(([location, id]) => [location, describeRival(player, id, Number(location))]))
}

function describeRival(player: Player, id: number, location: number): ArenaRival {
  const place = { rivalId: id, uId: id, rank: rankOf(player, id), location, tianDaoId: 0 }
  const role = player.turn.role(id)
  if (!role) return place
  return { ...place, ...rivalProfile(role), fightingValue: teamPower(role, arenaTeamTypes().defence) }
}

function standing(player: Player) {
  const { attack, defence } = arenaTeamTypes()
  return {
    currRank: rankOf(player),
    maxHighRank: player.notes.arena.bestRank,
    atkFightValue: teamPower(player.record, attack),
    defFightValue: teamPower(player.record, defence),
    seasonWinNum: wins.used(player),
  } satisfies Partial<ArenaInfo>
}

function offeredRival(player: Player, location: unknown): number {
  const rival = player.notes.arena.offered[whole(location)]
  ensure(rival !== undefined, '请刷新对手')
  return rival
}

function addReport(player: Player, report: ArenaReport): void {
  const { arena } = player.notes
  arena.reports[player.nextId()] = report
  const [oldest] = Object.keys(arena.reports)
  if (oldest && Object.keys(arena.reports).length > MAX_REPORTS) delete arena.reports[oldest]
  arena.hasNewReport = true
}

/** Both sides find the fight in their reports. */
function report(player: Player, rival: number, isWin: boolean, risenBy: number): void {
  const addTime = toSeconds(player.now)
  const other = player.turn.player(rival)
  const { defence, attack } = arenaTeamTypes()
  const about = (role: Player | undefined, teamType: number) => {
    if (!role) return { rivalId: rival, uId: rival, rivalTianDaoId: 0, fightValue: 0 }
    const { tianDaoId, ...profile } = rivalProfile(role.record)
    return { ...profile, rivalTianDaoId: tianDaoId, fightValue: teamPower(role.record, teamType) }
  }
  addReport(player, { ...about(other, defence), isWin, addTime, cRank: -risenBy })
  player.notes.arena.hasNewReport = false
  if (other) addReport(other, { ...about(player, attack), isWin: !isWin, addTime, cRank: risenBy })
}

/** Pays for the ranks that the player has never held before. */
function rewardBestRank(player: Player, risenBy: number): ById<number> | null {
  const { arena } = player.notes
  const rank = rankOf(player)
  const last = arena.bestRank || rank + risenBy
  if (rank >= last) return null
  arena.bestRank = rank
  let gold = 0
  for (let reached = rank; reached < last; reached++) {
    gold += BEST_RANK_GOLD.find(([lastRank]) => reached <= lastRank)?.[1] ?? 0
  }
  return grant(player, [[ItemEnums.GOLD, gold]]).rewardMap
}

/** The end of a challenge or of a sweep. */
function conclude(player: Player, rival: number, win: boolean) {
  const reward = Tool.str2Array(DBMgr.setting('ARENA_CHALLEENGE_REWARD'))
  const { rewardMap } = grant(
    player,
    reward.map(([item = 0, count]) => [item, Math.floor(Number(count) * (win ? 1 : CONSOLATION))]),
  )
  progress(player, Goal.ARENA_FIGHT)
  const risenBy = win ? takeRankOf(player, rival) : 0
  if (win) {
    wins.use(player)
    progress(player, Goal.ARENA_WIN)
  }
  report(player, rival, win, risenBy)
  const mhrRewardMap = risenBy ? rewardBestRank(player, risenBy) : null
  return { win, currRank: rankOf(player), rewardMap, mhrRewardMap, itemNumMap: player.itemNumMap }
}

export default defineFeature({
  notes: { arena: { offered: {}, bestRank: 0, reports: {}, hasNewReport: false } },
  world: { arena: { ladder: [], settledUntil: 0 } },
  messages: {
    10901(player) {
      enterArena(player)
      const rivalMap = offer(player)
      return { ...standing(player), rivalMap, freeChallengeNum: attempts.freeUsed(player), extFreeNum: 0 }
    },

    10904: (player, ask) => ladderRanking(player, whole(ask.minRank), whole(ask.maxRank)),

    10906(player, ask) {
      enterArena(player)
      const rival = offeredRival(player, ask.location)
      attempts.take(player)
      beginFight(player, 'arena', { rival })
      const role = player.turn.role(rival)
      return { ...(role && rivalTeam(role, arenaTeamTypes().defence)), itemNumMap: player.itemNumMap }
    },

    10907(player, ask) {
      const { rival } = endFight(player, 'arena')
      return conclude(player, rival, flag(ask.isWin))
    },

    10910({ notes: { arena } }) {
      arena.hasNewReport = false
      return { warRecordMap: arena.reports }
    },

    10911(player, ask) {
      enterArena(player)
      const rival = offeredRival(player, ask.location)
      const isWeaker = maySweep({ rivalId: rival, rank: rankOf(player, rival) }, standing(player))
      ensure(isWeaker, '对手实力不俗，需要亲自挑战', Ret.OUTDATED)
      attempts.take(player)
      const result = conclude(player, rival, true)
      const { shareResult } = player
      return { ...result, shareResult, rivalMap: offer(player), freeChallengeNum: attempts.freeUsed(player) }
    },
  },

  beforeRequest: settleEvenings,

  measures: { [Goal.ARENA_RANK]: player => rankOf(player) },

  badges: player => ({
    [Badge.FREE_CHALLENGES]: isUnlocked(player, Feature.ARENA) && attempts.freeLeft(player) > 0,
    [Badge.REPORT]: player.notes.arena.hasNewReport,
  }),

  grow: placeByPower,
})
