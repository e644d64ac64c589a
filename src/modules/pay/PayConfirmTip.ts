/*
 * Shows the tier that arrives with `PAYCONFIRMTIP` and orders it once the player agrees.
 * Confirming runs in three stages: the check in `IndulgeMgr`, the order by 12602, and the
 * follow-up in `TipMgr`. The callback given to that follow-up raises `UPDATEPAYVIEW`, on which the
 * jade page asks for its bonuses again. The shown tier is kept in `_data`, which both the redraw
 * and the order read.
 */
import { yuanOf } from '#common/prices.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Pay, type Tier } from './Pay.ts'

/** Asks before a tier of jade is ordered. */
export class PayConfirmTip extends UIBase {
  protected override layer = Layer.MAIN
  private _data: Tier | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.registerEvent()
  }

  private registerEvent(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnConfirm', this.on_btnConfirm_tap)
    this.tap('btnCancel', this.on_btnCancel_tap)
    this.openOn('PAYCONFIRMTIP', this.showHandler)
  }

  /** An earlier order may have used up the vouchers. */
  override flushData(): void {
    if (this._data) this.showHandler(this._data)
  }

  private showHandler(tier: Tier): void {
    this._data = tier
    const user = UserModel.instance
    const yuan = yuanOf(tier.money1)
    // The yuan price decides between two groups of which one is visible at a time; the jade amount
    // goes just into the label of the visible one.
    const byVoucher = user.isEnoughVoucher(yuan)
    this.need('first').active = Pay.hasFirstBonus(tier)
    this.need('voucherGroup').active = byVoucher
    this.need('desc').active = !byVoucher
    this.need('desc/lb1', Label).text = DBMgr.getLang(1334 /* 是否花费…元购买 */, yuan)
    this.need('voucherGroup/voucherLbl', Label).text = user.getVoucherPrice(yuan)
    this.need(byVoucher ? 'voucherGroup/lb2' : 'desc/lb2', Label).text = tier.item[0]?.[1] ?? 0
    this.need('first/lb4', Label).text = `${tier.firstReward[0]?.[1] ?? 0}${DBMgr.getLang(1336 /* 仙玉 */)}`
    this.need('icon', Sprite).src = `ui/Pay1#${tier.icon}`
  }

  private on_btnConfirm_tap(): void {
    this.pay()
  }

  private on_btnCancel_tap(): void {
    this.hide()
  }

  private pay(): void {
    // Nothing is ordered here: the check calls back with its verdict, and `payCb` goes on only
    // when that is true.
    if (this._data) IndulgeMgr.isCanRcharge(yuanOf(this._data.money1), goesOn => this.payCb(goesOn))
  }

  private payCb(goesOn: boolean): void {
    const tier = this._data
    if (!goesOn || !tier) return
    this.lockDuring('btnConfirm', () =>
      Http.send(12602, { id: tier.id }, ({ rechargeId, orderId }) => {
        // This stands before the test for `valid`, so the order is followed up even when the popup
        // was closed while the request ran.
        TipMgr.rechargeCheckTip(rechargeId, orderId, () => MsgMgr.emit('UPDATEPAYVIEW'))
        if (this.valid) this.hide()
      }),
    )
  }
}
