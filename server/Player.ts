import type { ById, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import type { ShareResult } from './items.ts'
import type { Turn } from './Turn.ts'
import type { Notes, Replies, World } from './types.ts'

/** Everything that is kept of one role. */
export interface PlayerRecord {
  uId: number
  sId: number
  /** The account that it belongs to. */
  openId: string
  replies: Replies
  notes: Notes
}

/** A role's heroes, items, teams and so on. */
export const infoOf = (record: Readonly<PlayerRecord>): LoginAdditionInfo => record.replies[10001].loginAdditionInfo

/** Says how many of some items the player has. Maps that say what he has gained are plain objects. */
export class ItemCounts {
  [item: string]: number
}

/** A role as one request sees and changes it. */
export class Player {
  readonly record: PlayerRecord
  readonly turn: Turn
  /** The counts, as they are now, of the items that this request has paid or granted: a reply's `itemNumMap`. */
  readonly itemNumMap: ById<number> = new ItemCounts()
  /** The heroes, treasures and souls that this request has granted: a reply's `shareResult`. */
  readonly shareResult: ShareResult = {}

  constructor(record: PlayerRecord, turn: Turn) {
    this.record = record
    this.turn = turn
  }

  get uId(): number {
    return this.record.uId
  }

  get sId(): number {
    return this.record.sId
  }

  get replies(): Replies {
    return this.record.replies
  }

  get notes(): Notes {
    return this.record.notes
  }

  get info(): LoginAdditionInfo {
    return infoOf(this.record)
  }

  /** The server's clock in milliseconds. */
  get now(): number {
    return this.turn.now
  }

  /** What his game server shares, to be read only: it is frozen. */
  get world(): Readonly<World> {
    return this.turn.world(this.sId)
  }

  /** One member of it, to be changed. */
  editWorld<K extends keyof World>(name: K): World[K] {
    return this.turn.editWorld(this.sId, name)
  }

  /** An id that none of his records has had. */
  nextId(): number {
    this.notes.lastId = (this.notes.lastId ?? 0) + 1
    return this.notes.lastId
  }
}
