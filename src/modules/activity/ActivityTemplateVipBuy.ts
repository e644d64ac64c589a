import { showMoneyPrice } from '#common/prices.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { updateItems } from '#utils/itemCells.ts'
import { ActivityTemplateModel as Model } from './ActivityTemplateModel.ts'

/** Where the list of all rewards stands when it stands alone. */
const ALONE = { dk_common_ejineikuang1: -20, dk_gmzl_dadi1: 30, lab1: 31, layout1: -37 } as const
const AT_ONCE = ['dk_common_ejineikuang2', 'dk_gmzl_dadi2', 'lab2', 'layout2'] as const

/** Sells the paid track of a pass, and shows what it brings at once and in all. */
export class ActivityTemplateVipBuy extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('close', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('buyBtn', this.buyBtnHandle)
    this.initView()
  }

  override flushData(): void {
    Model.sendWarOrderInfo(Model.config?.ID ?? 0).then(this.whileOpen(this.initView))
  }

  private initView(): void {
    const atOnce = Model.getBuyReward()
    updateItems(this.need('layout1'), Model.getAllReward(1))
    updateItems(this.need('layout2'), atOnce)
    for (const name of AT_ONCE) this.need(name).active = atOnce.length > 0
    if (!atOnce.length) for (const [name, y] of Object.entries(ALONE)) this.need(name).y = y
    showMoneyPrice(this.need('buyBtn'), Model.getRechargeGiftConfig().id, 'lab')
  }

  /** The page behind it learns of the payment also where this window has closed meanwhile. */
  private buyBtnHandle(): void {
    const close = this.whileOpen(this.hide)
    const pay = this.whileOpen((rechargeId: number, orderId: string) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, () => {
        MsgMgr.emit('REFRESHVIEW', 0)
        close()
      }),
    )
    Model.sendWarOrderPay(Model.config?.ID ?? 0).then(({ rechargeId, orderId }) => pay(rechargeId, orderId))
  }
}
