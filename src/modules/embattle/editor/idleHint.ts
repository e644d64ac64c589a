/*
 * Decides whether a beginner has been idle long enough for a hint, and puts an animated hand on
 * the battle button. The two functions do not call each other, so the caller has to ask the first
 * before using the second.
 */
import { SktBase } from '#common/SktBase.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { newEmbattle } from '../newEmbattle.ts'
import { Step } from './captainTip.ts'

const NO_TIMEOUT = 99_999_999

/** A beginner has not touched the screen for a while, and nobody else is showing him the way. */
export function isPlayerIdle({ model, _captainTipGuideStep }: newEmbattle): boolean {
  // Without the setting both values are 0, no checkpoint id lies below that, and the hint stays
  // away.
  const [untilCheckpoint = 0, seconds = 0] = DBMgr.guideChallenge
  if (_captainTipGuideStep !== Step.NONE || model.isPreface || model.isGuide || GuideMgr.guiding) return false
  const isBeginner = UserModel.instance.maxCheckpointId < untilCheckpoint
  return isBeginner && Date.now() - SceneModel.lastClickTime > seconds * SECOND_MS
}

export function showGuideHand(editor: newEmbattle): void {
  // The hand is kept on the editor, so repeated calls do not stack several of them on the button.
  if (editor._guideHand) return
  const { x, y } = editor.need('right/btn_battle')
  editor._guideHand = editor.need('right').add(SktBase.create('effect/XinShouYinDao1', true, 'animation3'))
  editor._guideHand.timeout = NO_TIMEOUT
  editor._guideHand.place(x, y)
}
