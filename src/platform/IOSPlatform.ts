import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { isRecent } from '#utils/isRecent.ts'
import { AppController } from './AppController.ts'
import { PublisherPlatform } from './PublisherPlatform.ts'
import type { payment } from './reports.ts'

/** Within this time the SDK may still answer a logout. */
const LOGOUT_TIME = 15_000

/** The publisher's iOS builds. */
export class IOSPlatform extends PublisherPlatform {
  /** When the client last logged the player out by itself. */
  private left = 0

  constructor() {
    super()
    this.begin()
  }

  protected override get settingName(): 'IOS' {
    return 'IOS'
  }

  override get os(): string {
    return 'iOS'
  }

  override get channel(): string {
    return 'ios'
  }

  override get isOfficial(): boolean {
    return true
  }

  protected override get noticeChannel(): string {
    return ''
  }

  protected override sdk(method: string, ...values: string[]): string {
    return AppController.call(method, ...values)
  }

  protected override get answers(): Record<string, (text: string) => void> {
    return {
      ...super.answers,
      loginout: () => this.loginout(),
      // by now another account may be in the game
      onLogoutSuccess: () => {
        if (!isRecent(this.left, LOGOUT_TIME)) this.onLogoutSuccess()
      },
    }
  }

  /** The SDK's login comes by itself. */
  override showLogin(): void {
    this.tryLogin()
  }

  protected override sameAccount(): void {
    MsgMgr.emit('LOGINALERT', StartPop.lang5)
  }

  protected override entered(player: LoginSnapshot): void {
    this.event('mgame_login')
    super.entered(player)
  }

  /** Does not wait for the SDK, which may never answer. */
  override loginout(): void {
    super.loginout()
    this.left = Date.now()
    MsgMgr.emit('UPDATEVERSION')
    this.onLogoutSuccess()
  }

  protected override offlineGame(): void {
    this.loginout()
  }

  protected override exitGame(): void {
    this.askExit()
  }

  /** This SDK reads numbers as texts. */
  protected override payment(request: ReturnType<typeof payment>): object {
    const texts = new Set(['PayMoney', 'ExtraParams', 'lv', 'ProdectId', 'sid', 'id'])
    return Object.fromEntries(Object.entries(request).map(([key, value]) => [key, texts.has(key) ? `${value}` : value]))
  }

  protected override get help(): object {
    return { ...super.help, severId: String((Global.isLogin && this.curserver?.id) || 0) }
  }
}
