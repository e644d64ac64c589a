import { defineFeature } from '#server/kit.ts'

/** The world boss, who does not come on this server. */
export default defineFeature({
  messages: {
    13663: () => ({ bossRankMap: { sortNum: 0, groupSortNum: 0 } }),
  },
})
