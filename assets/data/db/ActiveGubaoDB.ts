import type { Links, Pair, Rows } from '#model/db.ts'
import { activeTreasureRow, activeTreasures } from '../activeTreasures.ts'

/** A treasure that a team can fire as its ultimate. */
export interface ActiveGubaoRow {
  id: number
  name: string
  quality: number
  icon: string
  img: string
  /** Skill at the first star. */
  skill: number
  sort: number
  debrisId: number
  debrisReturnNum: number
  synthesisNum: number
  /** Its tags: the kind, from 1 to 3, and the text. */
  typeIcon: Pair[]
}

export const links: Links<ActiveGubaoRow> = { skill: 'SkillDB', debrisId: 'itemsDB' }

export const rows: Rows<ActiveGubaoRow> = Object.fromEntries(activeTreasures.map(treasure => [treasure.id, activeTreasureRow(treasure)]))
