import type { OpenRow, Rows } from '#model/db.ts'

/** A day of the monthly sign-in. */
export type SignInDailyRow = OpenRow

export const rows: Rows<SignInDailyRow> = {}
