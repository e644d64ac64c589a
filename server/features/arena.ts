/*
 * Runs a ladder on which players challenge drawn rivals and take their rank by winning. The stored
 * 10901 reply is working state as well as an answer: refresh fills it, offeredRival looks rivals
 * up in it, and rewardBestRank keeps the best rank there. A fight spans two requests, 10906 to
 * begin it and 10907 or 10909 to end it, while the sweep in 10911 needs one. Both ways meet in
 * conclude, which pays the prize, moves the rank and then reports to both sides.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { ChatNews } from '#managers/chat/news.ts'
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
  owned,
  type Player,
  progress,
  Ret,
  rivalTeam,
  tellWorld,
  toSeconds,
  whole,
} from '#server/kit.ts'
import { raiseReward } from '#server/treasures.ts'

declare module '#server/types.ts' {
  interface Replies {
    /** Windows ask for it one over the other, and each time other rivals are drawn: so all of them get the change. */
    10901: ArenaInfo
  }
  interface Notes {
    arena: {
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
  // Comes before anything that needs a place on the ladder. The messages that end a fight can do
  // without it, since 10906 has already called it.
  ensureUnlocked(player, Feature.ARENA)
  joinLadder(player)
}

/** Draws other rivals, and brings everything else up to date. */
function refresh(player: Player): ArenaInfo {
  const rivals = drawRivals(player).map((id, index) => describeRival(player, id, index + 1))
  const rivalMap = Object.fromEntries(rivals.map(rival => [rival.location, rival]))
  // Changes the stored reply in place and returns it, so fields not named here, such as
  // maxHighRank, keep their values.
  return Object.assign(player.replies[10901], standing(player), {
    rivalMap,
    freeChallengeNum: attempts.freeUsed(player),
  })
}

function describeRival(player: Player, id: number, location: number): ArenaRival {
  const place = { rivalId: id, uId: id, rank: rankOf(player, id), location, tianDaoId: 0 }
  const role = player.turn.role(id)
  // A rival without a role is still shown, with his id, rank and location only.
  if (!role) return place
  return { ...place, ...rivalProfile(role), fightingValue: teamPower(role, arenaTeamTypes().defence) }
}

function standing(player: Player) {
  const { attack, defence } = arenaTeamTypes()
  return {
    currRank: rankOf(player),
    atkFightValue: teamPower(player.record, attack),
    defFightValue: teamPower(player.record, defence),
    seasonWinNum: wins.used(player),
  } satisfies Partial<ArenaInfo>
}

/**
 * The client names a location, never a rival's id, so only somebody from the latest draw can be
 * challenged. After a new draw the same location may mean another rival.
 */
const offeredRival = ({ replies }: Player, location: unknown): number =>
  owned(replies[10901].rivalMap, location, '请刷新对手').rivalId

function addReport(player: Player, report: ArenaReport): void {
  const { arena } = player.notes
  arena.reports[player.nextId()] = report
  // The first key is the oldest report only as long as later ids are larger, because whole-number
  // keys are listed in ascending order. One report is dropped for each one added beyond the limit.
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
    // Where no player can be loaded for the rival, the report has his id and zeros, and no second
    // report is written below.
    if (!role) return { rivalId: rival, uId: rival, rivalTianDaoId: 0, fightValue: 0 }
    const { tianDaoId, ...profile } = rivalProfile(role.record)
    return { ...profile, rivalTianDaoId: tianDaoId, fightValue: teamPower(role.record, teamType) }
  }
  // cRank is the change of the rank's number, so a rise by 15 is -15 for the challenger and 15 for
  // the rival. Each side sees the power of the team that it faced: the rival's defence or the
  // challenger's attack.
  addReport(player, { ...about(other, defence), isWin, addTime, cRank: -risenBy })
  // addReport has just raised this flag, but the challenger knows his own result; only the
  // challenged side is left with a badge.
  player.notes.arena.hasNewReport = false
  if (other) addReport(other, { ...about(player, attack), isWin: !isWin, addTime, cRank: risenBy })
}

/** Pays for the ranks that the player has never held before. */
function rewardBestRank(player: Player, risenBy: number): ById<number> | null {
  const info = player.replies[10901]
  const rank = rankOf(player)
  // Until a best rank is stored, the rank held before this victory takes its place: now 40 and
  // risen by 15 gives 55.
  const last = info.maxHighRank || rank + risenBy
  if (rank >= last) return null
  info.maxHighRank = rank
  let gold = 0
  // Counts from the new rank up to, but not including, the old best. From 55 to 40, ranks 40 to 50
  // bring 3 each and 51 to 54 bring 1 each, 37 in all.
  for (let reached = rank; reached < last; reached++) {
    gold += BEST_RANK_GOLD.find(([lastRank]) => reached <= lastRank)?.[1] ?? 0
  }
  return grant(player, [[ItemEnums.GOLD, gold]]).rewardMap
}

function concludeChallenge(player: Player, isWin: boolean): ReturnType<typeof conclude> {
  // The rival comes from what beginFight saved, not from the request that reports the result.
  const { rival } = endFight(player, 'arena')
  return conclude(player, rival, isWin)
}

/** The end of a challenge or of a sweep. */
function conclude(player: Player, rival: number, win: boolean) {
  const reward = Tool.str2Array(DBMgr.setting('ARENA_CHALLEENGE_REWARD'))
  const share = win ? 1 : CONSOLATION
  // Counts are rounded down, so a prize of 5 becomes 2 after a defeat.
  const prize = reward.map(([item = 0, count]) => [item, Math.floor(Number(count) * share)])
  const { rewardMap } = grant(player, raiseReward(player, RewardBonus.ARENA, prize))
  progress(player, Goal.ARENA_FIGHT)
  // The rank has to move before the report, the news and the best-rank reward, which all depend on
  // the rise. A defeat leaves the ladder as it is.
  const risenBy = win ? takeRankOf(player, rival) : 0
  if (win) {
    wins.use(player)
    progress(player, Goal.ARENA_WIN)
  }
  report(player, rival, win, risenBy)
  // Without a rise there is no news, so a leader who wins again is not announced again.
  if (risenBy && rankOf(player) === 1) tellWorld(player, ChatNews.ARENA_TOP, {})
  const mhrRewardMap = risenBy ? rewardBestRank(player, risenBy) : null
  return { win, currRank: rankOf(player), rewardMap, mhrRewardMap, itemNumMap: player.itemNumMap }
}

export default defineFeature({
  replies: {
    10901: {
      ...{ currRank: 0, maxHighRank: 0, atkFightValue: 0, defFightValue: 0, rivalMap: {} },
      ...{ freeChallengeNum: 0, extFreeNum: 0, seasonWinNum: 0 },
    },
  },
  notes: { arena: { reports: {}, hasNewReport: false } },
  world: { arena: { ladder: [], settledUntil: 0 } },
  messages: {
    10901(player) {
      enterArena(player)
      return refresh(player)
    },

    // The open arena asks for its place here, since 10901 draws other rivals. The powers and the rivals' ranks may have
    // changed too.
    10904(player, ask) {
      // The fresh values go into the stored 10901 reply; the answer itself is the requested part
      // of the ladder.
      const info = Object.assign(player.replies[10901], standing(player))
      for (const rival of Object.values(info.rivalMap)) rival.rank = rankOf(player, rival.rivalId)
      return ladderRanking(player, whole(ask.minRank), whole(ask.maxRank))
    },

    10906(player, ask) {
      enterArena(player)
      const rival = offeredRival(player, ask.location)
      // Taken only after the rival was found, so that an outdated location costs no attempt.
      attempts.take(player)
      beginFight(player, 'arena', { rival })
      const role = player.turn.role(rival)
      return { ...(role && rivalTeam(role, arenaTeamTypes().defence)), itemNumMap: player.itemNumMap }
    },

    10907: (player, ask) => concludeChallenge(player, flag(ask.isWin)),
    10909: (player, ask) => concludeChallenge(player, flag(ask.isWin)),

    10910({ notes: { arena } }) {
      arena.hasNewReport = false
      return { warRecordMap: arena.reports }
    },

    10911(player, ask) {
      enterArena(player)
      const rival = offeredRival(player, ask.location)
      // The rival's rank is looked up anew, since the one stored with the draw may have changed.
      const isWeaker = maySweep({ rivalId: rival, rank: rankOf(player, rival) }, standing(player))
      ensure(isWeaker, '对手实力不俗，需要亲自挑战', Ret.OUT_OF_REACH)
      attempts.take(player)
      const result = conclude(player, rival, true)
      // Rivals are drawn again only after conclude has moved the player, so that the draw starts
      // from his new rank.
      const { rivalMap, freeChallengeNum } = refresh(player)
      return { ...result, shareResult: player.shareResult, rivalMap, freeChallengeNum }
    },
  },

  beforeRequest: settleEvenings,

  /** Says so by itself: while a rival's card lies over the arena, its window asks for nothing that draws others. */
  newDay({ replies }) {
    // The field counts free challenges already used, so 0 gives the player all of them again.
    replies[10901].freeChallengeNum = 0
  },

  measures: { [Goal.ARENA_RANK]: player => rankOf(player) },

  badges: player => ({
    [Badge.FREE_CHALLENGES]: isUnlocked(player, Feature.ARENA) && attempts.freeLeft(player) > 0,
    [Badge.REPORT]: player.notes.arena.hasNewReport,
  }),

  grow: placeByPower,
})
