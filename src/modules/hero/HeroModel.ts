import type { Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { heroStar } from '#utils/stars.ts'

/** Heroes below orange take no pills. */
const PILL_QUALITY = 5
/** Stands for the artifact of a hero who has none. */
const NO_WEAPON = -1

/** Rules of the growth windows. */
export class HeroModel {
  /** The growth window on show, if its strip refuses the heroes for whom it is locked. */
  static heroViewListUsePage: WindowId | undefined

  /** Ground of the artifact button, by the hero's quality. */
  static readonly weaponBtn: Readonly<Partial<Record<number, string>>> = {
    4: 'dk_yxxq_shenbingzi',
    5: 'dk_yxxq_shenbingcheng',
  }

  static checkWeaponUnlock(hero: Num, tell = false): boolean {
    const { info, weaponMap } = UserModel.instance
    const owned = info.heroMap[hero]
    if (!owned || !weaponMap[hero] || HeroModel.getMinWeaponId(hero) === NO_WEAPON) return false
    return SceneModel.funOpen(Feature.ARTIFACTS, tell, owned.lv, owned.starLv)
  }

  static checkPillUnlock(hero: Num, tell = false): boolean {
    const owned = UserModel.instance.info.heroMap[hero]
    if (!owned || !HeroModel.heroQualityCanEat(hero)) return false
    return SceneModel.funOpen(Feature.PILLS, tell, owned.lv, owned.starLv)
  }

  /** Whether the growth window on show is open to this hero. */
  static isAdmitted(hero: Num, tell = false): boolean {
    const page = HeroModel.heroViewListUsePage
    if (page === UIEnums.YIBAO) return HeroModel.checkWeaponUnlock(hero, tell)
    return page !== UIEnums.HEROPILL || HeroModel.checkPillUnlock(hero, tell)
  }

  static heroHasEatPill(hero: Num): boolean {
    return Object.keys(UserModel.instance.getRolePelletInfo(hero)).length > 0
  }

  static heroQualityCanEat(hero: Num): boolean {
    return (DBMgr.data.RoleDB[hero]?.quality ?? 0) >= PILL_QUALITY
  }

  /** The row of his artifact without stars. */
  static getMinWeaponId(hero: Num): number {
    return DBMgr.data.RoleDB[hero]?.weaponID[0] ?? NO_WEAPON
  }

  /** The stars that he needs for his artifact. */
  static weaponUnlockStarLv(hero: Num): number {
    if (HeroModel.getMinWeaponId(hero) === NO_WEAPON) return NO_WEAPON
    return num(DBMgr.data.FunctionUnlockDB[Feature.ARTIFACTS]?.parameter[0])
  }

  static heroWewaponStar(row: Node, stars: number, size = 1): void {
    heroStar(row, stars, size)
  }
}

onReturnToLogin(() => {
  HeroModel.heroViewListUsePage = undefined
})
