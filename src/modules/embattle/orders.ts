import type { EmbattleModel } from './EmbattleModel.ts'

type Order = (one: number, other: number) => number

/** The occupation that stands in front. */
const GUARD_OCCUPATION = 2
const UNKNOWN_OCCUPATION = 1
/** Outweighs quality, stars and level together. */
const DECISIVE_WEIGHT = 100_000_000
const LAST_PLACE = Number.MAX_SAFE_INTEGER

/** The heroes of a team, from the front to the back. */
export function slotOrder(model: EmbattleModel): Order {
  const place = (hero: number) => {
    const occupation = model.roleOf(hero)?.occupation ?? UNKNOWN_OCCUPATION
    return occupation === GUARD_OCCUPATION ? 0 : occupation
  }
  return (one, other) => place(one) - place(other)
}

/** The editor's list: placed heroes by their teams, then the strongest, and last those who can't fight. */
export function listOrder(model: EmbattleModel): Order {
  const team = (hero: number) => teamsFirst(model.heroInTeamIdListIndex(hero))
  const score = (hero: number) => {
    const role = model.roleOf(hero)
    const { starLv = 0, lv = 0 } = model.heroMap[hero] ?? {}
    const featured = role !== undefined && role.id === model.data.recommendId
    const rules = [model.isHeroEnable(hero), model.hasHeroChallenge(hero), model.isHeorAlive(hero)]
    const broken = team(hero) === LAST_PLACE ? rules.filter(holds => !holds).length : 0
    return 10_000 * (role?.quality ?? 0) + 1000 * starLv + lv + DECISIVE_WEIGHT * (Number(featured) - broken)
  }
  return (one, other) => team(one) - team(other) || score(other) - score(one)
}

/** A sort key from the position of the team that holds something: what no team holds comes last. */
export function teamsFirst(index = -1): number {
  return index < 0 ? LAST_PLACE : index
}
