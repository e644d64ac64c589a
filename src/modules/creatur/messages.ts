import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** How another player appears in a list. */
export interface PlayerFace {
  uId: number
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame?: number
  userHeadsFrameExt?: string
  tianDaoId?: number
}

export interface CreatureReward {
  rewardItemMap?: ById<number> | null
  shareResult?: GainResult
}

export const ReleaseWarning = { IN_TEAM: 1, MYTHIC: 2 } as const

declare module '#types' {
  interface Messages {
    /** The creatures that wander on the mountain. */
    13469: { ask: object; answer: { creaturList?: { creaturNo: number }[] | null } }
    /** Feeds the shared level, or breaks through where it waits for that. */
    13460: { ask: object; answer: object }
    /** A star for a kind. The positions that no creature fills are paid with cores. */
    13458: { ask: { creaturNo: number; costIdList: number[] }; answer: object }
    /** Releases creatures. */
    13461: { ask: { creaturIdList: number[] }; answer: CreatureReward }
  }
  interface Events {
    /** The popup of a new creature has closed. */
    NEWCREATURGET: []
    /** Another card of the creature list was selected. */
    TRAINHOUSEITEMHANDLE: []
    CREATURBREAKHANDLE: [confirmed: true]
    /** These two carry the kind's current star, the third its star before the star-up. */
    CREATURSTARUPSELECT: [star: Row<'CreaturStarupDB'>]
    CREATURSTARUPPREVIEW: [star: Row<'CreaturStarupDB'>]
    CREATURSTARUPTIP: [star: Row<'CreaturStarupDB'>]
    /** The materials of a star-up were changed, and confirmed. */
    CREATURSTARUPSELECTCONFIRM: []
    CREATURSTARUPSELECTCOMPLETE: []
    CREATURRELEASETIP: [warning: { state: number; cb?: () => void }]
    /** The choice of the batch release has changed. */
    CREATURRELEASEITEMHANDLE: []
    /** Has the creature list release those that are chosen. */
    CREATURRELEASERQST: [done?: () => void]
    CREATURRELEASESUCESS: []
  }
}
