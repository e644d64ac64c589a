/** The sages' seats. */
export class SageModel {
  /** The seat that is fought for; absent until its window was open. */
  static pointData: { point: number } | undefined
  /** Stages that the player has advanced. */
  static realNum = 0
}
