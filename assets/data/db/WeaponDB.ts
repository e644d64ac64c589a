import type { Links, Pair, Rows } from '#model/db.ts'
import { ofHeroes, weaponRows } from '../heroes/rows.ts'

/** A star of a hero's artifact. */
export interface WeaponRow {
  id: number
  name: string
  icon: string
  /** Item whose picture stands for it. */
  itemIconId: number
  star: number
  /** Share of the artifact's attributes that counts, in ten-thousandths. */
  Addition: number
  SkillID: number[]
  refitAttributeRows: number
  limitRoleStar: number
  limitLevel: number
  /** What the step to the next star costs. */
  requireStarItemsID: Pair[]
}

export const links: Links<WeaponRow> = { requireStarItemsID: 'pairs' }

export const rows: Rows<WeaponRow> = ofHeroes(weaponRows)
