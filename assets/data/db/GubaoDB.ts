import type { Links, Pair, Rows } from '#model/db.ts'
import { treasureRows } from '../treasures/rows.ts'

/** A treasure. They are written in assets/data/treasures. */
export interface GubaoRow {
  id: number
  name: string
  /** 1 supreme, 2 ancient, 3 special: no levels and stars. */
  type: number
  quality: number
  icon: string
  img: string
  /** Rows of `GubaoAttritubeDB`; the level is added to them. */
  attribute: number[]
  /** First level: `SkillDB` for type 1, else `GubaoSkillDB`. */
  skill: number
  debrisId: number
  debrisReturnNum: number
  synthesisNum: number
  /** Seconds that it is held for; 0 for ever. */
  time: number
  /** Tags: their kinds with language ids. */
  typeIcon: Pair[]
}

export const links: Links<GubaoRow> = { attribute: 'GubaoAttritubeDB', debrisId: 'itemsDB' }

export const rows: Rows<GubaoRow> = treasureRows
