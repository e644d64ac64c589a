import { chaosTeams, daoyunTeams, TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'

export const TEAM_SIZE = 3
/** Lessons and the prologue have no team type of their own. */
export const NO_TEAM_TYPE = 0

const FIRST_TEAM_NAME = 1711

/** The name of the team at a position among those that are edited together. */
export function teamName(index: number): string {
  return DBMgr.getLang(FIRST_TEAM_NAME + index)
}

export function isRaceTowerTeam(type: number): boolean {
  return type >= TeamEnums.RACETOWER1 && type <= TeamEnums.RACETOWER5
}

export function takesCreature(type: number): boolean {
  const { PVE, GUILDBOSS, PVE_WORLDMAP, DEMONLORDTRIAL } = TeamEnums
  const types = [
    ...[PVE, GUILDBOSS, PVE_WORLDMAP, DEMONLORDTRIAL, ...TeamEnumMulti.actBossMulti],
    ...Object.values(chaosTeams),
    ...Object.values(daoyunTeams).map(teams => teams?.[0]),
  ]
  // the trial's type is 0 too until its screen has named it
  return type !== NO_TEAM_TYPE && types.includes(type)
}
