import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature, whole } from '#server/kit.ts'

/** The tutorial goes on behind the last group that was saved. */
export default defineFeature({
  messages: {
    10401({ info }, { num }) {
      info.baseInfo.guideNum = whole(num)
    },
  },
  grow({ info }) {
    info.baseInfo.guideNum = Math.max(0, ...Object.values(DBMgr.data.GuideDB).map(({ group }) => group))
  },
})
