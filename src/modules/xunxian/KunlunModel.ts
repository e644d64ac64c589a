import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { towerTeam } from '#model/scene/rivals.ts'
import type { Num } from '#types'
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

  /** The made-up heroes of a tollgate. */
  static formatRobotData(robots: readonly Num[]): RivalTeamData {
    return towerTeam('KunlunRobotHeroDB', robots)
  }

  static clearData(): void {
    this.kunlunInfo = undefined
    this.isAuto = false
    this.istrusteeship = false
    this.isFirstClick = true
  }
}

onReturnToLogin(() => KunlunModel.clearData())
