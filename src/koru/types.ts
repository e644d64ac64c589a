/**
 * The contracts between features. Each feature adds its own members by declaration merging:
 * `declare module '#types' { interface Events { UPDATECOIN: [id: number] } }`
 */

/** What the event bus carries: event name -> the values that are emitted with it. */
export interface Events {
  [windowMessage: `prefab/${string}SHOW` | `prefab/${string}HIDE` | `prefab/${string}SWAP`]: []
  [jump: `prefab/${string}JUMP`]: [page: number]
  [flush: `prefab/${string}FLUSH_DATA`]: []
}

/** What client and server say: message id -> what is asked and what a successful reply adds to `ret`. */
export interface Messages {
  /** Keep-alive of the main screen; its reply only carries patches. */
  13712: { ask: object; answer: object }
}

/** The same for the channel's gateway, where the ids have their own meaning. */
export interface GatewayMessages {
  /** "lowest|current" client version by channel. */
  10301: { ask: object; answer: { clientVersionMap: Record<string, string> } }
}

/**
 * What the server says by the push channel without being asked, or to others than who asked. Chat lines have the id of
 * the message that sent them, the server's own news have ids from 100001 on.
 */
export interface Pushes {
  /** The player is in no guild any more. */
  100002: object
}

export type EventName = keyof Events & string
export type MessageId = keyof Messages
export type PushId = keyof Pushes
export type Ask<K extends MessageId> = Messages[K]['ask']
export type Answer<K extends MessageId> = Messages[K]['answer']

/** A config value that comes as a number in some rows and as text in others. */
export type Num = number | string
