import type { Attr, Rows } from '#model/db.ts'
import { atlasRows, ofHeroes } from '../heroes/rows.ts'

/** A level of a hero's page in the picture book; its attributes count for every hero. */
export interface AtlasRow {
  id: number
  heroId: number
  atlasLv: number
  atlasAddition: Attr[]
  /** Size of his picture in ten-thousandths, whether it looks the way it was drawn, and its place on the page. */
  proportion: number
  direction: boolean
  deviation: number[]
}

export const rows: Rows<AtlasRow> = ofHeroes(atlasRows)
