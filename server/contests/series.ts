/*
 * Builds the stored history of team contests and the view of a player's defence line-up.
 * recordSeries takes a finished series and describes it once from each side; each description goes
 * into that player's notes as a short entry together with its detail. Team data passes through one
 * reducing step, whether it is meant for a record or for the defence view. The notes of both
 * players are changed in place, and the history is trimmed after each insertion.
 */
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { PlayerTeam } from '#model/scene/RivalTeam.ts'
import type {
  CompetitionRecord,
  CompetitionRecordDetail,
  ProfileTeam,
  RecordedTeam,
} from '#modules/competition/messages.ts'
import { isHidden } from '#modules/competition/rules.ts'
import { type Player, type PlayerRecord, profileOf, rivalTeam, toSeconds } from '#server/kit.ts'
import { hasTeams, rivalProfile, seriesDefence } from './teams.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The player's latest series, attacks and defences. */
    competitionRecords: ById<{ entry: CompetitionRecord; detail: CompetitionRecordDetail }>
  }
}

type Role = Readonly<PlayerRecord>

const MAX_RECORDS = 10

/**
 * Keeps three fields of each hero and two of the creature. Without a creature the teamCreatur key
 * is left out altogether.
 */
function record({ team, heroMap, creatur, fightValue }: PlayerTeam): RecordedTeam {
  const heroes = Object.entries(heroMap).map(([id, { roleId, lv, starLv }]) => [id, { roleId, lv, starLv }])
  const teamCreatur = creatur && { creaturNo: creatur.creaturNo, quality: creatur.quality }
  return { team, heroMap: Object.fromEntries(heroes), fightValue, ...(teamCreatur && { teamCreatur }) }
}

const teamsOf = (role: Role, types: readonly number[]) => types.map(type => record(rivalTeam(role, type)))

/** A player's defence teams; at the top of the ranking some stay hidden. */
export function shownDefence(role: Role, rank: number): (ProfileTeam | null)[] {
  const types = TeamEnumMulti.pvpMultiDef
  return types.map((type, index) => {
    // A missing team and a hidden one both give null, so the result keeps one place per defence
    // type. With rank 0 nothing is hidden.
    if (!hasTeams(role, [type]) || (rank > 0 && isHidden(rank, index))) return null
    const { team, teamCreatur: creatur, heroMap, fightValue } = record(rivalTeam(role, type))
    return { ...team, heroMap, fightValue, ...(creatur && { creatur }) }
  })
}

export interface Series {
  win: boolean
  /** 1 won, 0 lost, by attack team. */
  scoreMap: ById<number>
  /** The types of the teams that the attacker has fought with. */
  teams: readonly number[]
  scores: ById<number>
  /** By how much the scores have changed, without signs. */
  changes: ById<number>
}

interface Side {
  id: number
  /**
   * Undefined for an opponent without a player record; the rival's name and teams are then left
   * out of the detail, and the entry's values fall back to 0.
   */
  role: Role | undefined
  teams: readonly number[]
}

/**
 * Own teams come before the other side's in the list, which is what puts each reader on the left.
 */
function describe(own: Side & { role: Role }, other: Side, series: Omit<Series, 'teams'>): CompetitionRecordDetail {
  const { uId, userName, userPic, userLv, userHeadsFrame, tianDaoId } = profileOf(own.role)
  const rival = other.role && rivalProfile(other.role)
  return {
    ...{ uId, userName, userPic, userLv, userHeadsFrame, maxTianDaoId: tianDaoId },
    rivalId: other.id,
    ...(rival && {
      rivalName: rival.rivalName,
      rivalPic: rival.rivalPic,
      rivalLv: rival.rivalLv,
      rivalNameHeadsFrame: rival.userHeadsFrame,
    }),
    win: series.win,
    scoreMap: series.scoreMap,
    challengeMeMultiRecordList: [
      ...teamsOf(own.role, own.teams),
      ...(other.role ? teamsOf(other.role, other.teams) : []),
    ],
    palyerScoreMap: series.scores,
    varyScoreMap: series.changes,
  }
}

function keep(player: Player, detail: CompetitionRecordDetail, other: Side): void {
  const records = player.notes.competitionRecords
  const id = player.nextId()
  const { rivalId, rivalName, rivalPic, rivalLv, win, varyScoreMap } = detail
  const about = { rivalId, uId: rivalId, rivalName, rivalPic, rivalLv }
  const entry: CompetitionRecord = {
    ...about,
    ...{ id, win, addTime: toSeconds(player.now), varyScore: varyScoreMap[player.uId] ?? 0 },
    rivalTianDaoId: other.role ? profileOf(other.role).tianDaoId : 0,
    fightValue: other.role ? seriesDefence(other.role) : 0,
  }
  records[id] = { entry, detail }
  // Integer-like keys below 2^32 - 1 are listed in ascending order and others by insertion, so the
  // first is the oldest as long as ids grow. One deletion is enough because each call adds one
  // record: the eleventh pushes out the first.
  const [oldest] = Object.keys(records)
  if (oldest && Object.keys(records).length > MAX_RECORDS) delete records[oldest]
}

/** Both sides find the series in their records, each with himself on the left. */
export function recordSeries(player: Player, rival: number, series: Series): void {
  const other = player.turn.player(rival)
  const attacker = { id: player.uId, role: player.record, teams: series.teams }
  const defender = { id: rival, role: other?.record, teams: TeamEnumMulti.pvpMultiDef }
  keep(player, describe(attacker, defender, series), defender)
  if (!other) return
  // Keys stay the attack team types and only the results flip: { 1: 1, 2: 0 } becomes { 1: 0, 2: 1
  // }.
  const mirrored = Object.entries(series.scoreMap).map(([type, won]) => [type, 1 - won])
  // The changes need no mirroring, since keep looks them up by the reader's own uId.
  const seen = { ...series, win: !series.win, scoreMap: Object.fromEntries(mirrored) }
  keep(other, describe({ ...defender, role: other.record }, attacker, seen), attacker)
}
