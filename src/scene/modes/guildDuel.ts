/*
 * Sets up a duel between members of two guilds, with the rival built from the record that the duel
 * brings. `result` sends the verdict with the fight's data, and the answer is put into the duel
 * before the result window opens. Both ways out go through `goBack`, which ends the mode and shows
 * the battle's window again.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GuildDuelFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import { heroIdsOf } from '../game/teams.ts'
import type { BattleMode } from './BattleMode.ts'
import { enterRequest, type ItemMap, openResult, sendResult } from './requests.ts'
import { lineUp, soulSuiteOf } from './rivals.ts'
import { type FightData, fightData } from './summary.ts'

declare module '#types' {
  interface Messages {
    /** A duel of the guild war begins, and ends. */
    14703: { ask: Pick<GuildDuelFight, 'rivalId' | 'starNum' | 'extort'>; answer: EnterData }
    14704: { ask: { isWin: boolean; fightData: Partial<FightData> }; answer: { rewardMap: ItemMap | null } }
  }
}

/** A duel with a member of the opposing guild. */
export function guildDuel(duel: GuildDuelFight): BattleMode {
  const { rivalId, starNum, extort } = duel
  const goBack = (close?: () => void) => {
    // Without this record `currentMode` can't make a duel any more, so it must go only when the
    // player is done with it.
    SceneModel.guildDuel = undefined
    UIMgr.show(UIEnums.GUILDDUELBATTLE, close)
  }
  return {
    team: () => TeamEnums.GUILDDUEL,
    plan: () => ({
      time: duel.time,
      rivals: lineUp(duel, {
        isRobot: rivalId <= 0,
        ids: heroIdsOf(duel.team),
        // Asked for each hero by id. The rates are the same `addRate` that `heroBonus` gives to
        // the own side, so a change of it affects both teams.
        extras: id => ({
          heroAttmap: duel.heroAttrMap?.[id],
          heroAttmapHasGaps: true,
          attributeRates: duel.addRate,
          soulSuite: soulSuiteOf(duel, id),
        }),
      }),
    }),
    entrance: () => ({ scene: 'bg0', request: enterRequest(14703, { rivalId, starNum, extort }), waits: true }),
    music: () => BOSS_THEME,
    heroBonus: () => ({ attributeRates: duel.addRate }),

    result(game, isWin) {
      sendResult(
        game,
        14704,
        { isWin, fightData: fightData(game) },
        {
          show(reply) {
            duel.data = reply
            // The answer carries rewards but no verdict, so the window opens with the local one.
            openResult(isWin)
          },
        },
      )
    },
    // Wrapped to drop the first argument, since `goBack` would take `win` for the function that
    // closes the window. `leave` can pass it directly, being called without arguments.
    back: (_win, close) => goBack(close),
    leave: goBack,
  }
}
