import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A day of the monthly sign-in. */
export type SignInDailyRow = OpenRow

export const rows: Rows<SignInDailyRow> = {}
