/*
 * Draws one of the shop's goods with its price, limit and sold-out mask. A tap does not buy by
 * itself: it sends the goods to the shop page, which opens the buying tip.
 */
import { colorOffer } from '#common/prices.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Row } from '#model/db.ts'
import { showWare } from '#modules/shop/goodsCell.ts'
import { currentLimitText } from '#modules/shop/limitText.ts'
import { isLimited, priceOf } from '#modules/shop/rules.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'

type Goods = Row<'activityShopDB'>

const boughtOf = ({ id }: Goods) => StoreActivityModel.instance.getShopBuyNum(id)
/**
 * Goods without a limit never sell out. With a limit of 2, they are sold out from the second
 * purchase on.
 */
const isSoldOut = (goods: Goods) => isLimited(goods) && boughtOf(goods) >= goods.limitQuantity

/** One of the goods in the event's shop. */
export class StoreActivityShopItem extends Component implements ListCell<Goods> {
  private goods: Goods | undefined

  override onLoad(): void {
    this.need('price').on('touchend', () => this.onBtnBuy())
  }

  showItem(goods: Goods): void {
    // Kept for the tap listener, which is bound once in onLoad and must act on the goods the cell
    // shows now.
    this.goods = goods
    const price = priceOf(goods, undefined)
    showWare(this.node, goods, price)
    colorOffer(this.need('price'), price === undefined)
    this.need('lb_2', Label).text = currentLimitText(goods.limitType, boughtOf(goods), goods.limitQuantity)
    this.need('mask').active = isSoldOut(goods)
    // Price and mask exclude each other, so sold-out goods offer nothing to tap.
    this.need('price').active = !isSoldOut(goods)
  }

  private onBtnBuy(): void {
    const { goods } = this
    // Sends a copy with the bought count added, which leaves the configured row unchanged.
    if (goods && !isSoldOut(goods)) MsgMgr.emit('STOREACTIVITYSHOPBUY', { ...goods, buyNum: boughtOf(goods) })
  }
}
