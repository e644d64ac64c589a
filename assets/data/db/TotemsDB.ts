import type { Rows } from '#model/db.ts'
import { totemRow, totems } from '../heroTotems.ts'

/** A hero's totem. */
export interface TotemsRow {
  ID: number
  name: string
  /** Its picture under "icon/"; with "an" behind it the unlit one. */
  img: string
  /** 1: it is labelled by an occupation, and else by `type2`. */
  type1: number
  type2: number
  /** Where its holes lie on the picture, in their order. */
  totemsCoordinate: number[][]
}

export const rows: Rows<TotemsRow> = Object.fromEntries(totems.map(totem => [totem.id, totemRow(totem)]))
