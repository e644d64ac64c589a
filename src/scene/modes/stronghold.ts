/*
 * Builds the mode object for an automatic fight against the waves of one level, where the damage
 * done matters and not who won. The fight is requested from the server by the level's id. At the
 * end the damage is capped, scaled, noted on the level object and sent, and the screen then shows
 * the level's own reward.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import type { StrongholdFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { WHOLE } from '#utils/num.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, enterRequest, pairsToMap, returnsTo, sendResult } from './requests.ts'
import { playAutomatically } from './rivals.ts'

declare module '#types' {
  interface Messages {
    /** An attack on a stronghold begins; the damage that it did. */
    13502: { ask: { id: number }; answer: EnterData }
    13503: { ask: { damage: number }; answer: object }
  }
}

/** A level of a stronghold on the world map, which all players wear down together. */
export function stronghold(level: StrongholdFight): BattleMode {
  const { id } = level
  return {
    team: () => TeamEnums.PVE_WORLDMAP,
    plan(game) {
      playAutomatically(game)
      return { waves: level.monsterWaveID, time: level.time }
    },
    entrance: () => ({ scene: level.sceneImage, request: enterRequest(13502, { id }), waits: true }),
    music: () => level.sceneSoundID,
    autoOnly: [2296, 'Zandor据点'],
    // Only the code for a changed stronghold is handled here, by opening the stronghold window;
    // other codes do nothing in this method.
    refused({ data }) {
      if (data.ret === Ret.STRONGHOLD_CHANGED) UIMgr.show(UIEnums.WORLDSTRONGHOLDUI)
    },
    ...reportedAs({ type: DungeonType.stronghold, id }, { teams: [TeamEnums.PVE] }),

    result(game) {
      // Damage beyond the enemies' total health doesn't count. With 1200 dealt against 1000 health
      // and a coefficient of half of WHOLE, 1000 counts and 500 is sent.
      const dealt = Math.min(game._allhurt, game._allenemyhp)
      const damage = Math.floor((dealt * level.bloodCoefficient) / WHOLE)
      // The level object keeps both figures: the capped damage before scaling, and the scaled one
      // that the server gets.
      level.alldamage = Math.floor(dealt)
      level.worlddamage = damage
      sendResult(
        game,
        13503,
        { damage },
        { show: () => conclude(game, true, { dropItem: pairsToMap(level.challengeReward) }) },
      )
    },
    ...returnsTo(UIEnums.WORLDSTRONGHOLDUI),
  }
}
