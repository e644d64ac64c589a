import { defineFeature } from '#server/kit.ts'

/** The guild duel, which does not run on this server. */
export default defineFeature({
  messages: {
    14710: () => ({ status: 0, gStatus: 0, battleTime: 0 }),
  },
})
