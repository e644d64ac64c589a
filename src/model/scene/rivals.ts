import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import type { Num } from '#types'
import type { WeaponRecord } from '../LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from './RivalTeam.ts'

const TEAM_SIZE = 3

export function robotHeroData(id: Num): RobotHeroData | undefined {
  const row = DBMgr.row('RobotHeroDB', id)
  return (
    row && {
      heroId: row.roleId,
      roleId: row.roleId,
      lv: row.roleGrade2,
      Grade: row.roleGrade,
      starLv: row.Stars,
      realmLv: row.roleOrder,
      currFightingValue: row.fightingCapacity,
      spSkillId: row.skillId,
      weaponLv: row.weaponGrade,
      weaponStarLv: row.weaponStarID,
    }
  )
}

export function robotWeaponData(id: Num): WeaponRecord | undefined {
  const row = DBMgr.row('RobotHeroDB', id)
  return row && { heroId: row.roleId, lv: row.weaponGrade, starLv: row.weaponStarID, realmLv: row.weaponOrder }
}

/** The team of an opponent that the arena makes up. */
export function formatRobotData(rival: Num): RivalTeamData | undefined {
  const row = DBMgr.row('RobotRanksDB', getRobotBaseID(rival))
  return row && teamOf(row.ranks, row.epicExploitId)
}

/** One of the three teams of an opponent that the competition makes up. */
export function formatmultiRobotData(rival: Num, team: 1 | 2 | 3): RivalTeamData | undefined {
  const row = DBMgr.row('ArenaMultiRobotDB', getRobotBaseID(rival))
  return row && teamOf(row[`ranks${team}`], row[`epicExploitId${team}`])
}

function teamOf(robots: readonly number[], gubaoskill: number): RivalTeamData {
  const made: RivalTeamData = {
    team: { teamHeroIdList: '', gubaoskill },
    heroMap: {},
    weaponMap: {},
    weaponRefitMap: {},
    weaponRuneMap: {},
    itemEquipMap: {},
    extraAtt: {},
  }
  for (const id of robots.slice(0, TEAM_SIZE)) {
    const hero = robotHeroData(id)
    const weapon = robotWeaponData(id)
    if (!hero || !weapon) continue
    made.heroMap[hero.heroId] = hero
    made.weaponMap[hero.heroId] = weapon
  }
  return made
}
