import { platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { channelSetting } from '#src/settings.ts'
import { GameTool } from '#utils/GameTool.ts'
import { isRecent } from '#utils/isRecent.ts'
import { isRecord } from '#utils/record.ts'
import { hearSdk } from './answers.ts'
import { gatewayOf } from './channelGateway.ts'
import type { GatewayLoginReply, Notices, ServerRecord } from './gateway.ts'
import type { LoginCallback } from './PlatformBase.ts'
import { PublisherServices } from './PublisherServices.ts'
import { payment } from './reports.ts'
import { readServers } from './serverList.ts'

const ANSWER_TIME = 3000
const PAY_LOCK = 10_000
const CHECK_DELAY = 1000
const CHECK_TIME = 1200
/** Repeated payment checks in a run of the client; what comes later is told by the push channel. */
const CHECKS = 10

const NEW_DEVICE = 'is_new_device'
const NO_SERVERS = '服务器列表获取失败！'

/** Base of the publisher's own channels. Its SDK knows the accounts and the servers, and takes the payments. */
export abstract class PublisherPlatform extends PublisherServices {
  protected override _platformname = 'tarvo'
  /** When the SDK's last login was accepted, and the login itself: account, time and sign. */
  protected _gatewaytime = 0
  protected _gatewaypar = ''
  protected _svrint = false
  protected _gscb: (() => void) | undefined
  protected _curorder = ''
  protected _cmporder = new Set<string>()
  protected _cmptime: ReturnType<typeof setTimeout> | undefined
  protected _cmpcount = 0

  /** Names of the settings that belong to the channel. */
  protected abstract get settingName(): 'TARVO' | 'IOS'

  /** For the end of each channel's constructor, when all of its members are there. */
  protected begin(): void {
    this.useGateway(Global.isFormal ? '' : 'TEST_')
    this.groupnum = channelSetting(this.settingName, 'GROUP_NUMBER')
    this._groupcode = channelSetting(this.settingName, 'GROUP_KEY')
    hearSdk(this.answers)
    this.pollNotices()
    this.support()
    this.greet()
    this._deviceId = this.sdk('getDeviceId')
    const isNew = platform.storage.get(NEW_DEVICE) === undefined
    platform.storage.set(NEW_DEVICE, '1')
    this.event('game_start', { device_id: this._deviceId, is_new_device: String(isNew), version: Global.version })
  }

  /** Says that the client runs, before anybody plays. */
  protected greet(): void {}

  /** Who is in the game already goes on there. */
  protected useGateway(kind: string): void {
    const before = Http.gateway
    Http.gateway = gatewayOf(this.settingName, kind)
    if (Http.url === before) Http.url = Http.gateway
  }

  protected override get answers(): Record<string, (text: string) => void> {
    return {
      ...super.answers,
      loginServer: answer => this.loginGateway(answer),
      onLoginFailure: () => {
        this._logintime = 0
        MsgMgr.emit('onLoginFailure')
      },
      onLogoutSuccess: () => this.onLogoutSuccess(),
      getServerListBack: json => this.getServerListBack(json),
      payCallBack: answer => this.payCallBack(answer),
      exitGame: () => this.exitGame(),
      offlineGame: () => this.offlineGame(),
    }
  }

  // Login

  override login(done?: LoginCallback): void {
    this._logincb = done
    if (this.gatewaydata) this.loginGameServer()
    else if (Global.sdkloged) this.askGateway()
    else this.tryLogin()
  }

  /** The SDK has logged an account in. */
  override loginGateway(answer = ''): void {
    const [account] = answer.split(',')
    if (!account || isRecent(this._gatewaytime, ANSWER_TIME)) return
    this._gatewaytime = Date.now()
    this._gatewaypar = answer
    this.meet(account)
    if (!Global.sdkloged) this.logAccountIn(account)
    else if (account !== Global.playerId) {
      Global.sdkloged = false
      GameTool.changeServer(true)
      this._gatewaytime = 0
      setTimeout(() => this.loginGateway(answer), 1)
    } else this.sameAccount(account)
  }

  protected logAccountIn(account: string): void {
    Global.sdkloged = true
    Global.playerId = account
    this.setSuperProperties()
    this.event('account_login', { device_id: this._deviceId, version: Global.version })
    this.askGateway()
  }

  /** Before an account's login. */
  protected meet(_account: string): void {}

  /** The account that is logged in was logged in again. */
  protected abstract sameAccount(account: string): void

  protected askGateway(): void {
    Global.stepLog += '-loginGateway'
    const [, time = '', sign = ''] = this._gatewaypar.split(',')
    this.askLogin({ time, sign })
  }

  protected override known({ systemTime, gameSessionKey }: GatewayLoginReply): void {
    UserModel.instance.servertime = systemTime
    Http.gatesession = gameSessionKey
    Global.isFormal = !Global.audit
    Global.servertype = this.serverType
    this.event('server_select')
    this.getServers()
  }

  /** The kind of game servers that this build shows. */
  protected get serverType(): string {
    return Global.isFormal ? 'public_server' : 'test_server'
  }

  /** A sign holds for a while only: the SDK has to give a new one. */
  protected override refused(_reply: Reply): void {
    Global.sdkloged = false
    this._logintime = 0
    this._gatewaytime = 0
  }

  protected override takeNotices(notices: Notices): void {
    const { auditVersion, channelAuditVersionLabel } = notices
    const channels = channelAuditVersionLabel?.split('|') ?? []
    Global.audit = auditVersion === Global.version && channels.includes(this.channel)
    Global.isAddGroup = false
    this.chooseGateway()
    this.notices = notices
    MsgMgr.emit('FORCEUPDATE')
    MsgMgr.emit('NOTICECMP')
  }

  /** Builds that a store reviews have a gateway of their own. */
  protected chooseGateway(): void {
    this.useGateway(Global.audit ? 'TEST_' : 'LIVE_')
  }

  override loginout(): void {
    this.sdk('loginout')
    this.prevtime = 0
  }

  protected onLogoutSuccess(): void {
    // it may come again when another account is already on its way
    if (!Global.sdkloged && !this.gatewaydata) return
    this.stopAll()
    Global.sdkloged = false
    this.gatewaydata = undefined
    this._logintime = 0
    // the next answer of the SDK is no repeat
    this._gatewaytime = 0
    GameTool.changeServer(true)
  }

  /** The SDK wants the player to leave. */
  protected abstract offlineGame(): void
  protected abstract exitGame(): void

  protected askExit(): void {
    TipMgr.alert(StartPop.lang3, ok => {
      if (ok) this.sdk('exit')
    })
  }

  /** Opens the store's page for this channel. */
  override forceUpdate(): void {
    Http.get(channelSetting(this.settingName, 'STORE_LINKS'), undefined, links => {
      const link = isRecord(links) ? links[this.channel] : undefined
      if (typeof link === 'string') this.callSDK('openUrl', link)
    })
  }

  // Servers

  override getServers(done?: () => void): void {
    this._gscb = done
    this.sdk('getServerList', Global.playerId)
  }

  private getServerListBack(json: string): void {
    Global.stepLog += '-getServerListBack'
    const servers = readServers(json, Global.servertype)
    if (!servers) {
      this.noServers()
      return
    }
    this.servers = { serverMap: servers }
    if (!this._svrint) this.event('server_load')
    this._svrint = true
    this.setServersState(servers)
  }

  /** The states are those that the SDK has told. */
  protected setServersState(_servers: ServerRecord[]): void {
    this.showServers()
  }

  protected showServers(): void {
    MsgMgr.emit('SERVERSCMP')
    const done = this._gscb
    this._gscb = undefined
    done?.()
  }

  protected noServers(): void {
    MsgMgr.emit('LOGINALERT', NO_SERVERS)
  }

  /** For testers: from now on everything is the test gateway's. */
  override toTestSvr(): void {
    this.useGateway('TEST_')
    this.servers = undefined
    Global.testModel = true
    this.ask(10101, {}, servers => {
      if (this.servers) return
      this.servers = servers
      MsgMgr.emit('SERVERSCMP')
      this._gatewaytime = 0
      if (!Global.sdkloged) this.loginGateway(this._gatewaypar)
    })
  }

  override loginGameServer(): void {
    Global.stepLog += '-loginGameServer'
    if (this.curserver) this.event('mgame_login_call')
    super.loginGameServer()
  }

  protected override get device(): object {
    const { _deviceId: imei, os, os_ver: os_version, _versionName: app_version, channel } = this
    return { imei, os, os_version, app_version, channel }
  }

  /** A later login of the same game only renews the session. */
  protected override entered(player: LoginSnapshot): void {
    const renews = this.prevtime > 0 && player.systemTime > this.prevtime
    this.prevtime = player.systemTime
    if (renews) Http.session = player.gameSessionKey
    else super.entered(player)
  }

  protected override report(_player: LoginSnapshot): void {
    this.updateHelp()
    this.setSuperProperties()
  }

  // Payment

  override pay(rechargeId: number, orderId: string): void {
    const row = this.curserver && this.order(rechargeId, orderId, PAY_LOCK)
    if (!row || !this.curserver) return
    this._curorder = orderId
    this.sdk('pay', JSON.stringify(this.payment(payment(row, orderId, this.curserver))))
  }

  /** The request as the channel's SDK wants it. */
  protected payment(request: ReturnType<typeof payment>): object {
    return request
  }

  private payCallBack(answer: string): void {
    const [status, orderId] = answer.split(',')
    if (status === '0') this.payFailed()
    if (status === '1') setTimeout(() => this.paySuccess(orderId || this._curorder), CHECK_DELAY)
  }

  /** Asks the game server whether the payment has arrived, until it has. */
  paySuccess(orderId: string): void {
    if (!Global.isLogin || this._cmporder.has(orderId)) return
    Http.send(12606, { orderId }, order => {
      clearTimeout(this._cmptime)
      if (this._cmporder.has(orderId)) return
      this._cmporder.add(orderId)
      MsgMgr.emit('RECHARGECB', order)
    })
    if (++this._cmpcount > CHECKS) return
    clearTimeout(this._cmptime)
    this._cmptime = setTimeout(() => this.paySuccess(orderId), CHECK_TIME)
  }
}
