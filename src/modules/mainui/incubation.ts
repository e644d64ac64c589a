import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { MainUI } from '#src/MainUI.ts'
import { int } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    /** When the egg in the breeding house began to hatch, in milliseconds. */
    13464: { ask: { type: number }; answer: { incubateTime?: number | null } }
    /** The egg's time is over. */
    13472: { ask: object; answer: object }
  }
  interface Events {
    /** The egg in the breeding house is ready. */
    CREAATURUPDATETIME: []
  }
}

export function rqsCreaturIncubateTime(): void {
  Http.send(13464, { type: 0 }, ({ incubateTime }) => {
    SceneModel.creaturTime = incubateTime ?? 0
    MainUI._isCreaturIncubate = SceneModel.creaturTime > 0
  })
}

export function updateCreaturIncubateTime(): void {
  if (!SceneModel.creaturTime || !MainUI._isCreaturIncubate) return
  const seconds = Math.floor((UserModel.instance.servertime - SceneModel.creaturTime) / SECOND_MS)
  if (seconds < int(DBMgr.setting('CREATUR__SELLCD'))) return
  MainUI._isCreaturIncubate = false
  SceneModel.creaturTime = 0
  Http.send(13472, {})
  MsgMgr.emit('CREAATURUPDATETIME')
}
