import type { Rows } from '#model/db.ts'

/** A poster that may hang for a while. */
export interface ActivityPopRow {
  id: number
  /** Its picture. */
  label: string
}

export const rows: Rows<ActivityPopRow> = {
  1: { id: 1, label: 'haibao_xianhui' },
}
