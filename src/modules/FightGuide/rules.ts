import { DBMgr } from '#managers/DBMgr.ts'
import { LessonLock } from '#managers/lesson/kinds.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

// What the hall and the server both judge.

export interface HallProgress {
  /** Courses whose reward was claimed. */
  teIdList: number[]
  /** Lessons that were won. */
  ttIdList: number[]
}

declare module '#types' {
  interface Messages {
    13301: { ask: object; answer: HallProgress }
    /** Claims the reward of a finished course. */
    13303: { ask: { id: number }; answer: object }
  }
}

export interface Pupil {
  cleared: readonly number[]
  maxCheckpointId: number
  level: number
}

const locks: Record<number, (value: number, pupil: Pupil) => boolean> = {
  [LessonLock.NONE]: () => true,
  [LessonLock.LESSON]: (lesson, { cleared }) => cleared.includes(lesson),
  [LessonLock.CHECKPOINT]: (checkpoint, { maxCheckpointId }) => maxCheckpointId >= checkpoint,
  [LessonLock.LEVEL]: (least, { level }) => level >= least,
}

/** Whether all conditions of a course or a lesson hold. One without any stays locked. */
export function isOpen({ grouplock }: { grouplock: readonly Num[][] }, pupil: Pupil): boolean {
  return grouplock.length > 0 && grouplock.every(([kind, value]) => locks[int(kind)]?.(int(value), pupil))
}

export const lessonsOf = (course: number): readonly Row<'TeachTollgateDB'>[] => DBMgr.teachTollgates[course] ?? []

export const countCleared = (course: number, { ttIdList }: HallProgress): number =>
  lessonsOf(course).filter(({ id }) => ttIdList.includes(id)).length

export const isFinished = (course: number, progress: HallProgress): boolean =>
  countCleared(course, progress) === lessonsOf(course).length

export const isClaimable = (course: number, progress: HallProgress): boolean =>
  isFinished(course, progress) && !progress.teIdList.includes(course)
