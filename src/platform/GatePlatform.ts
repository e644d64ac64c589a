import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Reply, ReplyData } from '#koru/net/protocol.ts'
import { Global } from '#src/Global.ts'
import type { GatewayMessages } from '#types'
import { ChannelPlatform, POLL } from './ChannelPlatform.ts'

/** Base of the channels whose gateway is reached as a game server is, and tells the servers to everybody who asks. */
export abstract class GatePlatform extends ChannelPlatform {
  #serverTimer: ReturnType<typeof setInterval> | undefined
  /** Who waits for the list. */
  #waiting: (() => void)[] = []

  /** For the end of each channel's constructor, when all of its members are there. */
  protected begin(gateway: string): void {
    Http.gateway = gateway
    Http.url = gateway
    this.#serverTimer = setInterval(() => this.getServers(), POLL)
    this.getServers()
    this.pollNotices()
  }

  /** While a game server is in use, nothing is asked. */
  protected override ask<K extends keyof GatewayMessages>(
    id: K,
    params: GatewayMessages[K]['ask'],
    done: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    failed?: (reply: Reply) => void,
  ): void {
    if (Http.url === Http.gateway) Http.sendEarly(id, params, done, failed)
  }

  override getServers(done?: () => void): void {
    if (this.servers) {
      clearInterval(this.#serverTimer)
      done?.()
      return
    }
    if (done) this.#waiting.push(done)
    this.ask(10101, {}, servers => {
      if (!this.servers) {
        this.servers = servers
        clearInterval(this.#serverTimer)
        MsgMgr.emit('SERVERSCMP')
      }
      for (const run of this.#waiting.splice(0)) run()
    })
  }

  /** Logs an account in, after a return from the game too. */
  protected enterGateway(account: string): void {
    const isKnown = this.gatewaydata !== undefined && account === Global.playerId
    Global.playerId = account
    // an SDK that answers twice must not end the login to a game server
    if (Global.isLogin || isKnown) return
    Http.url = Http.gateway
    this.askLogin({})
  }
}
