import type { LoginSnapshot } from '#model/LoginSnapshot.ts'

/**
 * What the server keeps. Each feature adds its own members by declaration merging, and gives their first values under
 * the same name in `defineFeature`: `declare module '#server/types.ts' { interface Notes { shop: { visits: number } } }`
 */

/** A player's data that the client keeps too, by the message that brings it: changes reach the client as patches. */
export interface Replies {
  10001: LoginSnapshot
}

/** A player's data that only the server keeps. */
export interface Notes {
  /** In milliseconds. */
  lastLogin?: number
  /** The id that the player's newest soul, ornament, mail or the like got. */
  lastId?: number
}

/** What the players of one game server share. A feature's members are objects or lists: see `Player.editWorld`. */
export interface World {
  sId: number
}

/** What all game servers and the gateway share. */
export interface Shared {
  /** The accounts in the order of their first login. */
  accounts: string[]
  /** By the hash of the session key: whoever reads the file can't use it to log in. */
  sessions: Record<string, Session>
  /** Milliseconds by which the server's clock was set ahead of the machine's. */
  clockOffset?: number
}

export interface Session {
  openId: string
  /** The role that is in the game with it; absent for a session of the gateway. */
  uId?: number
}

/** What the server remembers from the beginning of a fight to its end, by mode. */
export interface Fights extends Record<never, never> {}

/** What an order remembers until it is paid, by the kind of goods. */
export interface Sales extends Record<never, never> {}
