/*
 * Checks the daily shop with no vouchers and again after two purchases. In the first scene the
 * paid packs cost 1 + 3 + 6 + 12 = 22 yuan singly, against 18 for the bundle.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'money',
    player: { checkpoint: 210, items: { 212: 0 } },
    reads: {
      'reward/"每日一礼"/limitLbl': '每日限购 0/1',
      'reward/"铜钱小包"/limitLbl': '每日限购 0/2',
      'reward/"铜钱小包"/btnBuy/label': '60',
      'reward/"求仙小包"/btnBuy/label': '¥1元',
      'reward/"时光小包"/btnBuy/label': '¥3元',
      'reward/"时光小包"/wupin/1/num': '30',
      'reward/"精魄小包"/btnBuy/label': '¥6元',
      'reward/"群仙小包"/btnBuy/label': '¥12元',
      'oneBuy/btnPay/priceLbl': '18元',
      'oneBuy/btnPay/disPriceLbl': '单买共22元',
    },
  },
  {
    name: 'some sold out',
    player: { checkpoint: 210, items: { 212: 4 } },
    async after(root, wait) {
      // Takes the first and third cells and skips the second, which is why the copper pack still
      // reads 0/2 afterwards.
      const [free, , first] = root.need('reward').children
      for (const cell of [free, first]) {
        // Of the 4 vouchers the third pack uses 1. The remaining 3 cover the pack for 3, which
        // shows its voucher price, but not the one for 6, which stays in money.
        if (cell) sendTouch(cell.need('btnBuy'))
        await wait(1)
        // Put away after each purchase, so that the tip does not lie over the next button.
        UIMgr.hide(UIEnums.GETITEMTIP)
      }
    },
    reads: {
      'reward/"每日一礼"/limitLbl': '每日限购 1/1',
      'reward/"铜钱小包"/limitLbl': '每日限购 0/2',
      'reward/"求仙小包"/limitLbl': '每日限购 1/1',
      'reward/"时光小包"/btnBuy/voucher/voucherLbl': '3',
      'reward/"精魄小包"/btnBuy/label': '¥6元',
      'reward/"每日一礼"/btnBuy': '',
      oneBuy: '',
    },
  },
] satisfies Sample[]
