import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GameTool } from '#utils/GameTool.ts'

/** What is in the box of a level that still stands. */
export class WorldStrongholdBox extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDSTRONGHOLDBOX', rewards => GameTool.updateItems(this.need('items'), rewards))
    for (const name of ['pulic_btn_close', 'dk_common_menhei80']) this.tap(name, this.hide)
  }
}
