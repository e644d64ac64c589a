import type { Rect } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import type { Row } from '#model/db.ts'
import { isFighter, layerOf, opposingLayer, standingIn } from '../fighter/sides.ts'
import { TargetGroup, TargetRule } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { picks } from './picks.ts'
import { isTarget } from './tests.ts'

type Rule = Row<'TargetDB'>

/** The fighter or fighters that a skill use is handed: a passive's trigger, a ground runner's target. */
export type Given = RoleBase | readonly (RoleBase | undefined)[] | undefined

/** What one skill use chooses its targets by. */
export interface Aim {
  caster: RoleBase
  rect: Rect
  given: Given
  excluded: readonly RoleBase[]
  /** False lets a dead fighter be its own target. */
  checkDie: boolean
}

/** Rules that take no notice of the group beyond the side that it names. */
const UNGROUPED: readonly number[] = [TargetRule.ByAttack, TargetRule.OfTeam]
/** Rules that pick in a skill use, but name nobody when an effect object is aimed. */
const NOT_FOR_AIMING: readonly number[] = [
  TargetRule.HoldsCategoryAndEffect,
  TargetRule.Random,
  TargetRule.HoldsType,
  ...UNGROUPED,
]

/**
 * The fighters that one line of a skill reaches, in order; a selection may be of nobody. No list at all when the stage
 * is gone. `fits` is the line's condition.
 */
export function selectTargets(
  rule: Rule,
  aim: Aim,
  fits: (candidate: RoleBase | undefined) => boolean,
): readonly (RoleBase | undefined)[] | undefined {
  const { caster, rect, given, excluded, checkDie } = aim
  const passes = (fighter: RoleBase) =>
    isTarget(rule, fighter, caster, rect, checkDie) && !excluded.includes(fighter) && fits(fighter)

  if (rule.target === TargetGroup.Self) return passes(caster) ? [caster] : []
  if (rule.target === TargetGroup.AllGiven) return listOf(given)
  if (rule.target === TargetGroup.Trigger || rule.target === TargetGroup.Given) {
    const [fighter] = listOf(given)
    return (fighter ? passes(fighter) : fits(undefined)) ? [fighter] : []
  }

  const pick = picks[rule.targetType]
  if (!pick) return bothSides()?.filter(passes)
  const side = walkedSide(rule, caster)
  const ungrouped = UNGROUPED.includes(rule.targetType)
  const candidates = side?.filter(
    fighter =>
      (ungrouped || inGroup(rule, fighter, caster)) &&
      !excluded.includes(fighter) &&
      (rule.targetType === TargetRule.OfTeam || fits(fighter)),
  )
  return candidates ? pick(candidates, rule.par, caster, rect) : []
}

/** The fighters that a rule names, for placing and aiming effect objects. */
export function findSkillTarget(rule: Rule, caster: RoleBase): RoleBase[] {
  const pick = NOT_FOR_AIMING.includes(rule.targetType) ? undefined : picks[rule.targetType]
  if (!pick) return bothSides()?.filter(fighter => isTarget(rule, fighter, caster)) ?? []
  const candidates = walkedSide(rule, caster)?.filter(fighter => inGroup(rule, fighter, caster)) ?? []
  return pick(candidates, rule.par, caster).filter(isFighter)
}

function listOf(given: Given): readonly (RoleBase | undefined)[] {
  return given && 'length' in given ? given : [given]
}

/** The opposing side first. */
function bothSides(): RoleBase[] | undefined {
  const opposing = layerOf(CampEnums.ENEMYCAMP)
  const own = layerOf(CampEnums.SELFCAMP)
  return opposing && own && [...standingIn(opposing), ...standingIn(own)]
}

function walkedSide({ target }: Rule, { camp }: RoleBase): RoleBase[] | undefined {
  const side = target === TargetGroup.Enemies ? opposingLayer(camp) : layerOf(camp)
  return side && standingIn(side)
}

/** The rules that pick know three groups, and no teams. */
function inGroup({ target }: Rule, fighter: RoleBase, caster: RoleBase): boolean {
  if (fighter.camp !== caster.camp) return target === TargetGroup.Enemies
  return target === TargetGroup.Allies || (target === TargetGroup.OtherAllies && fighter !== caster)
}
