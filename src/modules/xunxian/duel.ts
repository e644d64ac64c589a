import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { KunlunModel } from './KunlunModel.ts'

/** The introduction of a duel is over, or could not be shown: the fighters may move. */
export function beginDuel(): void {
  if (SceneModel.kunlun) SceneModel.kunlun.isStop = false
  MsgMgr.emit('ISMOVEBG')
}

/** The duel could not be held, so nobody goes on from it. */
export function stopAscent(): void {
  KunlunModel.isAuto = false
  if (KunlunModel.touchNode?.valid) KunlunModel.touchNode.active = false
}
