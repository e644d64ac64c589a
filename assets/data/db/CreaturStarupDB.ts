import type { Attr, Rows } from '#model/db.ts'
import { baize, bifang } from '../skills/creatures.ts'
import { describe } from '../skills/describe.ts'

/** A star of the creatures of a group. */
export interface CreaturStarupRow {
  id: number
  /** Group. */
  type: number
  star: number
  skill: number
  attribute: Attr[]
  /** Shared level that the star needs. */
  limit: number
  /** Creatures that the next star takes. */
  starItem: number
  activeSkills: number
  activeExplan: string
  passiveSkills: number
  passiveExplan: string
  skillExplan: string
}

const PER_STAR = { hp: 600, atk: 100, physicsDef: 20, magicDef: 20, physicsDefPen: 8, magicDefPen: 8 }

/** The skill of each group, from group 1 on. */
const stars = [baize, bifang].flatMap((skill, index) =>
  describe(skill).map((activeExplan, steps, all): CreaturStarupRow => {
    const [type, star] = [index + 1, steps + 1]
    return {
      id: type * 100 + star, type, star, skill: skill.id + steps, attribute: Object.entries(PER_STAR).map(([key, value]) => [key, `${value * star}`]),
      limit: 4 * steps,
      starItem: star < all.length ? star : 0, activeSkills: star, activeExplan, passiveSkills: Math.floor(star / 2),
      passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
    }
  }),
)

export const rows: Rows<CreaturStarupRow> = Object.fromEntries(stars.map(row => [row.id, row]))
