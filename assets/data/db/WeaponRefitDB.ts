import type { Attr, Rows } from '#model/db.ts'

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
}

export const rows: Rows<WeaponRefitRow> = {
  13: { id: 13, name: '攻击', quality: 3, type: 1, refitAttribute: [['atk', '40']], valueRange: [6000, 10000] },
  14: { id: 14, name: '攻击', quality: 4, type: 1, refitAttribute: [['atk', '80']], valueRange: [6000, 10000] },
  15: { id: 15, name: '攻击', quality: 5, type: 1, refitAttribute: [['atk', '120']], valueRange: [6000, 10000] },
  23: { id: 23, name: '生命', quality: 3, type: 1, refitAttribute: [['hp', '400']], valueRange: [6000, 10000] },
  24: { id: 24, name: '生命', quality: 4, type: 1, refitAttribute: [['hp', '800']], valueRange: [6000, 10000] },
  25: { id: 25, name: '生命', quality: 5, type: 1, refitAttribute: [['hp', '1200']], valueRange: [6000, 10000] },
  33: { id: 33, name: '暴击', quality: 3, type: 2, refitAttribute: [['crit', '100']], valueRange: [6000, 10000] },
  34: { id: 34, name: '暴击', quality: 4, type: 2, refitAttribute: [['crit', '200']], valueRange: [6000, 10000] },
  35: { id: 35, name: '暴击', quality: 5, type: 2, refitAttribute: [['crit', '300']], valueRange: [6000, 10000] },
}
