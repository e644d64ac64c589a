import type { OpenRow, Rows } from '#model/db.ts'

/** A difficulty of the secret realm. */
export type DaoYunSecretRealmRewardRow = OpenRow

export const rows: Rows<DaoYunSecretRealmRewardRow> = {}
