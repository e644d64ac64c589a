import { platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Reply, ReplyData } from '#koru/net/protocol.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { flog } from '#koru/utils/flog.ts'
import { maskSecrets } from '#koru/utils/secrets.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Ask, GatewayMessages, Num } from '#types'
import { mayOpen } from '#utils/address.ts'
import { isRecent } from '#utils/isRecent.ts'
import type { GatewayLoginReply, Notices } from './gateway.ts'
import { NimbraSDK } from './NimbraSDK.ts'
import { type LoginCallback, PlatformBase } from './PlatformBase.ts'

/** What is asked at the gateway until it answers is asked again after this time. */
export const POLL = 2000
/** Return code: the account's session has ended. */
const NO_ACCOUNT = 3

const SDK_LOGIN_TIME = 3000
const DOUBLE_TAP = 200
const MOST_VALUES = 5

/** Languages of toasts. */
const PAY_FAILED = 1734
const PAY_PENDING = 1740

/** What a game server is told at the login. */
export type Entry = Omit<Ask<10001>, 'loginExtInfo'>

/** Testers enter as any account, where the server lets them. */
export const testLogin = (testid: string) => ({ loginType: 'gm', code: testid })

/** Base of the channels through which the game is distributed: each has a gateway, and most have an SDK on the phone. */
export abstract class ChannelPlatform extends PlatformBase {
  /** Hears why a game server let nobody in. */
  protected _logincb: LoginCallback | undefined
  /** When the SDK was last asked for a login, and for a payment. */
  protected _logintime = 0
  protected _paytime = 0
  /** Row of `RechargeDB` by order. */
  protected _orders: Record<string, number> = {}
  #noticeTimer: ReturnType<typeof setInterval> | undefined

  // The phone's SDK

  protected sdk(method: string, ...values: string[]): string {
    return NimbraSDK.call(method, ...values)
  }

  override callSDK(method: string, ...values: Num[]): void {
    if (values.length > MOST_VALUES) return
    if (method === 'openUrl' && !mayOpen(String(values[0]))) flog.log('this address is not opened')
    else this.sdk(method, ...values.map(String))
  }

  /** A web view may have no clipboard of its own. */
  override copy(text: string, done?: () => void): void {
    if (Global.isNative) {
      this.sdk('copyText', text)
      done?.()
    } else super.copy(text, done)
  }

  /** Asks the SDK for a login. It answers when it likes, through `loginServer`. */
  tryLogin(): void {
    if (Global.sdkloged || isRecent(this._logintime, SDK_LOGIN_TIME)) return
    this._logintime = Date.now()
    this.sdk('startInit')
  }

  override errorReport(text: string): void {
    const { logindata, servertime } = UserModel.instance
    const stamp = DateUtil.dateFormat('Y/M/D h:m:s', servertime, '')
    this.callSDK('errorReport', logindata ? `${stamp} uid:${logindata.uId}` : stamp, maskSecrets(text))
  }

  // The gateway

  protected ask<K extends keyof GatewayMessages>(
    id: K,
    params: GatewayMessages[K]['ask'],
    done: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    failed?: (reply: Reply) => void,
  ): void {
    Http.sendGateway(id, params, done, 0, failed)
  }

  protected pollNotices(): void {
    this.#noticeTimer = setInterval(() => this.getNotices(), POLL)
    this.getNotices()
  }

  /** By which the gateway knows whose notices it has to tell. */
  protected get noticeChannel(): string {
    return this.channel
  }

  override getNotices(): void {
    if (this.notices || Global.isLogin) {
      clearInterval(this.#noticeTimer)
      return
    }
    this.ask(10201, { platform: this.noticeChannel }, notices => {
      if (this.notices) return
      clearInterval(this.#noticeTimer)
      this.takeNotices(notices)
    })
  }

  protected takeNotices(notices: Notices): void {
    this.notices = notices
    MsgMgr.emit('NOTICECMP')
  }

  protected askLogin(loginExtInfo?: object): void {
    const login = { loginType: this.name, code: Global.playerId, ...(loginExtInfo && { loginExtInfo }) }
    this.ask(
      10001,
      login,
      reply => this.#admitted(reply),
      reply => this.refused(reply),
    )
  }

  #admitted(reply: GatewayLoginReply): void {
    Http.session = reply.gameSessionKey
    Global.openId = reply.openId
    this.gatewaydata = reply
    this.known(reply)
    MsgMgr.emit('LOGINTIP')
  }

  /** Another account than the last one has to agree anew. */
  protected checkAgreement(account: string): void {
    if (platform.storage.get(Global.xieyikey) !== account) platform.storage.set(Global.xieyikey, '')
  }

  /** The gateway knows the account. */
  protected known(_reply: GatewayLoginReply): void {}

  /** The gateway does not let the account in. */
  protected refused(_reply: Reply): void {}

  // The game server

  /** What a game server hears of the device. */
  protected get device(): object | undefined {
    return undefined
  }

  /** Who enters which server; nothing while none is chosen. */
  protected entry(): Entry | undefined {
    const { curserver } = this
    if (!curserver) return undefined
    Http.url = curserver.url
    const { testid, openId } = Global
    return { ...(testid ? testLogin(testid) : { loginType: this.name, code: openId }), sId: curserver.id }
  }

  override loginGameServer(): void {
    const { gatewaydata, device } = this
    const entry = this.entry()
    if (!entry) return
    // The session of the last game may have ended; the gateway's is the one that proves the account.
    if (gatewaydata && !this.prevtime) Http.session = gatewaydata.gameSessionKey
    const login = { ...entry, ...(device && { loginExtInfo: device }) }
    Http.send(
      10001,
      login,
      player => this.entered(player),
      0,
      reply => this.#shut(reply),
    )
  }

  protected entered(player: LoginSnapshot): void {
    const user = UserModel.instance
    Http.session = player.gameSessionKey
    Http.enterGame()
    user.servertime = player.systemTime
    user.logindata = player
    Global.isLogin = true
    this.report(player)
    MsgMgr.emit('loginCmp')
  }

  /** Tells the SDK who plays, before the main screen is built. */
  protected report(_player: LoginSnapshot): void {}

  #shut(reply: Reply): void {
    this._logincb?.(reply)
    if (reply.data.ret !== NO_ACCOUNT || !this.gatewaydata) return
    // the press that found out goes on with a new login at the gateway
    this.gatewaydata = undefined
    Global.isLogin = false
    this.login(this._logincb)
  }

  // Payment

  /** Notes that an order goes to the SDK now, and answers its product: nothing for a double tap or one under way. */
  protected order(rechargeId: number, orderId: string, lock: number): Row<'RechargeDB'> | undefined {
    if (isRecent(this._paytime, DOUBLE_TAP)) return undefined
    const row = DBMgr.row('RechargeDB', rechargeId)
    if (!row) return undefined
    if (isRecent(this._paylock[row.id] ?? 0, lock)) {
      TipMgr.langTip(PAY_PENDING)
      return undefined
    }
    this._paytime = Date.now()
    this._paylock[row.id] = this._paytime
    this._orders[orderId] = row.id
    return row
  }

  protected payFailed(): void {
    TipMgr.langTip(PAY_FAILED)
  }
}
