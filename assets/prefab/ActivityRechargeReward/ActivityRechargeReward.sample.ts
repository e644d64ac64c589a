/*
 * Samples of the recharge reward window, before any payment and after one payment with a claimed
 * tier, each with the texts expected at paths in the window.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** Tops up and claims the first tier of the rewards. */
async function topUp(wait: Wait): Promise<void> {
  // The order ids are known only in the reply, so the payment is confirmed from the callback.
  Http.send(12602, { id: 5 }, ({ rechargeId, orderId }) => TipMgr.rechargeCheckTip(rechargeId, orderId))
  // Gives the reply and the confirmation time to finish before the claim is sent.
  await wait(1)
  Http.send(14656, { configId: 58_401 })
  await wait()
  // Shown last, so the window opens on the state after the claim.
  UIMgr.show(UIEnums.ACTIVITYRECHARGEREWARD)
}

/**
 * Progress stops at the tier's goal: with 328 paid, the tier of 30 reads 30/30 and that of 648
 * reads 328/648.
 */
export default [
  {
    name: 'nothing paid',
    player: { checkpoint: 210 },
    reads: {
      'display/lab_2': '累计充值30元可得',
      'display/reward/0/num': '3',
      'scrollView/view/content/0/rt1': '累计充值6元（0/6）',
      'scrollView/view/content/0/reward/0/num': '2万',
      'scrollView/view/content/3/rt1': '累计充值128元（0/128）',
      timeLbl: '剩余时间:06天16小时',
    },
  },
  {
    name: 'some paid',
    player: { checkpoint: 210, items: { 212: 1000 } },
    open: topUp,
    reads: {
      'display/lab_2': '累计充值648元可得',
      'scrollView/view/content/0/rt1': '累计充值30元（30/30）',
      'scrollView/view/content/3/rt1': '累计充值328元（328/328）',
      'scrollView/view/content/4/rt1': '累计充值648元（328/648）',
      'scrollView/view/content/3/reward/2/num': '300',
    },
  },
] satisfies Sample[]
