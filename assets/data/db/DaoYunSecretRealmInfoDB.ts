import type { BossInfo } from '#modules/chaosLabyrinth/bossInfo.ts'
import { byId } from '../byId.ts'
import { realmInfoRows } from '../features/bosses/realm.ts'

/** What is known of a beast of the secret realm, for the same ids as its difficulties. */
export interface DaoYunSecretRealmInfoRow extends BossInfo {
  id: number
  bossName: string
}

export const rows = byId(realmInfoRows)
