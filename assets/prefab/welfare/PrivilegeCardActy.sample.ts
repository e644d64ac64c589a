/*
 * Holds two samples of the privilege card page: one before buying, and one that buys the card with
 * vouchers and reads the days left.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const VOUCHER = 212

export default [
  {
    name: 'new',
    player: { checkpoint: 110 },
    reads: {
      'recharge_rewards/0/num': '680',
      'daily_rewards/0/num': '60',
      'daily_rewards/1/num': '10',
      'btnRecharge/label': '68元',
      des1: '【取之不竭】每日通过邮件送来铜钱×20000。',
      des2: '【望气寻龙】每日免费寻宝次数增加1次。',
      des4: '【殷勤探看】每日通过邮件送来派遣符×2。',
      des3: '【甘露常盈】每日通过邮件送来玉精×40。',
      des5: '【仙门有约】每日通过邮件送来求仙令×1。',
    },
  },
  {
    name: 'bought',
    player: { checkpoint: 110, items: { [VOUCHER]: 500 } },
    async after(root, wait) {
      // Buying starts the count of days, which the sample then reads as 30.
      sendTouch(root.need('btnRecharge'))
      await wait(1)
      // Hidden last, so the popup does not stay over the finished page.
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
    reads: { 'timeNode/timeLbl': '30', btnRecharge: '' },
  },
] satisfies Sample[]
