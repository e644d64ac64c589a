import type { Attr, Links, Pair, Rows } from '#model/db.ts'
import { holeRows, totems } from '../heroTotems.ts'

/** A hole of a hero's totem, which the player lights. */
export interface TotemsUpRow {
  ID: number
  totemsID: number
  name: string
  /** 0 small, 1 big. */
  type: number
  /** Holes that have to be lit first; 0 names none. */
  conditionID: number[]
  materialScience: Pair[]
  /** An attribute, or "totems" for what only its words describe. */
  upgradeEffect: Attr[]
  upgradeEffectDescribe: string
}

export const links: Links<TotemsUpRow> = { totemsID: 'TotemsDB', materialScience: 'pairs' }

export const rows: Rows<TotemsUpRow> = Object.fromEntries(totems.flatMap(holeRows).map(row => [row.ID, row]))
