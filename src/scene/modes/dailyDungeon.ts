/*
 * Builds the rules of a daily stage from its configuration row. `plan` sets up a kill target if
 * the stage has one, and `result` chooses by that target how the fight is judged. The verdict is
 * sent, and the answer's progress is written back into the stage record.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { DailyFight } from '#model/scene/modes.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, type Gains, keepGains, returnsTo, sendResult } from './requests.ts'
import { Goal, judgeSurvival, type Outcome, outcome, sceneBuffSkills } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The result of a daily dungeon's stage. */
    10116: { ask: Outcome; answer: Gains & { win: boolean; copyDaily: DailyFight['copyDaily']; first: boolean } }
  }
}

/** First value of `RefreshMonster`. */
const Refresh = { bossAtDistance: 1, cappedMonsters: 2 } as const

/** A stage of a daily dungeon: clear it, hold out, or kill so many. */
export function dailyDungeon(stage: DailyFight): BattleMode {
  // The second number has two meanings, told apart by the first: [1, 400] puts the boss at 400 and
  // sets no limit, [2, 15] limits the monsters to 15 and leaves `bossAt` undefined.
  const [refresh, distanceOrLimit = 0] = stage.RefreshMonster
  return {
    plan(game) {
      const [goal, kills = 0] = stage.wintype
      if (goal === Goal.count && kills > 0) {
        // `result` takes a target above 0 as the sign of a counting stage, so only such a stage
        // may set it.
        SceneModel.killModel = kills
        game.updateKill()
      }
      const supress = SceneModel.powerSuppress(Suppression.dailyDungeon, stage.battlePower)
      return { waves: stage.monsterWaveID, time: stage.time, supress }
    },
    entrance: () => ({ scene: stage.sceneImage }),
    music: () => stage.sceneSoundID,
    bossAt: refresh === Refresh.bossAtDistance ? distanceOrLimit : undefined,
    monsterLimit: refresh === Refresh.cappedMonsters ? distanceOrLimit : undefined,
    isEndless: stage.wintype[0] === Goal.survive,
    sceneSkills: () => ({ byHero: sceneBuffSkills(stage.scenebuff) }),
    ...reportedAs({ type: DungeonType.dailyDungeon, id: stage.id }),

    result(game, win) {
      const { killModel, killnum } = SceneModel
      // With a target of 30, 30 kills win and 29 don't, whatever `win` says. Without a target, the
      // stage's `wintype` and the end of the fight decide.
      const isWin = killModel > 0 ? killnum >= killModel : judgeSurvival(game, stage.wintype, win)
      sendResult(game, 10116, outcome(game, isWin), {
        keep: keepGains,
        show(reply) {
          stage.copyDaily = reply.copyDaily
          stage.isFirst = reply.first
          conclude(game, reply.win)
        },
      })
    },
    ...returnsTo(UIEnums.DAILYCOPY),
  }
}
