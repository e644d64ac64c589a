import { diffDay, getOpenSeverDay } from './scene/days.ts'
import { useOccupationSkill } from './scene/occupation.ts'
import { funOpen } from './scene/unlock.ts'

/** What battle and windows share: plain fields that features read and write. */
export class SceneModel {
  /** The fight of the Kunlun ascension that is under way. */
  static kunlun: { resultData?: unknown } | undefined
  static isQuestionAct = false
  /** A fight is running. */
  static running = false
  /** Hero whom the growth windows show. */
  static panelheroid = 0

  static funOpen = funOpen
  static diffDay = diffDay
  static getOpenSeverDay = getOpenSeverDay
  static useOccupationSkill = useOccupationSkill
}
