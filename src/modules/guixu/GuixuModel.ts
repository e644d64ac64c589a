import { DBMgr } from '#managers/DBMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import { towerTeam } from '#model/scene/rivals.ts'
import type { Num } from '#types'

/** The Guixu tower. */
export class GuixuModel {
  static instance = new GuixuModel()

  /** The highest floor that the player has passed. */
  maxStorey = 0

  /** The made-up team of a floor of this tower, or of a race tower. */
  static formatRobotData(id: Num): RivalTeamData | undefined {
    const row = DBMgr.row('GuixuRobotDB', id)
    return row && towerTeam('GuixuRobotHeroDB', row.ranks, row.epicExploitId)
  }
}

onReturnToLogin(() => {
  GuixuModel.instance = new GuixuModel()
})
