import type { OpenRow, Rows } from '#model/db.ts'

/** The artifact summon. */
export type WeaponSummonRow = OpenRow

export const rows: Rows<WeaponSummonRow> = {}
