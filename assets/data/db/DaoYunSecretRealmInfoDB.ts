import type { Rows } from '#model/db.ts'
import type { BossAdvice } from '#modules/embattle/EmbattleOptions.ts'

/** What is known of a boss of the secret realm. */
export interface DaoYunSecretRealmInfoRow extends BossAdvice {
  id: number
}

export const rows: Rows<DaoYunSecretRealmInfoRow> = {}
