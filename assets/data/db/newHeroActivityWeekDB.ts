import type { Links, Pair, Rows } from '#model/db.ts'
import { weekCardDays } from '../features/events/newHero.ts'

/** A day of the new-hero week card. */
export interface NewHeroActivityWeekRow {
  ID: number
  /** Days on which the player must have come. */
  day: number
  free: Pair[]
  /** For those who bought the card. */
  pay: Pair[]
}

export const links: Links<NewHeroActivityWeekRow> = { free: 'pairs', pay: 'pairs' }

export const rows: Rows<NewHeroActivityWeekRow> = Object.fromEntries(weekCardDays.map(row => [row.ID, row]))
