/*
 * Builds what is shown and fought of made-up opponents from the robot tables. `formatData` makes
 * full teams through `teamOf`, while `formatMultiRobot` only fills a list entry in place; both
 * take negative ids alone and find the row through `getRobotBaseID`. An id without a row gives
 * undefined in the first and leaves the entry untouched in the second.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import type { Row } from '#model/db.ts'
import type { GubaoRecord, HeroRecord, LoginAdditionInfo, TeamRecord, WeaponRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** One team of a three-team opponent, as the server would send it. */
export interface RobotTeam {
  fightValue: number
  team: Pick<TeamRecord, 'teamType' | 'teamHeroIdList' | 'leaderHeroId' | 'gubaoId'>
  gubaoMap: Record<string, Pick<GubaoRecord, 'id' | 'lv' | 'starLv'>>
  heroMap: Record<string, HeroRecord>
  weaponMap: Record<string, WeaponRecord>
  weaponRefitMap: LoginAdditionInfo['weaponRefitMap']
  occupationSkillMap: Record<string, { id: number; lv: number }>
}

/** An entry of a rival, ranking or report list. */
export interface RivalEntry {
  rivalId?: number
  uId?: number
  rivalLv?: number
  rivalName?: string
  rivalPic?: string
  fightingValue?: number
}

/** Made-up opponents have negative ids, which name their row. */
export function getRobotBaseID(id: Num): number {
  // Only the last three digits count: -12007 and -7 both name row 7.
  return Math.abs(int(id)) % 1000
}

/** The three teams of a made-up opponent; none for a player's id. */
export function formatData(rival: Num): RobotTeam[] | undefined {
  const robot = int(rival) < 0 ? DBMgr.data.ArenaMultiRobotDB[getRobotBaseID(rival)] : undefined
  if (!robot) return undefined
  const treasures = [robot.epicExploitId1, robot.epicExploitId2, robot.epicExploitId3]
  // Heroes, treasure, team type and fight value of a team are matched by the position `k`, so the
  // three lists must stay in the same order. Hero ids without a `RobotHeroDB` row are left out.
  return [robot.ranks1, robot.ranks2, robot.ranks3].map((ranks, k) =>
    teamOf(
      ranks.flatMap(id => DBMgr.data.RobotHeroDB[id] ?? []),
      treasures[k] ?? 0,
      TeamEnums.TYPE5 + k,
      num(robot.fightingCapacity[k]),
    ),
  )
}

function teamOf(heroes: Row<'RobotHeroDB'>[], gubaoId: number, teamType: number, fightValue: number): RobotTeam {
  const made: RobotTeam = {
    fightValue,
    team: {
      gubaoId,
      teamType,
      leaderHeroId: heroes[0]?.roleId ?? 0,
      teamHeroIdList: heroes.map(hero => hero.roleId).join(','),
    },
    gubaoMap: { [gubaoId]: { id: gubaoId, lv: 1, starLv: 1 } },
    heroMap: {},
    weaponMap: {},
    weaponRefitMap: {},
    occupationSkillMap: {},
  }
  // The maps are keyed by role, so if a role came twice in a team its later row would replace the
  // earlier one, though the id list would name it twice.
  for (const { roleId, skillId, ...hero } of heroes) {
    const ids = { heroId: roleId, roleId }
    made.heroMap[roleId] = {
      ...ids,
      lv: hero.roleGrade,
      starLv: hero.Stars,
      realmLv: hero.roleOrder,
      spSkillId: skillId,
    }
    made.weaponMap[roleId] = {
      heroId: roleId,
      lv: hero.weaponGrade,
      starLv: hero.weaponStarID,
      realmLv: hero.weaponOrder,
    }
    made.occupationSkillMap[skillId] = { id: skillId, lv: 1 }
    made.weaponRefitMap[roleId] = {}
  }
  return made
}

/** Fills in what is shown of a made-up opponent; players' entries stay as they are. */
export function formatMultiRobot(entry: RivalEntry): void {
  // `||` rather than `??`, so that a rivalId of 0 also falls back to uId.
  const id = entry.rivalId || entry.uId || 0
  const robot = id < 0 ? DBMgr.data.ArenaMultiRobotDB[getRobotBaseID(id)] : undefined
  if (!robot) return
  entry.rivalLv = robot.leaderGrade
  entry.rivalName = robot.name
  entry.rivalPic = robot.image
  // The entry shows the sum over the teams: 100, 200 and 300 give 600.
  entry.fightingValue = robot.fightingCapacity.reduce((sum, power) => sum + num(power), 0)
}
