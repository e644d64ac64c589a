import { ChatMgr } from '#managers/ChatMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { WeaponSummonModel } from '#modules/weaponSummon/WeaponSummonModel.ts'
import { forgetScene } from '../scene/forget.ts'
import { UserModel } from '../UserModel.ts'
import { PlayerCache } from './PlayerCache.ts'

/** Another player than the last one logs in. Features add what they keep of him past a return to the login. */
export function forgetPlayer(): void {
  Object.assign(UserModel.instance, new PlayerCache())
  forgetScene()
  RedMgr.openred.clear()
  ChatMgr.blacklist = {}
  IndulgeMgr.monthAmt = undefined
  ZandorActivityModel.instance.rewaredMap = undefined
  ShopModel.instance.rspdData = undefined
  ChaosLabyrinthModel.rspdData = undefined
  RaceTowerModel.rspdData = undefined
  WeaponSummonModel.rspdData = undefined
}
