/*
 * Checks the two month cards in three scenes: at the normal price, with a coupon, and after buying
 * both. The coupon lowers the price by a fifth, from 30 to 24 and from 60 to 48, with the old
 * price kept in the first label.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * A single coupon is enough for both cards to show the lower price, since it is not used up by
 * showing it.
 */
const COUPON = 216
const VOUCHER = 212

export default [
  {
    name: 'for money',
    player: { checkpoint: 110 },
    reads: {
      'common/time/timeLbl': '30天',
      'common/buyReward1/ItemView/num': '300',
      'common/dailyReward1/ItemView/num': '100',
      'common/btnBuy1/voucher/voucherLbl2': '30',
      'vip/buyReward2/0/num': '600',
      'vip/buyReward2/1/num': '5',
      'vip/dailyReward2/0/num': '150',
      'vip/btnBuy2/voucher/voucherLbl2': '60',
    },
  },
  {
    name: 'with a coupon and vouchers',
    player: { checkpoint: 110, items: { [COUPON]: 1, [VOUCHER]: 500 } },
    reads: {
      'common/btnBuy1/voucher/voucherLbl1': '30',
      'common/btnBuy1/voucher/voucherLbl2': '24',
      'vip/btnBuy2/voucher/voucherLbl1': '60',
      'vip/btnBuy2/voucher/voucherLbl2': '48',
    },
  },
  {
    name: 'both bought',
    player: { checkpoint: 110, items: { [VOUCHER]: 500 } },
    // The 500 vouchers cover both cards, which cost 30 + 60 = 90 together.
    async after(root, wait) {
      for (const button of ['common/btnBuy1', 'vip/btnBuy2']) {
        sendTouch(root.need(button))
        await wait(1)
      }
      // Cleared once both purchases are through, before the daily reward is claimed.
      UIMgr.hide(UIEnums.GETITEMTIP)
      sendTouch(root.need('common/btnGet1'))
      // The claim brings up the tip again, so it is given time to appear and then hidden a second
      // time.
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
    reads: {
      'common/time/timeLbl': '30天',
      'vip/time/timeLbl': '30天',
      'common/btnBuy1': '',
      'vip/btnBuy2': '',
      'common/btnGet1': '',
    },
  },
] satisfies Sample[]
