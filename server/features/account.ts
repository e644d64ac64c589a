import { FEEDBACK_LENGTH } from '#modules/myinfo/messages.ts'
import { phoneReward } from '#modules/myinfo/rules.ts'
import { Counter, defineFeature, ensure, grant, text } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The player's latest reports of problems. */
    feedback: string[]
  }
}

const KEPT_REPORTS = 10

const phoneRewards = new Counter('account.phoneReward', 'month')

/** What the player has to do with the makers of the game. */
export default defineFeature({
  notes: { feedback: [] },
  messages: {
    // This server knows no account service that it could ask whether the phone was verified.
    11433(player) {
      phoneRewards.use(player, 1)
      grant(player, phoneReward())
    },

    11406({ notes }, ask) {
      const content = text(ask.content, FEEDBACK_LENGTH.max)
      ensure(content.length >= FEEDBACK_LENGTH.min, '内容太短')
      notes.feedback = [...notes.feedback, content].slice(-KEPT_REPORTS)
    },

    12811: () => ({ hightValueWX: 'https://example.com/service' }),
  },
})
