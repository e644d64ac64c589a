/*
 * Ranks players by their best result against each beast, where difficulty counts first and the
 * share of the boss's life taken counts second. Stored results of real players and computed ones
 * of made-up players go through the same score, which serves recording, the ranking, the player's
 * standing and the reward. A better result replaces the old one together with its teams.
 */
import { daoyunTeams } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { targetIndex } from '#model/ActivityModel.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { RealmRank, RealmRanking } from '#modules/Daoyun/messages.ts'
import { damageShare, lifeOf, realmRowOf } from '#modules/Daoyun/rules.ts'
import { isBot, type Player, ranking, seeded, settleRanking, strengthOf } from '#server/kit.ts'
import { int, WHOLE } from '#utils/num.ts'
import { bothTeams, type Role } from './standings.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** By copy: the best result of its last term, with the teams that achieved it. */
    realmBests: ById<Result & Pick<RealmRank, 'teamInfoList'>>
  }
}

interface Result {
  hard: number
  damage: number
}

/** More than any share of a boss, so that a difficulty outweighs any damage. */
const SCORE_PER_DIFFICULTY = 10 * WHOLE
const BOTS = { topDifficulty: 5, leastShare: 0.1 }

/**
 * Damage is scored as a share because a boss's life depends on the difficulty, so raw numbers
 * would not compare. With equal shares, difficulty 3 leads difficulty 2 by 10 * WHOLE.
 */
const scoreOf = (copyId: number, result: Result | undefined) =>
  result ? SCORE_PER_DIFFICULTY * result.hard + damageShare(result.damage, lifeOf(copyId, result.hard), result.hard) : 0

/**
 * A made-up player's difficulty runs from 1 for the weakest (5 / 36 rounded up) to 5 for the
 * strongest. The share is drawn from a seed of role and copy but is at least 0.1: a draw of 0.04
 * against a life of 1000 gives 100 damage, one of 0.6 gives 600.
 */
function bestOf(role: Role, copyId: number): Result | undefined {
  if (!isBot(role.uId)) return role.notes.realmBests[copyId]
  const hard = Math.ceil(strengthOf(role.uId) * BOTS.topDifficulty)
  const share = Math.max(BOTS.leastShare, seeded(role.uId * copyId)())
  return { hard, damage: Math.floor(lifeOf(copyId, hard) * share) }
}

const scoresOn = (copyId: number) => (role: Role) => scoreOf(copyId, bestOf(role, copyId))

export function recordResult(player: Player, copyId: number, result: Result, teamInfoList: RealmRank['teamInfoList']) {
  const bests = player.notes.realmBests
  // Scores are compared, not damage: a higher difficulty wins even with less damage. On a tie the
  // older result and its teams stay.
  if (scoreOf(copyId, result) > scoreOf(copyId, bests[copyId])) bests[copyId] = { ...result, teamInfoList }
}

export function realmRanking(player: Player, copyId: number, first?: number, last?: number): RealmRanking {
  const { rankList, userRank } = ranking(player, scoresOn(copyId), first, last)
  const { hard = 0, damage = 0 } = player.notes.realmBests[copyId] ?? {}
  // Entries whose role cannot be found or has no result are left out, so the list can be shorter
  // than the range asked for.
  const entries = rankList.flatMap(entry => {
    const role = player.turn.role(entry.uId)
    const best = role && bestOf(role, copyId)
    if (!best) return []
    const teamInfoList = role.notes.realmBests[copyId]?.teamInfoList ?? bothTeams(role, daoyunTeams[copyId] ?? [])
    return { ...entry, value1: best.hard, value2: best.damage, teamInfoList }
  })
  return { rankList: entries, userRank, hard, maxRankDamage: damage }
}

/** The player's rank, the next one worth fighting for, and how many are ranked. */
export function realmStanding(player: Player, copyId: number) {
  const roles = player.turn.roles(player.sId)
  // The range 0 to 0 is passed because only `userRank` is used here, not the list.
  const rank = ranking(player, scoresOn(copyId), 0, 0).userRank
  const targets = DBMgr.setting('DAOYUNSECRETREALRANKTIPS').split('|')
  return {
    rank,
    rankNum: roles.filter(role => scoresOn(copyId)(role) > 0).length,
    totalRoleNum: roles.length,
    targetRank:
      targetIndex(
        rank,
        targets.map(one => int(one)),
      ) + 1,
  }
}

/** Mails the reward of the player's rank against a beast whose term has ended. */
export function settleRealmRanking(player: Player, copyId: number, until: number): void {
  const bands = DBMgr.daoyunRankRewardMap[copyId]
  const name = `异兽来袭·${realmRowOf(copyId, 1)?.copyName}排行`
  // Nothing is cleared here, unlike at the end of a labyrinth season: `realmBests` keeps the
  // result and its teams, and `realmRanking` can still show them.
  settleRanking(player, { key: `realm.${copyId}`, name, until, bands, scoreOf: scoresOn(copyId) })
}
