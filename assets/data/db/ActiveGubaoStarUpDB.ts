import type { Attr, Rows } from '#model/db.ts'

/** A star of an active treasure. */
export interface ActiveGubaoStarUpRow {
  id: number
  star: number
  /** Raises the shared attributes: key + "Per" in ten-thousandths. */
  Attribute: Attr[]
  debrisQuantity: number
  starScore: number
}

export const rows: Rows<ActiveGubaoStarUpRow> = {
  1: { id: 1, star: 1, Attribute: [['hpPer', '500'], ['atkPer', '500']], debrisQuantity: 10, starScore: 100 },
  2: { id: 2, star: 2, Attribute: [['hpPer', '1000'], ['atkPer', '1000']], debrisQuantity: 20, starScore: 200 },
  3: { id: 3, star: 3, Attribute: [['hpPer', '1500'], ['atkPer', '1500']], debrisQuantity: 30, starScore: 300 },
  4: { id: 4, star: 4, Attribute: [['hpPer', '2000'], ['atkPer', '2000']], debrisQuantity: 40, starScore: 400 },
  5: { id: 5, star: 5, Attribute: [['hpPer', '2500'], ['atkPer', '2500']], debrisQuantity: 0, starScore: 500 },
}
