import { platform } from '#engine'
import { Global } from '../Global.ts'
import { MsgMgr } from '../koru/manager/MsgMgr.ts'
import { Http } from '../koru/net/Http.ts'
import { UserModel } from '../model/UserModel.ts'
import { settings } from '../settings.ts'
import type { GatewayLoginReply } from './gateway.ts'
import { PlatformBase } from './PlatformBase.ts'

/** Messages that are repeated until an answer comes. */
const POLL = 2000
/** Both logins share the key of their answers. */
const LOGIN = 1
/** A test account's id begins with the number of its server. */
const ACCOUNTS_PER_SERVER = 10_000
/** Return code: the account's session has ended. */
const NO_ACCOUNT = 3

/** The channel of browser builds: an id is the account, and one server answers for the gateway too. */
export class LocalPlatform extends PlatformBase {
  private _noticeTimer: ReturnType<typeof setInterval> | undefined

  constructor() {
    super()
    this._platformname = 'local'
    const address = Global.server || new URL(settings.gateway || 'gate/api/', platform.launchAddress).href
    Http.url = address
    Http.gateway = address
    if (Global.testid) return
    this._noticeTimer = setInterval(() => this.getNotices(), POLL)
    this.getNotices()
  }

  override getNotices(): void {
    if (this.notices || Global.isLogin) {
      clearInterval(this._noticeTimer)
      return
    }
    Http.sendGateway(10201, { platform: this.channel }, notices => {
      if (this.notices) return
      this.notices = notices
      clearInterval(this._noticeTimer)
      MsgMgr.emit('NOTICECMP')
    })
  }

  override getServers(done?: () => void): void {
    Http.sendGateway(10101, {}, servers => {
      this.servers = servers
      MsgMgr.emit('SERVERSCMP')
      done?.()
    })
  }

  override login(): void {
    if (Global.testid || this.gatewaydata) this.loginGameServer()
    else this.loginGateway()
  }

  override loginout(): void {
    platform.restart()
  }

  override loginGateway(): void {
    // A player who opens a build without an account of its own keeps the one that this device gives him.
    if (Global.isNative || !Global.playerId) void this.localPlayer
    const { playerId, xieyikey } = Global
    Global.playerName = playerId
    if (platform.storage.get(xieyikey) !== playerId) platform.storage.set(xieyikey, '')
    // Whoever waited for a game server's login must not take this answer for it.
    Http.list.delete(LOGIN)
    Http.sendGateway(10001, { loginType: this.name, code: playerId }, reply => this.#enterGateway(reply))
  }

  #enterGateway(reply: GatewayLoginReply): void {
    Http.list.delete(LOGIN)
    UserModel.instance.servertime = reply.systemTime
    Http.session = reply.gameSessionKey
    Http.gatesession = reply.gameSessionKey
    Global.openId = reply.openId
    this.gatewaydata = reply
    this.setServerInfo(reply)
    this.getServers()
    MsgMgr.emit('LOGINTIP')
  }

  override loginGameServer(): void {
    const login = this.#account()
    if (!login) return
    // The session of the last game may have ended; the gateway's is the one that proves the account.
    Http.session = Http.gatesession
    Http.send(
      10001,
      { ...login, ...(Global.loginType && { loginType: Global.loginType }) },
      reply => {
        UserModel.instance.servertime = reply.systemTime
        Http.session = reply.gameSessionKey
        UserModel.instance.logindata = reply
        Global.isLogin = true
        MsgMgr.emit('loginCmp')
      },
      0,
      ({ data }) => {
        if (data.ret === NO_ACCOUNT) this.gatewaydata = undefined
      },
    )
  }

  /** Who enters which server; nothing while none is chosen. */
  #account(): { loginType: string; code: string; sId: number } | undefined {
    const { testid, openId } = Global
    if (testid) return { loginType: 'gm', code: testid, sId: Math.floor(Number(testid) / ACCOUNTS_PER_SERVER) }
    if (!this.curserver) return undefined
    Http.url = this.curserver.url
    return { loginType: this.name, code: openId, sId: this.curserver.id }
  }
}
