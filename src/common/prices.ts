import { Label, type Node, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Pack, PackPrice } from '#modules/pay/packRules.ts'
import type { Num } from '#types'
import { smallIconOf } from './costs.ts'

// Prices on the buttons of paid offers. Whoever holds enough vouchers pays with them, and sees their number.

/** A price as it is read: a count with the icon of its item, or only words. */
export interface Price {
  text: Num
  item?: Num
}

/** Yuan, of a row of `RechargeDB`. */
export const yuanOf = (rechargeId: Num): number => DBMgr.row('RechargeDB', rechargeId)?.price ?? 0

export const inYuan = (yuan: Num): string => `${yuan}${DBMgr.getLang(1337 /* 元 */)}`

/** The row of `RechargeDB` that unlocks an activity. */
export function productOfActivity(activityId: Num): number {
  return DBMgr.row('PricingDB', DBMgr.row('activityDB', activityId)?.pricingId ?? 0)?.rechargeId ?? 0
}

export function moneyPrice(rechargeId: Num, format = inYuan): Price {
  const user = UserModel.instance
  const yuan = yuanOf(rechargeId)
  if (user.isEnoughVoucher(yuan)) return { text: user.getVoucherPrice(yuan), item: ItemEnums.VOUCHER }
  return { text: format(yuan) }
}

export function packPrice({ priceType, nonPay, pay }: Pack): Price {
  if (priceType === PackPrice.MONEY) return moneyPrice(pay)
  if (priceType === PackPrice.FREE) return { text: DBMgr.getLang(1245 /* 免费 */) }
  const [item, count = 0] = nonPay[0] ?? []
  return { text: count, item }
}

/** Fills a `<PriceTag>` of the kit, whatever its nodes are named: the first is the icon, the second the label. */
export function showPrice(tag: Node, { text, item }: Price): void {
  const [icon, label] = tag.children
  if (!icon || !label) throw new Error(`"${tag.name}" is no price tag`)
  icon.active = item !== undefined
  if (item !== undefined) icon.need('', Sprite).src = smallIconOf(item)
  label.need('', Label).text = text
}

/** Red says that an offer costs something. Its button is yellow while it is free. */
export function colorOffer(button: Node, isFree: boolean): void {
  button.need('', Sprite).src = `ui/public#${isFree ? 'pulic_btn_yellow' : 'pulic_btn_red'}`
}

/** Fills a `<MoneyBtn>` of the kit: either its group "voucher" or the label named `money` has the price. */
export function showMoneyPrice(button: Node, rechargeId: Num, money = 'label', format = inYuan): void {
  const { text, item } = moneyPrice(rechargeId, format)
  const byVoucher = item !== undefined
  button.need('voucher').active = byVoucher
  button.need('voucher/voucherLbl', Label).text = byVoucher ? text : ''
  button.need(money).active = !byVoucher
  button.need(money, Label).text = byVoucher ? '' : text
}

/** Fills a `<DiscountBtn>` of the kit. With a discount it shows the price before it too, and the coupon's note. */
export function showDiscountPrice(button: Node, rechargeId: Num, discount?: Row<'RechargeDiscountDB'>): void {
  const user = UserModel.instance
  const yuan = yuanOf(discount?.id ?? rechargeId)
  const byVoucher = user.isEnoughVoucher(yuan)
  const format = (amount: number) => (byVoucher ? user.getVoucherPrice(amount) : inYuan(amount))
  const label = byVoucher ? 'voucher/voucherLbl' : 'price/label'
  button.need('voucher').active = byVoucher
  button.need('price').active = !byVoucher
  button.need(`${label}2`, Label).text = format(yuan)
  button.need(`${label}1`).active = discount !== undefined
  showStruck(button.need(`${label}1`), format(yuanOf(rechargeId)))
  button.need('tip').active = discount !== undefined
  button.need('tip/lab', Label).text = (discount && DBMgr.row('itemsDB', discount.itemId)?.desc) ?? ''
}

const STRIKE_OVERHANG = 6

/** Writes a list price and fits the line that strikes it through. */
export function showStruck(label: Node, text: Num, line = label.need('huaxian')): void {
  label.need('', Label).text = text
  line.width = label.width + STRIKE_OVERHANG
}
