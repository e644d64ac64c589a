import { Entrance, Layer, ZOrder } from '#koru/ui/window.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { Dialog } from './Dialog.ts'

/** Tells that the account is banned; whoever is in the game has to leave it. */
export class BannedTip extends Dialog {
  protected override layer = Layer.CANVAS

  override init(): void {
    this.node.z = ZOrder.ALERT
    this.popup = Entrance.ZOOM
    for (const button of ['btnConfirm', 'dk_common_menhei80']) this.tap(button, this.hide)
  }

  override hide(): void {
    super.hide()
    if (UserModel.instance.logindata) GameTool.changeServer()
  }
}
