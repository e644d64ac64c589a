import { inYuan, moneyPrice, type Price } from '#common/prices.ts'
import { Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { int } from '#utils/num.ts'
import type { Product } from './chain.ts'
import { limitGiftModel } from './limitGiftModel.ts'

const VOUCHER_ICON = 'icon/icon_daijinquan'
const MONEY = { frame: 'btn_common_red', color: '#fff0e3', outline: '#bf513f' }
const OTHER = { frame: 'btn_common_yellow', color: '#fff7dd', outline: '#a15e2a' }

/** A price in vouchers reads like money, with the vouchers' icon. */
function priceOf({ pay, nonPay }: Product): Price {
  const [, vouchers] = nonPay[0] ?? []
  if (vouchers !== undefined) return { text: inYuan(int(vouchers)), item: ItemEnums.VOUCHER }
  return pay ? moneyPrice(pay) : { text: DBMgr.getLang(1245 /* 免费 */) }
}

/** Writes a product's price on its button. */
export function showBuyButton(button: Node, product: Product): void {
  const { frame, color, outline } = product.pay ? MONEY : OTHER
  const { text, item } = priceOf(product)
  const label = button.need('price/lb', Label)
  button.need('', Sprite).src = `ui/public#${frame}`
  button.need('price/icon').active = item !== undefined
  button.need('price/icon', Sprite).src = VOUCHER_ICON
  label.text = text
  label.node.color = color
  label.outline = outline
}

/** Buys a product. `taken` runs once the player has it. No payment begins for a `seller` who is gone by then. */
export async function buyProduct(
  seller: { readonly valid: boolean },
  setId: number,
  productId: number,
  taken: () => void,
): Promise<void> {
  const { rechargeId, orderId } = await limitGiftModel.sendBuyLimitGift(setId, productId)
  if (!rechargeId || !orderId) taken()
  else if (seller.valid) TipMgr.rechargeCheckTip(rechargeId, orderId, taken)
}
