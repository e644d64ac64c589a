import type { Links, Pair, Rows } from '#model/db.ts'
import { areaRewardRows } from '../features/bosses/secretArea.ts'

/** A reward for having beaten so many stages. */
export interface SecretareaRewardRow {
  id: number
  SecretareaID: number
  /** Stages. */
  par: number
  Reward: Pair[]
  name: string
}

export const links: Links<SecretareaRewardRow> = { Reward: 'pairs' }

export const rows: Rows<SecretareaRewardRow> = Object.fromEntries(areaRewardRows.map(row => [row.id, row]))
