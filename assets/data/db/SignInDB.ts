import type { OpenRow, Rows } from '#model/db.ts'

/** A day of the first sign-in. */
export type SignInRow = OpenRow

export const rows: Rows<SignInRow> = {}
