/*
 * Samples the gift pack page in its weekly state as it opens, and in its daily state after a
 * purchase made by touch.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { seenAt } from '#src/dev/nodes.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'weekly',
    player: { checkpoint: 410, items: { 212: 70 } },
    reads: {
      'scrollView/view/content/"修行礼包"/lab_limit': '每周限购 0/1',
      'scrollView/view/content/"修行礼包"/btnBuy/price/lab_price': '190',
      'scrollView/view/content/"群仙礼包"/lab_limit': '每周限购 0/3',
      'scrollView/view/content/"群仙礼包"/btnBuy/price/lab_price': '68',
      'scrollView/view/content/"神魂礼包"/btnBuy/price/lab_price': '128元',
    },
  },
  {
    name: 'daily',
    player: { checkpoint: 210 },
    reads: {
      'scrollView/view/content/"精魄小包"/btnBuy/price/lab_price': '72',
      'scrollView/view/content/"每日福袋"/lab_limit': '每日限购 1/1',
      'scrollView/view/content/"每日福袋"/mask/timer': '16小时后补货',
    },
    // Tab btn1 is touched first, because the daily pack is looked up only after that. The wait
    // gives the purchase time to finish before the reward tip is hidden, leaving the sold-out row
    // in view.
    async after(root, wait) {
      sendTouch(root.need('btn1'))
      sendTouch(seenAt(root, 'scrollView/view/content/"每日福袋"/btnBuy'))
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
  },
] satisfies Sample[]
