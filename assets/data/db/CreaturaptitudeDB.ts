import type { Rows } from '#model/db.ts'
import { QUALITIES } from '../creatures.ts'
import { halo } from '../skills/creatures.ts'

/** A quality of creatures, with its typical aptitudes. The first row holds the lowest there are, the last the highest. */
export interface CreaturaptitudeRow {
  id: number
  quality: number
  haloSkill: number
  hp: number
  atk: number
  physicsDef: number
  magicDef: number
  physicsDefPen: number
  magicDefPen: number
}

export const rows: Rows<CreaturaptitudeRow> = Object.fromEntries(
  QUALITIES.map((quality, steps) => {
    const value = 100 + 180 * steps
    const aptitudes = { hp: value, atk: value, physicsDef: value, magicDef: value, physicsDefPen: value, magicDefPen: value }
    return [quality, { id: quality, quality, haloSkill: halo.id + steps, ...aptitudes }]
  }),
)
