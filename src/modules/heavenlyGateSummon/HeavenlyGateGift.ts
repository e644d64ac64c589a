/*
 * Shows one gift pack with its contents and price, and passes a tap on the button to the common
 * purchase. After the purchase the window closes and the gate's main screen is told to refresh.
 */
import { packPrice, showPrice } from '#common/prices.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { buyPack } from '#modules/pay/buyPack.ts'
import type { Pack } from '#modules/pay/packRules.ts'
import { GameTool } from '#utils/GameTool.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'

/** The gate's gift pack. Whether it can still be bought is for the server to say. */
export class HeavenlyGateGift extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    const pack = Model.getHeavenlyGateGiftTb()
    // Without a pack the window can still be closed, but its texts stay unfilled and the buy
    // button does nothing.
    if (!pack) return
    this.need('name', Label).text = pack.name
    this.need('value/lb', Label).text = pack.label
    GameTool.updateItems(this.need('items'), pack.commodity)
    showPrice(this.need('btnBuy/price'), packPrice(pack))
    this.tapRequest('btnBuy', () => this.on_btnBuy_tap(pack))
  }

  private on_btnBuy_tap(pack: Pack): void {
    // The player may have closed the window by the time this runs, so hiding is conditional while
    // the refresh goes out in either case.
    const bought = () => {
      if (this.isShow) this.hide()
      MsgMgr.emit('HEAVENLYGATEREFRESHMAIN')
    }
    buyPack(pack, bought, { window: this })
  }
}
