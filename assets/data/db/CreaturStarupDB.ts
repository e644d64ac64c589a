/*
 * Expands each creature group into one row per star, with its skill levels, texts, attributes and
 * the cost of the next star. The number of stars follows from how many texts `describe` returns
 * for the active skill; the passive texts and both level lists are read at the same index.
 */
import type { Attr, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { attributeBonus, type Creature, creatures } from '../creatures.ts'
import { ACTIVE_LEVELS, PASSIVE_LEVELS } from '../skills/creatures.ts'
import { describe } from '../skills/describe.ts'

/** A star of the creatures of a group. */
export interface CreaturStarupRow {
  id: number
  /** Group. */
  type: number
  star: number
  skill: number
  attribute: Attr[]
  /** Shared level that the next star needs. */
  limit: number
  /** Creatures that the next star takes. */
  starItem: number
  activeSkills: number
  activeExplan: string
  passiveSkills: number
  passiveExplan: string
  /**
   * The active skill's text where this star raises its level, otherwise the passive's.
   */
  skillExplan: string
}

const UNITS_PER_STAR = 10

function starsOf({ group, skills: { cast, active, passive } }: Creature): CreaturStarupRow[] {
  const passiveTexts = describe(passive).map(text => `施放主动技能时，还会${text}`)
  // For group 3, the second star has `steps` 1: id 302, the attribute bonus for 20 units, limit 6
  // and 2 creatures for the next star. The last star takes 0.
  return describe(active).map((activeExplan, steps, all) => {
    const star = steps + 1
    const [activeSkills = 0, passiveSkills = 0] = [ACTIVE_LEVELS[steps], PASSIVE_LEVELS[steps]]
    // A passive level of 0 means still locked, so the text is shown with the star that unlocks it.
    const passiveExplan = `${passiveSkills ? '' : '2星解锁：'}${passiveTexts[steps]}`
    // At the first star the index is -1 and yields undefined, so the active skill counts as new.
    const isActiveNew = activeSkills !== ACTIVE_LEVELS[steps - 1]
    return {
      id: group * 100 + star, type: group, star, skill: cast.id + steps, attribute: attributeBonus(UNITS_PER_STAR * star),
      limit: 3 * star, starItem: star < all.length ? star : 0, activeSkills, activeExplan, passiveSkills, passiveExplan,
      skillExplan: isActiveNew ? `【${active.name}】${activeSkills}级：${activeExplan}` : `【${passive.name}】${passiveSkills}级：${passiveExplan}`,
    }
  })
}

export const rows: Rows<CreaturStarupRow> = byId(creatures.flatMap(starsOf))
