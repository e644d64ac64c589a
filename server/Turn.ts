import { isDeepStrictEqual } from 'node:util'
import { replyId } from '#koru/net/protocol.ts'
import type { Pushes, PushId } from '#types'
import { Player, type PlayerRecord } from './Player.ts'
import type { Shared, State } from './State.ts'

/** A message that goes to players by the push channel. */
export interface Push {
  to: readonly number[] | 'all'
  id: number
  data: object
}

/** From here on an id is no message's but the server's own news, and travels as it is. */
const FIRST_NEWS = 100_001

/** One request's view of the state. What it changes counts once it is committed, all of it or nothing. */
export class Turn {
  readonly now = Date.now()
  readonly pushes: Push[] = []
  #state: State
  #players = new Map<number, Player>()
  #shared: Shared | undefined

  constructor(state: State) {
    this.#state = state
  }

  player(uId: number): Player | undefined {
    const record = this.#state.players.get(uId)
    if (record && !this.#players.has(uId)) this.#players.set(uId, new Player(structuredClone(record)))
    return this.#players.get(uId)
  }

  /** Every role there is, to be read only. */
  get everybody(): Iterable<Readonly<PlayerRecord>> {
    return this.#state.players.values()
  }

  create(record: PlayerRecord): Player {
    const player = new Player(record)
    this.#players.set(record.uId, player)
    return player
  }

  get shared(): Shared {
    this.#shared ??= structuredClone(this.#state.shared)
    return this.#shared
  }

  /** Sends a message by the push channel once the request has ended well. */
  push<K extends PushId>(to: Push['to'], id: K, data: Pushes[K]): void {
    this.pushes.push({ to, id: id < FIRST_NEWS ? replyId(id) : id, data })
  }

  commit(): void {
    for (const { record } of this.#players.values()) {
      const old = this.#state.players.get(record.uId)
      if (old) keepCounts(old, record)
      if (!isDeepStrictEqual(old, record)) this.#state.keep(record)
    }
    if (this.#shared && !isDeepStrictEqual(this.#shared, this.#state.shared)) this.#state.keepShared(this.#shared)
  }
}

/** Used-up items stay with a count of 0: the client hears of a change by the item's id. */
function keepCounts(old: PlayerRecord, now: PlayerRecord): void {
  const counts = now.replies[10001].loginAdditionInfo.itemNumMap
  for (const id of Object.keys(old.replies[10001].loginAdditionInfo.itemNumMap)) counts[id] ??= 0
}
