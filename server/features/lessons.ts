/*
 * Serves the progress in teaching fights and pays one reward for a lesson won and another for a
 * course finished. Both claims go into the same `lessons` note: won lessons into `ttIdList`, which
 * is also what decides whether later lessons are open, and paid courses into `teIdList`.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { type HallProgress, isClaimable, isFinished, isOpen } from '#modules/FightGuide/rules.ts'
import { claimOnce, defineFeature, ensure, Goal, grant, progress, row } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    lessons: HallProgress
  }
}

const COURSE_REWARD_BADGE = 28

/** The hall of teaching fights. */
export default defineFeature({
  notes: { lessons: { teIdList: [], ttIdList: [] } },
  messages: {
    13301: ({ notes }) => notes.lessons,

    13302(player, { tollgateId }) {
      const { baseInfo, mainLineInfoResult } = player.info
      // This is the array of the note itself, not a copy, so the claim below works on the player's
      // own list.
      const cleared = player.notes.lessons.ttIdList
      const lesson = row('TeachTollgateDB', tollgateId)
      const pupil = { cleared, maxCheckpointId: mainLineInfoResult.maxCheckpointId, level: baseInfo.userLv }
      // The course and the lesson are checked against the same pupil, and both must be open.
      ensure(isOpen(row('TeachEntranceDB', lesson.group), pupil) && isOpen(lesson, pupil), '这一课尚未开启')
      claimOnce(cleared, lesson.id)
      grant(player, lesson.firstreward)
      progress(player, Goal.LESSON_WON)
      return { win: true }
    },

    13303(player, { id }) {
      const course = row('TeachEntranceDB', id)
      ensure(isFinished(course.id, player.notes.lessons), '课程尚未全部完成')
      claimOnce(player.notes.lessons.teIdList, course.id)
      grant(player, course.firstreward)
      progress(player, Goal.COURSE_CLAIMED)
      return {}
    },
  },

  badges: ({ notes }) => ({
    [COURSE_REWARD_BADGE]: Object.values(DBMgr.data.TeachEntranceDB).some(({ id }) => isClaimable(id, notes.lessons)),
  }),
})
