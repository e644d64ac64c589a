import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import { NO_TEAM_TYPE, TEAM_SIZE } from '#modules/embattle/teamTypes.ts'
import { mayChangeDefence } from '#server/guilds/duelDay.ts'
import { defineFeature, ensure, entries, fields, ids, optional, type Player, Ret, whole } from '#server/kit.ts'
import { isHired } from '#server/towers/penglaiRun.ts'
import { sameId } from '#utils/num.ts'

const MAX_TEAMS = 3
/** Teams that fight one after the other in a series of the competition, and so share no hero. */
const SERIES: readonly (readonly number[])[] = [TeamEnumMulti.pvpMultiAtk, TeamEnumMulti.pvpMultiDef]

export default defineFeature({
  messages: {
    10105(player, ask) {
      const type = whole(ask.teamType)
      const team = readTeam(player, type, ask.teamHeroIdList, ask)
      // A lesson is fought with heroes that the player doesn't own.
      if (type !== NO_TEAM_TYPE) store(player, [team])
      return { team }
    },

    10107(player, ask) {
      const teams = entries(ask.updateTeamMap, fields, MAX_TEAMS).map(([type, sent]) =>
        readTeam(player, type, sent.heroIdList, sent),
      )
      ensureDistinct(teams.flatMap(heroesOf))
      ensureDistinct(teams.map(team => team.gubaoId))
      ensureDistinct(teams.map(team => team.creaturId))
      store(player, teams)
    },
  },

  afterRequest({ info }) {
    shareOutBossTeams(info.teamMap)
    // a creature that was released or used up leaves its teams
    for (const team of Object.values(info.teamMap)) {
      if (team.creaturId > 0 && !info.creaturMap?.[team.creaturId]) team.creaturId = 0
    }
  },
})

type Choices = Partial<Record<'leaderHeroId' | 'gubaoId' | 'creaturId' | 'epicExploitId', unknown>>

/** What was not sent stays as it is stored. A leader who is not in the team gives way to its first hero. */
function readTeam({ info }: Player, teamType: number, heroList: unknown, sent: Choices): TeamRecord {
  const heroes = ids(heroList, TEAM_SIZE)
  const leader = optional(sent.leaderHeroId, whole) ?? 0
  const stored = info.teamMap[teamType]
  return {
    teamType,
    teamHeroIdList: heroes.join(','),
    leaderHeroId: heroes.includes(leader) ? leader : (heroes[0] ?? 0),
    gubaoId: optional(sent.gubaoId, whole) ?? stored?.gubaoId ?? 0,
    creaturId: optional(sent.creaturId, whole) ?? stored?.creaturId ?? 0,
    epicExploitId: optional(sent.epicExploitId, whole) ?? stored?.epicExploitId ?? 0,
  }
}

function store(player: Player, teams: readonly TeamRecord[]): void {
  const { teamMap } = player.info
  for (const team of teams) {
    ensureOwned(player, team)
    teamMap[team.teamType] = team
  }
  for (const types of SERIES) {
    if (!teams.some(({ teamType }) => types.includes(teamType))) continue
    ensureDistinct(types.flatMap(type => teamMap[type] ?? []).flatMap(heroesOf))
  }
}

/**
 * Nobody fights in both teams of the world boss. A week begins with the first alone, and the player, who doesn't see last
 * week's second one, may put its members there. They stay in the first.
 */
function shareOutBossTeams(teamMap: ById<TeamRecord>): void {
  const [first, second] = TeamEnumMulti.actBossMulti.map(type => teamMap[type])
  if (!first || !second) return
  const heroes = heroesOf(second).filter(hero => !heroesOf(first).includes(hero))
  second.teamHeroIdList = heroes.join(',')
  if (!heroes.includes(second.leaderHeroId)) second.leaderHeroId = heroes[0] ?? 0
  for (const companion of ['gubaoId', 'creaturId'] as const) {
    if (second[companion] === first[companion]) second[companion] = 0
  }
}

function ensureOwned(player: Player, team: TeamRecord): void {
  const { info } = player
  const { teamType, gubaoId, creaturId, epicExploitId = 0 } = team
  ensure(isTeamType(teamType), '没有这支队伍')
  ensureEditable(heroesOf(team).length > 0, '请至少上阵一名英雄')
  ensureEditable(teamType !== TeamEnums.GUILDDUELDEF || mayChangeDefence(player.now), '当前防守阵容已锁定')
  const mayFight = (hero: number) => info.heroMap[hero] || (teamType === TeamEnums.PL_PVE && isHired(player, hero))
  ensureEditable(heroesOf(team).every(mayFight), '尚未拥有该英雄')
  ensureEditable(!gubaoId || info.activeGubaoMap[gubaoId], '尚未拥有该神器')
  ensureEditable(!creaturId || info.creaturMap?.[creaturId], '尚未拥有该灵兽')
  ensureEditable(epicExploitId <= info.maxEpicExploitId, '该丰碑尚未解锁')
}

/** A mode's own type, or an activity's id: the trial of a new hero keeps its team under that. */
function isTeamType(type: number): boolean {
  const known = [...Object.values(TeamEnums), ...DBMgr.setting('LINEUP_ID').split('|')]
  return type !== NO_TEAM_TYPE && (known.some(one => sameId(one, type)) || type in DBMgr.data.activityDB)
}

function heroesOf({ teamHeroIdList }: TeamRecord): number[] {
  return teamHeroIdList.split(',').filter(Boolean).map(Number)
}

function ensureDistinct(members: readonly number[]): void {
  const placed = members.filter(Boolean)
  ensureEditable(new Set(placed).size === placed.length, '不能同时在两支队伍中上阵')
}

/** After this refusal the editor lets the player mend the team. */
function ensureEditable(condition: unknown, message: string): void {
  ensure(condition, message, Ret.OUT_OF_REACH)
}
