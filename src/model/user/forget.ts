import { RedMgr } from '../../managers/RedMgr.ts'
import { ZandorActivityModel } from '../../modules/activity/ZandorActivityModel.ts'
import { ChaosLabyrinthModel } from '../../modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { RaceTowerModel } from '../../modules/raceTower/RaceTowerModel.ts'
import { ShopModel } from '../../modules/shop/ShopModel.ts'
import { WeaponSummonModel } from '../../modules/weaponSummon/WeaponSummonModel.ts'
import { forgetScene } from '../scene/forget.ts'
import { UserModel } from '../UserModel.ts'
import { PlayerCache } from './PlayerCache.ts'

/** What must not pass from one player to the next. Features add what they keep of him past a return to the login. */
const steps: readonly (() => void)[] = [
  () => Object.assign(UserModel.instance, new PlayerCache()),
  forgetScene,
  () => RedMgr.openred.clear(),
  () => {
    ZandorActivityModel.instance.rewaredMap = undefined
  },
  () => {
    ShopModel.instance.rspdData = undefined
  },
  () => {
    ChaosLabyrinthModel.rspdData = undefined
  },
  () => {
    RaceTowerModel.rspdData = undefined
  },
  () => {
    WeaponSummonModel.rspdData = undefined
  },
]

/** Another player than the last one logs in. */
export function forgetPlayer(): void {
  for (const step of steps) step()
}
