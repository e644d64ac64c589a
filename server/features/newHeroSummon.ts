import { defineFeature } from '#server/kit.ts'

/** The summon of the new-hero event, which does not run on this server. */
export default defineFeature({
  messages: {
    15101: () => ({ activityCallGodList: [] }),
  },
})
