import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { num } from '#utils/num.ts'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { allActivity } from './activities.ts'
import { flag, isNew } from './terms.ts'

// Dungeons, towers and the search for immortals.

export function copyRed(): boolean {
  return lilianRed(Key.LILIAN)
}

export function lilianRed(key: RedDotKey): boolean {
  return isNew(UIEnums.DAILYCOPY) || flag(key)
}

export function guixurdRed(): boolean {
  return SceneModel.funOpen(Feature.GUIXU_REWARDS) && flag(Key.GUIXURD)
}

/** The tower of a race is open today, and new or with a reward to claim. */
export function getRacetowerRed(key: RedDotKey): boolean {
  const tower = RaceTowerModel.bindRedId.get(key) ?? 0
  return RaceTowerModel.isUnlockRaceTower(tower) && (!RaceTowerModel.isEnteredRaceTower(tower) || flag(key))
}

export function guixuRed(): boolean {
  return isNew(UIEnums.GUIXU) || guixurdRed() || getGuiXuTzRed() || [...RaceTowerModel.bindRedId.keys()].some(flag)
}

export function getGuiXuTzRed(): boolean {
  return flag(Key.GUIXUSLRD) || allActivity(Key.GUIXUFUNDACT)
}

/** The ascent of Kunlun can begin anew, and the player hasn't looked yet in this login. */
export function kunlunRestRed(): boolean {
  return flag(Key.KUNLUNRESET) && KunlunModel.isFirstClick
}

export function kunlunRed(): boolean {
  return SceneModel.funOpen(Feature.KUNLUN) && (flag(Key.KUNLUNREWARD) || kunlunRestRed())
}

export function kunlunFirstRewardRed(): boolean {
  return flag(Key.KUNLUNREWARD)
}

/** The player hasn't been in Penglai since the game day began. */
export function penglaiClickRed(): boolean {
  const last = platform.storage.get('penglaiClickTime')
  return !last || num(last) < DateUtil.getBaseFiveOClockTime(UserModel.instance.servertime)
}

export function penglaiRed(): boolean {
  return SceneModel.funOpen(Feature.PENGLAI) && (flag(Key.PENGLAI) || penglaiClickRed())
}

export function xunxian(): boolean {
  return SceneModel.funOpen(Feature.XUNXIAN) && (kunlunRed() || penglaiRed())
}
