/*
 * Turns the effects a fighter holds into stronger hits and into what else a hit sets off. The
 * bonus functions only read: they walk the held effects of one type, test skill, health, distance
 * or other effects, and return a number for the caller to apply. `extraHit` and `followUp` hand
 * back the matching effect itself. `drain` and `applyOnHit` act at once, on the attacker and the
 * defender.
 */
import { DamageEnums } from '#enums/DamageEnums.ts'
import type { Row } from '#model/db.ts'
import { WHOLE } from '#utils/num.ts'
import { roll, shareOf } from '../../chance.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleBase } from '../../RoleBase.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { useUp } from '../lifeCycles.ts'
import { ANY_SKILL, firstFor, fitsSkill, holdsNamed, namesSkill, sumOver } from './matching.ts'

// What the attacker's held effects add to its damage. The first two bonuses are fractions, the others ten-thousandths.

type Skill = Row<'SkillDB'> | undefined

/** The row is [skill, bonus with one stack, with two, ...]. */
export function bonusByStacks(vo: RoleVo, skillId: number): number {
  // The skill id fills slot 0, so the stack count is itself the index: with [7, 500, 1200] two
  // stacks read 1200. A count past the end of the row adds 0, not the last bonus.
  const sum = sumOver(vo, EffectType.SkillBonusByStacks, ({ params, superpositionNum }) =>
    params[0] === skillId ? (params[superpositionNum] ?? 0) : 0,
  )
  return sum / WHOLE
}

export function bonusAgainstEffect(vo: RoleVo, defender: RoleVo, skill: Skill): number {
  const sum = sumOver(vo, EffectType.BonusAgainstEffect, ({ params: [filter, skillId, mode, value, bonus] }) =>
    fitsSkill(filter, skillId, skill) && holdsNamed(defender, mode, value) ? bonus : 0,
  )
  return sum / WHOLE
}

/** The row begins [1 above or else below, share of health, skill type]. */
function meetsHealth(
  { params: [above, threshold, type] }: SkillEffectVo,
  skillType: number,
  { vo }: RoleBase,
): boolean {
  if (type !== skillType) return false
  // The defender's health in ten-thousandths: 300 of 1200 gives 2500. Both comparisons are strict,
  // so a share equal to the threshold meets neither.
  const share = (vo.curHp * WHOLE) / vo.hp
  return above === 1 ? share > threshold : share < threshold
}

export function bonusByHealth(vo: RoleVo, skillType: number, defender: RoleBase): number {
  return sumOver(vo, EffectType.BonusByHealth, effect => {
    const [, , , bonus] = effect.params
    return meetsHealth(effect, skillType, defender) ? bonus : 0
  })
}

export function bonusByHealthAndEffects(vo: RoleVo, skillType: number, defender: RoleBase): number {
  return sumOver(vo, EffectType.BonusByHealthAndEffects, effect => {
    const [, , , each, category, most] = effect.params
    // The health is the defender's, but the counted effects are the attacker's own. With 300 for
    // each, at most 5, and 7 held, the bonus is 1500.
    return meetsHealth(effect, skillType, defender) ? each * Math.min(vo.getEffectType1Count(category), most) : 0
  })
}

export function bonusWithoutEffect(vo: RoleVo, damage: SkillEffectVo, defender: RoleBase): number {
  for (const { params } of vo.effectsOfType(EffectType.BonusWithoutEffect)) {
    const [skillMode, skillValue, effectMode, effectValue, bonus] = params
    // The first effect that names the skill decides alone, even when it yields 0.
    if (namesSkill(skillMode, skillValue, damage.skill))
      return holdsNamed(defender.vo, effectMode, effectValue) ? 0 : bonus
  }
  return 0
}

/** What a bonus by distance compares its value with, by its first parameter. */
const DISTANCE_FILTERS: Partial<Record<number, (damage: SkillEffectVo) => number | undefined>> = {
  1: ({ skill }) => skill?.skillType,
  2: ({ base }) => base.effectType1,
  3: ({ skill }) => skill?.skillID,
}

export function bonusByDistance(vo: RoleVo, damage: SkillEffectVo, defender: RoleBase): number {
  return sumOver(vo, EffectType.BonusByDistance, ({ params: [mode, value, start, pixels, each] }) => {
    if (DISTANCE_FILTERS[mode]?.(damage) !== value) return 0
    // Only the horizontal gap counts, in completed steps: at 350 pixels, with steps of 100, a
    // start of 1000 and -200 for each, three steps leave 400. A step of 0 pixels counts none,
    // which avoids dividing by zero.
    const steps = pixels > 0 ? Math.floor(Math.abs(damage.source.x - defender.x) / pixels) : 0
    return Math.max(0, start + steps * each)
  })
}

/** The row is [skill type, damage kind, share of the damage]. */
export function extraHit(vo: RoleVo, skill: Skill): SkillEffectVo | undefined {
  return vo
    .effectsOfType(EffectType.ExtraHit)
    .find(({ params: [type] }) => type === ANY_SKILL || type === skill?.skillType)
}

/** The row is that of damage, with the skill type in first place. */
export function followUp(vo: RoleVo, skillType: number): SkillEffectVo | undefined {
  return firstFor(vo, EffectType.FollowUpDamage, skillType)
}

export function drain(vo: RoleVo, skillType: number, damage: number): void {
  for (const effect of vo.effectsOfType(EffectType.Drain)) {
    const [type, share] = effect.params
    if (type !== skillType) continue
    vo.view.treatment([shareOf(Math.abs(damage), share), vo.view, vo.view, DamageEnums.CURE], effect.skill)
    useUp(effect)
  }
}

export function applyOnHit(vo: RoleVo, defender: RoleVo, damage: SkillEffectVo): void {
  // The effects roll in turn until one passes, and that one alone is applied. An effect is passed
  // over when the damage comes from its own id, so it does not set itself off again.
  const effect = vo
    .effectsOfType(EffectType.EffectOnHit)
    .find(({ params: [chance, id] }) => roll() <= chance && id !== damage.base.id)
  if (effect) defender.view.addBuff(effect.params[1], vo.view, effect.skill)
}
