import { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { loginResets } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { leaveScene } from '#model/scene/forget.ts'
import { Global } from '#src/Global.ts'
import { coverScreen } from './screenTools.ts'

declare module '#types' {
  interface Events {
    /** Back to the login screen; `full` when the account changes too. */
    CHANGESERVERS: [full: boolean]
  }
}

/** What the return to the login screen ends and forgets, in this order. Features join with `onReturnToLogin`. */
const steps: ((full: boolean) => void)[] = [
  // The next player hears of what opens for him.
  () => {
    if (DBMgr.inited) for (const row of Object.values(DBMgr.data.FunctionUnlockDB)) row.opened = false
  },
  () => TimeMgr.clearAll(),
  () => TickerMgr.clearAll(),
  () => Http.clearAll(),
  () => ChatMgr.clearAll(),
  () => LoginPopMgr.clearAll(),
  () => IndulgeMgr.clearAll(),
  () => UIMgr.clearAll(),
  () => coverScreen(false),
  () => Grids.clearAll(),
  () => {
    SceneModel.newChapter = false
    SceneModel.isTianDaoCurLogin = true
  },
  () => {
    ResMgr._passtime = 0
  },
  full => {
    RedMgr.serverRed.clear()
    RedMgr.raceTotemShowedMap = {}
    if (full) RedMgr.helpcount = 0
  },
  full => resetFeatures('before', full),
  // The boot component empties the event bus here and shows the login screen.
  full => MsgMgr.emit('CHANGESERVERS', full),
  () => {
    SceneModel.guixuOnhookReward = undefined
  },
  () => SceneModel.activityBossRankMapReset(),
  full => resetFeatures('after', full),
  leaveScene,
  full => {
    if (!Global.platform) return
    Global.platform.prevtime = 0
    if (full) Global.platform.gatewaydata = undefined
  },
]

function resetFeatures(moment: keyof typeof loginResets, full: boolean): void {
  for (const reset of loginResets[moment]) reset(full)
}

export function changeServer(full = false): void {
  for (const step of steps) step(full)
}
