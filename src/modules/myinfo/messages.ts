import type { ById } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface Events {
    HEADTITLECHANGE: []
    HEADMODELCHANGE: []
    CLOSEMYINFOCHANGE: []
    /** A cell of the ornament window has become the selected one. */
    HEARDITEMHANDLE: []
    HEARDFRAMEITEMHANDLE: []
    HEARDTITLEITEMHANDLE: []
    HEARDMODELITEMHANDLE: []
  }
  interface Messages {
    /** The player's avatars, frames, titles and models. */
    11403: { ask: object; answer: { headsMap?: OwnedOrnaments | null } }
    11407: { ask: object; answer: { headsFrameMap?: OwnedOrnaments | null } }
    11420: { ask: object; answer: { headsTitleMap?: OwnedOrnaments | null } }
    11430: { ask: object; answer: { headsModelMap?: OwnedOrnaments | null } }
    /** He wears one of them. */
    11404: { ask: { headsId: number }; answer: object }
    11408: { ask: { frameId: number }; answer: object }
    11421: { ask: { titleId: number }; answer: object }
    11431: { ask: { modelId: number }; answer: object }
    /** He has looked at a new one. */
    11410: { ask: { headId: number }; answer: object }
    11409: { ask: { frameId: number }; answer: object }
    11422: { ask: { titleId: number }; answer: object }
    11432: { ask: { modelId: number }; answer: object }
    /** The tabs that he has looked at. */
    11411: { ask: Partial<Record<OrnamentTag, 1>>; answer: object }
    /** The month's reward for a verified phone number. */
    11433: { ask: object; answer: object }
    /** A report of a problem. */
    11406: { ask: { content: string }; answer: object }
  }
}

export type OrnamentTag = 'headTag' | 'frameTag' | 'titleTag' | 'modelTag'

export interface OwnedOrnament {
  /** Above 0 until the player has looked at it. */
  newest: number
  /** When it expires, in milliseconds; absent or 0 for never. */
  endTime?: number
  /** A frame's serial number. */
  ext?: string
}

export type OwnedOrnaments = ById<OwnedOrnament>

/** The length of a report, without the white space around it. */
export const FEEDBACK_LENGTH = { min: 10, max: 1000 } as const
