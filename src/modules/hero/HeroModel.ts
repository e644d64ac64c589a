import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

/** Heroes below orange take no pills. */
const PILL_QUALITY = 5

/** Rules of the growth windows. */
export class HeroModel {
  static checkWeaponUnlock(hero: Num, tell = false): boolean {
    const { info, weaponMap } = UserModel.instance
    const owned = info.heroMap[hero]
    if (!owned || !weaponMap[hero] || !DBMgr.data.RoleDB[hero]?.weaponID.length) return false
    return SceneModel.funOpen(Feature.ARTIFACTS, tell, owned.lv, owned.starLv)
  }

  static checkPillUnlock(hero: Num, tell = false): boolean {
    const owned = UserModel.instance.info.heroMap[hero]
    const quality = DBMgr.data.RoleDB[hero]?.quality ?? 0
    return !!owned && quality >= PILL_QUALITY && SceneModel.funOpen(Feature.PILLS, tell, owned.lv, owned.starLv)
  }
}
