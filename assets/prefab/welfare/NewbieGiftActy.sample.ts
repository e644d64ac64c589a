import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 110, items: { 212: 20 } },
    reads: {
      'scrollView/view/content/0/limitLbl': '限购(0/1)',
      'scrollView/view/content/0/btnBuy/voucher/voucherLbl': '6',
      'scrollView/view/content/0/btnBuy/lab1': '¥60',
      'scrollView/view/content/1/btnBuy/voucher/voucherLbl': '12',
      'scrollView/view/content/1/btnBuy/lab1': '¥98',
      'scrollView/view/content/2/limitLbl': '限购(0/2)',
      'scrollView/view/content/2/content/0/num': '80',
      'scrollView/view/content/2/btnBuy/lab2': '¥30',
      'scrollView/view/content/2/btnBuy/lab1': '¥168',
    },
  },
  {
    name: 'later, one sold out',
    player: { checkpoint: 410, day: 9 },
    async after(root, wait) {
      sendTouch(root.need('scrollView/view/content').children[0]!.need('btnBuy'))
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
      await wait(0.5)
    },
    reads: {
      'scrollView/view/content/2/limitLbl': '限购(0/1)',
      'scrollView/view/content/2/content/1/num': '100',
      'scrollView/view/content/3/limitLbl': '限购(1/1)',
      'scrollView/view/content/3/btnBuy': '',
    },
  },
] satisfies Sample[]
