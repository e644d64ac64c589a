/*
 * Opens the recommendation popup for a gift, a month card and a VIP card. Each state picks a
 * tier's row and one of its offers, and gives the reward counts and the price.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Holding one of this item lowers the month card's price in the sample from 30 to 24.
 */
const COUPON = 216

/**
 * Returns a function, so the row is looked up when the sample opens and not when the module loads.
 * If the tier has no row, nothing is dispatched and no popup appears.
 */
const offer = (tier: number, index: number) => () => {
  const data = DBMgr.row('FirstChargeDB', tier)
  if (data) UIMgr.dispatch(UIEnums.RECHARGERECOMMEND, 'RECHARGERECOMMEND', { data, index })
}

export default [
  {
    name: 'gift',
    player: { checkpoint: 110 },
    open: offer(1, 1),
    reads: { 'panel1/content/0/num': '10', 'panel1/content/1/num': '300', 'btnBuy/voucher/voucherLbl2': '6' },
  },
  {
    name: 'month card with a coupon',
    player: { checkpoint: 110, items: { [COUPON]: 1 } },
    open: offer(1, 2),
    reads: {
      'panel2/content1/ItemView/num': '300',
      'panel2/content2/ItemView/num': '100',
      'btnBuy/voucher/voucherLbl1': '30',
      'btnBuy/voucher/voucherLbl2': '24',
    },
  },
  {
    name: 'VIP card',
    player: { checkpoint: 110 },
    open: offer(4, 1),
    reads: { 'panel2/content1/0/num': '600', 'panel2/content2/0/num': '150', 'btnBuy/voucher/voucherLbl2': '60' },
  },
] satisfies Sample[]
