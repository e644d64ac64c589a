/*
 * Lets the player choose a quantity of an event's goods and buys it. The event that opens the
 * window stores the goods first, because drawing and buying both read them.
 */
import { TipMgr } from '#managers/TipMgr.ts'
import { buyActivityGoods } from '#modules/shop/activityShop.ts'
import { QuantityPicker } from '#modules/shop/QuantityPicker.ts'
import { isLimited } from '#modules/shop/rules.ts'
import type { Events } from '#types'
import { int } from '#utils/num.ts'

type Ware = Events['ACTIVITYSHOPBUYTIP'][0]

/** Asks how many of an event's goods the player buys. */
export class ActivityShopBuyTip extends QuantityPicker {
  private ware!: Ware
  private maxCount = 0

  override init(): void {
    super.init()
    this.openOn('ACTIVITYSHOPBUYTIP', ware => {
      this.ware = ware
      this.draw(1)
    })
  }

  protected draw(count: number): void {
    const { shopdata } = this.ware
    // Purchases already made reduce the limit: 5 allowed and 2 bought leave 3. A missing count
    // means none.
    this.maxCount = this.showGoods(shopdata, shopdata.limitQuantity - (shopdata.buyNum ?? 0), count)
    this.showRemaining(shopdata, this.maxCount)
  }

  protected buy(): void {
    const { actid, shopdata, cb } = this.ware
    const count = this.stepper.value
    const close = this.whileOpen(this.hide)
    // The maximum binds only limited goods; the price is checked only after this test has passed.
    if (isLimited(shopdata) && count > this.maxCount) TipMgr.langTip(1493 /* 超过了可购买的次数 */)
    else if (this.checkPrice()) {
      buyActivityGoods(int(actid), shopdata.id, count, reply => {
        cb?.(reply)
        close()
      })
    }
  }
}
