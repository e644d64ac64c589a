/*
 * Shows the first top-up page before any payment, after a payment of 30 yuan, and on its later
 * tabs. The reads follow the amount still missing for a tier and the reward counts in the two
 * panels.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** Tops up 30 yuan, and then opens the page. */
async function openAfterPayment(wait: Wait): Promise<void> {
  // The second request needs the order id from the first one's reply, so it is sent inside the
  // callback.
  Http.send(12602, { id: 2 }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  // Gives both replies time to arrive before the page opens.
  await wait(1)
  UIMgr.show(UIEnums.FIRSTCHARGE)
}

const player = { checkpoint: 110, items: { 212: 100 } }
/**
 * Returns an after hook that touches the tab of the given tier, so the touch happens once the page
 * is there.
 */
const tabOf = (tier: number) => (root: Parameters<NonNullable<Sample['after']>>[0]) => {
  sendTouch(root.need(`tabs/bar${tier}`))
}

/**
 * After 30 yuan, tier 3 lacks 98 - 30 = 68 and tier 4 lacks 198 - 30 = 168. Tier 1 at 6 yuan is
 * passed and reads 0, not a negative number.
 */
export default [
  {
    name: 'new',
    player,
    reads: {
      amount: '0元',
      'tabs/bar1/caption': '6元',
      'tabs/bar3/caption': '98元',
      'tabs/bar4/need': '还差198元',
      'panel1/content1/1/num': '5',
      'panel1/content1/2/num': '5万',
      'panel1/content2/1/num': '30',
      'panel1/content3/0/num': '10',
    },
  },
  {
    name: 'reached',
    player,
    open: openAfterPayment,
    reads: {
      amount: '30元',
      'tabs/bar1/need': '还差0元',
      'tabs/bar2/need': '还差0元',
      'tabs/bar3/need': '还差68元',
      'tabs/bar4/need': '还差168元',
    },
  },
  {
    name: 'second reached',
    player,
    open: openAfterPayment,
    after: tabOf(2),
    reads: { 'panel2/content/1/num': '10', 'panel2/content/2/num': '50' },
  },
  { name: 'third', player, after: tabOf(3), reads: { 'panel2/content/1/num': '20', 'panel2/content/2/num': '5' } },
  { name: 'fourth', player, after: tabOf(4), reads: { 'panel2/content/1/num': '30' } },
] satisfies Sample[]
