import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A floor of the Kunlun ascension. */
export type KunLunDengXianRewardRow = OpenRow

export const rows: Rows<KunLunDengXianRewardRow> = {}
