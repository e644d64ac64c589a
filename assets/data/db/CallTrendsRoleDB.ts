import type { Links, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** When heroes join a pool. */
export interface CallTrendsRoleRow {
  id: number
  dropId: number
  /** 1: from the server day `parameter` on; 2: on servers that opened after its date, "year|month|day". */
  condition: number
  parameter: Num
  /** Card (0 for none), count, weight, and 1 where the preview counts the days down. */
  newRole: number[][]
}

export const links: Links<CallTrendsRoleRow> = { dropId: 'dropDB' }

export const rows: Rows<CallTrendsRoleRow> = {
  1: { id: 1, dropId: 5203, condition: 1, parameter: 3, newRole: [[91023, 1, 100, 1]] },
  2: { id: 2, dropId: 5202, condition: 2, parameter: '2024|1|1', newRole: [[91024, 1, 100, 1]] },
}
