import { stageOf } from '#common/claims.ts'
import type { Row } from '#model/db.ts'

// What the eight days' sign-in and the server agree on.

export type SignInDay = Row<'SignInDB'>

/** How far a day is on this day of the server. */
export const stageOfDay = ({ id, condition }: SignInDay, serverDay: number, claimed: readonly number[]) =>
  stageOf(serverDay >= condition, claimed.includes(id))
