/*
 * Holds two samples of the gift page: one for a player at checkpoint 110, and one at checkpoint
 * 410 who buys a gift before the texts are read. The paths in `reads` pick a cell by the gift
 * title in quotes, so they do not hang on the order of the list.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { seenAt } from '#src/dev/nodes.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 110, items: { 212: 20 } },
    reads: {
      'scrollView/view/content/"初入四海"/limitLbl': '限购(0/1)',
      'scrollView/view/content/"初入四海"/btnBuy/voucher/voucherLbl': '6',
      'scrollView/view/content/"初入四海"/btnBuy/lab1': '¥60',
      'scrollView/view/content/"求仙起步"/btnBuy/voucher/voucherLbl': '12',
      'scrollView/view/content/"求仙起步"/btnBuy/lab1': '¥98',
      'scrollView/view/content/"修行有成"/limitLbl': '限购(0/2)',
      'scrollView/view/content/"修行有成"/content/0/num': '80',
      'scrollView/view/content/"修行有成"/btnBuy/lab2': '¥30',
      'scrollView/view/content/"修行有成"/btnBuy/lab1': '¥168',
    },
  },
  {
    name: 'later, one sold out',
    player: { checkpoint: 410, day: 9 },
    async after(root, wait) {
      // This purchase is what turns the limit from 0/1 in the first sample to 1/1 here.
      sendTouch(seenAt(root, 'scrollView/view/content/"初入四海"/btnBuy'))
      await wait(1)
      // Hidden after a second's wait, so that the popup has had time to open and does not stay
      // over the page.
      UIMgr.hide(UIEnums.GETITEMTIP)
      await wait(0.5)
    },
    reads: {
      'scrollView/view/content/"灵兽相伴"/limitLbl': '限购(0/1)',
      'scrollView/view/content/"灵兽相伴"/content/1/num': '100',
      'scrollView/view/content/"初入四海"/limitLbl': '限购(1/1)',
      'scrollView/view/content/"初入四海"/btnBuy': '',
    },
  },
] satisfies Sample[]
