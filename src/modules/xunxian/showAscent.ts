/*
 * Picks one of three ways to bring the ascent up: the CLOSETRUSTEESHIP event, the handler kept in
 * KunlunModel, or else a newly dispatched window.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { KunlunModel } from './KunlunModel.ts'

/** Opens the ascent's screen, or brings it back from the background. */
export function showAscent(): void {
  if (SceneModel.istrusteeship()) MsgMgr.emit('CLOSETRUSTEESHIP')
  else if (KunlunModel.istrusteeship && KunlunModel.trusteeshipHandler) {
    KunlunModel.trusteeshipHandler()
    MsgMgr.emit('TRUSTEESHIP', false)
  } else UIMgr.dispatch(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL')
}
