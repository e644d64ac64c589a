import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { LessonAction, LessonCards } from '#managers/lesson/kinds.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** Whether this fight can only be played automatically; with `announce` the player is told so. */
export function isAutoOnly(announce: boolean): boolean {
  const { autoOnly } = SceneModel.mode
  if (autoOnly && announce) TipMgr.langTip(...autoOnly)
  return autoOnly !== undefined
}

/** Whether the guides and the prologue let cards be cleared now. A lesson overrules a conveyor that is `stopped`. */
export function mayClear(stopped: boolean, guided: boolean): boolean {
  const { inFightGuidePoint, guiding, cur, canClear } = FightGuideMgr
  if (FightGuideMgr.dealsCards(LessonCards.SCRIPTED) && !guided) return false
  if (inFightGuidePoint ? !SceneModel.enemycome : stopped || GuideMgr.pause) return false
  if ((inFightGuidePoint && guiding && cur && cur.fun !== LessonAction.POINT_AT_CARDS) || !canClear) return false
  return !SceneModel.preface || SceneModel.canclear
}
