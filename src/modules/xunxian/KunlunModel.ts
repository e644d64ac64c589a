import { onReturnToLogin } from '#model/featureState.ts'

/** The ascent of Kunlun, tollgate by tollgate. */
export class KunlunModel {
  /** How far the player has come; absent until the server told it. */
  static kunlunInfo: { tollgateId: number; stageId?: number; receivedReward?: number } | undefined
  /** The ascent goes on by itself, and with both flags even while the player does something else. */
  static isAuto = false
  static istrusteeship = false
  /** False once the window of the reset was open in this login. */
  static isFirstClick = true

  static clearData(): void {
    this.kunlunInfo = undefined
    this.isAuto = false
    this.istrusteeship = false
    this.isFirstClick = true
  }
}

onReturnToLogin(() => KunlunModel.clearData())
