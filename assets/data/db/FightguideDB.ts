import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A step of a lesson in fighting. */
export interface FightguideRow {
  id: number
  checkpoint: number
  /** What it does. */
  fun: number
  /** Of a lesson's first step: how cards are dealt, to which heroes and how many, and how many each wave may clear. */
  type: number
  iconparams: Num[][]
  number: Num[]
}

export const rows: Rows<FightguideRow> = {}
