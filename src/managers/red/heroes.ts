import { Feature } from '#enums/Feature.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { heroBatterEquip, weaponCanStarUp, weaponCanUp } from './gear.ts'
import { heroSoulRed } from './souls.ts'
import { anyRed, count, covers, coversFor, flag } from './terms.ts'

const user = () => UserModel.instance

const MAIN_HEROES = 3
const ONE_TAP_ATLAS = 118

/** The hero, if the player has him. */
export function ownedHero(hero: Num | undefined): HeroRecord | undefined {
  return user().info.heroMap[hero ?? '']
}

/** Whether he is one of the three whose level the others share. */
export function isMainHero(hero: Num | undefined): boolean {
  return user().mainHeroList.some(main => sameId(main, hero))
}

/** Whether a feature that heroes open one by one is open for this one. */
export function isOpenFor(feature: number, { lv, starLv }: HeroRecord): boolean {
  return SceneModel.funOpen(feature, false, lv, starLv)
}

/** He could have a talent, and has none. */
export function heroSkill3Red(_key: RedDotKey, hero?: Num): boolean {
  const owned = ownedHero(hero)
  return owned !== undefined && isMainHero(hero) && isOpenFor(Feature.OCCUPATION_SKILLS, owned) && !owned.spSkillId
}

/** The hero, and how far he can come with his stars and in his order. */
function limitsOf(hero: Num | undefined) {
  const owned = ownedHero(hero)
  const star = owned && DBMgr.heroStarUp(owned.roleId, owned.starLv)
  const order = owned && DBMgr.orderUp(owned.roleId, owned.realmLv)
  return star && order && { owned, star, order }
}

/** He can gain a level, or break through where his order allows no more levels. */
export function heroUpbtn(hero?: Num): boolean {
  const limits = limitsOf(hero)
  if (!limits) return false
  const { owned, star, order } = limits
  if (owned.lv >= star.AdvanceLevel) return false
  if (owned.lv >= order.gradeUpperLimit) return heroCanOrderUp(hero)
  const level = DBMgr.data.RoleLvUpDB[owned.lv]
  return level !== undefined && coversFor(Key.HERO, level.upgradeConsume)
}

/** The main heroes break through one after the other: none gets two orders ahead. */
export function heroCanOrderUp(hero?: Num): boolean {
  const limits = isMainHero(hero) ? limitsOf(hero) : undefined
  if (!limits) return false
  const { owned, star, order } = limits
  return (
    owned.lv < star.AdvanceLevel &&
    owned.lv === order.gradeUpperLimit &&
    user().checkMainHeroMeetUpRealmLv(order.order) &&
    DBMgr.orderUp(owned.roleId, owned.realmLv + 1) !== undefined &&
    coversFor(Key.HERO, order.levelCapItemsID)
  )
}

export function heroCanUp(key: RedDotKey, hero?: Num): boolean {
  return heroSkill3Red(key, hero) || (isMainHero(hero) && heroUpbtn(hero))
}

export function heroStarUp(_key: RedDotKey, hero?: Num): boolean {
  const owned = ownedHero(hero)
  const role = owned && DBMgr.data.RoleDB[owned.roleId]
  if (!role || role.InitialStar === role.maxStar || owned.starLv >= role.maxStar) return false
  RedMgr.needItems.set(String(role.debrisItemsID), Key.HERO)
  const star = DBMgr.heroStarUp(role.id, owned.starLv)
  return star !== undefined && count(role.debrisItemsID) >= star.requirDebris && covers(star.materialConsumption)
}

/** There is anything to do for him. */
export function heroCardRed(key: RedDotKey, hero?: Num): boolean {
  return (
    heroCanUp(key, hero) ||
    heroStarUp(key, hero) ||
    weaponCanStarUp(key, hero, true) ||
    weaponCanUp(key, hero) ||
    heroCanOrderUp(hero) ||
    heroBatterEquip(key, hero) ||
    heroSoulRed(key, hero, true)
  )
}

/** The player lacks him, but has his fragments. */
export function heroCompose(hero: Num): boolean {
  const role = DBMgr.data.RoleDB[hero]
  return role !== undefined && !ownedHero(hero) && count(role.debrisItemsID) >= role.synthesisNum
}

export function heroPage(): boolean {
  if (user().mainHeroList.length < MAIN_HEROES) return true
  return DBMgr.herolist.some(({ id }) => (ownedHero(id) ? heroCardRed(Key.HEROCARD, id) : heroCompose(id)))
}

export function herosRed(_key: RedDotKey, _hero?: Num, recommendation = true): boolean {
  return flag(Key.HEROATLAS) || (recommendation && anyRed(Key.RECOMMENDTEAM)) || heroPage()
}

/** A hero of this race has more stars than the atlas knows. Once it is large, one tap enters all of them. */
export function atlasZhongzu(_key: RedDotKey, race?: Num): boolean {
  const { atlas } = SceneModel
  const many = DBMgr.data.FunctionUnlockDB[ONE_TAP_ATLAS]?.parameter[0] ?? Number.POSITIVE_INFINITY
  if (!atlas || Object.keys(atlas).length >= many) return false
  return DBMgr.atlasHeros.some(id => {
    if (!sameId(DBMgr.data.RoleDB[id]?.racialType, race)) return false
    const owned = ownedHero(id)
    return owned !== undefined && (atlas[id]?.aLv ?? Number.NEGATIVE_INFINITY) < owned.starLv
  })
}

export function getRecommendRed(): boolean {
  return SceneModel.funOpen(Feature.RECOMMENDED_TEAMS) && flag(Key.RECOMMENDTEAM)
}
