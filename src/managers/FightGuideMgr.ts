import type { FightguideRow } from '#db/FightguideDB.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { int } from '#utils/num.ts'

/** How a lesson deals its cards (`type` of its first step). */
export const LessonCards = {
  /** Only as its script says, and only the guide taps them. */
  SCRIPTED: 1,
  /** The first ones in a fixed order. */
  ORDERED: 2,
  /** More of one hero. */
  WEIGHTED: 3,
  WEIGHTED_AND_ORDERED: 4,
} as const

/** The lessons in fighting. No steps are written yet: it holds what a fight asks of a lesson. */
export class FightGuideMgr {
  /** A lesson's fight is armed. */
  static inFightGuidePoint = false
  static list: FightguideRow[] = []
  static index = 0
  /** The heroes of the first cards. */
  static guideIcons: string[] = []
  /** Cards that the player has cleared in this wave. */
  static clearnum = 0
  /** A step has run. */
  static guiding = false

  /** The first step also says how cards are dealt. */
  static get first(): FightguideRow | undefined {
    return this.list[0]
  }

  static get cur(): FightguideRow | undefined {
    return this.list[this.index]
  }

  /** Whether a lesson runs that deals its cards in one of these ways. */
  static dealsCards(...ways: number[]): boolean {
    return this.inFightGuidePoint && ways.includes(int(this.first?.type))
  }

  /** A lesson may allow only so many cards in each wave. */
  static get canClear(): boolean {
    const limits = this.inFightGuidePoint ? this.first?.number : undefined
    const limit = int(limits?.[SceneModel.round % limits.length])
    return limit <= 0 || this.clearnum < limit
  }

  /** A description page has opened, which passes a step that asked for it. */
  static checkPassFun(): void {}

  /** Runs the current step, if it waits for this moment. */
  static trigger(_kind: number, _value?: number): boolean {
    return false
  }
}
