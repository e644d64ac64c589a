import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'

/** What the ascent's screen is opened with: after a challenge its outcome, after a quit the order to stop. */
export interface AscentPayload {
  isWin?: boolean
  reward?: ById<number> | null
  hideAuto?: boolean
}

declare module '#types' {
  interface Events {
    KUNLUNSKILLTIP: [skill: Row<'SkillDB'>]
    /** A question of the ascent; `tag` is where the device keeps until when it isn't asked any more. */
    KUNLUNTIP: [question: { txt?: string; timeLab?: string; tag?: string; timeTip?: number; cb?: () => void }]
    KUNLUNTRANSITION: [done: () => void]
    /** The player begins his stage anew. */
    KUNLUNRESET: []
    /** The ascent is back from the background, between two duels. */
    KUNLUNFOREGROUND: []
  }
}
