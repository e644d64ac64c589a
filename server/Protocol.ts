import { encrypts } from '#koru/net/EncryptsEnums.ts'
import { type Received, type Reply, readFrame, readQuery, replyId } from '#koru/net/protocol.ts'
import { dataChange } from './changes.ts'
import { features } from './features.ts'
import { tableOf } from './handlers.ts'
import { enterGame } from './login.ts'
import type { Player, PlayerRecord } from './Player.ts'
import { Refusal, Ret } from './refusal.ts'
import type { Session, State } from './State.ts'
import { sessionId } from './sessions.ts'
import { type Push, Turn } from './Turn.ts'

const LOGIN = 10001
const HEARTBEAT = 10003
/** Asked at the game server that refused the login for want of it. */
const REAL_NAME = 13410
/** How many lost answers are kept for a client. */
const UNHEARD = 8

/** A session in use. */
export interface Client {
  session: Session
  /** The role as the client knows it: every answer brings along what has changed since. */
  known: PlayerRecord | undefined
  /** Answers that did not arrive, by their question: who asks again gets them, and nothing happens twice. */
  unheard: Map<string, readonly Reply[]>
}

interface Origin {
  client: Client | undefined
  /** The address by which the server was reached. */
  host: string
  /** Sent to the gateway, not to a game server. */
  isGate: boolean
  /** Messages that have to be encrypted may come plain. */
  mayBePlain: boolean
}

/** All messages on their way in and out: who asks, who answers, and what his client doesn't know yet. */
export class Protocol {
  #state: State
  #decipher: (text: string) => string
  #push: (push: Push) => void
  #clients = new Map<string, Client>()
  #messages = tableOf<Player>(features.map(feature => feature.messages ?? {}))
  #gateway = tableOf(features.map(feature => feature.gateway ?? {}))
  #unknown = new Set<number>()

  constructor(state: State, decipher: (text: string) => string, push: (push: Push) => void) {
    this.#state = state
    this.#decipher = decipher
    this.#push = push
  }

  /** The client with this session key, if the session still holds. */
  client(key: string): Client | undefined {
    const id = sessionId(key)
    const session = this.#state.shared.sessions[id]
    if (!session) {
      this.#clients.delete(id)
      return undefined
    }
    const client = this.#clients.get(id) ?? { session, known: this.#roleOf(session), unheard: new Map() }
    this.#clients.set(id, client)
    return client
  }

  #roleOf({ openId, uId }: Session): PlayerRecord | undefined {
    const role = uId === undefined ? undefined : this.#state.players.get(uId)
    return role?.openId === openId ? role : undefined
  }

  /**
   * Answers a query, or a form if `isForm`. Throws on what is no request. `sent` wants to hear whether the answer went
   * out.
   */
  answer(query: string, isForm: boolean, isGate: boolean, host: string) {
    const { session, asks, merged, encrypted } = readQuery(query, this.#decipher)
    const client = this.client(session)
    // Single forms are sent plain.
    const origin = { client, host, isGate, mayBePlain: encrypted || (isForm && !merged) }
    const replies = client?.unheard.get(query) ?? asks.map(ask => this.#reply(ask, origin))
    client?.unheard.delete(query)
    const { current, known } = this.#bringUpToDate(client, replies)
    return {
      text: JSON.stringify(merged ? { resultList: current } : current[0]),
      sent(arrived: boolean): void {
        if (!client) return
        if (arrived) client.known = known
        else client.unheard.set(query, replies)
        const [oldest = ''] = client.unheard.keys()
        if (client.unheard.size > UNHEARD) client.unheard.delete(oldest)
      },
    }
  }

  /**
   * Answers a frame of the push channel, if there is anything to say. Throws on what is no frame; `enter` hears first
   * whose it is.
   */
  hear(text: string, enter: (session: string) => void): string | undefined {
    const { session, asks } = readFrame(text)
    const client = this.client(session)
    if (client?.session.uId === undefined) throw new Error('No session')
    enter(session)
    const [ask] = asks
    if (!ask || ask.id === HEARTBEAT) return undefined
    const reply = this.#reply(ask, { client, host: '', isGate: false, mayBePlain: true })
    const isSilent = reply.data.ret === 0 && Object.keys(reply.data).length === 1
    return isSilent ? undefined : this.frame(client, reply)
  }

  /** A reply or push as it goes through the push channel. */
  frame(client: Client, reply: Reply): string {
    const { current, known } = this.#bringUpToDate(client, [reply])
    client.known = known
    return JSON.stringify(current[0])
  }

  /** The first good reply takes along what has changed for the client. */
  #bringUpToDate(client: Client | undefined, replies: readonly Reply[]) {
    const old = client?.known
    const now = client && this.#roleOf(client.session)
    const good = replies.find(({ data }) => data.ret === 0)
    if (!good || !old || !now || old === now) return { current: replies, known: old }
    const change = dataChange(old.replies, now.replies)
    const current = replies.map(one => (one === good ? { ...one, data: { ...one.data, dataChange: change } } : one))
    return { current, known: now }
  }

  #reply({ id, data }: Received['asks'][number], origin: Origin): Reply {
    const msgHead = { id: replyId(id) }
    const turn = new Turn(this.#state)
    try {
      const answer = this.#handle(id, data, origin, turn)
      turn.commit()
      for (const push of turn.pushes) this.#push(push)
      return { msgHead, data: { ...answer, ret: 0 } }
    } catch (error) {
      if (error instanceof Refusal) return { msgHead, data: { ret: error.ret, message: error.message } }
      console.error(`Message ${id} failed:`, error)
      return { msgHead, data: { ret: Ret.REFUSED, message: '服务器出错了，请稍后再试' } }
    }
  }

  #handle(id: number, ask: Record<string, unknown>, origin: Origin, turn: Turn): object | undefined {
    const { client, isGate, host } = origin
    const visitor = { openId: client?.session.openId, host }
    if (id === LOGIN && ask.sId !== undefined) return enterGame(visitor, ask, turn, features)

    // A test login goes on at the gateway's address, where some ids have two meanings.
    const role = client && id !== LOGIN ? this.#roleOf(client.session) : undefined
    const player = role && turn.player(role.uId)
    const message = this.#messages.get(id)
    if (player && message) {
      if (encrypts[id] && !origin.mayBePlain) throw new Refusal(`消息${id}必须加密`)
      return message(player, ask, turn)
    }
    const gateway = this.#gateway.get(id)
    if (gateway && (isGate || id === REAL_NAME)) return gateway(visitor, ask, turn)
    if (!isGate && !player) throw new Refusal('登录已失效', Ret.NO_SESSION)
    if (!this.#unknown.has(id)) console.warn(`Nobody answers message ${id}: it succeeds without data`)
    this.#unknown.add(id)
    return undefined
  }
}
