import type { Rows } from '#model/db.ts'
import { SOUL_QUALITIES, type SubAttribute } from '#modules/HeroSoul/kinds.ts'
import { QUALITY_FACTORS, scaled } from '../souls.ts'

/** The value of each sub attribute of one quality, after so many enhancements. */
export interface SoulsubEnhancementRow extends Record<SubAttribute, number> {
  /** 100 x quality + enhancements. */
  id: number
}

const BASES = { hp: 24, atk: 3, def: 2, hpPer: 35, atkPer: 35, defPer: 50, crit: 30, critValuePer: 60, resCrit: 30, hit: 30, dodge: 30, block: 30 }

export const rows: Rows<SoulsubEnhancementRow> = Object.fromEntries(
  SOUL_QUALITIES.flatMap(quality => [0, 1, 2, 3, 4, 5].map(count => ({
    id: 100 * quality + count,
    ...scaled(BASES, QUALITY_FACTORS[quality - 1]! * (1 + 0.8 * count)),
  }))).map(row => [row.id, row]),
)
