/*
 * Shows the event's redeemable goods in tiers, each with one button that opens the redeem window
 * for that tier. The answer to the request and the configured goods are both stored in the shared
 * model, and the tiers are drawn from there. The redeem window reads the same model and announces
 * each redemption, upon which the tiers shown here are refreshed without a new request.
 */
import { smallIconOf } from '#common/costs.ts'
import { HuoBi } from '#common/HuoBi.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { goodsOf, priceOf } from '#modules/shop/rules.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { fillRows } from '#utils/fillRows.ts'
import { isTierOpen } from './rules.ts'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'

/**
 * Reaching the limit is enough: with a limit of 3, the third redemption makes this true. The
 * redeem window uses the same test, so both views agree.
 */
export const isRedeemedOut = ({ id, limitQuantity }: Row<'activityShopDB'>): boolean =>
  StoreActivityModel.instance.geRedeemExchangeNum(id) >= limitQuantity

/** What the event's own currency brings, in tiers that open one after the other. */
export class StoreActivityRedeem extends StorePage {
  private readonly model = StoreActivityModel.instance
  /**
   * The listener asks for the tier at the moment of the tap instead of holding on to a number from
   * when it was bound.
   */
  private readonly tiers = new BoundRows<number>(this.need('shop'), (node, tier) =>
    node.need('pulic_btn_red').on('touchend', () => this.onBtnRedeem(tier())),
  )

  override onLoad(): void {
    // Sent by the redeem window once a redemption has been written to the model.
    this.hear('STOREACTIVITYREDEEMGET', this.refreshView)
    this.hear('STOREACTIVITYSHOPHUIBI', this.refreshHuoBi)
  }

  load(): void {
    this.initView()
  }

  private initView(): void {
    this.refreshHuoBi()
    this.rqst()
  }

  private rqst(): void {
    const activityId = this.model.curActivityId ?? 0
    this.request(14315, { activityId }, reply => {
      // The empty map comes first, so that a map in the reply replaces it and a reply without one
      // still leaves something to look up. Both model fields must be set before initShop, which
      // reads them.
      this.model.redeemData = { activityShopBuyMap: {}, ...reply }
      this.model.redeemConfigpGradeMap = DBMgr.activityShopMap[activityId] ?? []
      this.initShop()
    })
  }

  private initShop(): void {
    const { redeemConfigpGradeMap } = this.model
    this.tiers.fill(Object.keys(redeemConfigpGradeMap).map(Number), (node, tier) => {
      const goods = redeemConfigpGradeMap[tier] ?? []
      // The button takes its icon and number from the tier's first item. An empty tier, or a first
      // item without a price, shows the event's currency and 0.
      const [currency, count] = (goods[0] && priceOf(goods[0], undefined)) ?? [this.model.redeemHuobi, 0]
      node.name = `${tier}`
      fillRows(node.need('itemContent'), goods, (holder, row) => {
        const [id, num] = goodsOf(row)
        Object.assign(ItemView.in(holder), { id, num })
      })
      node.need('pulic_btn_red/label', Label).text = count
      node.need('pulic_btn_red/icon', Sprite).src = smallIconOf(currency)
      this.refreshItem(node, tier)
    })
  }

  private refreshView(): void {
    for (const [node, tier] of this.tiers.shown) this.refreshItem(node, tier)
  }

  private refreshItem(node: Node, tier: number): void {
    const goods = this.model.redeemConfigpGradeMap[tier] ?? []
    for (const [index, holder] of node.need('itemContent').children.entries()) {
      // Holders and goods are matched by index, which relies on initShop having filled them in the
      // same order.
      const row = goods[index]
      if (row) ItemView.in(holder).geted = isRedeemedOut(row)
    }
    // A tier counts as finished when each of its goods is used up; every is also true for an empty
    // list, so a tier without goods shows as finished.
    const isOver = goods.every(isRedeemedOut)
    node.need('dk_common_bqkh').active = isOver
    node.need('pulic_btn_red').active = !isOver
    node.need('mask').active = !this.isShopUnlock(tier)
  }

  private isShopUnlock(tier: number): boolean {
    // The goods of the tier below go into the test: tier 3 passes those of tier 2. If there is no
    // tier below, an empty list is passed.
    return isTierOpen(tier, this.model.redeemConfigpGradeMap[tier - 1] ?? [], this.model.redeemExchangeMap)
  }

  private onBtnRedeem(tier: number): void {
    // A locked tier still reacts to the tap, but with a hint instead of the window.
    if (!this.isShopUnlock(tier)) TipMgr.langTip(2197 /* 兑换上一档的奖励后即… */)
    else UIMgr.dispatch(UIEnums.STOREACTIVITYREDEEMTIP, 'STOREACTIVITYREDEEMTIP', tier)
  }

  private refreshHuoBi(): void {
    this.need('huobi', HuoBi).updateView([this.model.redeemHuobi])
  }
}
