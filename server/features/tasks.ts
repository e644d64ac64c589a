import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature } from '#server/kit.ts'

/** The tasks that count what a player has done in all his days, of whichever feature they are. */
export default defineFeature({
  tasks: ({ info }) => [{ records: info.tgMap, rows: DBMgr.data.TaskDB, lifetime: true }],
})
