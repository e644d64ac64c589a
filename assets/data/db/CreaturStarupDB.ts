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

/** The skill of each group, from group 1 on. */
const stars = [baize, bifang].flatMap((skill, index) =>
  describe(skill).map((activeExplan, steps, all): CreaturStarupRow => {
    const [type, star] = [index + 1, steps + 1]
    return {
      id: type * 100 + star, type, star, skill: skill.id + steps, attribute: [['hp', `${600 * star}`], ['atk', `${100 * star}`]], limit: 4 * steps,
      starItem: star < all.length ? star : 0, activeSkills: star, activeExplan, passiveSkills: Math.floor(star / 2),
      passiveExplan: '与英雄并肩越久，越懂得何时出手。', skillExplan: '',
    }
  }),
)

export const rows: Rows<CreaturStarupRow> = Object.fromEntries(stars.map(row => [row.id, row]))
