import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { musterRows } from '../features/hallPages/collection.ts'

/** Parts of the hero collection: 1000 its titles, 1001 its tasks. */
export interface HeroMusterRow {
  id: number
  /** Rows of `TaskDB`. */
  taskGroup1: number[]
  /** The pictures of the titles, in the same order. */
  pic_name: string[]
}

export const rows: Rows<HeroMusterRow> = byId(musterRows)
