import type { Reply } from '#koru/net/protocol.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { dataChange, mergePatches } from './changes.ts'
import type { PlayerRecord } from './Player.ts'
import type { Session } from './types.ts'

/** An answer that was seen to get lost is kept this long for the client's repeat. */
const KEPT_ANSWER_MS = MINUTE_MS
/** So many answers in a row may get lost unnoticed: the client tries eleven times, within this time. */
const MAX_REPEATS = 11
const REPEAT_WINDOW_MS = 4 * MINUTE_MS
const MAX_REMEMBERED = 32

interface Exchange {
  query: string
  time: number
  /** What the client may have known before the answer. */
  before: readonly PlayerRecord[]
  /** The replies, where the server has seen that they did not get out. */
  unheard?: readonly Reply[]
}

/** A session in use: what its client knows of its role, so that every answer can bring along what has changed since. */
export class Client {
  readonly session: Session
  /** The role as it was last sent; more than one version while it is unsure which has arrived. */
  #known: PlayerRecord[]
  #recent: Exchange[] = []

  constructor(session: Session, role: PlayerRecord | undefined) {
    this.session = session
    this.#known = role ? [role] : []
  }

  /**
   * Looks whether a request repeats a recent one. Where that one's replies are known to be lost they are answered, and
   * nothing has to happen twice. Where they seemed to arrive, their changes are at least sent once more.
   */
  recall(query: string): readonly Reply[] | undefined {
    const now = Date.now()
    this.#recent = this.#recent.filter(({ time }) => now - time < REPEAT_WINDOW_MS).slice(-MAX_REMEMBERED)
    const equal = this.#recent.filter(exchange => exchange.query === query).slice(-MAX_REPEATS)
    this.#doubt(equal.flatMap(({ before }) => before.slice(0, 1)))
    const lost = equal.find(({ unheard, time }) => unheard && now - time < KEPT_ANSWER_MS)
    const replies = lost?.unheard
    if (lost) lost.unheard = undefined
    return replies
  }

  /** The replies as they go out: the first good one takes along what has changed. */
  withChanges(replies: readonly Reply[], role: PlayerRecord | undefined): readonly Reply[] {
    const good = replies.find(({ data }) => data.ret === 0)
    if (!good || !role) return replies
    const olds = this.#known.filter(old => old !== role).map(old => old.replies)
    this.#known = [role]
    const change = dataChange(olds, role.replies)
    if (!change) return replies
    const data = { ...good.data, dataChange: mergePatches(change, good.data.dataChange) }
    return replies.map(reply => (reply === good ? { ...reply, data } : reply))
  }

  /** Remembers a request that is about to be answered. Answers what to call if its replies don't get out. */
  remember(query: string, replies: readonly Reply[]): () => void {
    const exchange: Exchange = { query, time: Date.now(), before: this.#known }
    this.#recent.push(exchange)
    return () => {
      exchange.unheard = replies
      this.#doubt(exchange.before)
    }
  }

  #doubt(versions: readonly PlayerRecord[]): void {
    this.#known = [...new Set([...this.#known, ...versions])]
  }
}
