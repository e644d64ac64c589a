/*
 * Holds the bonuses of two suits, one field for each number of pieces from 2 to 6. The second suit
 * gives twice the first one's amount in every field.
 */
import type { Attr, Rows } from '#model/db.ts'

/** What two to six pieces of a suit add. */
export interface EquipSuitRow {
  id: number
  name: string
  suiteAttribute2: Attr[]
  suiteAttribute3: Attr[]
  suiteAttribute4: Attr[]
  suiteAttribute5: Attr[]
  suiteAttribute6: Attr[]
}

/**
 * The keys are what `SuitId` in `EquipDB` refers to, so renumbering a suit means changing its
 * pieces too.
 */
export const rows: Rows<EquipSuitRow> = {
  1: {
    id: 1, name: '昆吾', suiteAttribute2: [['hpPer', '300']], suiteAttribute3: [['atkPer', '300']], suiteAttribute4: [['defPer', '400']],
    suiteAttribute5: [['crit', '300']], suiteAttribute6: [['damagePer', '400']],
  },
  2: {
    id: 2, name: '玄天', suiteAttribute2: [['hpPer', '600']], suiteAttribute3: [['atkPer', '600']], suiteAttribute4: [['defPer', '800']],
    suiteAttribute5: [['crit', '600']], suiteAttribute6: [['damagePer', '800']],
  },
}
