import type { Links, Rows } from '#model/db.ts'
import { passPages } from '../features/battlePasses/templatePasses.ts'

/** The page of a pass that counts the fights of a mode. */
export interface BattleOrderTemplateGatherRow {
  /** Its activity. */
  ID: number
  /** What the paid track is worth, in percent of its price. */
  discount: number
  /** Which hint it shows, and the number in that. */
  type: number
  number: number
  /** Picture under "others/". */
  background1: string
  /** The way to where the count grows. */
  skip: number
}

export const links: Links<BattleOrderTemplateGatherRow> = { skip: 'ItemsGetWayDB' }

export const rows: Rows<BattleOrderTemplateGatherRow> = Object.fromEntries(passPages.map(page => [page.ID, page]))
