import type { Attr, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { sageInfoRows } from '../features/pvp/sage.ts'

/** A sage seat. */
export interface SageInfoRow {
  name: string
  /** Its title's animation, under "headTitles/". */
  icon: string
  /** What it gives to all heroes of its holder; two pairs at most. */
  titleMarkup: Attr[]
  /** The worst arena rank that may challenge it. */
  parameter: number
  order: number
}

export const rows: Rows<SageInfoRow> = byId(sageInfoRows)
