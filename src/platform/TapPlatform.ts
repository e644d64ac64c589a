import { platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { Global } from '#src/Global.ts'
import { channelSetting } from '#src/settings.ts'
import { hearSdk } from './answers.ts'
import { gatewayOf } from './channelGateway.ts'
import { GatePlatform } from './GatePlatform.ts'
import type { GatewayLoginReply } from './gateway.ts'
import type { LoginCallback } from './PlatformBase.ts'

const LOGIN_WINDOW = 'prefab/login/TapLogin'

/** The TapTap store's Android builds: the player agrees in a window of the game, and minors have their hours. */
export class TapPlatform extends GatePlatform {
  protected override _platformname = 'taptap'

  constructor() {
    super()
    hearSdk({ loginServer: answer => this.loginGateway(answer) })
    this.begin(gatewayOf('TAPTAP'))
    this.sdk('startInit')
  }

  override showLogin(): void {
    if (!Global.isLogin) this.#openLogin()
  }

  #openLogin(): void {
    // a return to the login screen has emptied the bus
    MsgMgr.on('TAPLOGIN', this.enterLogin, this)
    UIMgr.show(LOGIN_WINDOW)
  }

  override login(done?: LoginCallback): void {
    this._logincb = done
    const tester = Global.isLocal && channelSetting('TAPTAP', 'TEST_LOGIN')
    if (this.gatewaydata) {
      if (IndulgeMgr.canLogin) this.loginGameServer()
    } else if (tester) this.loginGateway(tester)
    else this.#openLogin()
  }

  /** The player has agreed. */
  enterLogin(): void {
    this.sdk('login')
  }

  override loginGateway(answer = ''): void {
    const [account, name = ''] = answer.split(',')
    if (!account) return
    Global.playerName = name
    this.enterGateway(account)
  }

  protected override known({ loginAdditionInfo, systemTime }: GatewayLoginReply): void {
    IndulgeMgr.age = loginAdditionInfo.baseInfo.age
    IndulgeMgr.servertime = systemTime
    Global.isLogin = true
    UIMgr.hide(LOGIN_WINDOW)
    if (!Global.isLocal) this.sdk('setUser', Global.playerId)
  }

  /** The SDK does not answer. Whoever comes next begins anew. */
  override loginout(): void {
    this.sdk('loginout')
    platform.restart()
  }

  override customEvt(name: string, value = ''): void {
    if (!Global.isLocal) this.callSDK('customEvt', name, value)
  }
}
