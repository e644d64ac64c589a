import type { Rows } from '#model/db.ts'

/** When a gift offer appears. */
export interface TimeLimitedGiftSetRow {
  id: number
  triggerType: number[]
  trendsData: number
  showSystem: string[]
}

export const rows: Rows<TimeLimitedGiftSetRow> = {}
