import { UIEnums } from '#enums/UIEnums.ts'
import type { WorldFeatureFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import type { BattleMode } from './BattleMode.ts'
import { enterRequest, type ItemMap, openResult, returnsTo, sendResult } from './requests.ts'

declare module '#types' {
  interface Messages {
    /** The fight for a feature of the world map begins, and ends; `isWin` is 1 or 0. */
    13509: { ask: { functionId: number }; answer: EnterData }
    13510: { ask: { functionId: number; isWin: number }; answer: { win: boolean; awardMap: ItemMap | null } }
  }
}

/** The fight that opens a feature of the world map. */
export function worldFeature({ base }: WorldFeatureFight): BattleMode {
  const functionId = base.id
  return {
    plan: () => ({ waves: base.monsterWaveID, time: base.time }),
    entrance: () => ({ scene: base.sceneImage, request: enterRequest(13509, { functionId }) }),
    music: () => base.sceneSoundID[0] ?? 0,

    result(game, win) {
      sendResult(
        game,
        13510,
        { functionId, isWin: win ? 1 : 0 },
        { show: reply => openResult(reply.win, { dropItem: reply.awardMap }) },
      )
    },
    ...returnsTo(UIEnums.WORLDMAP),
  }
}
