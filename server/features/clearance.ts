import { defineFeature } from '#server/kit.ts'

/** The chapter-clearance event, which does not run on this server. */
export default defineFeature({
  messages: {
    13204: () => ({ journeyMap: {} }),
  },
})
