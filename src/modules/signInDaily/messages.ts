import type { ById } from '#model/LoginSnapshot.ts'

export interface SignInRecord {
  /** Days on which the player has signed in, in this round. */
  signNum: number
  /** Rows whose reward is claimed. */
  rewardList: number[]
}

declare module '#types' {
  interface Messages {
    14075: { ask: object; answer: SignInRecord }
    /** Claims the first day that is due. */
    14076: { ask: object; answer: { rewardMap: ById<number> } }
  }
  interface Events {
    SIGNINSUCCESS: []
  }
}
