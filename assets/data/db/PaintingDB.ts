import type { Links, Pair, Rows } from '#model/db.ts'
import type { Num } from '#types'
import { byId } from '../byId.ts'
import { paintingRows } from '../paintings.ts'

/** An entry of the picture scrolls. */
export interface ScrollColumns {
  paintId: number
  /** A `GameEnum.huiJuanEnum`. */
  paintType: number
  /** An `UnlockRule`, and its value: a checkpoint, a monster's `actorID` or a row of `WeaponDB`. */
  unlockType: number
  paintCondition: Num
  /** A myth's picture under "painting/", a story's first step, or a monster's role; empty for a placeholder. */
  paintIndex: string
  bigPaintIndex: string
  paintTitle: string
  paintText: string
  chapter: number
  chapterTitle: string
  /** 1: the row stands for its chapter among the tabs, and its text sums the chapter up. */
  tabView: number
  /** A monster's scale in ten-thousandths, and its offset. */
  proportion: number
  deviation: number[]
  /** The hero whose weapon it is. */
  exclusive: string
}

/** One of the three parts of a painting to restore. */
export interface PartColumns {
  id: number
  paintingID: number
  /** Of the first part: the picture under "painting/". A second layer has "2" for its last character. */
  paintingName: string
  /** The cover that hides the part. */
  remnantsName: string
  /** Checkpoint that it needs. */
  conditions: number
  reward: Pair[]
}

/** A row is an entry or a part; the columns of the other shape are blank. */
export type PaintingRow = ScrollColumns & PartColumns

export const links: Links<PaintingRow> = { reward: 'pairs' }

export const rows: Rows<PaintingRow> = byId(paintingRows)
