import type { LoginSnapshot } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface GatewayMessages {
    /** Login of the account. */
    10001: { ask: { loginType: string; code: string; loginExtInfo?: object }; answer: GatewayLoginReply }
    10101: { ask: object; answer: { serverMap: Record<string, ServerRecord> } }
    /** `platform` is the channel's code; the notice board in the game sends the server too. */
    10201: { ask: { platform: string; sId?: number }; answer: Notices }
  }
  interface Messages {
    /** Login of the account's role on one server. */
    10001: { ask: { loginType: string; code: string; sId: number; loginExtInfo?: object }; answer: LoginSnapshot }
  }
}

export interface GatewayLoginReply {
  gameSessionKey: string
  /** The server's clock, in milliseconds. */
  systemTime: number
  /** By which the game servers know the account. */
  openId: string
  uId: number
  loginAdditionInfo: {
    /** `realAuth` is 0 until the account passed the real-name check. */
    baseInfo: { realAuth: number; age: number }
    userServerMap: AccountRole[] | null
    /** 0 for none. */
    lastServerId: number
    roleNum: number
    serverOpenPlanTime: number
  }
}

export interface Notices {
  noticeMap: Record<string, { title: string; content: string }>
  /** The client version that is under store review, and the codes of the channels where it is, joined by "|". */
  auditVersion?: string
  channelAuditVersionLabel?: string
}

/** By server id as the gateway names them, or in the order of a publisher's list: read it by `Object.values`. */
export interface ServerList {
  serverMap: Record<string, ServerRecord> | ServerRecord[]
}

/** A role of the account, as the server list shows it. */
export interface AccountRole {
  sId: number
  rName: string
  rLv: number
}

export interface ServerRecord {
  id: number
  name: string
  /** Base address of its requests; the push channel's is derived from it. */
  url: string
  /** 1 to 7: 6 is full, 4 not open before `openTime`, 7 only for store review. */
  status: number | string
  roleNum: number
  /** "1" when the server is recommended. */
  recommend: string
  /** In seconds below 1e11, else in milliseconds. */
  openTime: number
  groupId: number | string
  subType: string
  subTypeSort: number
  orderIndex: number
  /** Kind of server in the publisher's list. */
  type?: string
  /** The account's roles by server id; the server list adds them. */
  mys?: Record<string, AccountRole>
}
