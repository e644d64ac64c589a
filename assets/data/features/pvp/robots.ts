import type { ArenaMultiRobotRow } from '#db/ArenaMultiRobotDB.ts'
import type { EscortrobotRow } from '#db/EscortrobotDB.ts'
import { rows as heads } from '#db/HeadsDB.ts'
import { rows as talents } from '#db/OccupationSkillsDB.ts'
import type { RobotHeroRow } from '#db/RobotHeroDB.ts'
import type { RobotRanksRow } from '#db/RobotRanksDB.ts'
import { activeTreasureRow, activeTreasures } from '../../activeTreasures.ts'
import { type Hero, numberOf, Occupation } from '../../heroes/hero.ts'
import { heroes } from '../../heroes/index.ts'
import { roleRow } from '../../heroes/rows.ts'

// The made-up opponents of arena, competition and escort. One id is the same person in all of them; a higher one is stronger.

const HOMES = ['东海', '青丘', '昆仑', '云梦', '苍梧', '洞庭', '蓬莱', '幽都', '瑶池', '雷泽', '扶桑']
const CALLINGS = ['樵夫', '渔翁', '猎户', '药童', '琴师', '游侠', '剑客', '道人', '散仙', '隐士', '真君']
const ROBOT_COUNT = HOMES.length * CALLINGS.length
const LEVELS = { first: 6, last: 60, step: 2 }
const LEVELS_PER_ORDER = 10
/** From this level on a robot carries a treasure, and his heroes gain a star every so many levels. */
const SEASONED = { level: 16, levelsPerStar: 6 }
const FIRST_HERO_ROW = 5_400_000
/** Every second robot from this one on also enters the competition. */
const FIRST_COMPETITOR = 33

const withOccupation = (...occupations: Hero['occupation'][]) =>
  heroes.filter(({ occupation }) => occupations.includes(occupation))
/** A team has one hero of each line. */
const LINES = [withOccupation('guard', 'warrior'), withOccupation('hunter', 'mage'), withOccupation('healer')]

/** What an average hero of this growth has without any gear, as `AttMgr` works it out. */
export function heroPower(level: number, order: number, gainedStars: number): number {
  const grown = 1600 * (1 + 0.09 * (level - 1)) * (1 + 0.085 * gainedStars)
  return Math.round((grown + 370 + 630 * order) / 10) * 10
}

export const orderAt = (level: number) => Math.floor((level - 1) / LEVELS_PER_ORDER)

/** The first talent of a hero's occupation, as a row of `SkillDB`. */
export const talentOf = (hero: Hero) =>
  Object.values(talents).find(({ occupation }) => occupation === Occupation[hero.occupation])?.skillID[0] ?? 0

/** A made-up hero of this level. */
export function heroRow(hero: Hero, level: number): RobotHeroRow {
  const { InitialStar, maxStar } = roleRow(hero)
  const gained = Math.max(0, Math.floor((level - SEASONED.level) / SEASONED.levelsPerStar))
  const Stars = Math.min(maxStar, InitialStar + gained)
  return {
    id: FIRST_HERO_ROW + 100 * level + numberOf(hero),
    roleId: hero.id,
    roleGrade: level,
    roleGrade2: level,
    Stars,
    roleOrder: orderAt(level),
    skillId: talentOf(hero),
    weaponGrade: 0,
    weaponStarID: 0,
    weaponOrder: 0,
    fightingCapacity: heroPower(level, orderAt(level), Stars - InitialStar),
  }
}

/** Three heroes who suit each other. The teams of one `seed` with the places 0, 1 and 2 share no hero. */
export const lineUp = (seed: number, place = 0): Hero[] =>
  LINES.flatMap((line, index) => line[(seed * (2 * index + 3) + Math.floor(seed / 7) + place) % line.length] ?? [])

export const powerOf = (team: readonly RobotHeroRow[]) => team.reduce((sum, hero) => sum + hero.fightingCapacity, 0)
const idsOf = (team: readonly RobotHeroRow[] = []) => team.map(hero => hero.id)
export const treasureOf = (seed: number) => activeTreasures[seed % activeTreasures.length]!

function robot(id: number) {
  const steps = (LEVELS.last - LEVELS.first) / LEVELS.step
  const level = LEVELS.first + LEVELS.step * Math.round((steps * (id - 1)) / (ROBOT_COUNT - 1))
  const competes = id >= FIRST_COMPETITOR && id % 2 === 1
  const teams = (competes ? [0, 1, 2] : [0]).map(place => lineUp(id, place).map(hero => heroRow(hero, level)))
  const face = lineUp(id)[id % LINES.length]!
  const image = String(Object.values(heads).find(({ condition1 }) => condition1[0] === face.id)?.id)
  const name = `${HOMES[(id * 4) % HOMES.length]}${CALLINGS[Math.floor((id - 1) / HOMES.length)]}`
  return { person: { id, name, image, leaderGrade: level }, userModel: numberOf(face), teams }
}

const robots = Array.from({ length: ROBOT_COUNT }, (_, index) => robot(index + 1))

export const robotHeroRows = [
  ...new Map(robots.flatMap(({ teams }) => teams.flat()).map(row => [row.id, row])).values(),
]

export const arenaRobots = robots.map(
  ({ person, userModel, teams: [team = []] }): RobotRanksRow => ({
    ...person,
    userModel,
    ranks: idsOf(team),
    fightingCapacity: powerOf(team),
    epicExploitId: person.leaderGrade < SEASONED.level ? 0 : activeTreasureRow(treasureOf(person.id)).skill,
  }),
)

export const competitionRobots = robots
  .filter(({ teams }) => teams.length > 1)
  .map(
    ({ person, teams }): ArenaMultiRobotRow => ({
      ...person,
      headsFrame: 1,
      fightingCapacity: teams.map(powerOf),
      ranks1: idsOf(teams[0]),
      ranks2: idsOf(teams[1]),
      ranks3: idsOf(teams[2]),
      epicExploitId1: treasureOf(person.id).id,
      epicExploitId2: treasureOf(person.id + 1).id,
      epicExploitId3: treasureOf(person.id + 2).id,
    }),
  )

const SHIPS = 5
/** Every third robot who carries a treasure also sends ships; the strong ones have good and plain ones too. */
export const captains = robots.flatMap(({ person: { id, name, leaderGrade } }): EscortrobotRow[] =>
  leaderGrade >= SEASONED.level && id % 3 === 0
    ? [{ id, name, shipid: 1 + ((id / 3) % SHIPS), epicExploitId: treasureOf(id).id }]
    : [],
)
