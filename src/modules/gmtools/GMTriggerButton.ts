import { Component } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/** A long press opens the game masters' window. Other players neither see the button nor get anything from it. */
export class GMTriggerButton extends Component {
  /** Seconds that the press has to last, and those that are left of them. */
  interval = 0.5
  timer = 0
  isStartTouch = false

  override onEnable(): void {
    this.need('mark').active = UserModel.instance.gmLv > 0
    this.node.on('touchstart', this.press, this)
    this.node.on('touchend', this.release, this)
    this.node.on('touchcancel', this.release, this)
  }

  override onDisable(): void {
    this.release()
    this.node.off('touchstart', this.press, this)
    this.node.off('touchend', this.release, this)
    this.node.off('touchcancel', this.release, this)
  }

  override update(dt: number): void {
    if (!this.isStartTouch) return
    if (this.timer <= 0) {
      this.release()
      UIMgr.show(UIEnums.REQUESTTEST)
    }
    this.timer -= dt
  }

  private press(): void {
    this.isStartTouch = UserModel.instance.gmLv > 0
    this.timer = this.interval
  }

  private release(): void {
    this.isStartTouch = false
  }
}
