import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
import { chapterOf, checkpointOf } from '#modules/hangup/checkpoints.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { DungeonType } from '#scene/modes/reports.ts'
import { type Gains, type ItemMap, keepGains } from '#scene/modes/requests.ts'

declare module '#types' {
  interface Messages {
    /** Passes the next checkpoint without a fight. */
    10118: { ask: object; answer: Gains & { maxCheckpointId: number; rewardItemMap: ItemMap | null } }
  }
}

/**
 * Passes the next checkpoint by sheer strength. The main screen takes it for the end of a fight that was won, unless the
 * ascent of Kunlun goes on in the background: its duel is still the fight that was ordered, and must not end.
 */
export function crushCheckpoint(closeWindow: () => void): void {
  const user = UserModel.instance
  const checkpoint = user.curCheckpointId
  const name = checkpointOf(checkpoint)?.name ?? ''
  const before = { lv: user.userLv, exp: user.userExp }
  if (!SceneModel.istrusteeship()) SceneModel.checkpoint = checkpoint
  Http.send(10118, {}, reply => {
    keepGains(reply, before)
    user.maxCheckpointId = reply.maxCheckpointId
    SceneModel.newChapter = chapterOf(user.curCheckpointId) !== chapterOf(checkpoint)
    const ascends = SceneModel.istrusteeship()
    SceneModel.winCheckpoint = true
    SceneModel.backHangUp = !ascends
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
    FcPopMgr.pass(true, checkpoint)
    closeWindow()
    if (reply.rewardItemMap) {
      const rewards = SceneModel.modifyRewardData(reply.rewardItemMap)
      MsgMgr.emit('SETHANGUPSTATE')
      MsgMgr.emit(ascends ? 'BACKONSTRIP' : 'ENDGAME')
      UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', rewards)
    }
    SceneModel.postFight(DungeonType.mainLine, [TeamEnums.PVE], '0', checkpoint, name, true, 0, 0, 0, true, false)
    // The story waits at each scene until its moment comes, which a fight would have brought.
    PlotMgr.check(PlotTrigger.FIGHT_DECIDED, checkpoint)
    PlotMgr.check(PlotTrigger.AT_CHECKPOINT, user.curCheckpointId)
  })
}
