import { defineFeature } from '#server/kit.ts'

/** Nothing has been bought yet. */
export default defineFeature({ messages: { 11301: () => ({}) } })
