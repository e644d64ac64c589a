import { encrypts } from '#koru/net/EncryptsEnums.ts'
import { type Received, type Reply, readFrame, readQuery, replyId } from '#koru/net/protocol.ts'
import { Ret } from '#koru/net/Ret.ts'
import { isRecord } from '#utils/record.ts'
import { Client } from './Client.ts'
import { countLoginDay } from './calendar.ts'
import { enterGame } from './features/login.ts'
import { routesOf } from './handlers.ts'
import type { Player, PlayerRecord } from './Player.ts'
import { Refusal } from './refusal.ts'
import type { State } from './State.ts'
import { sessionId } from './sessions.ts'
import { type Push, Turn } from './Turn.ts'
import type { Session } from './types.ts'

const LOGIN = 10001
const HEARTBEAT = 10003
/** Asked at the game server that refused the login for want of it. */
const REAL_NAME = 13410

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
  #routes: ReturnType<typeof routesOf>

  constructor(state: State, decipher: (text: string) => string, push: (push: Push) => void) {
    this.#state = state
    this.#decipher = decipher
    this.#push = push
    this.#routes = routesOf(state.features)
    this.#followSessions()
  }

  /** The client with this session key, if the session still holds. */
  client(key: string): Client | undefined {
    return this.#clients.get(sessionId(key))
  }

  /** A client knows its role as it was when the session began, even where others change it before its first request. */
  #followSessions(): void {
    const { sessions } = this.#state.shared
    const ended = [...this.#clients].filter(([id]) => !sessions[id])
    for (const [id] of ended) this.#clients.delete(id)
    for (const [id, session] of Object.entries(sessions)) {
      if (this.#clients.has(id)) continue
      const [, earlier] = ended.find(([, one]) => one.session.uId === session.uId) ?? []
      this.#clients.set(id, new Client(session, this.#roleOf(session), earlier))
    }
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
    const { session, number, asks, merged, encrypted } = readQuery(query, this.#decipher)
    const client = this.client(session)
    // Single forms are sent plain.
    const origin = { client, host, isGate, mayBePlain: encrypted || (isForm && !merged) }
    const carryOut = () => asks.map(ask => this.#reply(ask, origin))
    const answer = client?.answer(number, carryOut, () => this.#roleOf(client.session))
    const replies = answer?.replies ?? carryOut()
    return {
      text: JSON.stringify(merged ? { resultList: replies } : replies[0]),
      sent(arrived: boolean): void {
        if (!arrived) answer?.onLost()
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
    this.#state.lastHeard.set(client.session.uId, Date.now())
    const [ask] = asks
    if (!ask || ask.id === HEARTBEAT) return undefined
    const reply = this.#reply(ask, { client, host: '', isGate: false, mayBePlain: true })
    const isSilent = reply.data.ret === 0 && Object.keys(reply.data).length === 1
    return isSilent ? undefined : this.frame(client, reply)
  }

  /** A reply or push as it goes through the push channel. */
  frame(client: Client, reply: Reply): string {
    return JSON.stringify(client.frame(reply, this.#roleOf(client.session)))
  }

  /** Does something to a player outside any request, as tests do. His client hears of it with its next reply. */
  change<T>(uId: number, act: (player: Player) => T): T {
    return this.#transact(turn => {
      const player = turn.player(uId)
      if (!player) throw new Error(`There is no player ${uId}`)
      return act(player)
    })
  }

  #transact<T>(act: (turn: Turn) => T): T {
    const turn = new Turn(this.#state)
    const result = act(turn)
    turn.commit(result)
    this.#followSessions()
    for (const push of turn.pushes) this.#push(push)
    return result
  }

  #reply({ id, data }: Received['asks'][number], origin: Origin): Reply {
    const msgHead = { id: replyId(id) }
    try {
      const answer = this.#transact(turn => this.#handle(id, data, origin, turn))
      return { msgHead, data: { ...(isRecord(answer) && answer), ret: 0 } }
    } catch (error) {
      if (error instanceof Refusal) return { msgHead, data: { ret: error.ret, message: error.message } }
      console.error(`Message ${id} failed:`, error)
      return { msgHead, data: { ret: Ret.REFUSED, message: '服务器出错了，请稍后再试' } }
    }
  }

  #handle(id: number, ask: Record<string, unknown>, origin: Origin, turn: Turn): unknown {
    const { client, isGate, host } = origin
    const visitor = { openId: client?.session.openId, host }
    if (id === LOGIN && ask.sId !== undefined) return enterGame(visitor, ask, turn)

    // A test login goes on at the gateway's address, where some ids have two meanings.
    const role = client && id !== LOGIN ? this.#roleOf(client.session) : undefined
    const message = this.#routes.messages.get(id)
    const player = role && message && turn.player(role.uId)
    if (player) {
      if (encrypts[id] && !origin.mayBePlain) throw new Refusal(`消息${id}必须加密`)
      this.#state.lastHeard.set(player.uId, Date.now())
      countLoginDay(player)
      return message(player, ask, turn)
    }
    const gateway = this.#routes.gateway.get(id)
    if (gateway && (isGate || id === REAL_NAME)) return gateway(visitor, ask, turn)
    if (!isGate && !role) throw new Refusal('登录已失效', Ret.NO_SESSION)
    console.warn(`No feature answers message ${id}`)
    throw new Refusal(`服务器不支持消息${id}`)
  }
}
