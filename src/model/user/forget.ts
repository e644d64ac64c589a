import { ChatMgr } from '#managers/ChatMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { playerResets } from '../featureState.ts'
import { forgetScene } from '../scene/forget.ts'
import { UserModel } from '../UserModel.ts'
import { PlayerCache } from './PlayerCache.ts'

/** Another player than the last one logs in. Features say with `onOtherPlayer` what they forget. */
export function forgetPlayer(): void {
  Object.assign(UserModel.instance, new PlayerCache())
  forgetScene()
  RedMgr.openred.clear()
  ChatMgr.blacklist = {}
  IndulgeMgr.monthAmt = undefined
  for (const reset of playerResets) reset()
}
