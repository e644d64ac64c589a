/*
 * Holds back the login until the player has ticked the agreement. Taps on the tick box flip one
 * flag that the sprite mirrors, and the enter button reads it: unticked, it shows a tip and the
 * window stays; ticked, it emits TAPLOGIN and closes the window.
 */
import { platform, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'

declare module '#types' {
  interface Events {
    /** The player has agreed and wants to log in. */
    TAPLOGIN: []
  }
}

const NOT_AGREED = '请先阅读并同意相关协议'

/** Asks for the player's agreement before the TapTap login. */
export class TapLogin extends UIBase {
  protected override layer = Layer.CANVAS
  private readonly mark = this.need('btn1/btn1', Sprite)
  private agreed = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('btn', () => this.enter())
    this.tap('btn1', () => this.agree())
    this.tap('lb1', () => Global.platform?.callSDK('openUrl', settings.userAgreement))
    this.tap('lb2', () => Global.platform?.callSDK('openUrl', settings.privacyPolicy))
    this.tap('bg', () => this.hide())
    // Draws the box unticked at once, so that the sprite agrees with the flag before the first
    // tap.
    this.showMark()
  }

  private enter(): void {
    if (!this.agreed) {
      TipMgr.showTip(NOT_AGREED)
      return
    }
    MsgMgr.emit('TAPLOGIN')
    this.hide()
  }

  private agree(): void {
    this.agreed = !this.agreed
    this.showMark()
    platform.storage.set('select_state', this.agreed ? '1' : '')
  }

  private showMark(): void {
    // The unticked picture is the one whose name ends in 2.
    ResMgr.loadSpriteFrame('ui/login', `btn_denglu_gouxuan${this.agreed ? '' : '2'}`, this.mark)
  }
}
