/*
 * Turns the colours of a dress and the chosen dyes into one table of named dyes: first the base
 * colours, then the darker, lighter and farther shades mixed from them.
 */
import type { Dress } from '../../dress.ts'
import { cinnabar, gold } from '../../style.ts'
import { darker, lighter, mix } from '../brush.ts'
import { type Dyes, shadeOf } from './pen.ts'

const LEATHER = '#74482f'

/** All colours of a figure follow from its dress, but for those that are chosen. */
export function dyesOf({ robe, trim, hair, skin, steel }: Dress, chosen: Dyes = {}): Dyes {
  // Chosen dyes come last and win, and the shades below follow them. The mixes within this table
  // still start from the dress: a chosen `robe` changes `robeFar` but not `coat`.
  const base: Dyes = {
    robe,
    trim,
    hair,
    skin,
    under: mix('#f6eedc', trim, 0.12),
    cape: '#8a2f28',
    scarf: trim,
    tailTip: '#fff8ee',
    coat: mix(robe, '#1d1212', 0.4),
    sash: mix(trim, '#7a2a22', 0.4),
    lining: darker(robe, 0.62),
    trousers: mix(robe, '#3a3232', 0.6),
    boot: mix('#3a2c2a', robe, 0.16),
    leather: mix(LEATHER, robe, 0.14),
    gold: gold.base,
    steel: steel ?? mix('#aeb9c2', robe, 0.1),
    red: cinnabar.base,
    lips: '#c4443c',
    lash: '#1d1414',
    ...chosen,
  }
  const far = (color = '') => mix(color, '#2b1a3d', 0.2)
  // `base` is spread last, so a dye chosen under a shade's own name, such as `hairDark`, replaces
  // the mixed one.
  return {
    robeDeep: mix(base.robe!, '#2b1a3d', 0.2),
    robeFar: far(base.robe),
    trimFar: far(base.trim),
    skinFar: mix(base.skin!, '#9a4a3c', 0.16),
    trousersFar: far(base.trousers),
    bootFar: far(base.boot),
    leatherFar: far(base.leather),
    steelFar: far(base.steel),
    shadeSkin: mix(shadeOf(base.skin!), '#b4523c', 0.45),
    lineSkin: mix(base.skin!, '#5a1f18', 0.72),
    hairDark: mix(base.hair!, '#0c0812', 0.45),
    hairLight: lighter(mix(base.hair!, '#8fa4d8', 0.25), 0.3),
    brow: mix(base.hair!, '#1a1212', 0.35),
    ...base,
  }
}
