import type { Attribute } from '#db/AttritubeDB.ts'
import { log } from '#engine'
import type { Attr } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num, WHOLE } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { countsWeapon, type HeroGains, ownGains, sumGains } from './gains.ts'
import { heroSoulMapAttr, type Soul, type SoulSlots } from './souls.ts'
import { partsOf, valueFor } from './sums.ts'
import { formatAtt } from './texts.ts'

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
    const { sys, add, paneladd } = partsOf(attribute, sums)
    const armed = weapon ? weaponAtt(attribute, weapon.heroId, weapon.lv, weapon.starLv, weapon.realmLv) : 0
    return Math.floor((base + (base * add) / WHOLE + (sys + armed)) * (1 + paneladd / WHOLE))
  }
}

/** The same of one of the player's heroes, with all that the player has. */
export function myHerePanelAtt(hero: Num, attribute: Attribute): number {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned ? panelAtt(attribute, hero, owned.starLv, owned.lv, owned.realmLv, ownGains(hero)) : 0
}

/** The part of an attribute that the worn souls give. */
export function soulePanelAtt(
  attribute: Attribute,
  hero: Num,
  starLv: Num,
  lv: Num = 1,
  realmLv: Num = 0,
  souls?: ById<Soul>,
  slots?: SoulSlots,
): number {
  const { sys, add, paneladd } = partsOf(attribute, heroSoulMapAttr(slots, souls))
  return Math.floor(((grown(attribute, hero, starLv, lv, realmLv) * add) / WHOLE + sys) * (1 + paneladd / WHOLE))
}

type Growth = [attribute: Attribute, hero: Num, starLv: Num, lv?: Num, realmLv?: Num]

/** What a hero has from his level, stars and order alone; as a text it comes with the attribute's name. */
export function heroBaseAtt(...given: [...Growth, asText?: false, floored?: boolean]): number
export function heroBaseAtt(...given: [...Required<Growth>, asText: true, floored?: boolean]): string
export function heroBaseAtt(
  ...[attribute, hero, starLv, lv = 1, realmLv = 0, asText, floored = true]: [...Growth, boolean?, boolean?]
): number | string {
  const exact = grown(attribute, hero, starLv, lv, realmLv)
  const value = floored ? Math.floor(exact) : exact
  return asText ? formatAtt(attribute, value) : value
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
  const level = DBMgr.weaponLvUp(hero, lv)
  if (!level) {
    log.warn('找不到神兵等级', { roleId: hero, lv, starLv })
    return 0
  }
  const addition = DBMgr.data.WeaponDB[DBMgr.data.RoleDB[hero]?.weaponID[starLv] ?? 0]?.Addition ?? 0
  const sum = (pairs: readonly Attr[] = [], share = WHOLE) =>
    pairs.reduce((total, [key, value]) => (key === attribute ? total + (int(value) * share) / WHOLE : total), 0)
  return sum(level.baseAttribute, addition) + sum(DBMgr.weaponorderUp(hero, realmLv)?.orderUpAttribute)
}
