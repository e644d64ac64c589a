import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { signInDays } from '../features/events/newHero.ts'

/** A sign-in day of the new-hero event. Its id begins with that of the activity. */
export interface NewHeroActivitySignRow {
  id: number
  day: number
  reward: Pair[]
}

export const links: Links<NewHeroActivitySignRow> = { reward: 'pairs' }

export const rows = byId(signInDays)
