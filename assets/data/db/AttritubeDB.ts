/*
 * Gathers the base attributes of everything that fights into one table. Rows derived from the
 * heroes and from the monsters come first, then the few written out here, then those that feature
 * folders contribute. All of them share one row type, whose keys are the attribute names and the
 * same names with `_grow`, so a consumer can look up a value and its growth from a single name.
 */
import type { Rows } from '#model/db.ts'
import { attributeRow, ofHeroes } from '../heroes/rows.ts'
import { monsterAttributeRow, ofMonsters } from '../mainLine/monsterRows.ts'
import { type RowList, table } from '../table.ts'

/**
 * The growth keys of the row type are built from this union, so a name added here gets its `_grow`
 * key by itself. Every key is optional there, so the compiler will not ask for the new name in row
 * 1, which has to be extended by hand.
 */
export type Attribute =
  | 'hp'
  | 'atk'
  | 'physicsDef'
  | 'magicDef'
  | 'physicsDefPen'
  | 'magicDefPen'
  | 'atkSpeed'
  | 'moveSpeed'
  | 'damageReliefCoefficient'
  | 'Recharge'
  | 'hpPer'
  | 'atkPer'
  | 'defPer'
  | 'physicsDefPer'
  | 'magicDefPer'
  | 'physicsDefPenPer'
  | 'magicDefPenPer'
  | 'hit'
  | 'dodge'
  | 'crit'
  | 'resCrit'
  | 'critValuePer'
  | 'rescritValuePer'
  | 'block'
  | 'resblock'
  | 'vampireValuePer'
  | 'reboundValuePer'
  | 'atkSpeedPer'
  | 'moveSpeedPer'
  | 'IgnoDef'
  | 'atkPer_SUM'
  | 'hpPer_SUM'
  | 'physicsDefPer_SUM'
  | 'magicDefPer_SUM'
  | 'physicsDefPenPer_SUM'
  | 'magicDefPenPer_SUM'
  | 'damagePer'
  | 'redPer'
  | 'salvageEffect'
  | 'recoveryEffect'
  | 'damagePer_Physics'
  | 'redPer_Physics'
  | 'damagePer_Magic'
  | 'redPer_Magic'
  | 'damagePer_PVP'
  | 'redPer_PVP'
  | 'damagePer_Racial1'
  | 'damagePer_Racial2'
  | 'damagePer_Racial3'
  | 'damagePer_Racial4'
  | 'damagePer_Racial5'
  | 'damagePer_Racial6'
  | 'redPer_Racial1'
  | 'redPer_Racial2'
  | 'redPer_Racial3'
  | 'redPer_Racial4'
  | 'redPer_Racial5'
  | 'redPer_Racial6'
  | 'damagePer_Occup1'
  | 'damagePer_Occup2'
  | 'damagePer_Occup3'
  | 'damagePer_Occup4'
  | 'damagePer_Occup5'
  | 'redPer_Occup1'
  | 'redPer_Occup2'
  | 'redPer_Occup3'
  | 'redPer_Occup4'
  | 'redPer_Occup5'
  | 'damagePer_Giant'
  | 'redPer_Giant'
  | 'knockbackResistance'

/**
 * Base values of a hero or monster by attribute key, and their growth by level under the key and `_grow`. The first
 * row names every key.
 */
export interface AttritubeRow extends Partial<Record<Attribute | `${Attribute}_grow`, number>> {
  id: number
}

/**
 * Row 1 spells out even the zeros, because it stands for the full list of keys. Row 4001 leaves
 * out what it does not set, and reading such a key from it gives undefined, not 0.
 */
const own: Rows<AttritubeRow> = {
  1: {
    id: 1, hp: 1000, atk: 100, physicsDef: 0, magicDef: 0, physicsDefPen: 0, magicDefPen: 0, atkSpeed: 10000, moveSpeed: 260, damageReliefCoefficient: 400,
    Recharge: 0, hpPer: 0, atkPer: 0, defPer: 0, physicsDefPer: 0, magicDefPer: 0, physicsDefPenPer: 0, magicDefPenPer: 0, hit: 9500, dodge: 300, crit: 600,
    resCrit: 200, critValuePer: 5000, rescritValuePer: 0, block: 300, resblock: 0, vampireValuePer: 0, reboundValuePer: 0, atkSpeedPer: 0, moveSpeedPer: 0,
    IgnoDef: 0, atkPer_SUM: 0, hpPer_SUM: 0, physicsDefPer_SUM: 0, magicDefPer_SUM: 0, physicsDefPenPer_SUM: 0, magicDefPenPer_SUM: 0, damagePer: 0,
    redPer: 0, salvageEffect: 0, recoveryEffect: 0, damagePer_Physics: 0, redPer_Physics: 0, damagePer_Magic: 0, redPer_Magic: 0, damagePer_PVP: 0,
    redPer_PVP: 0, damagePer_Racial1: 0, damagePer_Racial2: 0, damagePer_Racial3: 0, damagePer_Racial4: 0, damagePer_Racial5: 0, damagePer_Racial6: 0,
    redPer_Racial1: 0, redPer_Racial2: 0, redPer_Racial3: 0, redPer_Racial4: 0, redPer_Racial5: 0, redPer_Racial6: 0, damagePer_Occup1: 0,
    damagePer_Occup2: 0, damagePer_Occup3: 0, damagePer_Occup4: 0, damagePer_Occup5: 0, redPer_Occup1: 0, redPer_Occup2: 0, redPer_Occup3: 0,
    redPer_Occup4: 0, redPer_Occup5: 0, damagePer_Giant: 0, redPer_Giant: 0, knockbackResistance: 0,
  },
  4001: {
    id: 4001, hp: 700, hp_grow: 9000, atk: 90, atk_grow: 1200, physicsDef: 40, physicsDef_grow: 360, magicDef: 40, magicDef_grow: 360,
    damageReliefCoefficient: 400, damageReliefCoefficient_grow: 3600, atkSpeed: 10000, moveSpeed: 420, hit: 9500, critValuePer: 5000, Recharge: 0,
  },
}

/**
 * Vite resolves this pattern at build time, so it has to stay a literal string. A feature joins by
 * having a file of this name that exports `rows`; nothing is registered here. With `eager` the
 * values are the rows themselves, not functions that load them, so the table can be built at once.
 */
const ofFeatures = import.meta.glob<RowList<AttritubeRow>>('../features/*/AttritubeDB.ts', { eager: true, import: 'rows' })

/**
 * The keys of the glob are file paths and play no part; only the values are passed on.
 */
export const rows = table<AttritubeRow>(
  'AttritubeDB',
  ofHeroes(attributeRow),
  ofMonsters(monsterAttributeRow),
  own,
  ...Object.values(ofFeatures),
)
