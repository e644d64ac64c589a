/*
 * Runs a single match of a series between two players who field several teams. The match number
 * comes from `SceneModel.multiindex` and picks the own saved team, the rival's record and the
 * rival's power alike. The end of a match isn't sent as a result request here: `endMatch`
 * dispatches it to the competition's window, whether the match was won, lost or left.
 */
import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { CompetitionFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import type { CompetitionMainInfo } from '#modules/competition/messages.ts'
import { dropSeries } from '#modules/competition/series.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import { useSavedTeam } from '../game/teams.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import {
  arenaEntrance,
  arenaTime,
  givenAttributes,
  lineUp,
  ownedTreasureSkill,
  playAutomatically,
  soulSuiteOf,
} from './rivals.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Events {
    /**
     * A match of the competition is over: 1 won, 0 lost, 2 left, which loses the remaining ones too. The window of the
     * rewards shares this event, and is sent the player's standing.
     */
    COMPETITIONRESULT: [result: number | CompetitionMainInfo]
  }
}

const MatchEnd = { lost: 0, won: 1, left: 2 } as const

function endMatch(how: number): void {
  UIMgr.dispatch(UIEnums.COMPETITIONRESULT, 'COMPETITIONRESULT', how)
  // Without its window the series can't go on; nothing has been charged for it.
  UIMgr.ifLoadFails(UIEnums.COMPETITIONRESULT, dropSeries)
}

/** One of three matches, team against team. The competition's own window keeps the score and starts the next. */
export function competition({ base, data, fights }: CompetitionFight): BattleMode {
  // `multiindex` counts from 1, the lists from 0: at 2 the match is 1, which takes the second
  // record and the team type `TYPE5 + 1`. It is read when the mode is made, not when the fight
  // ends.
  const match = SceneModel.multiindex - 1
  const rivalId = base.rivalId ?? 0
  // Goes to the rival as `passives` and to the own heroes as `heroPassives`, so neither side gains
  // by it. Without a row or a skill for the current buff the list is empty.
  const weeksBonus = () => {
    const skill = DBMgr.data.ArenaMultiBuffDB[SceneModel.multibuff]?.skillId
    return skill ? [skill] : []
  }
  return {
    // Relies on the team types of the matches following `TYPE5` without a gap.
    team: () => useSavedTeam(TeamEnums.TYPE5 + match),
    plan(game) {
      // Checked before the game is switched to automatic play, so a missing record stops the plan
      // with nothing changed by it.
      const record = data.multiStartChallengeResultList[match]
      if (!record) throw new Error(`The rival has no team ${match + 1}`)
      playAutomatically(game)
      const rivals = lineUp(record, {
        isRobot: rivalId <= 0,
        captain: record.team?.leaderHeroId,
        power: record.currFightingValue,
        extras: id => ({ ...givenAttributes(record, id, record.creaturAttr), soulSuite: soulSuiteOf(record, id) }),
      })
      const user = UserModel.instance
      // The own power is worked out for the heroes fielded in this match and the creature saved
      // with their team, and handed to `powerSuppress` explicitly.
      const ownPower = AttMgr.teamFight(user.battleList, user.heroMap, user.getTeam(game._teamType)?.creaturId)
      return {
        time: arenaTime(),
        rivals: {
          ...rivals,
          treasureSkill: ownedTreasureSkill(record),
          creature: record.creatur,
          passives: weeksBonus(),
        },
        supress: SceneModel.powerSuppress(Suppression.arena, fights[match] ?? 0, 0, ownPower),
      }
    },
    entrance: arenaEntrance,
    music: () => BOSS_THEME,
    heroPassives: weeksBonus,
    series: {
      match: match + 1,
      // Pairs the treasures by position: the first attacking team faces the rival's first record,
      // and so on. A side without a treasure, or without a team, shows 0.
      treasures: () =>
        TeamEnumMulti.pvpMultiAtk.map((teamType, index) => ({
          own: UserModel.instance.getTeam(teamType)?.gubaoId ?? 0,
          rival: data.multiStartChallengeResultList[index]?.team?.gubaoId ?? 0,
        })),
    },
    autoOnly: [2242, '群仙斗法'],
    ...reportedAs({ type: DungeonType.competition, id: rivalId }, { teams: TeamEnumMulti.pvpMultiAtk }),

    result(game, win) {
      game.sendPointData(win)
      endMatch(win ? MatchEnd.won : MatchEnd.lost)
    },
    leave: () => endMatch(MatchEnd.left),
  }
}
