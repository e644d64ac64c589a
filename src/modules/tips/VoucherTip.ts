import { Button, Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { serverClock } from '#koru/utils/serverClock.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { whenPaid } from '#managers/tip/pay.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    VOUCHERTIP: [order: VoucherOrder]
  }
}

/** `cb` gets the order once it is paid. */
interface VoucherOrder {
  rechargeId: Num
  orderId: string
  cb?: (order: object) => void
}

/** The channel does not tell when a payment is broken off: after so long the player may start it again. */
const CHANNEL_RETRY_MS = 10 * SECOND_MS

/** Lets the player choose how to pay an order: with money or with vouchers. */
export class VoucherTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly byChannel = this.need('btn_common_zi', Button)
  private readonly byVouchers = this.need('pulic_btn_yellow', Button)
  private channelRetryAt = Number.POSITIVE_INFINITY

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('VOUCHERTIP', this.ask, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  /** The channel's own page may cover this one meanwhile. Vouchers stay locked: the money may still arrive. */
  override flushData(): void {
    if (serverClock.now >= this.channelRetryAt) this.byChannel.interactable = true
  }

  private ask({ rechargeId, orderId, cb }: VoucherOrder): void {
    const row = DBMgr.row('RechargeDB', rechargeId)
    if (!row) return
    const icon = `icon/${DBMgr.row('itemsDB', ItemEnums.VOUCHER)?.icon}_xiao`
    this.need('labs/itemIcon', Sprite).src = icon
    this.need('has/img_main_ziyuandi/icon', Sprite).src = icon
    const user = UserModel.instance
    this.need('has/img_main_ziyuandi/gold', Label).text = user.getItemNum(ItemEnums.VOUCHER)
    this.need('labs/lab_num', Label).text = user.getVoucherPrice(row.price)
    this.need('labs/lab_name', Label).text = row.productName
    let waits = false
    const pay = (way: Button, run: () => void) => {
      // one payment at a time: whoever could start a second one would pay twice
      if (!way.interactable) return
      this.lock(true)
      if (!waits) whenPaid(orderId, order => this.finish(order, cb))
      waits = true
      run()
    }
    this.tap('btn_common_zi', () =>
      pay(this.byChannel, () => {
        Global.platform?.pay(num(rechargeId), orderId)
        this.channelRetryAt = serverClock.now + CHANNEL_RETRY_MS
        this.flushAt(this.channelRetryAt)
      }),
    )
    this.tap('pulic_btn_yellow', () =>
      pay(this.byVouchers, () => Http.send(12607, { gameOrderId: orderId }, undefined, 0, () => this.lock(false))),
    )
    this.show()
  }

  /** The player may have closed the window in the meantime. */
  private finish(order: object, cb: VoucherOrder['cb']): void {
    cb?.(order)
    if (this.valid) this.hide()
  }

  private lock(locked: boolean): void {
    if (this.valid) for (const way of [this.byChannel, this.byVouchers]) way.interactable = !locked
  }
}
