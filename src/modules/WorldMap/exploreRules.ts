import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Setting } from '#managers/db/settings.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroRecord } from '#model/LoginSnapshot.ts'
import { int, num } from '#utils/num.ts'
import type { ExploreTeamRecord } from './messages.ts'

// What windows and server share about the exploration teams.

type Teams = Readonly<ById<ExploreTeamRecord>>

export interface HeroBonuses {
  stars: ById<number>
  qualities: ById<number>
}

function percents(setting: Setting): ById<number> {
  const pairs = Tool.str2Array(DBMgr.setting(setting))
  return Object.fromEntries(pairs.map(([key = '', value]) => [int(key), num(value) / 100]))
}

export const heroBonuses = (): HeroBonuses => ({
  stars: percents('HERO_STAR_BONUS'),
  qualities: percents('HERO_QUALITY_BONUS'),
})

/** Percent by which a hero raises the income. */
export function heroBonus({ starLv, roleId }: HeroRecord, { stars, qualities } = heroBonuses()): number {
  return (stars[starLv] ?? 0) + (qualities[DBMgr.data.RoleDB[roleId]?.quality ?? 0] ?? 0)
}

export const heroesOf = ({ heroId1, heroId2, heroId3 }: ExploreTeamRecord): [number, number, number] => [
  heroId1 || 0,
  heroId2 || 0,
  heroId3 || 0,
]

/** The row of the highest unlocked team, which sets the limits for all. */
export function highestTeam(teams: Teams): Row<'WorldTeamDB'> | undefined {
  return DBMgr.data.WorldTeamDB[Math.max(0, ...Object.keys(teams).map(Number))]
}

export const isExploring = (teams: Teams): boolean => Object.values(teams).some(({ dispatch }) => dispatch)

/** Percent by which the teams that are out raise the income together. */
export function totalBonus(teams: Teams): number {
  return Object.values(teams).reduce((sum, { dispatch, addition }) => sum + (dispatch ? addition : 0), 0) / 100
}

/** The three items of the income, and how many of each a minute brings. */
export function incomeRates(teams: Teams): [item: number, count: number][] {
  const bonus = totalBonus(teams)
  return Tool.str2Array(DBMgr.setting('EXPLORE_THE_REWARDS')).map(([item = '', base]) => [
    int(item),
    Math.floor((num(base) * (100 + bonus)) / 100),
  ])
}
