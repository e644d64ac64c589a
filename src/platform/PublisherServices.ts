import { RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { hearSdk, readObject } from './answers.ts'
import { ChannelPlatform } from './ChannelPlatform.ts'
import type { ServerRecord } from './gateway.ts'
import { readHelp, storeHelp } from './help.ts'
import { roleInfo, superProperties } from './reports.ts'

declare module '#types' {
  interface Events {
    /** The publisher's account service has answered, or failed. */
    REQUESTCALLBACK: [done: boolean, answer?: Record<string, unknown>]
  }
}

/** Where a picture can be shared; the SDK knows these names. */
const E_SHAREPLATFORM = {
  OSTRASHARETYPE_WECHAT: 'OSTRASHARETYPE_WECHAT',
  OSTRASHARETYPE_WECHATLINE: 'OSTRASHARETYPE_WECHATLINE',
  OSTRASHARETYPE_QQ: 'OSTRASHARETYPE_QQ',
  OSTRASHARETYPE_QZONE: 'OSTRASHARETYPE_QZONE',
  TAPTAP: 'TAPTAP',
} as const

const GIFT_TAKEN = 2016

/** What the publisher's SDK does beside logins and payments: customer service, sharing, reports. */
export abstract class PublisherServices extends ChannelPlatform {
  /** What the SDK can do, by the number of the feature, and what it still has to be asked for. */
  protected _supportlist: Record<string, string> = {}
  protected _needsupport = ['259', '261']
  protected _deviceId = ''
  protected _sysver = ''
  protected _versionName = ''
  protected _network = ''
  protected _carrier = ''

  abstract get os(): string

  get os_ver(): string {
    return this.os + this._sysver
  }

  /** The global functions by which the SDK answers. */
  protected get answers(): Record<string, (text: string) => void> {
    return {
      executeRequestWithCallback: json => {
        const answer = readObject(json)
        MsgMgr.emit('REQUESTCALLBACK', answer !== undefined, answer)
      },
      callError: error => {
        TipMgr.showTip(RichText.escape(error.slice(error.indexOf('|') + 1)))
        MsgMgr.emit('REQUESTCALLBACK', false)
      },
      RedeemCmp: () => TipMgr.langTip(GIFT_TAKEN),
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
    }
  }

  /** Asks what the SDK can do, one feature after the other. */
  support(): void {
    const feature = this._needsupport.shift()
    if (feature) this.sdk('isSupport', feature)
  }

  override callSDK(method: string, ...values: Num[]): void {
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
