import { defineFeature } from '#server/kit.ts'

/** The summon-count event, which does not run on this server. */
export default defineFeature({
  messages: {
    14089: () => ({ taskCallHeroMap: {} }),
  },
})
