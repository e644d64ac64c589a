import { defineFeature } from '#server/kit.ts'

/** No egg is being hatched. */
export default defineFeature({ messages: { 13464: () => ({ incubateTime: 0 }), 13472() {} } })
