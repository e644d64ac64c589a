import type { CommonActivities } from '#model/user/PlayerCache.ts'
import { defineFeature } from '#server/kit.ts'

/** What the surveys' activities give. Who has answered one is known to the game servers alone. */
const rewards: CommonActivities['surveyRewardMap'] = {
  22001: [
    [4, 200],
    [5, 2],
  ],
  22002: [
    [4, 100],
    [7024, 1],
  ],
}

export default defineFeature({
  beforeRequest({ replies }) {
    replies[13201].surveyRewardMap = rewards
  },
})
