import { smallIconOf } from '#common/costs.ts'
import { Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { PackPrice } from '#modules/item/PackPrice.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'

type Pack = Row<'packageDB'>

function priceOf({ priceType, nonPay, pay }: Pack): { text: Num; item?: number } {
  if (priceType === PackPrice.ITEMS) return { text: nonPay[0]?.[1] ?? 0, item: ItemEnums.GOLD }
  if (priceType === PackPrice.FREE) return { text: DBMgr.getLang(1245 /* 免费 */) }
  const user = UserModel.instance
  const money = DBMgr.row('RechargeDB', pay)?.price ?? 0
  if (user.isEnoughVoucher(money)) return { text: user.getVoucherPrice(money), item: ItemEnums.VOUCHER }
  return { text: `${money}${DBMgr.getLang(1337 /* 元 */)}` }
}

/** The gate's gift pack. Whether it can still be bought is for the server to say. */
export class HeavenlyGateGift extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    const pack = Model.getHeavenlyGateGiftTb()
    if (!pack) return
    const { text, item } = priceOf(pack)
    this.need('name', Label).text = pack.name
    this.need('value/lb', Label).text = pack.label
    GameTool.updateItems(this.need('items'), pack.commodity)
    this.need('btnBuy/price/lb', Label).text = text
    this.need('btnBuy/price/icon').active = !!item
    if (item) this.need('btnBuy/price/icon', Sprite).src = smallIconOf(item)
    this.tapRequest('btnBuy', () => this.on_btnBuy_tap(pack))
  }

  private on_btnBuy_tap({ id }: Pack): void {
    const bought = () => {
      if (this.isShow) this.hide()
      MsgMgr.emit('HEAVENLYGATEREFRESHMAIN')
    }
    Http.send(13802, { id }, reply => {
      if (!('orderId' in reply)) {
        TipMgr.modifyRewardDataTip(reply.rewardMap, reply.shareResult)
        bought()
      } else if (this.isShow) TipMgr.rechargeCheckTip(reply.rechargeId, reply.orderId, bought)
    })
  }
}
