import { ItemEnums } from '#enums/ItemEnums.ts'
import { Http } from '#koru/net/Http.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { PASS_EXPERIENCE } from '#modules/activity/warOrder.ts'
import type { Wait } from './sample.ts'

/** The activity of the battle pass. */
export const WAR_ORDER = 6001

/** A player with so much experience in the battle pass. */
export function passPlayer(experience: number): PlayerSetup {
  return { checkpoint: 310, level: 25, items: { [PASS_EXPERIENCE]: experience, [ItemEnums.VOUCHER]: 1000 } }
}

export async function buyPass(wait: Wait): Promise<void> {
  Http.send(13603, { activityId: WAR_ORDER }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  await wait()
}
