import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { infoOf, type Player, type PlayerRecord, teamHeroes } from '#server/kit.ts'

// What the rankings of the boss modes share.

export type Role = Readonly<PlayerRecord>
export type ScoreOf = (role: Role) => number

const GROUPS = 2

/** The same scores for those in the player's group, and none for the others. */
export function withinGroup(player: Player, scoreOf: ScoreOf): ScoreOf {
  return role => (role.uId % GROUPS === player.uId % GROUPS ? scoreOf(role) : 0)
}

/** A role's team of a type as it is now, to be kept beside a result. */
export function shownTeam(role: Role, teamType: number, heroes = teamHeroes(role, teamType)): ShownTeam {
  const { teamMap, heroMap, creaturMap, activeGubaoMap } = infoOf(role)
  const { leaderHeroId = heroes[0] ?? 0, gubaoId = 0, creaturId = 0 } = teamMap[teamType] ?? {}
  const creature = creaturMap?.[creaturId]
  const members = heroes.flatMap(id => heroMap[id] ?? [])
  return {
    heroMap: Object.fromEntries(members.map(({ heroId, roleId, lv, starLv }) => [heroId, { roleId, lv, starLv }])),
    team: {
      ...{ teamType, teamHeroIdList: heroes.join(','), leaderHeroId, gubaoId, creaturId },
      ...(creature && { creaturNo: creature.creaturNo, creaturQuality: creature.quality }),
    },
    gbStarLv: activeGubaoMap[gubaoId]?.star ?? 0,
  }
}

/** The two teams of a role. In place of those that it has not saved, its main heroes and three others. */
export function bothTeams(role: Role, [first = 0, second = 0]: readonly number[]): ShownTeam[] {
  const main = teamHeroes(role, first)
  const { heroMap, teamMap } = infoOf(role)
  const others = Object.keys(heroMap)
    .map(Number)
    .filter(id => !main.includes(id))
  const helpers = teamMap[second] ? teamHeroes(role, second) : others.slice(0, main.length)
  return [shownTeam(role, first, main), shownTeam(role, second, helpers)]
}
