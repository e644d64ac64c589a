import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { CAST_MATERIALS, type MainAttribute, SOUL_QUALITIES } from '#modules/HeroSoul/kinds.ts'
import { QUALITY_FACTORS, scaled } from '../souls.ts'

/** A level of the souls of one quality, with the value of each main attribute. The levels run from 0 without gaps. */
export interface SoulEnhancementRow extends Record<MainAttribute, number> {
  /** 1000 x quality + level. */
  id: number
  quality: number
  /** The cost of one attempt at the next level. */
  consume: Pair[]
  /** Its chance, in hundredths of a percent. */
  success: number
  /** After so many failures it is certain. */
  number: number
  /** What transmuting the soul returns. */
  refining: Pair[]
}

export const links: Links<SoulEnhancementRow> = { consume: 'pairs', refining: 'pairs' }

const { SOULSPAR, COIN } = ItemEnums
const [EPIC, LEGENDARY, MYTHIC] = CAST_MATERIALS

const BASES = { hp: 60, atk: 8, physicsDef: 5, magicDef: 5, def: 3, hpPer: 80, atkPer: 80, defPer: 120, damagePer: 50, redPer: 45, IgnoDef: 60 }
const MAX_LEVELS = [3, 6, 9, 12, 15, 15]
const SHARDS: Pair[] = [[EPIC, 1], [EPIC, 2], [EPIC, 4], [EPIC, 8], [LEGENDARY, 8], [MYTHIC, 8]]
/** Steps below this level never fail. */
const SAFE_LEVELS = 3
/** The share of the steps' spar that a soul gives back. */
const REFUND = 0.8

const sparOf = (quality: number, level: number) => quality * (level + 2)

function levelRow(quality: number, level: number): SoulEnhancementRow {
  const risk = Math.max(0, level + 1 - SAFE_LEVELS)
  const spar = sparOf(quality, level)
  const spent = Array.from({ length: level }, (_, below) => sparOf(quality, below)).reduce((sum, one) => sum + one, 0)
  return {
    id: 1000 * quality + level, quality,
    consume: level < MAX_LEVELS[quality - 1]! ? [[SOULSPAR, `${spar}`], [COIN, `${20 * spar}`]] : [],
    success: 10_000 - 500 * risk,
    number: Math.ceil(risk / 3),
    refining: [[SOULSPAR, 5 * quality ** 2 + Math.floor(spent * REFUND)], SHARDS[quality - 1]!],
    ...scaled(BASES, QUALITY_FACTORS[quality - 1]! * (1 + 0.2 * level)),
  }
}

export const rows: Rows<SoulEnhancementRow> = Object.fromEntries(
  SOUL_QUALITIES.flatMap(quality => Array.from({ length: MAX_LEVELS[quality - 1]! + 1 }, (_, level) => levelRow(quality, level))).map(row => [row.id, row]),
)
