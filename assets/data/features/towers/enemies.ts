import type { RobotHeroRow } from '#db/RobotHeroDB.ts'
import { rows as heroLevels } from '#db/RoleLvUpDB.ts'
import { rows as heroOrders } from '#db/RoleOrderUpDB.ts'
import { type Hero, Occupation } from '../../heroes/hero.ts'
import { heroes } from '../../heroes/index.ts'
import { roleRow } from '../../heroes/rows.ts'
import { powerAt } from '../../mainLine/rows.ts'

// What the enemies of all towers are made with. As on the main line, a floor's level is the one that the heroes should have.

export const TEAM_SIZE = 3
export const FIGHT_SECONDS = 120
const MAX_HERO_LEVEL = Object.keys(heroLevels).length
const LEVELS_PER_STAR = 15
/** From this level on, a player has the belongings of the later chapters. */
const [EQUIPPED_LEVEL, EQUIPPED_CHAPTER] = [22, 4]
/** All occupations break through at the same levels; these are the warriors' rows. */
const orders = Object.values(heroOrders).filter(({ id }) => Math.floor(id / 100) === 1)

/** Monsters are no match for heroes of their level, so those of a floor are above its own. */
const MONSTER_LEVEL_SHARE = 1.35

export const monsterLevelAt = (level: number): number => Math.round(level * MONSTER_LEVEL_SHARE)

/** The entry of a list that repeats without end. */
export const inTurn = <T>(list: readonly T[], turn: number): T => list[turn % list.length]!

export const teamPowerAt = (level: number): number => powerAt(level, level < EQUIPPED_LEVEL ? 1 : EQUIPPED_CHAPTER)

export const heroPowerAt = (level: number): number => Math.round(teamPowerAt(level) / TEAM_SIZE / 10) * 10

const heroesOf = (...occupations: Hero['occupation'][]) => heroes.filter(hero => occupations.includes(hero.occupation))
const ROLES = [heroesOf('guard', 'warrior'), heroesOf('hunter', 'mage'), heroesOf('healer')]

/** A front line, an attacker and a healer; every turn gives another team. */
export const lineUp = (turn: number): Hero[] => ROLES.map((pool, role) => inTurn(pool, turn * (role + 1) + role))

export function robotHero(id: number, hero: Hero, level: number): RobotHeroRow {
  const { InitialStar, maxStar } = roleRow(hero)
  const lv = Math.min(level, MAX_HERO_LEVEL)
  return {
    id,
    roleId: hero.id,
    roleGrade: lv,
    roleGrade2: lv,
    Stars: Math.min(maxStar, InitialStar + Math.floor(level / LEVELS_PER_STAR)),
    roleOrder: orders.filter(order => order.gradeUpperLimit < lv).length,
    // the first talent of his occupation
    skillId: 50_011 + 100 * Occupation[hero.occupation],
    weaponGrade: 0,
    weaponStarID: 0,
    weaponOrder: 0,
    fightingCapacity: heroPowerAt(level),
  }
}

/** Heroes fight far better than monsters of their level, so those of a made-up team have only a share of the floor's. */
const ROBOT_LEVEL_SHARE = 0.55

/** The rows of a made-up team; its heroes have its id and one more digit. */
export function robotTeam(id: number, level: number) {
  const heroLevel = Math.round(level * ROBOT_LEVEL_SHARE)
  const members = lineUp(id).map((hero, place) => robotHero(id * 10 + place, hero, heroLevel))
  return { team: { id, ranks: members.map(member => member.id), epicExploitId: 0 }, members }
}
