import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Where a task outside the game stands: to do, done, claimed. One that adds a contact goes from 0 to 2 at once. */
export const CommunityStatus = { OPEN: 0, CLAIMABLE: 1, DONE: 2 } as const

export interface CommunityTask {
  lxId: number
  status: number
  rewardMap: ById<number>
  /** Where it leads. */
  url: string
}

type StatusChange = Pick<CommunityTask, 'lxId' | 'status'>

declare module '#types' {
  interface Messages {
    15410: { ask: object; answer: { infos: CommunityTask[] } }
    /** The task's link was opened. */
    15411: { ask: { lxId: number }; answer: StatusChange }
    /** Claims its reward. */
    15412: { ask: { lxId: number }; answer: StatusChange & { shareResult?: GainResult } }
    /** Items gathered today, and the share of players who have less, in hundredths of a percent. */
    15413: { ask: object; answer: { itemMap: ById<number>; rewardPer: number } }
    /** Claims the reward for sharing the game, by `E_SHAREPLATFORM_GETREWARD_CODE`. */
    15414: { ask: { type: number }; answer: { rewardMap: ById<number>; shareResult?: GainResult } }
    /** Days of logins, and how many of them were claimed. */
    14077: { ask: object; answer: { registerDayNum: number; receiveDayNum: number } }
    /** Claims all days that wait. */
    14078: { ask: object; answer: { rewardMap: ById<number> } }
  }
  interface Events {
    /** A button of a community task was tapped. */
    CLICKLAXINACTYITEM: [{ btnName: string; activityLaxinTb: Row<'activityLaxinDB'>; rspd: CommunityTask }]
  }
}
