/*
 * Holds two samples of the permanent card page: one before buying, and one that buys the card and
 * claims its rewards through touches.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Item id, used as a key in the player's starting items.
 */
const VOUCHER = 212

export default [
  {
    name: 'new',
    player: { checkpoint: 110 },
    reads: {
      'right/activate_rewards/0/num': '1980',
      'right/activate_rewards/1/num': '10',
      'right/daily_rewards/0/num': '50',
      'right/daily_rewards/1/num': '1万',
      'right/weekly_rewards/0/num': '2',
      'right/btn_recharge/lab': '198元',
      'beijing/gubao_des1': '【金乌栖枝】每日通过邮件送来经验丹×5000。',
      'beijing/gubao_des2': '【按图索骥】每日免费寻宝次数增加1次。',
      'beijing/gubao_des3': '【桂子飘香】每日通过邮件送来精魄×15。',
    },
  },
  {
    name: 'claimed',
    player: { checkpoint: 110, items: { [VOUCHER]: 500 } },
    async after(root, wait) {
      // The order matters: the card has to be bought before there is anything to claim. The popup
      // is hidden after each tap so it does not cover the next button.
      for (const button of ['btn_recharge', 'btn_get']) {
        sendTouch(root.need(`right/${button}`))
        await wait(1)
        UIMgr.hide(UIEnums.GETITEMTIP)
      }
    },
    reads: { 'right/btn_recharge': '', 'right/btn_get': '已领取' },
  },
] satisfies Sample[]
