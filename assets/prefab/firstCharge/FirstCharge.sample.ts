import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** Tops up 30 yuan, and then opens the page. */
async function openAfterPayment(wait: Wait): Promise<void> {
  Http.send(12602, { id: 2 }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  await wait(1)
  UIMgr.show(UIEnums.FIRSTCHARGE)
}

const player = { checkpoint: 110, items: { 212: 100 } }
const tabOf = (tier: number) => (root: Parameters<NonNullable<Sample['after']>>[0]) => {
  sendTouch(root.need(`tabs/bar${tier}`))
}

export default [
  { name: 'new', player },
  { name: 'reached', player, open: openAfterPayment },
  { name: 'second reached', player, open: openAfterPayment, after: tabOf(2) },
  { name: 'third', player, after: tabOf(3) },
  { name: 'fourth', player, after: tabOf(4) },
] satisfies Sample[]
