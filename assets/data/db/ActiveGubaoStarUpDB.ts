import type { Attr, Rows } from '#model/db.ts'
import { ACTIVE_STARS } from '../activeTreasures.ts'

/** A star of an active treasure. */
export interface ActiveGubaoStarUpRow {
  id: number
  star: number
  /** Raises the shared attributes: key + "Per" in ten-thousandths. */
  Attribute: Attr[]
  debrisQuantity: number
  starScore: number
}

function starRow(star: number): ActiveGubaoStarUpRow {
  const share = `${250 * (star + 1)}`
  const debrisQuantity = star < ACTIVE_STARS.length ? 5 * (star + 1) : 0
  return { id: star, star, Attribute: [['hpPer', share], ['atkPer', share]], debrisQuantity, starScore: 100 * star }
}

export const rows: Rows<ActiveGubaoStarUpRow> = Object.fromEntries(ACTIVE_STARS.map(star => [star, starRow(star)]))
