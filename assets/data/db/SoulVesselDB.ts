import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A level of a soul vessel. */
export interface SoulVesselRow {
  id: number
  type: number
  level: number
  /** What it gives at this level. */
  baseAttribute: Attr[]
  /** The cost of the next level. */
  requireLevelItemsID: Pair[]
}

export const links: Links<SoulVesselRow> = { requireLevelItemsID: 'pairs' }

const TOP_LEVEL = 10
const SOUL_CRYSTAL = 163
/** By type, from 1 on: the attribute, and how much of it each level adds. */
const GAINS = [['atk', 12], ['physicsDef', 5], ['hp', 120], ['magicDef', 5]] as const

function levelRow(type: number, [attribute, gain]: (typeof GAINS)[number], level: number): SoulVesselRow {
  const cost: Pair[] = [[SOUL_CRYSTAL, 5 * (level + 1)], [ItemEnums.COIN, 2000 * (level + 1)]]
  return { id: 100 * type + level, type, level, baseAttribute: [[attribute, gain * level]], requireLevelItemsID: level < TOP_LEVEL ? cost : [] }
}

export const rows: Rows<SoulVesselRow> = Object.fromEntries(
  GAINS.flatMap((gain, index) => Array.from({ length: TOP_LEVEL + 1 }, (_, level) => levelRow(index + 1, gain, level))).map(row => [row.id, row]),
)
