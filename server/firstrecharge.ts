/*
 * Answers 12603 with the payment steps reached so far, brought up to date from the total paid at
 * each request.
 */
import { FirstChargeDB } from '#db/index.ts'
import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'
import { handlers } from './handlers.ts'

declare module './Player.ts' {
  interface Notes {
    /** The rewards for first payments that the player has reached. */
    firstRecharge?: FirstRecharge['payAwardMap']
  }
}

export const firstRecharge = handlers({
  12603({ info, notes }, _, { now }) {
    notes.firstRecharge ??= {}
    for (const { id, Payment } of Object.values(FirstChargeDB)) {
      // A total equal to `Payment` is enough; an entry that exists keeps its first `completeTime`.
      if (info.payTotalNum >= Payment) notes.firstRecharge[id] ??= { id, awardPro: 0, completeTime: now }
    }
    return { payAwardMap: notes.firstRecharge, idList: [] }
  },
})
