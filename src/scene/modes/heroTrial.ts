/*
 * Sets up the event's trial, where the damage to one boss is the score and there is no defeat.
 * `result` finds the boss, measures the health it lost and sends that with the fight's data. The
 * window then gets both this score and the best one. Leaving and going back both clear the trial
 * before the event's window opens.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HeroTrialFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import type { BattleMode } from './BattleMode.ts'
import { conclude, enterRequest, type ItemMap, sendResult } from './requests.ts'
import { bossesOnStage, type FightData, fightData, healthLost } from './summary.ts'

declare module '#types' {
  interface Messages {
    /** A trial of the new-hero event begins; the damage done in it. */
    15202: { ask: { pAId: number; pCopyId: number }; answer: EnterData }
    15203: {
      ask: { pAId: number; pCopyId: number; pHarm: number; fightData: FightData }
      /** `harm` is the best so far. */
      answer: { activityTrial: { harm: number }; rewardMap: ItemMap | null }
    }
  }
}

/** The trial of the new-hero event: damage to a boss. */
export function heroTrial(trial: HeroTrialFight): BattleMode {
  const stage = { pAId: trial.activId, pCopyId: trial.id }
  const goBack = (close?: () => void) => {
    // Ends the mode: without the record `currentMode` has nothing to make a trial from.
    SceneModel.trial = undefined
    UIMgr.show(UIEnums.NEWHEROACTYTRIAL, close)
  }
  return {
    team: () => TeamEnums.DEMONLORDTRIAL,
    plan: () => ({ waves: trial.monsterWaveID, time: trial.time }),
    entrance: () => ({ scene: trial.sceneImage, request: enterRequest(15202, stage) }),
    music: () => trial.sceneSoundID,
    bossWindow: {
      id: UIEnums.NEWHEROACTYBAR,
      bossCame: boss => MsgMgr.emit('UPDATEBOSSHP', boss, true),
    },
    // The event's bonus has two parts: `increase` goes to the heroes, `reduceProfit` to the
    // monsters. Without a bonus both lists are empty.
    heroPassives: () => trial.trialAdd?.increase ?? [],
    monsterPassives: () => trial.trialAdd?.reduceProfit ?? [],

    result(game) {
      // A boss that was killed may have left the stage already.
      const boss = bossesOnStage(game)[0] ?? game.firstBoss
      // If no boss ever came, the damage is 0 and is sent all the same.
      const pHarm = boss ? healthLost(boss) : 0
      sendResult(
        game,
        15203,
        { ...stage, pHarm, fightData: fightData(game) },
        {
          // `harm` from the answer is the best score and `hurt` the one just reached, so the two
          // differ after a weaker try. `hurt` and `dropItem` come after the spread and win over
          // fields of the same name.
          show: ({ activityTrial, rewardMap }) =>
            conclude(game, true, { ...activityTrial, hurt: pHarm, dropItem: rewardMap ?? {} }),
        },
      )
    },
    back: (_win, close) => goBack(close),
    leave: goBack,
  }
}
