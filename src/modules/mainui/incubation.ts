/*
 * Keeps the creature's incubation time from the server and, once nothing is left of it, reports
 * that to the server and to listeners.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { incubationLeft } from '#modules/creatur/breeding/incubation.ts'
import { MainUI } from '#src/MainUI.ts'

export function rqsCreaturIncubateTime(): void {
  Http.send(13464, { type: 0 }, ({ incubateTime }) => {
    SceneModel.creaturTime = incubateTime ?? 0
    MainUI._isCreaturIncubate = SceneModel.creaturTime > 0
  })
}

export function updateCreaturIncubateTime(): void {
  if (!SceneModel.creaturTime || !MainUI._isCreaturIncubate) return
  if (incubationLeft(SceneModel.creaturTime) > 0) return
  // Both values are cleared before the request, so the next call returns early and 13472 isn't
  // sent twice for one incubation.
  MainUI._isCreaturIncubate = false
  SceneModel.creaturTime = 0
  Http.send(13472, {})
  MsgMgr.emit('CREAATURUPDATETIME')
}
