/** The story. */
export class PlotMgr {
  /** Plays the step that is bound to a trigger, if the story has come to it. No steps are written yet. */
  static check(_trigger: number, ..._values: number[]): boolean {
    return false
  }
}
