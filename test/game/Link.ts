import { type HttpRequest, platform, type Socket, type SocketHandlers } from '#engine'
import { decryptText, payloadKey } from '#koru/net/aes.ts'
import { type Reply, readFrame, readQuery, replyId } from '#koru/net/protocol.ts'
import { Ret } from '#koru/net/Ret.ts'
import { seeded } from '#server/chance.ts'
import type { Player } from '#server/Player.ts'
import { Protocol } from '#server/Protocol.ts'
import { State } from '#server/State.ts'
import type { Push } from '#server/Turn.ts'
import { settings } from '#src/settings.ts'
import type { Answer, MessageId } from '#types'
import { isPatchTaken } from '../patchIds.ts'
import { warnOfLostEmpties, withNulls } from './nulls.ts'

/** What happens to one request in place of its plain answer. */
type Fault =
  | { kind: 'drop' | 'lose' }
  | { kind: 'refuse'; ret: number; message: string }
  | { kind: 'amend'; members: object }
  | { kind: 'hold'; until: (deliver: () => void) => void }

const OK = 200
const NO_ANSWER = 0

const key = payloadKey(settings.payloadKey)
const decipher = (text: string) => decryptText(text, key)

/**
 * A local server of its own in this process, and the client's line to it. Everything travels as the text that the network
 * would carry, but without sockets, and only when `deliver` is called.
 */
export class Link {
  readonly state = new State()
  /** What the client has asked so far, by request or by the push channel. */
  readonly requests: { id: number; params: Record<string, unknown> }[] = []
  /** What the server has refused of its own accord, as "11302: 仙玉不足". */
  readonly refusals: string[] = []
  /** While it is, no request arrives. */
  isDown = false
  /** Requests that never arrive, while all others do. */
  readonly blocked = new Set<MessageId>()
  /** While it does, the server acts and believes that it was heard, but no reply arrives. */
  swallows = false
  /** Up to so many milliseconds a reply is on its way, drawn anew for each: a later question may be answered first. */
  maxReplyDelay = 0
  /** The same for requests: a later one may be carried out first. */
  maxRequestDelay = 0
  /** The share of requests, and again of replies and pushes, that gets lost. */
  lossRate = 0
  /** Whether it writes null for empty lists and maps, as some servers do. */
  writesNull = false
  #protocol = new Protocol(this.state, decipher, push => this.#push(push))
  #faults: { id: number; fault: Fault }[] = []
  #queue: (() => void)[] = []
  /** The replies that `keepReplies` keeps back. */
  #kept: (() => void)[] | undefined
  /** A seed of its own: whatever draws the game's luck finds it unchanged. */
  #random = seeded(7)
  #channel: { handlers: SocketHandlers; session?: string } | undefined

  constructor() {
    platform.http = { request: (request, done) => this.#request(request, done) }
    platform.connect = (_, handlers) => this.#connect(handlers)
  }

  /** The parameters of every request with this id so far. */
  asked(id: MessageId): Record<string, unknown>[] {
    return this.requests.filter(request => request.id === id).map(({ params }) => params)
  }

  /** The next such request is refused before its handler runs. */
  refuse(id: MessageId, ret: number = Ret.REFUSED, message = '服务器拒绝了请求'): void {
    this.#faults.push({ id, fault: { kind: 'refuse', ret, message } })
  }

  /** The next such request never arrives. The client repeats it by itself after three seconds. */
  drop(id: MessageId): void {
    this.#faults.push({ id, fault: { kind: 'drop' } })
  }

  /** The server does what the next such request asks, but its reply gets lost. */
  lose(id: MessageId): void {
    this.#faults.push({ id, fault: { kind: 'lose' } })
  }

  /** The next such reply has these members changed: for what the local server never says. */
  amend<K extends MessageId>(id: K, members: Partial<Answer<K>>): void {
    this.#faults.push({ id, fault: { kind: 'amend', members } })
  }

  /** The next such request is on its way until the returned function is called. */
  hold(id: MessageId): () => void {
    let held: (() => void) | undefined
    const until = (deliver: () => void) => {
      held = deliver
    }
    this.#faults.push({ id, fault: { kind: 'hold', until } })
    return () => {
      if (!held) throw new Error(`Message ${id} was not sent`)
      this.#queue.push(held)
    }
  }

  /** Changes a role as a handler would. */
  edit(uId: number, change: (player: Player) => void): void {
    this.#protocol.change(uId, player => void change(player))
  }

  /** Whatever is on its way now stays there until the returned function is called. */
  holdAll(): () => void {
    const held = this.#queue.splice(0)
    return () => void this.#queue.push(...held)
  }

  /**
   * From now on the server acts, but its replies stay on their way. `goOn` lets later replies through, `arrive` brings the
   * kept ones.
   */
  keepReplies() {
    const kept: (() => void)[] = []
    this.#kept = kept
    return {
      goOn: () => {
        if (this.#kept === kept) this.#kept = undefined
      },
      arrive: () => void this.#queue.push(...kept.splice(0)),
    }
  }

  get isBusy(): boolean {
    return this.#queue.length > 0
  }

  /** Carries what is on its way now; what that sets off waits for the next call. */
  deliver(): void {
    for (const carry of this.#queue.splice(0)) carry()
  }

  /** Forgets the faults that no request has met, and answers their ids. */
  takeUnusedFaults(): number[] {
    return this.#faults.splice(0).map(({ id }) => id)
  }

  #request({ method, url, body = '' }: HttpRequest, done: (status: number, text: string) => void) {
    const { host, pathname, search } = new URL(url)
    const query = method === 'POST' ? body : search.slice(1)
    const { asks, merged } = readQuery(query, decipher)
    const isGate = pathname.startsWith('/gate/')
    const ids = isGate ? [] : asks.map(({ id }) => id)
    if (!isGate) this.requests.push(...asks.map(({ id, data }) => ({ id, params: data })))
    const at = this.#faults.findIndex(({ id }) => ids.includes(id))
    const [{ id: faultId = 0, fault = undefined } = {}] = at < 0 ? [] : this.#faults.splice(at, 1)

    const isBlocked = [...this.blocked].some(id => ids.includes(id))

    const exchange = (): Reply[] | undefined => {
      if (this.isDown || isBlocked || fault?.kind === 'drop' || this.#isLost()) return undefined
      if (fault?.kind === 'refuse') {
        return ids.map(id => ({ msgHead: { id: replyId(id) }, data: { ret: fault.ret, message: fault.message } }))
      }
      const { text, sent } = this.#protocol.answer(query, method === 'POST', isGate, host)
      sent(this.swallows || fault?.kind !== 'lose')
      if (this.swallows || fault?.kind === 'lose' || this.#isLost()) return undefined
      let replies: Reply[] = merged ? JSON.parse(text).resultList : [JSON.parse(text)]
      for (const [index, reply] of replies.entries()) {
        this.#inspect(asks[index]?.id, reply)
        if (fault?.kind === 'amend' && ids[index] === faultId) Object.assign(reply.data, fault.members)
      }
      if (this.writesNull) replies = replies.map(withNulls)
      return replies
    }

    let aborted = false
    const carry = () => {
      const replies = exchange()
      const arrive = () => {
        if (aborted) return
        if (replies) done(OK, JSON.stringify(merged ? { resultList: replies } : replies[0]))
        else done(NO_ANSWER, '')
      }
      if (this.#kept) this.#kept.push(arrive)
      else if (this.maxReplyDelay) setTimeout(arrive, this.#random() * this.maxReplyDelay)
      else arrive()
    }
    if (fault?.kind === 'hold') fault.until(carry)
    else if (this.maxRequestDelay) setTimeout(() => this.#queue.push(carry), this.#random() * this.maxRequestDelay)
    else this.#queue.push(carry)
    return {
      abort() {
        aborted = true
      },
    }
  }

  #isLost(): boolean {
    return this.lossRate > 0 && this.#random() < this.lossRate
  }

  #inspect(id: number | undefined, reply: Reply): void {
    const { data } = reply
    warnOfLostEmpties(id, reply)
    if (data.ret !== 0) this.refusals.push(`${id}: ${data.message}`)
    for (const patched of Object.keys(data.dataChange ?? {})) {
      if (Number(patched) > 0 && !isPatchTaken(patched)) {
        console.warn(`The reply to ${id} patches ${patched}, which no model offers and no caller reads`)
      }
    }
  }

  #connect(handlers: SocketHandlers): Socket {
    const channel: { handlers: SocketHandlers; session?: string } = { handlers }
    const socket = {
      open: false,
      send: (frame: string) => {
        this.requests.push(...readFrame(frame).asks.map(({ id, data }) => ({ id, params: data })))
        this.#queue.push(() => {
          if (this.#channel !== channel) return
          const answer = this.#protocol.hear(frame, session => {
            channel.session = session
          })
          if (answer) this.#queue.push(() => handlers.message(answer))
        })
      },
      close: () => {
        socket.open = false
        if (this.#channel === channel) this.#channel = undefined
      },
    }
    this.#channel = channel
    this.#queue.push(() => {
      socket.open = this.#channel === channel
      if (socket.open) handlers.open()
    })
    return socket
  }

  #push({ to, id, data }: Push): void {
    const channel = this.#channel
    const client = channel?.session ? this.#protocol.client(channel.session) : undefined
    const uId = client?.session.uId
    if (!channel || !client || uId === undefined || (to !== 'all' && !to.includes(uId))) return
    const frame = this.#protocol.frame(client, { msgHead: { id }, data: { ...data, ret: 0 } })
    if (!this.isDown && !this.swallows && !this.#isLost()) this.#queue.push(() => channel.handlers.message(frame))
  }
}
