/** The story. */
export class PlotMgr {
  /** A piece of it is being told. */
  static ploting = false

  /** Plays the step that is bound to a trigger, if the story has come to it. No steps are written yet. */
  static check(_trigger: number, ..._values: number[]): boolean {
    return false
  }
}
