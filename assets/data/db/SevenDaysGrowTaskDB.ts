import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { growthRows } from '../features/celebration/growth.ts'

/** A day of the celebration's growth tasks, or all milestones of its growth bar. */
export interface SevenDaysGrowTaskRow {
  id: number
  getActivityId: number
  /** 1: a day, 2: the milestones. */
  type: number
  days: number
  name: string
  taskId: number[]
  /** The reward of each milestone, and whether it gleams. */
  items: Pair[]
  effect: number[]
  /** Picture of the page's title, and the hero on it; 0 for none. */
  title: string
  heroShow: number
}

export const links: Links<SevenDaysGrowTaskRow> = { items: 'pairs' }

export const rows = byId(growthRows)
