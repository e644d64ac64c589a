import type { SkillIcon } from '#common/SkillIcon.ts'
import type { GuideRow } from '#db/GuideDB.ts'
import type { Node } from '#engine'
import type { Num } from '#types'

/** What a step can point at. */
export type GuideTarget = Node | SkillIcon

/** Steps come from the tutorial or from a lesson in fighting; these are the columns that both have. */
export type StepRow = { fun: number } & Pick<GuideRow, 'lb' | 'funparams' | 'coordinates'> &
  Partial<Pick<GuideRow, 'id' | 'name' | 'group' | 'type' | 'end'>>

/** A step on its way to whoever shows it, and back to `GuideMgr` when the player has done it. */
export interface GuideStep {
  data: StepRow
  node: GuideTarget
  /** Where the target is to be dragged to. */
  node2?: Node
  /** The fight stands still meanwhile. */
  pause?: boolean
  /** It belongs to a fight. */
  fightguide?: boolean
  /** It points at the button of the first fight of all. */
  preface?: boolean
  spguide?: boolean
}

/** A step at the skill cards: 1 points at them, 2 waits for a tap on them. */
export interface FightStep extends GuideStep {
  fun: 1 | 2
  lb: string
  /** Milliseconds that the finger stays. */
  time?: number
}

/** A hint in the first fight of all. */
export interface PrefaceHint {
  lb: string
  node: GuideTarget
  node2?: GuideTarget
  node3?: GuideTarget
  /** The node is the effect that waits for a tap. */
  effect?: boolean
}

declare module '../../engine/marks.ts' {
  interface Marks {
    /** Of a copy: what it stands for. */
    res?: GuideTarget
    /** Of a touch that the guidance sends on: whom the player meant. */
    guideres?: GuideTarget
    /** The record that a cell shows. */
    base?: object
    /** The id behind a reward box. */
    lastId?: Num
    /** Path of the picture, or of the figure, that a feature put on a node; copies load it again. */
    Image?: string
    Spine?: string
    /** The hero whom the figure shows. */
    heroid?: Num
  }
}

declare module '#types' {
  interface Events {
    /** Without a step, the one on show ends. */
    FORCE_GUIDE: [step?: GuideStep]
    FIGHT_GUIDE: [step?: FightStep]
    /** One more node that the player may tap in this step. */
    ADDGUIDETARGET: [target: { node: GuideTarget }]
    FORCE_GUIDE_CLOSE: []
    UNFORCE_GUIDE: [step: GuideStep]
    RECTGUIDE: [step: GuideStep]
    SPSKILLGUIDE: [step: GuideStep]
    PREFACEGUIDE: [hint: PrefaceHint]
    PREFACEGUIDEEND: []

    /** The fight that is on stands still, and goes on. */
    GAMEPAUSE: []
    GAMERESUME: []
    /** The hero takes the place of another one, or a free one; `done` hears that it is so. */
    SETMAINHEROS: [hero: Num, old: Num | undefined, done: () => void]
    /** Takes the skill in whose list entry this node is. */
    OCCUPATIONSKILLFITOUTTIPGUIDE: [guided: Node]
    /** The windows draw their rewards anew. */
    CHAOSUPDATEREWARD: []
    ACTIVITYBOSSREWARD: []
  }
  interface Messages {
    /** The player skips a group of the tutorial. */
    10401: { ask: { num: number }; answer: object }
  }
}
