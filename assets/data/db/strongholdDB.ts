import type { Links, Pair, Rows } from '#model/db.ts'

/** A stronghold of the world map. */
export interface StrongholdRow {
  id: number
  name: string
  /** First and last level, the last one not included. */
  levelId: number[]
  /** Skills that the heroes get on its levels of the Guixu tower. */
  Blessings?: number[]
  text1: string
  text2: string
  picture: string
  illustrate: Pair[]
  rollCall: string
  norms: string
  reward: Pair[]
}

export const links: Links<StrongholdRow> = { illustrate: 'pairs', reward: 'pairs' }

export const rows: Rows<StrongholdRow> = {}
