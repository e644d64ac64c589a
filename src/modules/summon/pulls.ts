import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import type { PullReply } from './messages.ts'
import { SummonModel } from './SummonModel.ts'
import { SummonRefreshType } from './SummonRefreshType.ts'

// The steps of a hero pull that the summon screen and the result window have in common.

/** Runs `pull` once the player has agreed to leave a wish slot empty, and if he can pay. */
export function confirmPull(isTen: boolean, pull: () => void): void {
  const pullIfPaid = () => {
    if (isTen ? SummonModel.checkTenCall() : SummonModel.checkOneCall()) pull()
  }
  if (!SummonModel.checkWishShowConfirmTip(pullIfPaid)) pullIfPaid()
}

/** The reply is kept before `answered` hears of it, whatever has become of the window that asked. */
export function sendPull(isTen: boolean, answered: (reply: PullReply) => void, refused: () => void): void {
  const keep = (reply: PullReply) => {
    if (isTen) SceneModel.isShowGoodCommentTip = (reply.feedbackTip ?? 0) > 0
    SummonModel.syncUserSummonData(reply)
    answered(reply)
  }
  const send = () => Http.send(isTen ? 10605 : 10604, {}, keep, 1, refused)
  if (!isTen && SummonModel.freePulls > 0) SummonModel.freeDraws.use(send)
  else send()
}

export function announcePull(reply: PullReply): void {
  MsgMgr.emit('SUMMOMHEROCHOISE', SummonRefreshType.CALL, reply)
}

/** After a draw that the server found worth it, the stores that allow it are asked for a review. */
export function offerReview(): void {
  if (Global.audit || !SceneModel.isShowGoodCommentTip || !(Global.isIOS || Global.isTapTap)) return
  UIMgr.show(UIEnums.GOODCOMMENTTIP)
  SceneModel.isShowGoodCommentTip = false
}
