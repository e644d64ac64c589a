/*
 * Builds the mode for one floor of a race tower. `raceTowerRobot()` decides between a wave and a
 * line-up, and the plan, the scene and the music each ask it, so its answer must stay the same
 * from one to the next. However the fight ends, the player returns to the tower with this
 * `pagodaId`.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RaceTowerFight } from '#model/scene/modes.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import type { BattleMode } from './BattleMode.ts'
import { raceTowerRobot } from './kinds.ts'
import { DungeonType, reportFight } from './reports.ts'
import { conclude, type Gains, keepGains, sendResult } from './requests.ts'
import { arenaEntrance, playAutomatically, robotTeam } from './rivals.ts'
import { type Outcome, outcome } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The result of a floor of a race tower. */
    14202: {
      ask: Outcome & { pagodaId: number }
      answer: Gains & { rewardMap?: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** Shows this tower. */
    RACETOWER: [pagodaId?: number]
  }
}

const RESULT_REPLY = 4202

/** A floor of a race tower. Its `RobotID` is a wave, or on some floors a made-up team, who wait in the arena. */
export function raceTower(floor: RaceTowerFight): BattleMode {
  const { id, pagodaId, time } = floor
  const showTower = (loaded?: () => void) => UIMgr.dispatch(UIEnums.RACETOWER, 'RACETOWER', pagodaId, loaded)
  return {
    team: () => RaceTowerModel.getTeamType(pagodaId),
    plan(game) {
      const supress = SceneModel.powerSuppress(Suppression.raceTower, floor.BattlePower)
      // On these floors `RobotID` is the id of a single wave, hence the list of one.
      if (!raceTowerRobot()) return { time, supress, waves: [floor.RobotID] }
      playAutomatically(game)
      // The made-up team is also kept on the floor's record. If the id yields no team, `robotTeam`
      // throws.
      floor.robotdata = GuixuModel.formatRobotData(floor.RobotID)
      return { time, supress, rivals: robotTeam(floor.robotdata) }
    },
    entrance: () => (raceTowerRobot() ? arenaEntrance() : { scene: floor.sceneImage }),
    music: () => (raceTowerRobot() ? BOSS_THEME : floor.sceneSoundID),
    report: (game, win) => reportFight(game, { type: DungeonType.raceTower, id }, win, { auto: floor.isAuto }),

    result(game, win) {
      // The window opens with the local `win`, as the reply has no verdict of its own. The gains
      // are stored even if the player has left by then.
      sendResult(game, 14202, { ...outcome(game, win), pagodaId }, { keep: keepGains, show: () => conclude(game, win) })
    },

    refused({ msgHead }) {
      // Only a refused result leads back to the tower; other refusals are ignored here.
      if (msgHead.id === RESULT_REPLY) showTower()
    },
    back(_win, close) {
      // The result closes once the tower's window has loaded. Whether the tower is open is checked
      // only now, as that may have changed during the fight, and the tip follows the closing.
      showTower(() => {
        close()
        if (!RaceTowerModel.isUnlockRaceTower(pagodaId)) TipMgr.langTip(2143 /* 今日该种族塔未开放 */)
      })
    },
    leave: showTower,
  }
}
