/** What battle and windows share: plain fields that features read and write. */
export class SceneModel {
  /** The fight of the Kunlun ascension that is under way. */
  static kunlun: { resultData?: unknown } | undefined
  static isQuestionAct = false
}
