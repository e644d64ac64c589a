import type {
  ActiveGubaoRecord,
  ById,
  CreaturRecord,
  HeroRecord,
  TeamRecord,
  WeaponRecord,
} from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** A player as the lists of the friends' window have him. */
export interface PlayerBaseInfo {
  uId: number
  name: string
  userPic: number
  userLv: number
  userHeadsFrame: number
  userHeadsFrameExt?: string
  tianDaoId?: number
  fightValue: number

  // Friends only
  online?: boolean
  /** When he left, in seconds of the server's clock. */
  offlineTime?: number
  /** 0 while the player may give him a gift. */
  send?: number
  /** 1 while his gift waits to be collected. */
  receive?: number

  /** Of recommended and found players: an application to him is pending. */
  isApply?: boolean
}

/** By player id. The server may leave out a map that would be empty. */
export type Players = ById<PlayerBaseInfo> | null

export interface FriendsReply {
  friendBaseInfoMap?: Players
  /** Gifts that were collected today, and friends who were deleted. */
  recevieFlowerNum: number
  deleteNum: number
  /** Put in by the client, from the reply to 12411. */
  blackListBaseInfoMap?: Players
}

/** Another player, with one of his teams. */
export interface CardReply {
  uId: number
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame: number
  userHeadsFrameExt?: string
  headtitle?: number
  tianDaoId?: number
  fightingValue: number
  heroMap?: ById<Pick<HeroRecord, 'lv' | 'starLv'> & Partial<HeroRecord>> | null
  /** By hero: his attributes, and his artifact. */
  heroBaseAttrMap?: ById<ById<number>> | null
  weaponMap?: ById<WeaponRecord> | null
  occupationSkillMap?: ById<{ id: number; lv: number }> | null
  teamGubao?: ActiveGubaoRecord | null
  teamCreatur?: CreaturRecord | null
  creaturAttr?: ById<number> | null
  team?: (Partial<TeamRecord> & { uId: number }) | null
  sName: string
  guildName?: string | null
}

interface Collected {
  /** The counts as they are now. */
  itemNumMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    11401: { ask: { uId: number; teamType: number }; answer: CardReply }
    12401: { ask: object; answer: FriendsReply }
    /** Gives a gift to one friend; collects his gift; does both with all friends. */
    12402: { ask: { fId: number }; answer: object }
    12403: { ask: { fId: number }; answer: Collected & { dropItemMap: ById<number> } }
    12404: { ask: object; answer: Collected & { receiveItemMap?: ById<ById<number>> | null } }
    /** Deletes a friend. */
    12405: { ask: { fId: number }; answer: object }
    /** Another batch of recommended players; 12414 brings the first one. */
    12406: { ask: object; answer: { recommendBaseInfoMap?: Players } }
    12407: { ask: object; answer: { friendApplyBaseInfoMap?: Players } }
    /** Applies. `isFull` says that the other side has no room for more friends. */
    12408: { ask: { fIdList: number[] }; answer: { applySucceedList?: number[] | null; isFull?: boolean } }
    /** Accepts applications; refuses one. */
    12409: { ask: { fIdList: number[] }; answer: { agreeSucceedList?: number[] | null } }
    12410: { ask: { fId: number }; answer: object }
    /** The black list; puts a player on it; takes one off. */
    12411: { ask: object; answer: { blackListBaseInfoMap?: Players } }
    12412: { ask: { uId: number }; answer: object }
    12413: { ask: { uId: number }; answer: object }
    12414: { ask: object; answer: { recommendBaseInfoMap?: Players } }
    /** Searches by id or name. */
    12415: { ask: { searchUser: string }; answer: { searchBaseInfoMap?: Players } }
  }

  interface Events {
    /** From the rows to their pages: the gift button, and the buttons that apply, accept and refuse. */
    FRIENDRECEIVEORGIVE: [friend: PlayerBaseInfo]
    FRIENDAPPLY: [uId: number]
    friendAgree: [uIds: number[]]
    friendrefuse: [uId: number]
    /** A player is no friend any more; is on the black list now; is off it again. */
    FRIENDREMOVE: [player: { uId: number }]
    FRIENDPUSHBLACK: [player: { uId: number }]
    FRIENDHBLACKREMOVE: [player: { uId: number }]
    /** The badges of the friends' window may have changed. */
    FRIENDAPPLYRED: []
  }
}
