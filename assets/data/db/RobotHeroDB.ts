import type { Links, Rows } from '#model/db.ts'
import { lessonHeroRows } from '../lessons/rows.ts'
import { type RowList, table } from '../table.ts'

/** A hero of such an opponent. */
export interface RobotHeroRow {
  id: number
  roleId: number
  roleGrade: number
  roleGrade2: number
  Stars: number
  roleOrder: number
  /** Talent, as a row of `SkillDB`. */
  skillId: number
  weaponGrade: number
  weaponStarID: number
  weaponOrder: number
  fightingCapacity: number
}

export const links: Links<RobotHeroRow> = { roleId: 'RoleDB', skillId: 'SkillDB' }

const own: Rows<RobotHeroRow> = {
  1: {
    id: 1, roleId: 1009, roleGrade: 3, roleGrade2: 3, Stars: 1, roleOrder: 0, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2210,
  },
  2: {
    id: 2, roleId: 1012, roleGrade: 3, roleGrade2: 3, Stars: 1, roleOrder: 0, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2210,
  },
  3: {
    id: 3, roleId: 1008, roleGrade: 3, roleGrade2: 3, Stars: 1, roleOrder: 0, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2210,
  },
  4: {
    id: 4, roleId: 1004, roleGrade: 7, roleGrade2: 7, Stars: 2, roleOrder: 0, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2890,
  },
  5: {
    id: 5, roleId: 1011, roleGrade: 7, roleGrade2: 7, Stars: 1, roleOrder: 0, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2890,
  },
  6: {
    id: 6, roleId: 1008, roleGrade: 7, roleGrade2: 7, Stars: 1, roleOrder: 0, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 2890,
  },
  7: {
    id: 7, roleId: 1009, roleGrade: 11, roleGrade2: 11, Stars: 1, roleOrder: 1, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 3570,
  },
  8: {
    id: 8, roleId: 1010, roleGrade: 11, roleGrade2: 11, Stars: 2, roleOrder: 1, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 3570,
  },
  9: {
    id: 9, roleId: 1003, roleGrade: 11, roleGrade2: 11, Stars: 2, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 3570,
  },
  10: {
    id: 10, roleId: 1002, roleGrade: 15, roleGrade2: 15, Stars: 4, roleOrder: 1, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  11: {
    id: 11, roleId: 1007, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  12: {
    id: 12, roleId: 1003, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  13: {
    id: 13, roleId: 1006, roleGrade: 19, roleGrade2: 19, Stars: 4, roleOrder: 1, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4930,
  },
  14: {
    id: 14, roleId: 1001, roleGrade: 19, roleGrade2: 19, Stars: 4, roleOrder: 1, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4930,
  },
  15: {
    id: 15, roleId: 1003, roleGrade: 19, roleGrade2: 19, Stars: 3, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4930,
  },
  16: {
    id: 16, roleId: 1002, roleGrade: 23, roleGrade2: 23, Stars: 4, roleOrder: 2, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  17: {
    id: 17, roleId: 1005, roleGrade: 23, roleGrade2: 23, Stars: 4, roleOrder: 2, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  18: {
    id: 18, roleId: 1001, roleGrade: 23, roleGrade2: 23, Stars: 4, roleOrder: 2, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  19: {
    id: 19, roleId: 1002, roleGrade: 15, roleGrade2: 15, Stars: 4, roleOrder: 1, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  20: {
    id: 20, roleId: 1007, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  21: {
    id: 21, roleId: 1003, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  22: {
    id: 22, roleId: 1004, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  23: {
    id: 23, roleId: 1011, roleGrade: 15, roleGrade2: 15, Stars: 2, roleOrder: 1, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  24: {
    id: 24, roleId: 1008, roleGrade: 15, roleGrade2: 15, Stars: 2, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  25: {
    id: 25, roleId: 1009, roleGrade: 15, roleGrade2: 15, Stars: 2, roleOrder: 1, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  26: {
    id: 26, roleId: 1010, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  27: {
    id: 27, roleId: 1003, roleGrade: 15, roleGrade2: 15, Stars: 3, roleOrder: 1, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 4250,
  },
  28: {
    id: 28, roleId: 1002, roleGrade: 23, roleGrade2: 23, Stars: 4, roleOrder: 2, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  29: {
    id: 29, roleId: 1007, roleGrade: 23, roleGrade2: 23, Stars: 3, roleOrder: 2, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  30: {
    id: 30, roleId: 1003, roleGrade: 23, roleGrade2: 23, Stars: 3, roleOrder: 2, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  31: {
    id: 31, roleId: 1004, roleGrade: 23, roleGrade2: 23, Stars: 3, roleOrder: 2, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  32: {
    id: 32, roleId: 1011, roleGrade: 23, roleGrade2: 23, Stars: 2, roleOrder: 2, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  33: {
    id: 33, roleId: 1008, roleGrade: 23, roleGrade2: 23, Stars: 2, roleOrder: 2, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  34: {
    id: 34, roleId: 1009, roleGrade: 23, roleGrade2: 23, Stars: 2, roleOrder: 2, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  35: {
    id: 35, roleId: 1010, roleGrade: 23, roleGrade2: 23, Stars: 3, roleOrder: 2, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  36: {
    id: 36, roleId: 1003, roleGrade: 23, roleGrade2: 23, Stars: 3, roleOrder: 2, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 5610,
  },
  37: {
    id: 37, roleId: 1002, roleGrade: 31, roleGrade2: 31, Stars: 5, roleOrder: 3, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  38: {
    id: 38, roleId: 1007, roleGrade: 31, roleGrade2: 31, Stars: 4, roleOrder: 3, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  39: {
    id: 39, roleId: 1003, roleGrade: 31, roleGrade2: 31, Stars: 4, roleOrder: 3, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  40: {
    id: 40, roleId: 1004, roleGrade: 31, roleGrade2: 31, Stars: 4, roleOrder: 3, skillId: 50111, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  41: {
    id: 41, roleId: 1011, roleGrade: 31, roleGrade2: 31, Stars: 3, roleOrder: 3, skillId: 50511, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  42: {
    id: 42, roleId: 1008, roleGrade: 31, roleGrade2: 31, Stars: 3, roleOrder: 3, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  43: {
    id: 43, roleId: 1009, roleGrade: 31, roleGrade2: 31, Stars: 3, roleOrder: 3, skillId: 50211, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  44: {
    id: 44, roleId: 1010, roleGrade: 31, roleGrade2: 31, Stars: 4, roleOrder: 3, skillId: 50411, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
  45: {
    id: 45, roleId: 1003, roleGrade: 31, roleGrade2: 31, Stars: 4, roleOrder: 3, skillId: 50311, weaponGrade: 0, weaponStarID: 0, weaponOrder: 0,
    fightingCapacity: 6970,
  },
}

const ofFeatures = import.meta.glob<RowList<RobotHeroRow>>('../features/*/RobotHeroDB.ts', { eager: true, import: 'rows' })

export const rows = table<RobotHeroRow>('RobotHeroDB', lessonHeroRows, own, ...Object.values(ofFeatures))
