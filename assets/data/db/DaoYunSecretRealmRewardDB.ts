import type { Rows, StageRow } from '#model/db.ts'

/** A difficulty of the secret realm. */
export interface DaoYunSecretRealmRewardRow extends StageRow {
  copyId: number
  hard: number
  BattlePower: number
  BattlePowerSuppress: number
  sceneSoundID: number
}

export const rows: Rows<DaoYunSecretRealmRewardRow> = {}
