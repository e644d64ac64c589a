import type { Attr, Rows } from '#model/db.ts'
import { atlasRows, ofHeroes } from '../heroes/rows.ts'

/** A level of a hero's page in the picture book; its attributes count for every hero. */
export interface AtlasRow {
  id: number
  heroId: number
  atlasLv: number
  atlasAddition: Attr[]
  proportion: number
  direction: number
  deviation: number[]
}

export const rows: Rows<AtlasRow> = ofHeroes(atlasRows)
