import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature, whole } from '#server/kit.ts'

/** Tutorial and story go on behind the last group that was saved. */
export default defineFeature({
  messages: {
    10401({ info }, { num }) {
      info.baseInfo.guideNum = whole(num)
    },
    10402({ info }, { num }) {
      info.baseInfo.guidePlotNum = whole(num)
    },
  },
  grow({ info }) {
    info.baseInfo.guideNum = Math.max(0, ...Object.values(DBMgr.data.GuideDB).map(({ group }) => group))
    info.baseInfo.guidePlotNum = Math.max(0, ...Object.values(DBMgr.data.DramaplotDB).map(({ Plot }) => Plot))
  },
})
