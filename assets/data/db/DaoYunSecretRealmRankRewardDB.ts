import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by rank in the secret realm. */
export type DaoYunSecretRealmRankRewardRow = OpenRow

export const rows: Rows<DaoYunSecretRealmRankRewardRow> = {}
