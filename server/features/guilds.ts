import { defineFeature } from '#server/kit.ts'

/** There are no guilds here yet; the profile asks for the player's. */
export default defineFeature({ messages: { 12501: () => ({ guildList: [], applyList: [], exitTime: 0 }) } })
