/*
 * Opens the purchase popup for the labyrinth pass with none or 90 of item 212 gathered, and checks
 * rewards and price.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ActivityTemplateModel as Model } from '#modules/activity/ActivityTemplateModel.ts'
import { PassTemplate } from '#modules/activity/PassTemplate.ts'
import type { Sample } from '#src/dev/sample.ts'

const offerAt = (count: number, reads: Sample['reads']): Sample => ({
  name: count ? 'some reached' : 'nothing reached',
  player: { grown: true, items: { 212: count } },
  async open(wait) {
    // The model is filled before the window is shown, so that it opens on this state. The same
    // count goes into the player's items and into `BattleOrder`; keep the two equal.
    Model.activityListArr(PassTemplate.LABYRINTH)
    Model.BattleOrder = { count, rewardId: 0, rechargeRewardId: 0, recharge: false }
    UIMgr.show(UIEnums.ACTIVITYTEMPLATEVIPBUY)
    await wait(1)
  },
  reads,
})

export default [
  offerAt(0, { 'layout1/0/num': '2800', 'layout1/1/num': '30', 'layout1/3/num': '20', 'buyBtn/lab': '68元' }),
  offerAt(90, {
    'layout2/0/num': '1360',
    'layout2/1/num': '18',
    'layout2/2/num': '360',
    'layout2/3/num': '10',
    'buyBtn/voucher/voucherLbl': '68',
  }),
] satisfies Sample[]
