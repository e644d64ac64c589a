import { intersects, type Rect } from '#engine'
import { WHOLE } from '#utils/num.ts'
import { drawFrom } from '../chance.ts'
import { TargetRule } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'

/** Chooses among the candidates of one side, which come in child order in a list of its own. */
type Pick = (candidates: RoleBase[], par: readonly number[], caster: RoleBase, rect?: Rect) => (RoleBase | undefined)[]

/** First parameter of the rules that look for an extreme. */
const LOWEST = 1
const HIGHEST = 2
/** Of the rule by position, from left to right; any other value means the second. */
const FIRST = 1
const LAST = 3
/** Of the rule with a threshold of health. */
const ABOVE = 1
const BELOW = 2
/** The nearest fighter is looked for within so many pixels. */
const FARTHEST_NEAR = 9999

export function sortDis(a: RoleBase, b: RoleBase): number {
  return a.x - b.x
}

export function sortHp(a: RoleBase, b: RoleBase): number {
  return b.vo.curHp - a.vo.curHp
}

const healthShare = ({ vo }: RoleBase) => (vo.curHp * WHOLE) / vo.hp
const distance = (one: RoleBase, other: RoleBase) => Math.hypot(one.x - other.x, one.y - other.y)

/** The candidate with the lowest or highest measure, as a list; of equal ones, and for any other mode, the first. */
function extreme(candidates: RoleBase[], mode: number | undefined, measure: (fighter: RoleBase) => number): RoleBase[] {
  if (mode === LOWEST) candidates.sort((a, b) => measure(a) - measure(b))
  if (mode === HIGHEST) candidates.sort((a, b) => measure(b) - measure(a))
  return candidates.slice(0, 1)
}

/** The rules that walk one side and choose among its fighters. */
export const picks: Partial<Record<number, Pick>> = {
  [TargetRule.ByHealthShare]: (candidates, [mode]) => extreme(candidates, mode, healthShare),
  [TargetRule.BeyondHealthShare]: (candidates, [mode, threshold = 0]) =>
    candidates.filter(one =>
      mode === ABOVE ? healthShare(one) > threshold : mode === BELOW && healthShare(one) < threshold,
    ),
  [TargetRule.OfOccupation]: (candidates, par) => candidates.filter(({ vo }) => par.includes(vo.baseData.occupation)),
  [TargetRule.OfSymbol]: (candidates, par) =>
    candidates.filter(({ vo }) => par.includes(vo.baseData.battleSymbol[0] ?? -1)),
  [TargetRule.Farthest]: (candidates, [range = 0], caster) => {
    const inRange = candidates.filter(one => distance(one, caster) > 0 && distance(one, caster) < range)
    return extreme(inRange, HIGHEST, one => distance(one, caster))
  },
  [TargetRule.Nearest]: (candidates, [range = 0], caster) => {
    const inRange = candidates.filter(one => distance(one, caster) < Math.min(range, FARTHEST_NEAR))
    return extreme(inRange, LOWEST, one => distance(one, caster))
  },
  [TargetRule.HoldsCategoryAndEffect]: (candidates, [category = 0, id = 0]) =>
    candidates.filter(({ vo }) => vo.buffs[id] && vo.getEffectType1Count(category) > 0),
  [TargetRule.HoldsType]: (candidates, [type = 0]) => candidates.filter(({ vo }) => vo.getEffectType2Count(type) > 0),
  [TargetRule.Random]: (candidates, [inBox, count = 0], caster, rect) => {
    const pool = inBox ? candidates.filter(one => intersects(one.hitrect, rect ?? caster.atkrect)) : candidates
    return Array.from({ length: Math.min(count, pool.length) }, () => drawFrom(pool))
  },
  [TargetRule.ByPosition]: (candidates, [position]) => {
    candidates.sort(sortDis)
    if (position === FIRST) return candidates.slice(0, 1)
    return (position === LAST ? candidates : candidates.slice(0, 2)).slice(-1)
  },
  [TargetRule.ByHealth]: (candidates, [mode]) => {
    candidates.sort(sortHp)
    return mode === HIGHEST ? candidates.slice(0, 1) : candidates.slice(-1)
  },
  // Without candidates this one still makes a selection, of nobody.
  [TargetRule.ByAttack]: (candidates, [mode]) => [extreme(candidates, mode, ({ vo }) => vo.atk)[0]],
  [TargetRule.OfTeam]: (candidates, [team]) => candidates.filter(one => one.teamTag === team),
}
