import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'

/** A window over a fight, which stands still for as long as the window shows. */
export class PausingWindow extends UIBase {
  protected override layer: string = Layer.MAIN
  protected override _popup: Entrance = Entrance.ZOOM

  override show(): void {
    super.show()
    MsgMgr.emit('GAMEPAUSE')
  }

  override hide(): void {
    super.hide()
    MsgMgr.emit('GAMERESUME')
  }
}
