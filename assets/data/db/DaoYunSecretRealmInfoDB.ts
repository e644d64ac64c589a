import type { OpenRow, Rows } from '#model/db.ts'

/** What is known of a boss of the secret realm. */
export type DaoYunSecretRealmInfoRow = OpenRow

export const rows: Rows<DaoYunSecretRealmInfoRow> = {}
