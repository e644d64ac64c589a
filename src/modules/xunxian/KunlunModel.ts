import { DBMgr } from '#managers/DBMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { towerTeam } from '#model/scene/rivals.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

const skillsOf = (setting: string) => setting.split('|', 3).map(id => int(id))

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

  /** The two skills that the fighting hero borrows, each for one, two and three cards. */
  static get skill1(): number[] {
    return skillsOf(DBMgr.setting('KUNLUNDENGXIAN_SKILL1'))
  }
  static get skill2(): number[] {
    return skillsOf(DBMgr.setting('KUNLUNDENGXIAN_SKILL2'))
  }

  static clearData(): void {
    this.kunlunInfo = undefined
    this.isAuto = false
    this.istrusteeship = false
    this.isFirstClick = true
  }
}

onReturnToLogin(() => KunlunModel.clearData())
