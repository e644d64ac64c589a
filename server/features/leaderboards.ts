/*
 * Serves the rankings by power, treasure stars and storeys, and the milestones that a whole server
 * reaches together. After a request, `recordMilestones` notes in the shared world when the player
 * has got to a milestone; for made-up players the time is computed instead. Once anybody has
 * reached a milestone, every player with access to the rankings can claim its reward once, which
 * his own notes record. The power ranking is also settled weekly.
 */
import { Feature } from '#enums/Feature.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Achiever } from '#modules/rank/messages.ts'
import {
  claimOnce,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  infoOf,
  isBot,
  type Player,
  type PlayerRecord,
  powerOf,
  profileOf,
  ranking,
  row,
  serverDay,
  settleRanking,
  strengthOf,
  weekStart,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The milestones whose reward the player has. */
    claimedMilestones: number[]
  }
  interface World {
    /** The first real players who reached each milestone, with the time in milliseconds. */
    milestones: ById<{ uId: number; time: number }[]>
  }
}

type Role = Readonly<PlayerRecord>
type Milestone = Row<'RankingRewardDB'>

/**
 * Limits both the achievers shown and the real players kept for each milestone.
 */
const FIRST_SHOWN = 5
const LAST_SHOWN = 100
/** Made-up players came so long ago, and have reached their milestones evenly since. */
const BOT_AGE_DAYS = 30
const MOST_BOT_STARS = 60
/** By `RankingDB`: its badge, the feature of its tab, and what it counts. */
const milestoneBoards = [
  { rankType: 2, badge: 20, feature: Feature.TREASURE_RANKING, scoreOf: treasureStars },
  { rankType: 3, badge: 21, feature: Feature.GUIXU_RANKING, scoreOf: (role: Role) => infoOf(role).maxStorey },
]

function treasureStars(role: Role): number {
  // The square keeps weaker ones well behind: a strength of 0.5 gives 15 stars out of 60.
  if (isBot(role.uId)) return Math.floor(MOST_BOT_STARS * strengthOf(role.uId) ** 2)
  return Object.values(infoOf(role).gubaoMap).reduce((sum, { starLv }) => sum + int(starLv), 0)
}

/**
 * A ranking type without a milestone board scores 0 for everybody.
 */
const scoreFor = (type: number) => milestoneBoards.find(({ rankType }) => rankType === type)?.scoreOf ?? (() => 0)
const milestonesOf = (type: number) =>
  Object.values(DBMgr.data.RankingRewardDB).filter(({ rankType }) => rankType === type)

function boardRequest(player: Player, { start, end }: { start?: unknown; end?: unknown }) {
  ensureUnlocked(player, Feature.RANKINGS)
  // Keeps the range within 1 to 100: a request for 0 to 500 becomes 1 to 100.
  return [Math.max(1, whole(start)), Math.min(LAST_SHOWN, whole(end))] as const
}

/** Who has reached a milestone and when, the first ones first. */
function achieversOf(player: Player, milestone: Milestone): Achiever[] {
  const scoreOf = scoreFor(milestone.rankType)
  const known = player.world.milestones[milestone.id] ?? []
  return player.turn
    .roles(player.sId)
    .flatMap(role => {
      // A real player's time comes from the world's record, a made-up one's is computed. Undefined
      // means that he isn't among the known achievers, and he is left out.
      const time = isBot(role.uId) ? botTime(role, scoreOf(role), milestone.target) : timeOf(known, role.uId)
      return time === undefined ? [] : { ...profileOf(role), updateTime: time }
    })
    .sort((one, other) => one.updateTime - other.updateTime)
    .slice(0, FIRST_SHOWN)
}

const timeOf = (known: readonly { uId: number; time: number }[], uId: number) =>
  known.find(entry => entry.uId === uId)?.time

function botTime(role: Role, score: number, target: number): number | undefined {
  const joined = infoOf(role).openServerTime * SECOND_MS
  // Time is spread evenly over the score: with a score of 60, a target of 30 was reached 15 days
  // after the start, and a target of 60 after the full 30.
  return score >= target ? joined + Math.floor((BOT_AGE_DAYS * DAY_MS * target) / score) : undefined
}

/**
 * One achiever is enough, recorded or made up; the asking player's own score isn't looked at.
 */
const isReached = (player: Player, { id, rankType, target }: Milestone) =>
  !!player.world.milestones[id]?.length ||
  player.turn.roles(player.sId).some(role => isBot(role.uId) && scoreFor(rankType)(role) >= target)

const isClaimable = (player: Player, milestone: Milestone) =>
  !player.notes.claimedMilestones.includes(milestone.id) && isReached(player, milestone)

/** Keeps the first players of each milestone. */
function recordMilestones(player: Player): void {
  for (const { rankType, scoreOf } of milestoneBoards) {
    const score = scoreOf(player.record)
    for (const { id, target } of milestonesOf(rankType)) {
      const known = player.world.milestones[id] ?? []
      // Passes over milestones out of reach, those whose list is full, and those where the player
      // is already noted, so that his first time stays.
      if (score < target || known.length >= FIRST_SHOWN || timeOf(known, player.uId) !== undefined) continue
      // Entries are appended, so the list keeps the order in which players arrived.
      player.editWorld('milestones')[id] = [...known, { uId: player.uId, time: player.now }]
    }
  }
}

function stateOf(player: Player, milestone: Milestone): number {
  const { cannot, can, has } = GameEnum.rewardEnum
  // Comes first, because a claimed milestone is still a reached one and would otherwise show as
  // claimable.
  if (player.notes.claimedMilestones.includes(milestone.id)) return has
  return isReached(player, milestone) ? can : cannot
}

export default defineFeature({
  notes: { claimedMilestones: [] },
  world: { milestones: {} },

  messages: {
    12801: (player, ask) => ranking(player, powerOf, ...boardRequest(player, ask)),
    12802: (player, ask) => ({ userRank: ranking(player, powerOf, ...boardRequest(player, ask)).userRank }),
    12803: (player, ask) => ranking(player, treasureStars, ...boardRequest(player, ask)),
    10706(player) {
      ensureUnlocked(player, Feature.GUIXU)
      const { rankList, userRank } = ranking(player, role => infoOf(role).maxStorey, 1, LAST_SHOWN)
      // The same score is repeated as `maxStorey`, next to the ranking's general `value1`.
      return { rankList: rankList.map(entry => ({ ...entry, maxStorey: entry.value1 })), userRank }
    },

    12805(player, ask) {
      ensureUnlocked(player, Feature.RANKINGS)
      const milestones = milestonesOf(row('RankingDB', ask.rankType).id)
      return {
        ranks: milestones.map(milestone => ({ rankingId: milestone.id, state: stateOf(player, milestone) })),
        rankingFiveInfos: Object.fromEntries(milestones.map(one => [one.id, achieversOf(player, one)])),
      }
    },

    12804(player, ask) {
      ensureUnlocked(player, Feature.RANKINGS)
      const milestone = row('RankingRewardDB', ask.rankingId)
      ensure(isReached(player, milestone), '里程碑尚未达成')
      // Noted before the grant, and kept per player, so one player's claim takes nothing from the
      // others.
      claimOnce(player.notes.claimedMilestones, milestone.id)
      return grant(player, milestone.reward)
    },
  },

  newWeek(player) {
    // his first week has only begun
    if (serverDay(player) === 1) return
    settleRanking(player, {
      key: 'leaderboards power',
      name: '战力周榜',
      bands: Object.values(DBMgr.data.CombatEffectivenessRewardDB),
      until: weekStart(player.now),
      scoreOf: powerOf,
    })
  },

  afterRequest: recordMilestones,

  // A board's badge is lit while at least one of its milestones is reached and not yet claimed.
  badges: player =>
    Object.fromEntries(
      milestoneBoards.map(({ badge, rankType }) => [
        badge,
        milestonesOf(rankType).some(milestone => isClaimable(player, milestone)),
      ]),
    ),
})
