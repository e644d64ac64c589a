/*
 * Turns one stage record of the labyrinth into a battle mode. The plan and the scene come straight
 * from the record, message 12309 starts the fight and 12310 reports its end. The first and dual
 * rewards in that answer travel on `ChaosLabyrinthModel`: the result handler stores them before it
 * opens the result window, and `back` reads the first ones afterwards. Both ways out lead to the
 * same selection window.
 */
import { chaosTeams } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { LabyrinthFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, enterRequest, type Gains, type ItemMap, keepLevel, sendResult } from './requests.ts'
import { type ClearCounts, clearCounts, type Outcome, survivors } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** A fight in the labyrinth begins, and ends. */
    12309: { ask: { id: number }; answer: EnterData }
    12310: {
      ask: Outcome<ClearCounts & { remainhero: number; useTime: number }>
      answer: Gains &
        Pick<EnterData, 'shareResult' | 'starList'> & {
          isWin: boolean
          rewardItemMap: ItemMap | null
          firstItemMap?: ItemMap | null
          dualItemMap?: ItemMap | null
        }
    }
  }
}

function showLabyrinth(loaded?: () => void): void {
  ChaosLabyrinthModel.backState = 'fightEnd'
  UIMgr.show(UIEnums.CHAOSLABYRINTHSELECT, loaded)
}

/** A stage of the chaos labyrinth. */
export function labyrinth(stage: LabyrinthFight): BattleMode {
  const { id, time } = stage
  return {
    // A `copy` without an entry in the table falls back to team type 0.
    team: () => chaosTeams[stage.copy] ?? 0,
    plan: () => ({
      waves: stage.monsterWaveID,
      time,
      supress: SceneModel.powerSuppress(Suppression.labyrinth, stage.BattlePower),
    }),
    entrance: () => ({ scene: stage.sceneImage, request: enterRequest(12309, { id }) }),
    music: () => stage.sceneSoundID,
    keepsMusic: true,
    ...reportedAs({ type: DungeonType.labyrinth, id }),

    result(game, isWin) {
      // `_gametime` counts down from `time`, so the difference is the time spent: 90 at the start
      // with 30.4 left gives 59.6, sent as 59.
      const challengeEndInfo = {
        ...clearCounts(game),
        remainhero: survivors(game),
        useTime: Math.floor(time - game._gametime),
      }
      sendResult(
        game,
        12310,
        { isWin, challengeEndInfo },
        {
          keep: keepLevel,
          show({ isWin: win, rewardItemMap, shareResult, starList, firstItemMap, dualItemMap }) {
            // Null and absent both become an empty map. `back` can then count the keys without a
            // check, and a first reward from an earlier fight can't pass for one of this fight.
            ChaosLabyrinthModel.firstItemMap = firstItemMap ?? {}
            ChaosLabyrinthModel.dualItemMap = dualItemMap ?? {}
            conclude(game, win, { dropItem: rewardItemMap, shareResult, starList })
          },
        },
      )
    },

    back(win, close) {
      // After a first victory the list opens at the highest stage passed.
      if (win && Object.keys(ChaosLabyrinthModel.firstItemMap).length > 0) ChaosLabyrinthModel.enterLayerIdx = -1
      // `close` runs as the window's loaded callback, not at once.
      showLabyrinth(close)
    },
    leave: showLabyrinth,
  }
}
