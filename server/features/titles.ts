import { defineFeature } from '#server/kit.ts'

/** No task of a title has been begun. */
export default defineFeature({ messages: { 12204: () => ({ open: 1, taskTianDaoMap: {} }) } })
