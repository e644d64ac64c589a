import { Http } from '#koru/net/Http.ts'
import { Global } from '#src/Global.ts'
import type { GuideStep } from './guide/steps.ts'

/** The tutorial. No steps are written yet: it knows of those that others show. */
export class GuideMgr {
  /** Game time and fights stand still for a step or for the story. */
  static pause = false
  /** A step is on show. */
  static guiding = false

  /** The player has done what the step asked. */
  static pass(step: GuideStep): void {
    GuideMgr.guiding = false
    if (step.preface) return
    const { id: guide_id, name: guide_name } = step.data
    Global.platform?.event('guide_flow', { guide_id, guide_name })
  }

  /** The player has had enough of the steps that belong together with this one. */
  static passPhaseGuide({ data: { group } }: GuideStep): void {
    GuideMgr.guiding = false
    if (group !== undefined) Http.send(10401, { num: group })
  }

  /** The step can't go on, since what it pointed at is gone. It waits for its next chance. */
  static drop(): void {
    GuideMgr.guiding = false
  }
}
