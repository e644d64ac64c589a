import type { LoginAdditionInfo, LoginSnapshot } from '#model/LoginSnapshot.ts'

/** Everything that is kept of one role. */
export interface PlayerRecord {
  uId: number
  sId: number
  /** The account that it belongs to. */
  openId: string
  replies: Replies
  notes: Notes
}

/**
 * What the client keeps too, by the id of the message that first brought it: a change in it reaches the client as a
 * patch. Features add theirs by declaration merging.
 */
export interface Replies {
  10001: LoginSnapshot
}

/** What only the server knows. Features add their own by declaration merging, all optional. */
export interface Notes {
  /** In milliseconds. */
  lastLogin?: number
}

/** A role as the handlers see and change it. */
export class Player {
  readonly record: PlayerRecord

  constructor(record: PlayerRecord) {
    this.record = record
  }

  get uId(): number {
    return this.record.uId
  }

  get replies(): Replies {
    return this.record.replies
  }

  get notes(): Notes {
    return this.record.notes
  }

  /** The player's heroes, items, teams and so on. */
  get info(): LoginAdditionInfo {
    return this.record.replies[10001].loginAdditionInfo
  }
}
