import type { Rows } from '#model/db.ts'
import type { BossInfo } from '#modules/chaosLabyrinth/bossInfo.ts'

/** What is known of a boss of the secret realm. */
export interface DaoYunSecretRealmInfoRow extends BossInfo {
  id: number
}

export const rows: Rows<DaoYunSecretRealmInfoRow> = {}
