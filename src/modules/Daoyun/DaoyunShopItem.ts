/*
 * Shows one ware with its price and limit, and starts the purchase on a tap on the price. The
 * number bought comes from DaoyunModel.shopData, so that has to be loaded before the cell is
 * filled; a purchase emits REFRESHVIEW, on which the shop window asks for it again.
 */
import { colorOffer } from '#common/prices.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { showWare } from '../shop/goodsCell.ts'
import { periodLimitText } from '../shop/limitText.ts'
import { Limit, priceOf } from '../shop/rules.ts'
import { DaoyunModel } from './DaoyunModel.ts'

type Goods = Row<'activityShopDB'>

const ACTIVITY_SHOP = -1

/** Goods of this event are also limited for the length of its term. */
function limitText({ limitType, limitQuantity }: Goods, bought: number): string {
  // Goods without a limit get no text. For those limited by the term, 2 bought of 5 ends in "2/5".
  if (limitType === Limit.NONE) return ''
  return (
    periodLimitText(limitType, bought, limitQuantity) ||
    `${DBMgr.getLang(2412 /* 本期限购 */)}${bought}/${limitQuantity}`
  )
}

export class DaoyunShopItem extends Component implements ListCell<Goods> {
  private goods: Goods | undefined

  override onLoad(): void {
    this.need('price').on('touchend', () => this.goods && this.buy(this.goods))
  }

  showItem(goods: Goods): void {
    this.goods = goods
    const price = priceOf(goods, undefined)
    showWare(this.node, goods, price)
    // An undefined price marks goods that cost nothing; `buy` then takes it as 0 and skips the
    // look into the purse.
    colorOffer(this.need('price'), price === undefined)
    this.need('limitLbl', Label).text = limitText(goods, boughtOf(goods))
    this.need('out').active = isSoldOut(goods)
    this.need('price').active = !isSoldOut(goods)
  }

  private buy(goods: Goods): void {
    // Counted again at the tap, since shopData may have changed after the cell was filled.
    if (isSoldOut(goods)) return
    const [currency, price] = priceOf(goods, undefined) ?? [0, 0]
    if (price > 0 && UserModel.instance.getItemNum(currency) < price) TipMgr.itemWay(currency)
    else {
      // What the limit still leaves is passed along: 5 allowed less 2 bought gives 3.
      TipMgr.buyItem(ACTIVITY_SHOP, goods.id, goods.limitQuantity - boughtOf(goods), () =>
        MsgMgr.emit('REFRESHVIEW', DaoyunModel.activityId),
      )
    }
  }
}

/**
 * A ware that is missing from the map, or shop data not yet loaded, counts as 0 bought.
 */
const boughtOf = ({ id }: Goods): number => DaoyunModel.shopData?.activityShopBuyMap[id]?.buyNum ?? 0
const isSoldOut = (goods: Goods): boolean => goods.limitType !== Limit.NONE && boughtOf(goods) >= goods.limitQuantity
