import { TeamEnums } from '#enums/TeamEnums.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { TEAM_SIZE } from '#modules/embattle/teamTypes.ts'
import { outmatches } from '#modules/guixu/rules.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

// The rules of the races' towers, for their windows and the server alike.

export type Floor = Row<'RaceChapterDB'>

/** The first row of the towers only leads to the Guixu tower. */
export const COMMON_TOWER = 1
const SUNDAY = 7

const teamTypes: Partial<Record<Num, number>> = {
  101: TeamEnums.RACETOWER1,
  301: TeamEnums.RACETOWER2,
  401: TeamEnums.RACETOWER3,
  501: TeamEnums.RACETOWER4,
  601: TeamEnums.RACETOWER5,
}

export const teamTypeOf = (tower: Num): number => teamTypes[tower] ?? TeamEnums.PVE

export const raceTowers = (): Row<'RacePagodaDB'>[] =>
  DBMgr.racePagodaArr.filter(({ pagodaId }) => pagodaId !== COMMON_TOWER)

export const floorsOf = (tower: Num): readonly Floor[] => DBMgr.raceChapterMap[tower] ?? []

export const bossRewardsOf = (tower: Num): readonly Row<'RaceBossRewardDB'>[] => DBMgr.raceBossRewardMap[tower] ?? []

export const floorsPerDay = (): number => int(DBMgr.setting('RACETOWER_DAY_MAX'))

/** The floor above the highest cleared one, which is 0 for none; nothing at the top. */
export function floorAfter(tower: Num, highest: number): Floor | undefined {
  const floors = DBMgr.data.RaceChapterDB
  return highest ? floors[floors[highest]?.postpositionId ?? 0] : floorsOf(tower)[0]
}

/** Whether the weekday of that game day is one of the tower's. */
export function isOpenAt(tower: Num, time: number): boolean {
  const weekday = new Date(DateUtil.getBaseFiveOClockTime(time)).getDay() || SUNDAY
  return DBMgr.data.RacePagodaDB[tower]?.condition.some(day => sameId(day, weekday)) ?? false
}

const demandedCount = ({ condition }: Floor) => int(condition[0]?.[1])
const isOfRace = ({ condition }: Floor, hero: Num) => sameId(DBMgr.data.RoleDB[hero]?.racialType, condition[0]?.[0])

export function meetsRaceDemand(floor: Floor, team: readonly Num[]): boolean {
  return team.filter(hero => isOfRace(floor, hero)).length >= demandedCount(floor)
}

/** A floor that asks for more heroes of the race than the one below has to be fought. */
export function canCrush(floor: Floor, heroes: readonly string[], powerOf: (hero: string) => number): boolean {
  const below = DBMgr.data.RaceChapterDB[floor.frontId]
  const count = demandedCount(floor)
  if (!below || demandedCount(below) !== count) return false
  const best = (ofRace: boolean, many: number) =>
    heroes
      .filter(hero => isOfRace(floor, hero) === ofRace)
      .map(powerOf)
      .sort((one, other) => other - one)
      .slice(0, many)
  const power = [...best(true, count), ...best(false, TEAM_SIZE - count)].reduce((sum, one) => sum + one, 0)
  return outmatches(power, floor.BattlePower, 'RACETOWER_POWER_VERITY')
}
