import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A difficulty of the secret realm. */
export type DaoYunSecretRealmRewardRow = OpenRow

export const rows: Rows<DaoYunSecretRealmRewardRow> = {}
