import { UIBase } from '#koru/ui/UIBase.ts'
import { KunlunModel } from './KunlunModel.ts'

/** Where the ascent goes on while the player does something else. */
export const OFF_SCREEN_Y = 2000

export const ascentY = (): number => (KunlunModel.istrusteeship ? OFF_SCREEN_Y : 0)

/** A window of the ascent that works on out of sight while the player does something else. */
export class AscentWindow extends UIBase {
  override get isUnseen(): boolean {
    return KunlunModel.istrusteeship
  }

  override show(): void {
    this.node.y = ascentY()
    super.show()
  }
}
