import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

type Steps = Record<number, number>

const HERO_LEVEL = 3

/** The star row of a hero at that star. */
export function heroStarUp(hero: Num, star: Num): Row<'RoleStarUpDB'> | undefined {
  return DBMgr.starUp[`${DBMgr.data.RoleDB[hero]?.InitialStar}-${star}`]
}

/** The first star at which a hero's skill has that level. Its place is that in `skillLv`: 0 is the card skill. */
export function heroSkillStar(hero: Num, place: number, level: number): number | undefined {
  const role = DBMgr.data.RoleDB[hero]
  if (!role) return undefined
  for (let star = role.InitialStar; star <= role.maxStar; star++) {
    if (int(heroStarUp(hero, star)?.skillLv[place]) >= level) return star
  }
  return undefined
}

/** The factor that a star gives to an attribute. */
export function heroStarUpAddition(hero: Num, star: Num, key: string): number {
  const found = heroStarUp(hero, star)?.attributeAddition.find(([name]) => name === key)
  return found ? int(found[1]) / 10_000 : 1
}

export function getRoleStarMax(hero: Num): number {
  return DBMgr.data.RoleDB[hero]?.maxStar ?? 0
}

export function orderUp(hero: Num, order: Num): Row<'RoleOrderUpDB'> | undefined {
  const role = DBMgr.data.RoleDB[hero]
  return role && DBMgr.data.RoleOrderUpDB[role.roleOrderUpID + int(order)]
}

export function weaponLvUp(hero: Num, level: Num): Row<'WeaponLvUpDB'> | undefined {
  const role = DBMgr.data.RoleDB[hero]
  return role && DBMgr.data.WeaponLvUpDB[role.weaponLvUpID + int(level)]
}

export function weaponorderUp(hero: Num, order: Num): Row<'WeaponOrderUpDB'> | undefined {
  const role = DBMgr.data.RoleDB[hero]
  return role && DBMgr.data.WeaponOrderUpDB[role.weaponOrderUpID + int(order)]
}

/** The pills that a hero can take. */
export function roleAttributePill(hero: Num): Row<'AttributePillDB'>[] | undefined {
  const role = DBMgr.data.RoleDB[hero]
  return role && DBMgr.occupationAttributePillMap[role.occupation]
}

/** What a hero opens by reaching exactly this level. */
export function getRoleUnlock(level: Num): Row<'RoleUnlockDB'>[] {
  return Object.values(DBMgr.data.RoleUnlockDB).filter(row => {
    const { condition = [], parameter = [] } = DBMgr.data.FunctionUnlockDB[row.functionUnlockingId] ?? {}
    return (
      condition.length === 1 && condition[0] === HERO_LEVEL && parameter.length === 1 && sameId(parameter[0], level)
    )
  })
}

let skillOrders: Steps | undefined
const weaponSkills: Record<string, Steps> = {}
const weaponRows: Record<string, Steps> = {}

/** The order that opens a skill slot, the same for every hero; 0 where none does. */
export function roleOrderSkill(_hero: Num, slot: number): number {
  skillOrders ??= firsts(Object.values(DBMgr.data.RoleOrderUpDB), row => [row.skillUnlock, row.order])
  return skillOrders[slot] ?? 0
}

/** The first star at which a hero's artifact has so many skills. */
export function weaponSkillOpen(hero: Num, count: number): number | undefined {
  weaponSkills[hero] ??= firsts(stars(hero), row => [int(row.SkillID[0]) > 0 ? row.SkillID.length : 0, row.star])
  return weaponSkills[hero][count]
}

/** The first star at which a hero's artifact has so many recast lines. */
export function weaponAttsOpen(hero: Num, count: number): number | undefined {
  weaponRows[hero] ??= firsts(stars(hero), row => [row.refitAttributeRows, row.star])
  return weaponRows[hero][count]
}

function stars(hero: Num): Row<'WeaponDB'>[] {
  return (DBMgr.data.RoleDB[hero]?.weaponID ?? []).flatMap(id => DBMgr.data.WeaponDB[id] ?? [])
}

/** For each number above 0, the step of the first row that has it. */
function firsts<R>(rows: R[], read: (row: R) => [number: number, step: number]): Steps {
  const found: Steps = {}
  for (const row of rows) {
    const [number, step] = read(row)
    if (number > 0) found[number] ??= step
  }
  return found
}
