/*
 * Draws one of the shop's goods with its price and purchase limit, and sends an event when the buy
 * button is tapped. The bought count comes from the model's shopRspdData, which the shop page
 * stores before it fills its list. What the event carries is a copy of the goods with that count
 * added as buyNum.
 */
import { smallIconOf } from '#common/costs.ts'
import { colorOffer } from '#common/prices.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { updateItems } from '#utils/itemCells.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import type { EventGoods } from './NewHeroActyShop.ts'

/** One of the goods of the event's shop. */
export class NewHeroActyShopItem extends Component implements ListCell<EventGoods> {
  private goods: (EventGoods & { buyNum: number }) | undefined

  override onLoad(): void {
    this.need('btnBuy').on('touchend', () => this.goods && MsgMgr.emit('NEWHEROACTYSHOPBUY', this.goods))
  }

  showItem(goods: EventGoods): void {
    const { id, commodity, price, limitType, limitQuantity } = goods
    const bought = NewHeroActyModel.shopRspdData?.activityShopBuyMap?.[id]?.buyNum ?? 0
    // A limitType of 0 means no limit. Otherwise, with a limitQuantity of 5, the fifth purchase
    // brings up the grey button.
    const isSoldOut = limitType !== 0 && bought >= limitQuantity
    // Goods without a price entry are free: item stays undefined, which hides the icon and writes
    // the text for free.
    const [item, count = 0] = price[0] ?? []
    this.goods = { ...goods, buyNum: bought }
    this.need('nameLbl', Label).text = DBMgr.data.itemsDB[commodity[0]?.[0] ?? 0]?.name ?? ''
    updateItems(this.need('wupin'), commodity)
    this.need('limitLbl', Label).text = limitType ? DBMgr.getLang(2395 /* 限购 … */, `${bought}/${limitQuantity}`) : ''
    this.need('btnBuy').active = !isSoldOut
    this.need('btnGray').active = isSoldOut
    colorOffer(this.need('btnBuy'), item === undefined)
    this.need('btnBuy/price/itemImg').active = item !== undefined
    if (item !== undefined) this.need('btnBuy/price/itemImg', Sprite).src = smallIconOf(item)
    this.need('btnBuy/price/valueLbl', Label).text = item === undefined ? DBMgr.getLang(1245 /* 免费 */) : count
  }
}
