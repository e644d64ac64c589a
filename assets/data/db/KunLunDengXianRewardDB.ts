import type { OpenRow, Rows } from '#model/db.ts'

/** A floor of the Kunlun ascension. */
export type KunLunDengXianRewardRow = OpenRow

export const rows: Rows<KunLunDengXianRewardRow> = {}
