/*
 * Computes the artifact levels 0 to 30 as rows 1000 to 1030, with attributes growing linearly.
 */
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A level of an artifact: row = the hero's `weaponLvUpID` + level. */
export interface WeaponLvUpRow {
  id: number
  baseAttribute: Attr[]
  requireLevelItemsID: Pair[]
}

export const links: Links<WeaponLvUpRow> = { requireLevelItemsID: 'pairs' }

const FIRST_ID = 1000
const TOP_LEVEL = 30

/**
 * The cost is for leaving this level, so level 30 has none. Level 4 gives 48 atk and 440 hp, and
 * asks 30 of item 228 and 2500 of item 3.
 */
function level(lv: number): WeaponLvUpRow {
  const cost: Pair[] = [[228, `${10 + 5 * lv}`], [3, `${500 * (lv + 1)}`]]
  return { id: FIRST_ID + lv, baseAttribute: [['atk', `${12 * lv}`], ['hp', `${110 * lv}`]], requireLevelItemsID: lv < TOP_LEVEL ? cost : [] }
}

export const rows: Rows<WeaponLvUpRow> = Object.fromEntries(Array.from({ length: TOP_LEVEL + 1 }, (_, lv) => [FIRST_ID + lv, level(lv)]))
