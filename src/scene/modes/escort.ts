/*
 * Sets up the robbery of a ship as a fight against its owner's team, played automatically. `plan`
 * lines the team up from the ship's data, and `result` sends the verdict and concludes with the
 * loot that the answer brings.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { EscortFight } from '#model/scene/modes.ts'
import type { Answer } from '#types'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, type ItemMap, returnsTo, sendResult } from './requests.ts'
import { arenaTime, givenAttributes, lineUp, playAutomatically } from './rivals.ts'

declare module '#types' {
  interface Messages {
    /** The result of a robbery. */
    14011: { ask: { isWin: boolean }; answer: { win: boolean; robRewardMap: ItemMap | null } }
  }
}

/** Robbing another player's ship. */
export function escort(ship: EscortFight): BattleMode {
  const { data, uId } = ship
  return {
    team: () => TeamEnums.TYPE21,
    plan(game) {
      playAutomatically(game)
      const rivals = lineUp(data, {
        isRobot: uId <= 0,
        captain: data.team?.leaderHeroId,
        extras: id => givenAttributes(data, id, data.creaturAttr),
      })
      // A `loc` of 0 counts as not set, just like a missing one, and gives way to the arena's
      // time.
      return { time: ship.loc || arenaTime(), rivals: { ...rivals, creature: data.teamCreatur } }
    },
    entrance: () => ({ scene: ship.sceneImage }),
    music: () => ship.sceneSoundID,
    ...reportedAs({ type: DungeonType.escort, id: uId }),

    result(game, isWin) {
      const show = ({ win, robRewardMap }: Answer<14011>) => {
        // A fight can be won and still bring nothing: the answer then has `win` but a null map.
        // The tip explains the missing loot, and the fight is concluded as won all the same.
        if (win && !robRewardMap) TipMgr.langTip(1895 /* 该仙船已经抵达，无法… */)
        conclude(game, win, { dropItem: robRewardMap })
      }
      sendResult(game, 14011, { isWin }, { show })
    },
    ...returnsTo(UIEnums.ESCORT),
  }
}
