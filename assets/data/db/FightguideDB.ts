import type { LessonAction, LessonTrigger } from '#managers/lesson/kinds.ts'
import type { Links, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { lessonStepRows } from '../lessons/rows.ts'

/** A step of a lesson in fighting. */
export interface FightguideRow {
  id: number
  /** Its lesson. */
  checkpoint: number
  /** The moment that it waits for, and what has to come with it. */
  time: LessonTrigger
  params: string[]
  /** What it does, and with what. */
  fun: LessonAction
  funparams: string[]
  lb: string
  /** Where its words stand, if not beside the target. */
  coordinates?: number[]
  /** 1: the fight stands still meanwhile. */
  pause: number
  /** Milliseconds until a next step that waits only for time. */
  delay: number
  /** Of a lesson's first step: how cards are dealt, to which heroes and how many, and how many each wave may clear. */
  type: number
  iconparams: Num[][]
  number: Num[]
}

export const links: Links<FightguideRow> = { checkpoint: 'TeachTollgateDB' }

export const rows: Rows<FightguideRow> = lessonStepRows
