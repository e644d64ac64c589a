import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { realmRankRows } from '../features/bosses/realm.ts'

/** What a range of ranks against a beast of the secret realm brings at the term's end. */
export interface DaoYunSecretRealmRankRewardRow {
  id: number
  /** The beast. */
  copy: number
  ranking: number[]
  reward: Pair[]
}

export const links: Links<DaoYunSecretRealmRankRewardRow> = { reward: 'pairs' }

export const rows = byId(realmRankRows)
