import { DBMgr } from '#managers/DBMgr.ts'
import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'
import { defineFeature } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The rewards for first payments that the player has reached. */
    firstRecharge: FirstRecharge['payAwardMap']
  }
}

export default defineFeature({
  notes: { firstRecharge: {} },
  messages: {
    12603({ info, notes, now }) {
      for (const { id, Payment } of Object.values(DBMgr.data.FirstChargeDB)) {
        if (info.payTotalNum >= Payment) notes.firstRecharge[id] ??= { id, awardPro: 0, completeTime: now }
      }
      return { payAwardMap: notes.firstRecharge, idList: [] }
    },
  },
})
