import type { ReplyData } from '#koru/net/protocol.ts'
import { mergedQuery, readMergedReply } from '#koru/net/protocol.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { features } from '#server/features.ts'
import type { Feature } from '#server/handlers.ts'
import { infoOf, type Player, type PlayerRecord } from '#server/Player.ts'
import { Protocol } from '#server/Protocol.ts'
import { prepare } from '#server/prepare.ts'
import { Refusal } from '#server/refusal.ts'
import { State } from '#server/State.ts'
import type { Push } from '#server/Turn.ts'
import type { Answer, Ask, MessageId } from '#types'

/** The local server without a client or a connection, for tests of its rules. Every call answers at once. */
export class BareServer {
  readonly state: State
  readonly protocol: Protocol
  readonly pushes: Push[] = []
  #accounts = 0

  constructor(extra: readonly Feature[] = [], folder?: string) {
    this.state = new State(folder, [...features, ...extra])
    this.protocol = new Protocol(
      this.state,
      text => text,
      push => this.pushes.push(push),
    )
  }

  /** Sends anything at all, as the client would repeat it if it has a number. `sent` wants to hear whether the reply got out. */
  send(
    session: string,
    id: number,
    data: object,
    { isGate = false, number }: { isGate?: boolean; number?: number } = {},
  ) {
    const msgHead = { id: [id], gameSessionKey: session, number }
    const query = mergedQuery({ msgHead, data: [data] }, encodeURIComponent)
    const { text, sent } = this.protocol.answer(query, true, isGate, '')
    return { reply: readMergedReply(text).resultList[0]!.data, sent }
  }

  /** Logs an account in, a new one unless it is named, and prepares its player. */
  enter(setup: PlayerSetup = {}, code = `player${++this.#accounts}`, sId = 1): Role {
    const account = this.send('', 10001, { loginType: 'local', code }, { isGate: true }).reply
    const login = { loginType: 'local', code: `local_${code}`, sId }
    const { gameSessionKey = '', message } = this.send(account.gameSessionKey ?? '', 10001, login).reply
    if (!gameSessionKey) throw new Error(`The login is refused: ${message}`)
    const role = new Role(this, gameSessionKey)
    role.change(player => prepare(player, setup))
    return role
  }
}

/** A player who is logged in. */
export class Role {
  readonly server: BareServer
  readonly session: string
  readonly uId: number

  constructor(server: BareServer, session: string) {
    this.server = server
    this.session = session
    this.uId = server.protocol.client(session)?.session.uId ?? 0
  }

  /** As it is saved now; changes go through `change`. */
  get record(): Readonly<PlayerRecord> {
    return this.server.state.players.get(this.uId)!
  }

  get info(): Readonly<LoginAdditionInfo> {
    return infoOf(this.record)
  }

  /** Answers the reply, or throws the refusal: `expect(() => role.ask(11302, { id, num })).toThrow('仙玉不足')`. */
  ask<K extends MessageId>(id: K, data?: Ask<K>): Answer<K> & ReplyData {
    const { reply } = this.server.send(this.session, id, data ?? {})
    if (reply.ret !== 0) throw new Refusal(reply.message ?? '', reply.ret)
    return reply as Answer<K> & ReplyData
  }

  change<T>(act: (player: Player) => T): T {
    return this.server.protocol.change(this.uId, act)
  }

  /** Sets the server's clock ahead. */
  letTimePass(ms: number): void {
    this.change(({ turn }) => Object.assign(turn.editShared(), { clockOffset: (turn.shared.clockOffset ?? 0) + ms }))
  }

  /** To next week's Tuesday, early in the afternoon: ships sail, nothing counts twice, and nearly a week lies ahead. */
  skipToTuesday(): void {
    const now = this.change(player => player.now)
    const date = new Date(now)
    const daysToMonday = (8 - date.getDay()) % 7 || 7
    date.setDate(date.getDate() + daysToMonday + 1)
    this.letTimePass(date.setHours(13, 0, 0, 0) - now)
  }
}

/** A prepared player on a server of his own. */
export function newRole(setup: PlayerSetup = {}, extra: readonly Feature[] = []): Role {
  return new BareServer(extra).enter(setup)
}
