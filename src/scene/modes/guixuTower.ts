/*
 * Runs a tower floor, which holds either waves of monsters or a made-up team. `plan` first works
 * out whether the floor gets a passive against a weak team and notes it in the floor record, from
 * which `monsterPassives` reads it. A won floor becomes the highest one once the answer confirms
 * it. Another try needs a ticket.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { TowerFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { int, WHOLE } from '#utils/num.ts'
import type { BattleMode } from './BattleMode.ts'
import { guixuRobot } from './kinds.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, enterRequest, type Gains, keepGains, sendResult } from './requests.ts'
import { playAutomatically, robotTeam } from './rivals.ts'
import { type Outcome, outcome } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The fight on the next floor begins, and ends. */
    10702: { ask: object; answer: EnterData }
    10703: { ask: Outcome; answer: Gains & { isWin: boolean } }
  }
}

/** The passive that a floor's monsters get against a team that is too weak for it; 0 for none. */
function powerBonus(game: Game, floorPower: number): number {
  const { heroMap } = UserModel.instance
  // Counts only the heroes in the battle list, so the list must be filled before `plan` runs. A
  // hero without a known power adds 0.
  const heroes = game._battleList.reduce((sum, id) => sum + (heroMap[id]?.clientfight ?? 0), 0)
  const creature = game._pet?.record
  const power = heroes + (creature ? AttMgr.creaturFight(creature) : 0)
  // Pairs of a ratio in ten-thousandths and a skill.
  const values = DBMgr.setting('GUIXU_INTENSIFY_STATE').split(/[|,:]/)
  for (let at = 0; at + 1 < values.length; at += 2) {
    // The first pair that fits wins, so the order in the setting matters. With a ratio of 8,000, a
    // power of 12,000 counts as 9,600: too weak for a floor of 10,000, which gets the skill, but
    // enough for one of 9,600.
    if ((power * int(values[at])) / WHOLE < floorPower) return int(values[at + 1])
  }
  return 0
}

/** A floor of the Guixu tower: monsters, or a made-up team. */
export function guixuTower(floor: TowerFight): BattleMode {
  return {
    plan(game) {
      const { time, BattlePower } = floor
      const supress = SceneModel.powerSuppress(Suppression.guixuTower, BattlePower)
      // Kept in the record because modes are made anew on request: the one asked for
      // `monsterPassives` need not be the one that planned.
      floor.zlbuff = powerBonus(game, BattlePower)
      // `guixuRobot` looks at `SceneModel.guixu`, not at `floor`, so the two must be the same
      // floor. The passive is already set here and serves both kinds.
      if (!guixuRobot()) return { time, supress, waves: floor.monsterWaveID }
      playAutomatically(game)
      floor.robotdata = GuixuModel.formatRobotData(floor.RobotID)
      return { time, supress, rivals: robotTeam(floor.robotdata) }
    },
    entrance: () => ({ scene: floor.sceneImage, request: enterRequest(10702, {}), waits: true }),
    music: () => floor.sceneSoundID,
    monsterPassives: () => (floor.zlbuff ? [floor.zlbuff] : []),
    heroBonus: () => ({ maxworld: UserModel.instance.getWorldMax(floor.id) }),
    ...reportedAs({ type: DungeonType.guixuTower, id: floor.id }),

    result(game, win) {
      sendResult(game, 10703, outcome(game, win), {
        keep(reply, before) {
          keepGains(reply, before)
          // A lost floor may still have its gains kept above, but must not raise the highest
          // floor.
          if (!reply.isWin) return
          // The highest floor is held in two places, which have to change together. The platform's
          // properties are set afterwards, so that they can take in the new value.
          GuixuModel.instance.maxStorey = floor.id
          UserModel.instance.info.maxStorey = floor.id
          Global.platform?.setSuperProperties()
        },
        show: reply => conclude(game, reply.isWin),
      })
    },

    retry(openFormation) {
      const hasTicket = UserModel.instance.getItemNum(ItemEnums.GUIXUQUAN) > 0
      if (hasTicket) openFormation()
      else TipMgr.langTip(1594 /* 归墟令不足 */)
      // The result tells the caller whether the line-up was opened. On false the result window
      // stays, with the tip shown.
      return hasTicket
    },
    back(win, close) {
      FcPopMgr.guixu(win, floor.id)
      UIMgr.show(UIEnums.GUIXU, close)
    },
    leavingLoses: true,
  }
}
