import { platform } from '#engine'
import type { Reply } from '#koru/net/protocol.ts'
import { flog } from '#koru/utils/flog.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { ChannelAudio } from './ChannelAudio.ts'
import type { GatewayLoginReply, Notices, ServerList, ServerRecord } from './gateway.ts'

/** Hears a game-server login that failed, with the whole reply. */
export type LoginCallback = (failed?: Reply) => void

/** Digits of the clock that all devices share for years. */
const COMMON_DIGITS = 5

/**
 * Base of every distribution channel. The one object of the run is `Global.platform`: login and logout, payment, the
 * phone SDK, analytics, the clipboard and all sound go through it. What a channel does not have does nothing here.
 */
export class PlatformBase extends ChannelAudio {
  /** The community's chat group, as players read it, and the key by which the SDK joins it. */
  groupnum = settings.groupNumber
  protected _groupcode = settings.groupKey
  protected _platformname = 'veyra'
  /** When each product was last paid for, by its `RechargeDB` row. */
  protected _paylock: Record<string, number> = {}

  /** Server time of the last game-server login: a later one only renews the session. 0 after a return to the login. */
  prevtime = 0
  /** The account's figures for the choice of a server. */
  serverInfo = { uId: 1, roleNum: 100, serverOpenPlanTime: 0 }
  servers: ServerList | undefined
  notices: Notices | undefined
  /** Reply of the gateway login; absent before it and after a full return to the login screen. */
  gatewaydata: GatewayLoginReply | undefined
  /** The chosen game server. */
  curserver: ServerRecord | undefined
  /** The player has to install a new build from the store. */
  needUpdate = false

  /** Code of the channel: for versions, notices and popups. */
  get channel(): string {
    return 'local'
  }

  /** The platform name that the logins send. */
  get name(): string {
    return this._platformname
  }

  get isOfficial(): boolean {
    return false
  }

  // Login

  /** The login screen is ready for the channel's own login. */
  showLogin(): void {}

  /** The player presses start: does whatever step of the login is due. */
  login(done?: LoginCallback, ..._account: string[]): void {
    done?.()
  }

  loginout(): void {}
  loginGateway(_answer?: string): void {}
  loginGameServer(): void {}
  getNotices(): void {}
  getServers(_done?: () => void): void {}
  toTestSvr(): void {}

  /** Leads to the store's new build. */
  forceUpdate(): void {}

  /** The main screen has been built. */
  enterGame(): void {}

  /** Takes the device's own account id as the player's; true if it had to be made. */
  get localPlayer(): boolean {
    const known = platform.storage.get(this.name)
    Global.playerId = known || `${this.name}${String(Date.now()).slice(COMMON_DIGITS)}`
    if (!known) platform.storage.set(this.name, Global.playerId)
    return !known
  }

  setServerInfo({ uId, loginAdditionInfo: { roleNum, serverOpenPlanTime } }: GatewayLoginReply): void {
    this.serverInfo = { uId, roleNum, serverOpenPlanTime }
  }

  // Payment and the phone SDK

  pay(_rechargeId: number, _orderId: string): void {}
  customerService(): void {}
  question(_address: string): void {}
  callSDK(_method: string, ..._values: (string | number)[]): void {}

  callSDKBack(_method: string, ..._values: string[]): string {
    return ''
  }

  addGroup(): void {
    flog.log('加群')
    this.callSDK('addgroup', this._groupcode)
  }

  copy(text: string, done?: () => void): void {
    platform.copyText(text)
    done?.()
  }

  // Reports

  roleLvUp(): void {}
  setRoleInfo(): void {}
  setSuperProperties(): void {}
  errorReport(_text: string): void {}
  customEvt(_name: string, _text: string): void {}

  event(name: string, payload?: object): void {
    flog.log('postevent', name, payload)
  }
}
