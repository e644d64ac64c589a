import type { Rows } from '../../../src/model/db.ts'

/** When a gift offer appears. */
export interface TimeLimitedGiftSetRow {
  id: number
  triggerType: number[]
  trendsData: number
  showSystem: string[]
}

export const rows: Rows<TimeLimitedGiftSetRow> = {}
