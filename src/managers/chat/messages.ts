import type { ById, GuildSelfRecord, LoopNotice } from '#model/LoginSnapshot.ts'
import type { FinishedOrder } from '#model/orders.ts'
import type { ChatRecord } from './format.ts'

/** A line that all on the game server or in the guild read. */
export interface ChatLineRecord extends ChatRecord, Sender {
  /** The sender's role, 0 for the server. */
  uId: number
}

/** How the sender of a line is shown. A private line gets this when it is first drawn. */
export interface Sender {
  name?: string
  /** Picture, level, frame and titles of the sender. */
  head?: number
  lv?: number
  userHeadsFrame?: number
  userHeadsFrameExt?: string
  userTitle?: number
  tianDaoId?: number
}

/** A line between two players. */
export interface PrivateLineRecord extends ChatRecord, Sender {
  /** 0 where the server speaks. */
  uId?: number
  /** The other one of the two, whoever wrote it. */
  fId: number
  sendUId: number
  /** In milliseconds. */
  sendTime: number
}

/** Somebody with whom the player has private talks. */
export interface ChatContactRecord {
  uId: number
  name: string
  userPic: number
  userLv: number
  /** His frame comes under either of these names. */
  userHeadsFrame?: number
  userPicFrame?: number
  /** When the latest line between the two was sent, in milliseconds. */
  lastSendTime: number
}

declare module '#types' {
  interface Messages {
    /** A sign of life every 20 s. */
    10003: { ask: object; answer: object }
    12701: { ask: object; answer: { chatWorldList: ChatLineRecord[] | null } }
    12702: { ask: { content: string }; answer: object }
    12703: { ask: object; answer: { chatGuildList: ChatLineRecord[] | null } }
    12704: { ask: { content: string }; answer: object }
    12705: { ask: { fId: number; content: string }; answer: object }
    /** What waits to be read: by the other player's id, the lines by their number. */
    12706: {
      ask: object
      answer: { fList: ChatContactRecord[] | null; contentMap: ById<ById<PrivateLineRecord>> | null }
    }
    /** The lines of this player were read. */
    12707: { ask: { fId: number }; answer: object }
  }

  interface Pushes {
    12702: { chatWorld: ChatLineRecord }
    12704: { chatGuild: ChatLineRecord }
    12705: { chatPrivateContent: PrivateLineRecord; chatUserInfo?: ChatContactRecord }
    /** This player has read what was sent to him. */
    12707: { fId: number }
    /** A payment is complete. */
    100001: FinishedOrder
    /** The player is in a guild now. */
    100003: { slefMember: GuildSelfRecord; lv: number }
    /** A notice that rolls by has come, has changed, is taken back. */
    100005: { loopNotice: LoopNotice }
    100006: { loopNotice: LoopNotice }
    100007: { loopNotice: LoopNotice }
    /** Points and head title of the sages; 0 leaves the title as it is. */
    100008: { pointNum: number; headsTitle: number }
  }
}
