/*
 * Draws one gift pack of the list and offers it for sale. showItem keeps the pack it is given and
 * derives the price, limit and buttons from it and from the bought count in the model's
 * packageRspdData, so that reply has to be stored before cells are drawn. A tap sends the kept
 * pack as an event and leaves the buying to the listener.
 */
import { colorOffer, inYuan, yuanOf } from '#common/prices.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { isSoldOut, type Pack, PackPrice } from '#modules/pay/packRules.ts'
import { updateItems } from '#utils/itemCells.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

/**
 * Zero as long as no reply is stored or the reply has no entry for the pack.
 */
const boughtOf = ({ id }: Pack) => NewHeroActyModel.packageRspdData?.buyNumMap?.[id]?.buyNum ?? 0

const priceText = ({ priceType, pay, nonPay }: Pack) => {
  if (priceType === PackPrice.MONEY) return inYuan(yuanOf(pay))
  // A price in items shows the amount of its first entry alone, or 0 if there is none.
  return priceType === PackPrice.ITEMS ? (nonPay[0]?.[1] ?? 0) : DBMgr.getLang(1245 /* 免费 */)
}

/** A gift pack of the event. */
export class NewHeroActyPackageItem extends Component implements ListCell<Pack> {
  private pack: Pack | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnBuy'), () => {
      // Judged anew at the tap, from the count stored by then.
      if (this.pack && !isSoldOut(this.pack, boughtOf(this.pack))) MsgMgr.emit('NEWHEROACTYPACKAGEBUY', this.pack)
    })
  }

  showItem(pack: Pack): void {
    this.pack = pack
    const { name, commodity, quotaType, number, priceType, label } = pack
    const bought = boughtOf(pack)
    const isGone = isSoldOut(pack, bought)
    this.need('nameLbl', Label).text = name
    updateItems(this.need('wupin'), commodity)
    this.need('limitLbl', Label).text = quotaType ? SceneModel.packBuyLimitLang(quotaType, number, bought) : ''
    this.need('btnBuy').active = !isGone
    this.need('btnGray').active = isGone
    colorOffer(this.need('btnBuy'), priceType === PackPrice.FREE)
    this.need('btnBuy/price/itemImg').active = priceType === PackPrice.ITEMS
    this.need('btnBuy/price/itemImg', Sprite).src = 'icon/yuanbao_xiao'
    this.need('btnBuy/price/valueLbl', Label).text = priceText(pack)
    this.need('mustImg').active = priceType === PackPrice.ITEMS
    this.need('rebateTag').active = priceType === PackPrice.MONEY
    this.need('rebateTag/label', Label).text = `${label}%`
  }
}
