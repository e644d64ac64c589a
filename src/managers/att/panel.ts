import type { Attribute } from '#db/AttritubeDB.ts'
import { log } from '#engine'
import type { Attr } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { countsWeapon, type HeroGains, ownGains, sumGains } from './gains.ts'

const WHOLE = 10_000

/** Keys that count for both kinds of defence, or for getting through both. */
const shared: Partial<Record<Attribute, string>> = {
  physicsDef: 'def',
  magicDef: 'def',
  physicsDefPen: 'defPen',
  magicDefPen: 'defPen',
}

/** An attribute as hero windows show it and as fights begin with it. */
export function panelAtt(
  attribute: Attribute,
  hero: Num,
  starLv: Num = 0,
  lv: Num = 1,
  realmLv: Num = 0,
  gains: HeroGains = {},
): number {
  return panelOf(hero, starLv, lv, realmLv, gains)(attribute)
}

/** Answers one attribute after the other: the gains are summed up once for all of them. */
export function panelOf(
  hero: Num,
  starLv: Num,
  lv: Num,
  realmLv: Num,
  gains: HeroGains,
): (attribute: Attribute) => number {
  const sums = sumGains(hero, gains)
  const weapon = gains.weapon && countsWeapon(hero, gains.weapon) ? gains.weapon : undefined
  return attribute => {
    const base = grown(attribute, hero, starLv, lv, realmLv)
    const sum = (ending: string) => {
      const both = shared[attribute]
      return (sums[attribute + ending] ?? 0) + (both ? (sums[both + ending] ?? 0) : 0)
    }
    const armed = weapon ? weaponAtt(attribute, weapon.heroId, weapon.lv, weapon.starLv, weapon.realmLv) : 0
    const flat = sum('') + armed
    return Math.floor((base + (base * sum('Per')) / WHOLE + flat) * (1 + (sums[`${attribute}Per_SUM`] ?? 0) / WHOLE))
  }
}

/** The same of one of the player's heroes, with all that the player has. */
export function myHerePanelAtt(hero: Num, attribute: Attribute): number {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned ? panelAtt(attribute, hero, owned.starLv, owned.lv, owned.realmLv, ownGains(hero)) : 0
}

/** What a hero has from his level, stars and order alone. */
export function heroBaseAtt(attribute: Attribute, hero: Num, starLv: Num, lv: Num = 1, realmLv: Num = 0): number {
  return Math.floor(grown(attribute, hero, starLv, lv, realmLv))
}

function grown(attribute: Attribute, hero: Num, starLv: Num, lv: Num, realmLv: Num): number {
  const row = DBMgr.data.AttritubeDB[DBMgr.data.RoleDB[hero]?.attritubeID ?? 0]
  const growth = (row?.[`${attribute}_grow`] ?? 0) / 100
  const stars = DBMgr.heroStarUpAddition(hero, starLv, `${attribute}Per`)
  const order = valueFor(DBMgr.orderUp(hero, realmLv)?.AdvancedGrowthRate, attribute)
  return ((row?.[attribute] ?? 0) + (num(lv) - 1) * growth) * stars + order
}

/** What an artifact gives: only under an attribute's exact name, never a share of it. */
export function weaponAtt(attribute: Attribute, hero: Num, lv: number, starLv: number, realmLv: number): number {
  const form = DBMgr.data.WeaponDB[DBMgr.data.RoleDB[hero]?.weaponID[starLv] ?? 0]
  const level = DBMgr.weaponLvUp(hero, lv)
  if (!level) log.warn('找不到神兵等级', { roleId: hero, lv, starLv })
  const order = valueFor(DBMgr.weaponorderUp(hero, realmLv)?.orderUpAttribute, attribute)
  return (valueFor(level?.baseAttribute, attribute) * (form?.Addition ?? 0)) / WHOLE + order
}

function valueFor(pairs: readonly Attr[] = [], attribute: Attribute): number {
  return num(pairs.find(([key]) => key === attribute)?.[1])
}
