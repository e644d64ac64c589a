/*
 * Runs a lesson with heroes lent by the lesson's own record, and decides here, not on the server,
 * whether it was won. A first win goes out as message 13302, and its reply opens the result
 * window; a loss or a repeated lesson opens that window directly.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import type { LessonFight } from '#model/scene/modes.ts'
import { startLesson } from '#modules/FightGuide/startLesson.ts'
import type { BattleMode } from './BattleMode.ts'
import { openResult, pairsToMap, sendResult } from './requests.ts'
import { lentTeam } from './rivals.ts'
import { Goal, judgeSurvival } from './summary.ts'

declare module '#types' {
  interface Messages {
    /** A lesson was passed for the first time. */
    13302: { ask: { tollgateId: number }; answer: { win: boolean } }
  }
  interface Events {
    FIGHTGUIDEEND: [end: { win: boolean; guide: LessonFight }]
  }
}

/** A lesson in fighting. Only its first win is reported. */
export function lesson(guide: LessonFight): BattleMode {
  return {
    plan: () => ({ waves: guide.monsterwaveid, time: guide.time }),
    entrance: () => ({ scene: guide.sceneImage }),
    music: () => guide.scenesoundid,
    startsByHand: true,
    lentTeam: guide.heroMap && lentTeam(guide.heroMap, guide.weaponMap),

    result(game, survived) {
      const allStepsDone = FightGuideMgr.index >= FightGuideMgr.list.length
      // A lesson whose goal is `count` ignores `survived`: with three steps in the list it is won
      // once the index reaches 3.
      const win = guide.wintype[0] === Goal.count ? allStepsDone : judgeSurvival(game, guide.wintype, survived)
      // The explicit undefined matters, since `openResult` merges into the old `enterdata` and
      // would otherwise show the drops of an earlier fight.
      if (!win || guide.review) return openResult(win, { dropItem: undefined })
      sendResult(
        game,
        13302,
        { tollgateId: guide.id },
        {
          show(reply) {
            game.sendPointData(reply.win)
            // The reply holds no items, so the reward shown comes from the lesson's own pairs:
            // [[5, 2], [7, 1]] becomes { 5: 2, 7: 1 }. If an item is listed twice, the last count
            // stands.
            openResult(true, { dropItem: pairsToMap(guide.firstreward) })
          },
        },
      )
    },
    back: (win, close) => UIMgr.dispatch(UIEnums.FIGHTGUIDE, 'FIGHTGUIDEEND', { win, guide }, close),
    retry() {
      // A plain timer: the result closes first, and the end of the fight disarms the lesson.
      setTimeout(() => startLesson(guide, guide.review === true))
      return true
    },
  }
}
