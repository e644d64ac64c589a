/*
 * Shows the weekly card page before the purchase, just after it, and after the day's gift is
 * taken. Purchase and claim are sent as requests ahead of the page, so it opens on the finished
 * state.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { WEEKLY_CARD } from '#modules/activity/weeklyCard.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

const player = { checkpoint: 310, level: 25, items: { [ItemEnums.VOUCHER]: 1000 } }

async function buyCard(wait: Wait): Promise<void> {
  // The order number exists only in the first reply, so the second request has to be sent from
  // inside its callback.
  Http.send(13622, { activityId: WEEKLY_CARD }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  await wait()
}

export default [
  {
    name: 'new',
    player,
    reads: {
      'recharge_rewards/0/num': '180',
      'recharge_rewards/1/num': '2',
      'daily_rewards/0/num': '60',
      'daily_rewards/2/num': '2万',
      'btnRecharge/label': '18元',
      btnGet: '',
      timeNode: '',
    },
  },
  {
    name: 'bought',
    player,
    // A fresh purchase reads 7 days left, matching the seven days promised on the page.
    async open(wait) {
      await buyCard(wait)
      UIMgr.show(UIEnums.WEEKLYCARDACTIVITY)
    },
    reads: { 'timeNode/timeLbl': '7', btnRecharge: '', btnGeted: '' },
  },
  {
    name: 'claimed',
    player,
    async open(wait) {
      await buyCard(wait)
      // The claim needs a card already bought, hence the order; the wait after it lets the claim
      // settle before the page is shown.
      Http.send(13621, { activityId: WEEKLY_CARD })
      await wait()
      UIMgr.show(UIEnums.WEEKLYCARDACTIVITY)
    },
    reads: { btnGet: '' },
  },
] satisfies Sample[]
