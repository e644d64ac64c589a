import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { type RowList, table } from '../table.ts'

/** An activity. */
export interface ActivityRow {
  id: number
  /** Template, which names its window. */
  activityId: number
  activityType: number
  /** Group of tabs. */
  parameter1: number
  param: number[]
  /** Shown as it is, or a language id. */
  name: Num
  /** Flag picture. */
  label: string
  /** Seconds, of whole days; 0 without end. */
  continuedTime: number
  /** Its turns begin with the game weeks, and the first one with the week in which the server opened. */
  byWeek?: boolean
  /** Seconds of these at its end in which nothing can be done any more, but it is still shown. */
  settlingTime?: number
  unlockId: number
  parentAId: number
  nextActivity: number
  /** Whether and how it comes again: `Circulate`. */
  circulate: number
  redTipId: number
  sort: number
  /** 2: second stage. */
  stage: number
  pricingId: number
}

const own: Rows<ActivityRow> = {
  1001: {
    id: 1001, activityId: 1, activityType: 1, parameter1: 5, param: [], name: '新手礼包', label: '', continuedTime: 0, unlockId: 0, parentAId: 0,
    nextActivity: 0, circulate: 0, redTipId: 0, sort: 1, stage: 1, pricingId: 0,
  },
  4001: {
    id: 4001, activityId: 4, activityType: 1, parameter1: 2, param: [], name: '闯关有礼', label: '', continuedTime: 0, unlockId: 35, parentAId: 0,
    nextActivity: 0, circulate: 0, redTipId: 0, sort: 2, stage: 1, pricingId: 0,
  },
}

const ofFeatures = import.meta.glob<RowList<ActivityRow>>('../features/*/activityDB.ts', { eager: true, import: 'rows' })

export const rows = table<ActivityRow>('activityDB', own, ...Object.values(ofFeatures))
