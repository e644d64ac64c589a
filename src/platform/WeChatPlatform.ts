import { Global } from '#src/Global.ts'
import { gatewayOf } from './channelGateway.ts'
import { GatePlatform } from './GatePlatform.ts'
import type { GatewayLoginReply } from './gateway.ts'
import { miniGame } from './MiniGame.ts'

const OLD_HOST = {
  title: '溫馨提示',
  content: '当前微信版本过低，无法使用该功能，请升级到最新微信版本后重试。',
}
const NOT_UPDATED = {
  title: '已经有新版本喽~',
  content: '请您删除当前小程序，到微信 “发现-小程序” 页，重新搜索打开哦~',
}

/** The WeChat mini game. Each login there gives a code that holds once. */
export class WeChatPlatform extends GatePlatform {
  protected override _platformname = 'weixin'
  private readonly host = miniGame()
  private logins = 0

  constructor() {
    super()
    const { host } = this
    host.setKeepScreenOn({ keepScreenOn: true })
    host.showShareMenu()
    host.onShareAppMessage(() => ({ title: '分享' }))
    this.checkVersion()
    host.onMemoryWarning(() => host.triggerGC())
    this.begin(Global.server || gatewayOf('WECHAT'))
  }

  /** The host loads new versions by itself, and takes them when it is told. */
  checkVersion(): void {
    const { host } = this
    const updates = host.getUpdateManager?.()
    if (!updates) {
      host.showModal(OLD_HOST)
      return
    }
    updates.onCheckForUpdate(({ hasUpdate }) => {
      if (!hasUpdate) return
      updates.onUpdateReady(() => updates.applyUpdate())
      updates.onUpdateFailed(() => host.showModal(NOT_UPDATED))
    })
  }

  override login(): void {
    if (Global.isLogin) {
      this.loginGameServer()
      return
    }
    const login = ++this.logins
    this.host.login({
      success: ({ errMsg, code }) => {
        if (errMsg !== 'login:ok' || !code || login !== this.logins) return
        this.logins++
        this.enterGateway(code)
      },
    })
  }

  override loginGateway(): void {
    this.enterGateway(Global.playerId)
  }

  /** The code was a key, and a new one each time: people and storage know the account by its other name. */
  protected override known({ openId }: GatewayLoginReply): void {
    Global.playerId = openId
    Global.isLogin = true
  }
}
