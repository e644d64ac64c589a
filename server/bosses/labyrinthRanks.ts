/*
 * Ranks players by their best clear in each part of the labyrinth, among all or within the
 * player's group. A clear is stored with the team that made it and turned into a single score,
 * which the rank, the list and the season's rewards share. Made-up players have no stored clear,
 * so theirs is worked out from their id whenever it is needed.
 */
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { chaosTeams } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { LabyrinthRanking } from '#modules/chaosLabyrinth/messages.ts'
import type { LabyrinthStage } from '#modules/chaosLabyrinth/rules.ts'
import { currentSeason, isBot, type Player, ranking, seeded, settleRanking, strengthOf } from '#server/kit.ts'
import { type Role, type ScoreOf, shownTeam, withinGroup } from './standings.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The season's best clear in each part of the labyrinth. */
    labyrinthBests: ById<Clear & ShownTeam>
  }
}

interface Clear {
  harder: number
  useTime: number
}

/** More than any fight's seconds, so that a difficulty outweighs any time. */
const SCORE_PER_DIFFICULTY = 1000
const BOTS = { topDifficulty: 8, fastestSeconds: 35, spreadSeconds: 70 }

/**
 * Difficulty 3 in 120 seconds scores 3 * 1000 - 120 = 2880 and beats difficulty 2 in 40 seconds
 * with 1960. Without a clear the score is 0.
 */
const scoreOfClear = (clear: Clear | undefined) => (clear ? SCORE_PER_DIFFICULTY * clear.harder - clear.useTime : 0)

function bestOf(role: Role, copyId: number): Clear | undefined {
  if (!isBot(role.uId)) return role.notes.labyrinthBests[copyId]
  // Seeding by role and part ties the time to both, so a made-up player's times differ between
  // parts; they lie between 35 and 104 seconds.
  const useTime = BOTS.fastestSeconds + Math.floor(seeded(role.uId * copyId)() * BOTS.spreadSeconds)
  // Rounding up keeps the weakest at difficulty 1 (8 / 36 is about 0.2), while the strongest
  // reaches 8.
  return { harder: Math.ceil(strengthOf(role.uId) * BOTS.topDifficulty), useTime }
}

function scores(player: Player, copyId: number, inGroup: boolean): ScoreOf {
  const scoreOf = (role: Role) => scoreOfClear(bestOf(role, copyId))
  return inGroup ? withinGroup(player, scoreOf) : scoreOf
}

export function recordClear({ notes, record }: Player, { copy, harder }: LabyrinthStage, useTime: number): void {
  // An equal clear does not replace the stored one, so the team that first achieved it stays.
  if (scoreOfClear({ harder, useTime }) <= scoreOfClear(notes.labyrinthBests[copy])) return
  notes.labyrinthBests[copy] = { harder, useTime, ...shownTeam(record, chaosTeams[copy] ?? 0) }
}

export function groupRankOf(player: Player, copyId: number): number {
  return ranking(player, scores(player, copyId, true), 0, 0).userRank
}

export function labyrinthRanking(
  player: Player,
  { copyId, minRank, maxRank }: LabyrinthRanking['ask'],
  inGroup: boolean,
): LabyrinthRanking['answer'] {
  const { rankList, userRank } = ranking(player, scores(player, copyId, inGroup), minRank, maxRank)
  const { harder = 0, useTime = 0 } = player.notes.labyrinthBests[copyId] ?? {}
  const entries = rankList.flatMap(entry => {
    const role = player.turn.role(entry.uId)
    const best = role && bestOf(role, copyId)
    if (!best) return []
    // Real players show the team saved with their clear, even if they have changed it since;
    // made-up ones show their present team.
    const { heroMap, team, gbStarLv } = role.notes.labyrinthBests[copyId] ?? shownTeam(role, chaosTeams[copyId] ?? 0)
    return { ...entry, value1: best.harder, value2: best.useTime, heroMap, team, gbStarLv }
  })
  return { rankList: entries, userRank, harder, useTime }
}

/** Mails the rewards of both rankings of each part, and begins the rankings anew. */
export function settleLabyrinthSeason(player: Player): void {
  const until = currentSeason(player).begin
  for (const { copyId, copyName } of DBMgr.chaosLabyrubthCopyArr) {
    for (const [inGroup, title, bands] of [
      [false, '全服排行', DBMgr.chaosLabyrinthRankRewardMap[copyId]],
      [true, '小组排行', DBMgr.chaosLabyrinthGroupRankRewardMap[copyId]],
    ] as const) {
      // Each part has two keys, one per ranking, so that the settlements stay apart.
      const key = `labyrinth.${copyId}.${inGroup ? 'group' : 'world'}`
      settleRanking(player, { key, name: copyName + title, until, bands, scoreOf: scores(player, copyId, inGroup) })
    }
  }
  // This has to follow the loop: the scores are read from these notes, and clearing them earlier
  // would leave the player with 0 in both rankings.
  player.notes.labyrinthBests = {}
}
