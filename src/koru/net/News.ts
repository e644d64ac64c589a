import { nextMoment } from './moments.ts'
import type { DataChange, Order, Reply } from './protocol.ts'

/** Finds the operators that can't be applied twice: all but these two. */
const UNREPEATABLE = /"@(?!(?:set|del)":)[^"]*":/
/** Far more than arrive while a request is under way. */
const MAX_KEPT = 200

interface Heard {
  /** The higher, the later. */
  written: number
  arrived: number
  /** Something was done, and not only read. */
  isNews: boolean
  patches: readonly DataChange[]
}

/**
 * What the client has heard last. Replies and pushes don't arrive in the order in which the server has written them, and
 * one that comes late must bring no old state back. The server numbers what it writes; where it doesn't, the moment of
 * sending takes the number's place, as `nextMoment` counts.
 */
export class News {
  /** In the order in which it was written. */
  #heard: readonly Heard[] = []

  /**
   * Notes what has just arrived. `asked` is when that was asked first, `sent` when last; a push has neither. Answers whether
   * it tells less than the client knows, and the patches that have to follow it, since they are newer than what it tells.
   */
  hear(replies: readonly Reply[], isNews: boolean, { asked, sent }: { asked?: number; sent?: number } = {}) {
    const arrived = nextMoment()
    // those of a merged request have the same numbers
    const order: Order | undefined = replies[0]
    const place = order?.written ?? sent
    const written = place ?? arrived
    const firstWritten = order?.firstWritten ?? written
    // A push without a number may be older than a reply still on its way: the same is asked anew, but the reply's patch stays.
    const patches = place === undefined ? [] : replies.flatMap(patchOf)
    const current = { written, arrived, isNews, patches }
    // What had arrived before this was sent was written before it: with a higher number, the server has begun to count anew.
    const stillCounts = this.#heard.filter(one => one.written < written || one.arrived > (sent ?? 0))
    this.#heard = [...stillCounts, current].sort((one, other) => one.written - other.written).slice(-MAX_KEPT)

    // The reply to a repeat tells what was true at first, but no less than was known when that was asked.
    const newer = this.#heard.filter(one => one.written > firstWritten && one.arrived > (asked ?? 0))
    return {
      isOutdated: newer.some(one => one.isNews && one !== current),
      newerPatches: newer.flatMap(({ patches }) => patches.filter(isRepeatable)),
    }
  }

  /** For the return to the login screen: another server has numbers of its own. */
  clear(): void {
    this.#heard = []
  }
}

const patchOf = ({ data }: Reply) => (data.ret === 0 && data.dataChange ? [data.dataChange] : [])
const isRepeatable = (patch: DataChange) => !UNREPEATABLE.test(JSON.stringify(patch))
