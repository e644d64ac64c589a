import { defineFeature } from '#server/kit.ts'

/** What the main screen and the hero summon ask about events, none of which runs on this server. */
export default defineFeature({
  messages: {
    13204: () => ({ journeyMap: {} }),
    13663: () => ({ bossRankMap: { sortNum: 0, groupSortNum: 0 } }),
    14089: () => ({ taskCallHeroMap: {} }),
    14710: () => ({ status: 0, gStatus: 0 }),
    15101: () => ({ activityCallGodList: [] }),
  },
})
