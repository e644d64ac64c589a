import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { int, WHOLE } from '#utils/num.ts'

// What an artifact has and what its next steps take, for windows, attribute sums and server alike.

export type StarRow = Row<'WeaponDB'>
export type Affix = Row<'WeaponRefitDB'>

/** The row of a hero's artifact at a star; nothing beyond its last one. */
export function starRowOf(hero: number, star: number): StarRow | undefined {
  return DBMgr.data.WeaponDB[DBMgr.data.RoleDB[hero]?.weaponID[star] ?? 0]
}

/** The highest level at an order. */
export function levelCap(hero: number, order: number): number {
  return DBMgr.weaponorderUp(hero, order)?.weaponLvLimit ?? 0
}

export const isAtCap = ({ heroId, lv, realmLv }: WeaponRecord): boolean => lv >= levelCap(heroId, realmLv)

/** What the next level takes; nothing at the last one. */
export function levelCost({ heroId, lv }: WeaponRecord): Pair[] | undefined {
  return DBMgr.weaponLvUp(heroId, lv + 1) && DBMgr.weaponLvUp(heroId, lv)?.requireLevelItemsID
}

/** What the next order takes; nothing at the last one. */
export function breakCost({ heroId, realmLv }: WeaponRecord): Pair[] | undefined {
  return DBMgr.weaponorderUp(heroId, realmLv + 1) && DBMgr.weaponorderUp(heroId, realmLv)?.orderUpItem
}

/** The same for every recast. */
export function recastCost(): Pair[] {
  const counts = DBMgr.setting('WEAPON_REFITATTRIBUTE_COUNT').split('|')
  const items = DBMgr.setting('WEAPON_REFITATTRIBUTE_ITEM').split('|')
  return items.map((item, n) => [int(item), int(counts[n])])
}

/** By how many percent a star raises the attributes of the level. */
export function starBonus(hero: number, star: number): number {
  const additionAt = (at: number) => starRowOf(hero, at)?.Addition ?? 0
  return Math.floor((additionAt(star) - additionAt(0)) / 100)
}

/** What reaching a star opens: the number of a recast line, a skill. */
export function openedAt(hero: number, star: number): { line?: number; skill?: Row<'SkillDB'> } {
  const [before, row] = [starRowOf(hero, star - 1), starRowOf(hero, star)]
  if (!before || !row) return {}
  // a star without skills lists a single 0
  const skillsOf = ({ SkillID }: StarRow) => SkillID.filter(id => id > 0)
  const [skill] = skillsOf(row).slice(skillsOf(before).length).slice(-1)
  return {
    line: row.refitAttributeRows > before.refitAttributeRows ? row.refitAttributeRows : undefined,
    skill: DBMgr.data.SkillDB[skill ?? 0],
  }
}

/** What an affix gives at a roll. */
export function affixAttribute({ refitAttribute }: Affix, roll: number): [key: string, amount: number] {
  const [key = '', base] = refitAttribute[0] ?? []
  return [key, Math.floor((roll * int(base)) / WHOLE)]
}
