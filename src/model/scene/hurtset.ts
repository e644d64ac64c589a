import { DamageEnums } from '#enums/DamageEnums.ts'

/** How a number looks that flies up from a fighter. */
export interface HurtStyle {
  /** Sheet of the digits; empty for a word alone. */
  font: string
  /** Glyph before the digits. */
  symbol?: string
  /** Glyphs in the sheet. */
  sheet: string
  wid: number
  /** Word before the number. */
  head: string
  /** Way of flying. */
  animation: 1 | 2 | 3 | 4
}

const { NOMAL, CRIT, DODGE, CURE, SUCKBLOOD, REBOUND, PARRY, CRITCURE, PHYSICS, MAGIC, REAL } = DamageEnums

/** A hit's damage by its type. */
const fonts = { [PHYSICS]: 'wz_zhandou_hong', [MAGIC]: 'wz_zhandou_lan', [REAL]: 'wz_zhandou_huang' }
const plain = { sheet: '0123456789dw', wid: 26, head: '' } as const
const cure = {
  font: 'wz_zhandou_lv',
  symbol: '+',
  sheet: '0123456789+dw',
  wid: 28,
  head: '',
  animation: 3,
} as const satisfies HurtStyle
const crit = { symbol: 'c', sheet: '0123456789cdw', wid: 26, head: '', animation: 2 } as const

/** By the kind of a hit or cure and the type of its damage, "0-1", or by the kind alone. */
export const hurtset: Readonly<Record<string, HurtStyle>> = {
  [`${NOMAL}-${PHYSICS}`]: { ...plain, font: fonts[PHYSICS], animation: 1 },
  [`${NOMAL}-${MAGIC}`]: { ...plain, font: fonts[MAGIC], animation: 1 },
  [`${NOMAL}-${REAL}`]: { ...plain, font: fonts[REAL], animation: 1 },
  [`${CRIT}-${PHYSICS}`]: { ...crit, font: 'wlbj' },
  [`${CRIT}-${MAGIC}`]: { ...crit, font: 'fsbj' },
  [`${CRIT}-${REAL}`]: { ...crit, font: 'zsbj' },
  [`${REBOUND}-${PHYSICS}`]: { ...plain, font: fonts[PHYSICS], head: 'wz_zhandou_fantanhong', animation: 3 },
  [`${REBOUND}-${MAGIC}`]: { ...plain, font: fonts[MAGIC], head: 'wz_zhandou_fantanlan', animation: 3 },
  [`${REBOUND}-${REAL}`]: { ...plain, font: fonts[REAL], head: 'wz_zhandou_fantanhuang', animation: 3 },
  [`${PARRY}-${PHYSICS}`]: { ...plain, font: fonts[PHYSICS], head: 'wz_zhandou_gedanghong', animation: 3 },
  [`${PARRY}-${MAGIC}`]: { ...plain, font: fonts[MAGIC], head: 'wz_zhandou_gedanglan', animation: 3 },
  [`${PARRY}-${REAL}`]: { ...plain, font: fonts[REAL], head: 'wz_zhandou_gedanghuang', animation: 3 },
  [DODGE]: { ...plain, font: '', wid: 15, head: 'wz_zhandou_shanbi', animation: 3 },
  [CURE]: cure,
  [SUCKBLOOD]: { ...cure, head: 'wz_zhandou_xixue' },
  [CRITCURE]: { ...cure, font: 'zlbj', animation: 4 },
  // Immune: no number follows.
  1001: { ...cure, head: 'wz_zhandou_wulimianyi', animation: 1 },
  1002: { ...cure, head: 'wz_zhandou_fashumianyi', animation: 1 },
  1004: { ...cure, head: 'wz_zhandou_mianyi', animation: 1 },
}
