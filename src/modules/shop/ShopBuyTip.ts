/*
 * Asks the player to confirm the weapon page's refresh and shows what it costs. The answer goes
 * back as SHOPBUYTIPHANDLE, on which Shop sends the request; cancelling emits nothing.
 */
import { showCost } from '#common/costs.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { weaponRefreshCost } from './rules.ts'

declare module '#types' {
  interface Events {
    SHOPBUYTIP: []
    /** The player agrees to pay for the weapon page's refresh. */
    SHOPBUYTIPHANDLE: []
  }
}

/** Asks before the weapon page is refreshed. */
export class ShopBuyTip extends UIBase {
  private readonly tick = this.need('area/gou')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SHOPBUYTIP', () => showCost(this.need('question/cost'), ...weaponRefreshCost()))
    this.tap('area', () => {
      this.tick.active = !this.tick.active
    })
    this.tap('ok', this.confirm)
    for (const name of ['cancel', 'blackBg']) this.tap(name, this.hide)
  }

  private confirm(): void {
    MsgMgr.emit('SHOPBUYTIPHANDLE')
    // A tick turns the question off: Shop.askRefresh then refreshes at once. Closing by cancel
    // leaves the setting as it was.
    SceneModel.shopBuytip = !this.tick.active
    this.hide()
  }
}
