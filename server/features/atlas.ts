import { defineFeature } from '#server/kit.ts'

/** No hero has been entered into the atlas yet. */
export default defineFeature({ messages: { 13101: () => ({ atlasMap: {} }) } })
