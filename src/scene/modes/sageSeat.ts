/*
 * Builds the mode object for a fight against a robot team made from the given data, played
 * automatically. The plan takes its time from the seat's record and its suppression from the
 * seat's battle power. When the fight ends, the result is sent under one of two message numbers
 * and the reply drives the closing screen. Both ways out lead back to the sage window.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { SageFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { SageModel } from '#modules/sage/SageModel.ts'
import { Global } from '#src/Global.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import type { BattleMode } from './BattleMode.ts'
import { conclude, type ItemMap, keepLevel, sendResult } from './requests.ts'
import { playAutomatically, robotTeam } from './rivals.ts'
import { Suppression } from './suppression.ts'

/**
 * Both messages share this shape, so the reply is handled alike whichever number was sent.
 */
interface SeatResult {
  ask: { isWin: boolean; point: number }
  /** `uId` holds the seat now. */
  answer: { rewardMap: ItemMap | null; uId?: number }
}

declare module '#types' {
  interface Messages {
    /** The result of a fight for a seat of this server, and for one across servers. */
    14522: SeatResult
    14532: SeatResult
  }
}

/** The fight for a sage's seat. */
export function sageSeat({ base, data, point, isCrossServer }: SageFight): BattleMode {
  return {
    team: () => TeamEnums.SAGECONTENDTEAM,
    plan(game) {
      playAutomatically(game)
      const supress = SceneModel.powerSuppress(Suppression.sageSeat, base.battlePower)
      return { time: base.time, rivals: robotTeam(data), supress }
    },
    entrance: () => ({ scene: base.sceneImage }),
    music: () => BOSS_THEME,

    result(game, isWin) {
      sendResult(
        game,
        isCrossServer ? 14532 : 14522,
        { isWin, point },
        {
          // The reply carries only rewards and a holder, so keepLevel gets an empty object in its
          // place.
          keep: (_reply, before) => keepLevel({}, before),
          show({ rewardMap, uId }) {
            // A win doesn't guarantee the seat: the tip appears when the reply names a holder
            // other than this player. Without a uId there is no tip.
            if (isWin && uId && uId !== UserModel.instance.uId) TipMgr.langTip(2255 /* 席位正在争夺中，结果… */)
            conclude(game, isWin, { dropItem: rewardMap, isCrossServer })
          },
        },
      )
    },

    report(_game, win) {
      const { pointData, realNum } = SageModel
      Global.platform?.event('dungeon_struggle', {
        struggle_rank: pointData?.point,
        advanced_count: realNum,
        is_success: win,
      })
    },

    back(_win, close) {
      // The fight is closed from the callback of the sage window, and the fight value is updated
      // only after that, for a player whose sagePoint is above 0.
      UIMgr.show(UIEnums.SAGE, () => {
        close()
        if (UserModel.instance.sagePoint > 0) AttMgr.updateFight()
      })
    },
    leave() {
      SceneModel.sage = undefined
      UIMgr.show(UIEnums.SAGE)
    },
  }
}
