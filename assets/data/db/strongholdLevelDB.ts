import type { Pair, Rows, StageRow } from '#model/db.ts'

/** A level of a stronghold. */
export interface StrongholdLevelRow extends StageRow {
  strongholdId: number
  name: string
  sceneSoundID: number
  /** Ten-thousandths of the damage that count against the stronghold. */
  bloodCoefficient: number
  challengeReward: Pair[]
}

export const rows: Rows<StrongholdLevelRow> = {}
