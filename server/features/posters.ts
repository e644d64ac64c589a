import { defineFeature } from '#server/kit.ts'

/** No poster hangs here. */
export default defineFeature({ messages: { 12812: () => ({ id: 0, url: '', startTime: 0, endTime: 0 }) } })
