import { platform, RichText } from '#engine'
import { Global } from '../Global.ts'
import { MsgMgr } from '../koru/manager/MsgMgr.ts'
import { Http } from '../koru/net/Http.ts'
import type { Reply } from '../koru/net/protocol.ts'
import { flog } from '../koru/utils/flog.ts'
import { RedMgr } from '../managers/RedMgr.ts'
import { TipMgr } from '../managers/TipMgr.ts'
import type { LoginSnapshot } from '../model/LoginSnapshot.ts'
import { UserModel } from '../model/UserModel.ts'
import { StartPop } from '../StartPop.ts'
import { channelSetting } from '../settings.ts'
import { GameTool } from '../utils/GameTool.ts'
import { int } from '../utils/num.ts'
import { hearSdk, isRecent, readObject } from './answers.ts'
import { ChannelPlatform } from './ChannelPlatform.ts'
import { gatewayOf } from './channelGateway.ts'
import type { GatewayLoginReply, Notices, ServerRecord } from './gateway.ts'
import { readHelp, storeHelp } from './help.ts'
import type { LoginCallback } from './PlatformBase.ts'
import { payment, roleInfo, superProperties } from './reports.ts'
import { readServers } from './serverList.ts'

declare module '#types' {
  interface Events {
    /** The publisher's account service has answered, or failed. */
    REQUESTCALLBACK: [done: boolean, answer?: Record<string, unknown>]
  }
}

/** Where a picture can be shared; the SDK knows these names. */
export const E_SHAREPLATFORM = {
  OSTRASHARETYPE_WECHAT: 'OSTRASHARETYPE_WECHAT',
  OSTRASHARETYPE_WECHATLINE: 'OSTRASHARETYPE_WECHATLINE',
  OSTRASHARETYPE_QQ: 'OSTRASHARETYPE_QQ',
  OSTRASHARETYPE_QZONE: 'OSTRASHARETYPE_QZONE',
  TAPTAP: 'TAPTAP',
} as const

const ANSWER_TIME = 3000
const PAY_LOCK = 10_000
const CHECK_DELAY = 1000
const CHECK_TIME = 1200
/** Repeated payment checks in a run of the client; what comes later is told by the push channel. */
const CHECKS = 10

const NEW_DEVICE = 'is_new_device'
const NO_SERVERS = '服务器列表获取失败！'
const GIFT_TAKEN = 2016

/** Base of the publisher's own channels. Its SDK knows the accounts, the servers, the payments and the analytics. */
export abstract class PublisherPlatform extends ChannelPlatform {
  protected override _platformname = 'tarvo'
  /** What the SDK can do, by the number of the feature, and what it still has to be asked for. */
  protected _supportlist: Record<string, string> = {}
  protected _needsupport = ['259', '261']
  protected _deviceId = ''
  protected _sysver = ''
  protected _versionName = ''
  protected _network = ''
  protected _carrier = ''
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
  abstract get os(): string

  get os_ver(): string {
    return this.os + this._sysver
  }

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

  /** The global functions by which the SDK answers. */
  protected get answers(): Record<string, (text: string) => void> {
    return {
      loginServer: answer => this.loginGateway(answer),
      payCallBack: answer => this.payCallBack(answer),
      executeRequestWithCallback: json => {
        const answer = readObject(json)
        MsgMgr.emit('REQUESTCALLBACK', answer !== undefined, answer)
      },
      callError: error => {
        TipMgr.showTip(RichText.escape(error.slice(error.indexOf('|') + 1)))
        MsgMgr.emit('REQUESTCALLBACK', false)
      },
      RedeemCmp: () => TipMgr.langTip(GIFT_TAKEN),
      onLogoutSuccess: () => this.onLogoutSuccess(),
      onLoginFailure: () => MsgMgr.emit('onLoginFailure'),
      supportCb: answer => {
        const [feature = '', value = ''] = answer.split(',')
        this._supportlist[feature] = value
        this.support()
      },
      loginInfo: info => {
        const [system = '', device = '', version = '', network = '', carrier = ''] = info.split(',')
        this._sysver = system
        this._deviceId = device || this._deviceId
        this._versionName = version
        this._network = network
        this._carrier = carrier
      },
      helpCount: count => {
        RedMgr.helpcount = int(count)
        RedMgr.updateRed(RedMgr.MYINFO)
      },
      onOpenGM: () => this.customerService(),
      exitGame: () => this.exitGame(),
      offlineGame: () => this.offlineGame(),
      getServerListBack: json => this.getServerListBack(json),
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
    if (!Global.sdkloged) {
      Global.sdkloged = true
      Global.playerId = account
      this.setSuperProperties()
      this.event('account_login', { device_id: this._deviceId, version: Global.version })
      this.askGateway()
    } else if (account !== Global.playerId) {
      Global.sdkloged = false
      GameTool.changeServer(true)
      this._gatewaytime = 0
      setTimeout(() => this.loginGateway(answer), 1)
    } else this.sameAccount()
  }

  /** Before an account's login. */
  protected meet(_account: string): void {}

  /** The account that is logged in was logged in again. */
  protected abstract sameAccount(): void

  protected askGateway(): void {
    const [, time = '', sign = ''] = this._gatewaypar.split(',')
    this.askLogin({ time, sign })
  }

  protected override known({ systemTime, gameSessionKey }: GatewayLoginReply): void {
    UserModel.instance.servertime = systemTime
    Http.gatesession = gameSessionKey
    Global.isFormal = !Global.audit
    Global.servertype = this.serverType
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

  // Servers

  override getServers(done?: () => void): void {
    this._gscb = done
    this.sdk('getServerList', Global.playerId)
  }

  private getServerListBack(json: string): void {
    const servers = readServers(json, Global.servertype)
    if (!servers) {
      this.noServers()
      return
    }
    this.servers = { serverMap: servers }
    if (!this._svrint) this.event('server_load')
    this._svrint = true
    this.takeServers(servers)
  }

  protected takeServers(_servers: ServerRecord[]): void {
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

  // Services and reports

  support(): void {
    const feature = this._needsupport.shift()
    if (feature) this.sdk('isSupport', feature)
  }

  override callSDK(method: string, ...values: (string | number)[]): void {
    if (method === 'updateHelp') this.updateHelp()
    else super.callSDK(method, ...values)
  }

  override callSDKBack(method: string, ...values: string[]): string {
    if (method === 'funSupport') return this._supportlist[values[0] ?? ''] ?? ''
    return values.length > 2 ? '' : this.sdk(method, ...values)
  }

  updateHelp(): void {
    if (Global.isLogin && this.curserver) storeHelp(this.curserver)
  }

  override customerService(): void {
    this.sdk('aiHelp', JSON.stringify(this.help))
  }

  protected get help(): object {
    return readHelp()
  }

  /** Asks the SDK to share the game's picture; `done` hears a code, 0 for success. */
  shareImageByPlatform(type: keyof typeof E_SHAREPLATFORM, done: (code: number) => void): void {
    hearSdk({ [`${type}handle`]: code => done(int(code, -1)) })
    this.sdk('shareImgByPlatform', type)
  }

  override question(address: string): void {
    this.callSDK('openUrl', address)
  }

  override roleLvUp(): void {
    this.setRoleInfo()
    this.setSuperProperties()
  }

  override setRoleInfo(): void {
    if (this.curserver) this.sdk('setRoleInfo', this.roleInfo(this.curserver))
  }

  protected roleInfo(server: ServerRecord): string {
    return roleInfo(server)
  }

  override setSuperProperties(): void {
    this.sdk('setSuperProperties', superProperties(this.channel, this.curserver))
  }

  override event(name: string, payload?: object): void {
    flog.log('postevent', name, payload)
    this.callSDK('customEvt', name, payload ? JSON.stringify(payload) : '')
  }
}
