import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { signInDays } from '../features/celebration/signIn.ts'

/** A day of the eight days' sign-in. */
export interface SignInRow {
  id: number
  name: string
  /** The server's day from which it can be claimed. */
  condition: number
  reward: Pair[]
}

export const links: Links<SignInRow> = { reward: 'pairs' }

export const rows = byId(signInDays)
