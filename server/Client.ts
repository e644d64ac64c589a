import type { Order, Reply } from '#koru/net/protocol.ts'
import { dataChange, mergePatches } from './changes.ts'
import { ItemCounts, infoOf, type PlayerRecord } from './Player.ts'
import type { Session } from './types.ts'

/** The client repeats a request ten times, and by hand whenever the player likes: far fewer come in between. */
const MAX_REMEMBERED = 300

/** The number of what was written last. It begins with the time, and so rises over a restart. */
let lastWritten = Date.now()

interface Exchange {
  replies: readonly Reply[]
  written: number
  /** What the client may know of its role, whether it has heard the replies or not. */
  versions: readonly PlayerRecord[]
}

/** A session in use: what its client knows of its role, so that every answer can bring along what has changed since. */
export class Client {
  readonly session: Session
  /** The role as it was last sent; more than one version while it is unsure which has arrived. */
  #known: PlayerRecord[]
  /** The last requests by their numbers. */
  #answered: Map<number, Exchange>

  /** `earlier` is whose session this login has ended: it may have been the same page's. */
  constructor(session: Session, role: PlayerRecord | undefined, earlier?: Client) {
    this.session = session
    this.#answered = earlier ? earlier.#answered : new Map()
    this.#known = role ? [role] : []
  }

  /**
   * Has a request carried out, unless it repeats one that was answered before: that gets the same replies, with the counts
   * of now. `onLost` is to be called if the replies don't get out.
   */
  answer(number: number | undefined, carryOut: () => readonly Reply[], roleNow: () => PlayerRecord | undefined) {
    const earlier = number === undefined ? undefined : this.#answered.get(number)
    const replies = earlier?.replies ?? carryOut()
    const role = roleNow()
    // only now: the pushes that the request made were written before its replies
    const written = ++lastWritten
    const versions = role ? [...this.#known, role] : this.#known
    const exchange = earlier ?? this.#remember(number, { replies, written, versions })
    const onLost = () => this.#doubt(exchange.versions)
    if (!earlier) return { replies: this.#write(replies, role, { written }, true), onLost }
    onLost()
    const current = role ? replies.map(reply => withCounts(reply, role)) : replies
    return { replies: this.#write(current, role, { written, firstWritten: earlier.written }, false), onLost }
  }

  /** A reply or push as it goes through the push channel. */
  frame(reply: Reply, role: PlayerRecord | undefined): Reply | undefined {
    return this.#write([reply], role, { written: ++lastWritten }, false)[0]
  }

  #remember(number: number | undefined, exchange: Exchange): Exchange {
    if (number === undefined) return exchange
    this.#answered.set(number, exchange)
    const [oldest = 0] = this.#answered.keys()
    if (this.#answered.size > MAX_REMEMBERED) this.#answered.delete(oldest)
    return exchange
  }

  /**
   * The first good reply takes along what has changed. Unless it counts as heard, the next one brings the same once more:
   * a push is never asked for again if it gets lost, and the reply to a repeat may get lost as the first one did, and tells
   * of things as they were.
   */
  #write(replies: readonly Reply[], role: PlayerRecord | undefined, order: Order, isHeard: boolean): readonly Reply[] {
    return this.#withChanges(replies, role, isHeard).map(reply => ({ ...reply, ...order }))
  }

  #withChanges(replies: readonly Reply[], role: PlayerRecord | undefined, isHeard: boolean): readonly Reply[] {
    const good = replies.find(({ data }) => data.ret === 0)
    if (!good || !role) return replies
    const olds = this.#known.filter(old => old !== role).map(old => old.replies)
    if (isHeard) this.#known = [role]
    else this.#doubt([role])
    const change = dataChange(olds, role.replies)
    if (!change) return replies
    const data = { ...good.data, dataChange: mergePatches(change, good.data.dataChange) }
    return replies.map(reply => (reply === good ? { ...reply, data } : reply))
  }

  #doubt(versions: readonly PlayerRecord[]): void {
    this.#known = [...new Set([...this.#known, ...versions])]
  }
}

function withCounts(reply: Reply, role: PlayerRecord): Reply {
  const { data } = reply
  if (!('itemNumMap' in data && data.itemNumMap instanceof ItemCounts)) return reply
  const counts = infoOf(role).itemNumMap
  const itemNumMap = Object.fromEntries(Object.keys(data.itemNumMap).map(id => [id, counts[id] ?? 0]))
  const current = { ...data, itemNumMap }
  return { ...reply, data: current }
}
