import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { anyFlag, anyRed, flag, isNew } from './terms.ts'

// The player himself: mail, friends, profile, ranks, shop, and what makes all of his heroes stronger.

export function mailRed(): boolean {
  return anyFlag(Key.MAIL, Key.MAILNOGET)
}

/** Two keys light the friends' button, so both have to give the same answer. */
export function firendRed(): boolean {
  const offer = platform.storage.get(`highValue${UserModel.instance.uId}`)
  return anyFlag(Key.FRIEND, Key.FRIENDREWARD) || offer === '1'
}

/** Customer service has answered. */
export function myInfoRed(): boolean {
  return RedMgr.helpcount > 0
}

export function headRed(): boolean {
  return anyFlag(Key.MYHEAD, Key.MYHEADFRAME, Key.MYHEADTITLE, Key.MYHEADMODEL)
}

export function tianDaoTaskEntrance(): boolean {
  return anyFlag(Key.TIANDAOTASKLVUP, Key.TIANDAOTASKGET)
}

export function gubaoRankRed(): boolean {
  return SceneModel.funOpen(Feature.TREASURE_RANKING) && flag(Key.GUBAOCOLLECTRANK)
}

export function guiXuRankRed(): boolean {
  return SceneModel.funOpen(Feature.GUIXU_RANKING) && flag(Key.GUIXURANK)
}

export function rankRed(): boolean {
  return SceneModel.funOpen(Feature.RANKINGS) && anyRed(Key.GUBAOCOLLECTRANK, Key.GUIXURANK)
}

export function shopRed(key: RedDotKey): boolean {
  return isNew(UIEnums.SHOP) || flag(key)
}

/** The totem of a race can gain a level. Once it was seen, it is quiet until the next login. */
export function raceTotem(race: Num): boolean {
  const next = UserModel.instance.getRaceLv(race) + 1
  return !RedMgr.raceTotemShowedMap[race] && SceneModel.checkUpRaceTotemCondition(race, next, false)
}

export function setRaceTotemShowedMap(race: Num): void {
  if (RedMgr.raceTotemShowedMap[race]) return
  RedMgr.raceTotemShowedMap[race] = true
  RedMgr.updateRed(Key.TOTEM)
}

export function getRaceTotemMain(): boolean {
  return SceneModel.checkFunction(UIEnums.RACETOTEM, false) && SceneModel.heroRaceTypeArr.some(raceTotem)
}

export function enhanceMainRed(): boolean {
  return getRaceTotemMain() || flag(Key.HEROFORMATION)
}
