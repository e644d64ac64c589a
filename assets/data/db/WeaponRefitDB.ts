import type { Attr } from '#model/db.ts'
import { table } from '../table.ts'

/** An attribute line that recasting an artifact can give; the last digit of the id is its quality. */
export interface WeaponRefitRow {
  id: number
  name: string
  quality: number
  /** 1 flat, 2 percent. */
  type: number
  refitAttribute: Attr[]
  /** Lowest and highest share, in ten-thousandths. */
  valueRange: number[]
  /** How often it is drawn. */
  weight: number
}

/** From white to red: what a line gives, in quarters of a blue one, and its weight. */
const qualities = [[1, 180], [2, 280], [4, 280], [8, 160], [12, 75], [18, 25]] as const
const [FLAT, PERCENT] = [1, 2]

/** One affix in all qualities; `blue` is the most that a blue line gives. */
function affix(kind: number, name: string, type: number, key: string, blue: number): WeaponRefitRow[] {
  return qualities.map(([quarters, weight], n) => ({
    id: 10 * kind + n + 1, name, quality: n + 1, type, refitAttribute: [[key, `${(blue * quarters) / 4}`]], valueRange: [6000, 10000], weight,
  }))
}

const own: WeaponRefitRow[] = [
  ...affix(1, '锋锐', FLAT, 'atk', 40),
  ...affix(2, '长生', FLAT, 'hp', 400),
  ...affix(3, '会心', PERCENT, 'crit', 100),
  ...affix(4, '磐石', FLAT, 'physicsDef', 20),
  ...affix(5, '辟邪', FLAT, 'magicDef', 20),
  ...affix(6, '破军', PERCENT, 'critValuePer', 200),
  ...affix(7, '嗜血', PERCENT, 'vampireValuePer', 80),
  ...affix(8, '神威', PERCENT, 'damagePer', 80),
]

export const rows = table<WeaponRefitRow>('WeaponRefitDB', own)
