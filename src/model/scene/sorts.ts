import { Feature } from '#enums/Feature.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { HeroModel } from '#modules/hero/HeroModel.ts'
import type { Row } from '../db.ts'
import type { CreaturRecord } from '../LoginSnapshot.ts'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'
import { funOpen } from './unlock.ts'

type Role = Row<'RoleDB'>

const user = () => UserModel.instance
const owned = (role: Role) => user().info.heroMap[role.id]

/** Orders by the first value that differs, the higher one first. */
function byValues<T>(values: (one: T) => number[]): (a: T, b: T) => number {
  return (a, b) => {
    const others = values(a)
    return (
      values(b)
        .map((value, k) => value - (others[k] ?? 0))
        .find(difference => difference !== 0) ?? 0
    )
  }
}

/** 3 for the first of the main heroes, 1 for the third, 0 for the others. */
function lead({ id }: Role): number {
  const place = user().mainHeroList.indexOf(id)
  return place < 0 ? 0 : 3 - place
}

/** Occupation -> its weight among heroes that are alike. */
const jobscore: Readonly<Record<number, number>> = { 1: 50, 2: 20, 3: 30, 4: 10, 5: 40 }

function score(role: Role): number {
  const hero = owned(role)
  const canJoin = user().getItemNum(role.debrisItemsID) >= role.synthesisNum
  return (
    1_000_000 * lead(role) +
    (hero ? 100 * hero.starLv : canJoin ? 100_000_000 : -100_000_000) +
    10_000 * role.quality +
    (jobscore[role.occupation] ?? 0) +
    role.racialType
  )
}

/** Heroes that can be had come first, then the main heroes, the other ones, and those that are out of reach. */
export function heroSort(a: Role, b: Role): number {
  return score(b) - score(a)
}

/** Owned heroes, those first who have an artifact. */
export function heroToWeaponSort(roles: Role[]): Role[] {
  return roles.sort(
    byValues(role => {
      const { lv, starLv = 0 } = owned(role) ?? {}
      return [funOpen(Feature.ARTIFACTS, false, lv, starLv) ? 1 : 0, lead(role), role.quality, starLv]
    }),
  )
}

/** Owned heroes, those first who can take pills. */
export function heroToPillSort(roles: Role[]): Role[] {
  return roles.sort(
    byValues(role => [HeroModel.checkPillUnlock(role.id) ? 1 : 0, lead(role), role.quality, owned(role)?.starLv ?? 0]),
  )
}

/** What leaves a hero out of the hero windows' list. */
const filters: Readonly<Partial<Record<number, (role: Role) => boolean>>> = {
  /** Has no stars to gain */
  3: ({ maxStar, InitialStar }) => maxStar <= InitialStar,
  /** Has no artifact */
  4: ({ weaponID }) => !weaponID.length,
  /** Takes no pills */
  5: ({ quality }) => quality < 5,
}

/** Fills the list that the hero windows share, in the order for artifacts (4), for pills (6) or the usual one. */
export function updateHaveHeroList(without: readonly number[] = [], order = 1): Role[] {
  const list = SceneModel.haveHeroList
  const roles = Object.keys(user().info.heroMap)
    .flatMap(id => DBMgr.data.RoleDB[id] ?? [])
    .filter(role => !without.some(kind => filters[kind]?.(role)))
  list.splice(0, list.length, ...roles)
  if (order === 4) return heroToWeaponSort(list)
  if (order === 6) return heroToPillSort(list)
  return list.sort(heroSort)
}

/** Fighters as they stand in a line-up: guards in front. */
export function teamSortOn(a: Pick<Role, 'occupation'>, b: Pick<Role, 'occupation'>): number {
  const place = ({ occupation }: Pick<Role, 'occupation'>) => (occupation === 2 ? 0 : occupation)
  return place(a) - place(b)
}

/** The player's creatures, the best first, with what they are sorted by. */
export function haveScreaturList(): CreaturRecord[] {
  const creatures = Object.values(user().creaturMap)
  for (const creature of creatures) {
    creature.totalAptitude = AttMgr.totalAptitude(creature)
    creature.clientFight = AttMgr.creaturFight(creature)
  }
  return creatures.sort(
    byValues(({ quality, totalAptitude = 0, clientFight = 0 }) => [quality, totalAptitude, clientFight]),
  )
}

/** The strongest creature. */
export function maxCreatur(): CreaturRecord | undefined {
  let best: CreaturRecord | undefined
  let most = 0
  for (const creature of Object.values(user().creaturMap)) {
    const power = AttMgr.creaturFight(creature)
    if (power <= most) continue
    most = power
    best = creature
  }
  return best
}

/** The best active treasure. */
export function showActiveGuBao(): { id: number; star: number } | undefined {
  const row = (id: number) => DBMgr.data.ActiveGubaoDB[id]
  return Object.values(user().activeGubaoMap).sort(
    byValues(({ id, star }) => [row(id)?.quality ?? 0, star, -(row(id)?.sort ?? 0)]),
  )[0]
}
