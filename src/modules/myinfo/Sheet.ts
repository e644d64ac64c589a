import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'

/** Base of the profile's windows: they zoom in over the main screen, and a tap beside them closes them. */
export abstract class Sheet extends UIBase {
  protected override layer: string = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }
}
