/*
 * Answers 13201 from the player's stored reply, whose activity list is pointed at the one in his
 * info before a request is handled.
 */
import type { CommonActivities } from '#model/user/PlayerCache.ts'
import { defineFeature } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Replies {
    13201: CommonActivities
  }
}

export default defineFeature({
  replies: {
    13201: { activityInfoList: [], buyNumMap: {}, freeGiftActivityIdList: [], surveyList: [], surveyRewardMap: {} },
  },
  messages: { 13201: ({ replies }) => replies[13201] },
  beforeRequest({ info, replies }) {
    replies[13201].activityInfoList = info.activityInfoList
  },
})
