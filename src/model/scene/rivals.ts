/*
 * Turns rows of the robot tables into the same team data that a rival's line-up uses. An
 * opponent's id leads to a ranks row, whose list of robot ids leads to hero rows, and these become
 * the hero and weapon maps. Towers pass their table and robot ids directly and also get the hero
 * order and extra attributes. Single robots can be read through the functions that take an id and
 * a table; an unknown id there gives undefined, or an empty map for attributes.
 */
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import type { Num } from '#types'
import type { Row } from '../db.ts'
import type { ById, WeaponRecord } from '../LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from './RivalTeam.ts'

const TEAM_SIZE = 3

type RobotTable = 'RobotHeroDB' | 'GuixuRobotHeroDB' | 'KunlunRobotHeroDB' | 'GuildBattleRobotHeroDB'
/**
 * One row type serves all four tables, so the columns read below must exist in each of them.
 */
type RobotRow = Row<'RobotHeroDB'>

function heroOfRobot(row: RobotRow): RobotHeroData {
  // The level comes from roleGrade2 and Grade from roleGrade; the two are easily swapped. heroId
  // and roleId are both the role, not the robot row's id.
  return {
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
}

function weaponOfRobot(row: RobotRow): WeaponRecord {
  return { heroId: row.roleId, lv: row.weaponGrade, starLv: row.weaponStarID, realmLv: row.weaponOrder }
}

/** The columns of a row that are attributes. */
function attributesOfRobot(row: RobotRow): ById<Num> {
  return Object.fromEntries(Object.entries(row).filter(([column]) => column in AttMgr.attName))
}

export function robotHeroData(id: Num, table: RobotTable = 'RobotHeroDB'): RobotHeroData | undefined {
  const row = DBMgr.row(table, id)
  return row && heroOfRobot(row)
}

export function robotWeaponData(id: Num, table: RobotTable = 'RobotHeroDB'): WeaponRecord | undefined {
  const row = DBMgr.row(table, id)
  return row && weaponOfRobot(row)
}

export function robotExtraAtts(id: Num, table: RobotTable): ById<Num> {
  const row = DBMgr.row(table, id)
  return row ? attributesOfRobot(row) : {}
}

/** The team of an opponent that the arena makes up. */
export function formatRobotData(rival: Num): RivalTeamData | undefined {
  const row = DBMgr.row('RobotRanksDB', getRobotBaseID(rival))
  return row && teamOf(row.ranks, row.epicExploitId)
}

/** One of the three teams of an opponent that the competition makes up. */
export function formatmultiRobotData(rival: Num, team: 1 | 2 | 3): RivalTeamData | undefined {
  const row = DBMgr.row('ArenaMultiRobotDB', getRobotBaseID(rival))
  // The team number picks the columns: team 2 reads ranks2 and epicExploitId2.
  return row && teamOf(row[`ranks${team}`], row[`epicExploitId${team}`])
}

function teamOf(robots: readonly number[], gubaoskill: number): RivalTeamData {
  return teamOfRows(rowsOf('RobotHeroDB', robots), gubaoskill)
}

/** A team of a tower: its heroes keep their order, and have their rows' attributes on top. */
export function towerTeam(table: RobotTable, robots: readonly Num[], gubaoskill = 0): RivalTeamData {
  const rows = rowsOf(table, robots)
  // The order of these properties matters: extraAtt must follow the spread to replace its empty
  // map. heroids is needed because an object lists integer keys in ascending order: roles 30, 10,
  // 20 would come out of heroMap as 10, 20, 30.
  return {
    ...teamOfRows(rows, gubaoskill),
    heroids: rows.map(row => row.roleId),
    extraAtt: Object.fromEntries(rows.map(row => [row.roleId, attributesOfRobot(row)])),
  }
}

function rowsOf(table: RobotTable, robots: readonly Num[]): RobotRow[] {
  // The cut comes before the lookup, so an id without a row leaves the team smaller and a fourth
  // id does not move up.
  return robots.slice(0, TEAM_SIZE).flatMap(id => DBMgr.row(table, id) ?? [])
}

function teamOfRows(rows: readonly RobotRow[], gubaoskill: number): RivalTeamData {
  // Both maps are keyed by role, so of two robots with the same role the later one stays.
  return {
    team: { teamHeroIdList: '', gubaoskill },
    heroMap: Object.fromEntries(rows.map(row => [row.roleId, heroOfRobot(row)])),
    weaponMap: Object.fromEntries(rows.map(row => [row.roleId, weaponOfRobot(row)])),
    weaponRefitMap: {},
    weaponRuneMap: {},
    itemEquipMap: {},
    extraAtt: {},
  }
}
