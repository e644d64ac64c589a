/*
 * Turns an arena or revenge fight into the rules that a battle runs by. `plan` lines up the rival
 * from the fight's data, compares the powers and sets the time. `result` sends the local verdict,
 * and the answer is stored both in the fight and in `SceneModel.pvpResult`, from which `report`
 * reads the new rank.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ArenaFight, ArenaResult } from '#model/scene/modes.ts'
import { Global } from '#src/Global.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportFight } from './reports.ts'
import { conclude, keepItems, returnsTo, sendResult } from './requests.ts'
import { arenaEntrance, arenaTime, givenAttributes, lineUp, playAutomatically, soulSuiteOf } from './rivals.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The result of a challenge in the arena, and of a revenge. */
    10907: { ask: { isWin: boolean }; answer: ArenaResult }
    10909: { ask: { isWin: boolean }; answer: ArenaResult }
  }
}

/** The arena's ladder: against another player's defence, or a made-up one. */
export function arena(fight: ArenaFight): BattleMode {
  const { base, data } = fight
  // A missing id becomes 0, and 0 or less means a made-up rival: 17 is a player, 0 and -3 are
  // robots.
  const rivalId = base.rivalId ?? 0
  const dungeon = { type: DungeonType.arena, id: rivalId }
  return {
    team: () => TeamEnums.PVP_ATK,
    plan(game) {
      playAutomatically(game)
      const rivals = lineUp(data, {
        isRobot: rivalId <= 0,
        captain: data.team?.leaderHeroId,
        extras: id => ({ ...givenAttributes(data, id, base.creaturAttr), soulSuite: soulSuiteOf(data, id) }),
      })
      const supress = SceneModel.powerSuppress(Suppression.arena, fight.enemyFight)
      return { time: arenaTime(), rivals: { ...rivals, creature: base.teamCreatur }, supress }
    },
    entrance: arenaEntrance,
    music: () => BOSS_THEME,
    dungeon: () => dungeon,

    result(game, isWin) {
      sendResult(
        game,
        fight.revenge ? 10909 : 10907,
        { isWin },
        {
          keep(reply) {
            fight.result = reply
            fight.gubaoMarkupType = SceneModel.gubaoMarkupType.ARENA
            // `report` takes `after_rank` from here, so it has the new rank only once this answer
            // has been kept.
            SceneModel.pvpResult = reply
            keepItems(reply)
          },
          // The fight is concluded by the `win` of the answer, not by the `isWin` that was sent.
          show: reply => conclude(game, reply.win),
        },
      )
    },

    report(game, win) {
      Global.platform?.event('dungeon_battle', {
        enemy_role_id: rivalId,
        enemy_card_list: game._eskillcell?.battleList,
        enemy_power: SceneModel.enemyFight,
        own_card_list: game._skillcell.battleList,
        own_power: SceneModel.curFight,
        battle_result: win ? 1 : 0,
        before_rank: fight.currRank,
        after_rank: SceneModel.pvpResult?.currRank,
      })
      reportFight(game, dungeon, win)
    },

    ...returnsTo(UIEnums.ARENA),
    leavingLoses: true,
  }
}
