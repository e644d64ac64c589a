import type { FightguideRow } from '#db/FightguideDB.ts'
import { LessonAction, LessonTrigger } from '#managers/lesson/kinds.ts'
import type { Num } from '#types'
import type { Loot } from '../mainLine/chapter.ts'

// What a course of teaching fights is written with; `rows.ts` makes the tables' rows of it.

export type Step = Partial<FightguideRow> & Pick<FightguideRow, 'fun' | 'funparams'>

export interface Lesson {
  name: string
  /** Two lines of 13 letters at most. */
  about: string
  /** Shown in the formation editor. */
  advice: string
  /** Heroes who must fight, and those from whom the player fills the team. */
  team: readonly number[]
  bench?: readonly number[]
  /** The monsters of each wave, and their level. */
  waves: readonly (readonly number[])[]
  level: number
  /** Without a goal the waves are to be beaten. */
  goal?: { wintype: number[]; time?: number }
  cards: Partial<Pick<FightguideRow, 'type' | 'iconparams' | 'number'>>
  steps: Step[]
  reward: Loot
}

export interface Course {
  name: string
  ground: string
  /** The checkpoint after which it opens, once the course before it is finished. */
  checkpoint: number
  lessons: Lesson[]
  reward: Loot
}

/** Won when all steps have been done. For scripted cards only: others can be spent before their step has come. */
export const ALL_STEPS = { wintype: [2] }
/** Also won when all three heroes outlast the time. */
export const survive = (time: number) => ({ wintype: [1, 1], time })

const when =
  (time: LessonTrigger, ...params: Num[]) =>
  (step: Step): Step => ({ ...step, time, params: params.map(String) })

export const inFormation = when(LessonTrigger.WINDOW_READY, 'newEmbattle')
export const afterPages = when(LessonTrigger.WINDOW_CLOSED, 'FunDec')
/** Until then no card can be tapped. */
export const enemiesNear = when(LessonTrigger.ENEMIES_NEAR)
export const inWave = (wave: number) => when(LessonTrigger.SIDES_MEET, wave)
export const after = (ms: number) => when(LessonTrigger.AFTER_DELAY, ms)

/** Opens a row of `FunctionDeclarationDB`. */
export const pages = (id: number): Step => ({ fun: LessonAction.SHOW_PAGES, funparams: [`${id}`] })

/** Only this node can be tapped. */
export const tap = (path: string, lb: string): Step => ({ fun: LessonAction.POINT_AT_NODE, funparams: [path], lb })

/** The fight stands still until the player taps these cards: a `CardQuery`, of one hero or of any. */
export const tapCards = (query: number, hero: number, lb: string): Step => ({
  fun: LessonAction.POINT_AT_CARDS,
  funparams: [1, query, hero].map(String),
  lb,
  pause: 1,
})
