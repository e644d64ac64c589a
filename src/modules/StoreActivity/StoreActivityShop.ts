/*
 * Lists the event's goods and carries out purchases that the rows ask for. Records and
 * configuration go into the shared model before the list is drawn, because each row looks up its
 * bought count there. A tapped row sends an event, this page opens the buying tip, and the answer
 * updates the model and the rows.
 */
import { HuoBi } from '#common/HuoBi.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ActivityWare } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import type { Answer } from '#types'
import { StoreActivityModel } from './StoreActivityModel.ts'
import { StorePage } from './StorePage.ts'

/** What the event sells for the store's coins. */
export class StoreActivityShop extends StorePage {
  private readonly model = StoreActivityModel.instance
  private readonly list = this.need('ScrollView', UIScrollView<Row<'activityShopDB'>>)

  override onLoad(): void {
    this.hear('FLYBI', this.refreshHuoBi)
    // The rows send this event with their goods and the number already bought.
    this.hear('STOREACTIVITYSHOPBUY', this.buyHandler)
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
      // The empty map remains if the reply brings none, so that buyCallBack has a map to write to.
      this.model.shopData = { activityShopBuyMap: {}, ...reply }
      this.model.shopConfigMap = DBMgr.activityShopMap[activityId] ?? []
      this.initShopList()
    })
  }

  private initShopList(): void {
    this.list.setDataList(this.model.shopConfigMap)
    this.list.moveToBigen()
  }

  private refreshView(): void {
    this.list.flush()
  }

  private buyHandler(goods: ActivityWare): void {
    TipMgr.activityShopBuyTip(goods.getActivityId, goods, this.whileShown(this.buyCallBack))
  }

  private buyCallBack({ activityShopBuy }: Answer<14316>): void {
    // Replaces the record of the goods just bought; it must precede the flush, which makes the
    // rows show the new count.
    this.model.shopBuyMap[activityShopBuy.id] = activityShopBuy
    this.refreshView()
  }

  private refreshHuoBi(): void {
    this.need('huobi', HuoBi).updateView([ItemEnums.FLYBI])
  }
}
