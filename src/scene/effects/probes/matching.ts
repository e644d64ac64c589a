import type { Row } from '#model/db.ts'
import { WHOLE } from '#utils/num.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { countUse } from '../lifeCycles.ts'

// The filters and walks that several probes share.

/** Values of a skill filter beside the skill types themselves. */
export const ANY_SKILL = 0
export const BY_SKILL_ID = 4

export function fitsSkill(filter: number, skillId: number, skill: Row<'SkillDB'> | undefined): boolean {
  return filter === ANY_SKILL || filter === skill?.skillType || (filter === BY_SKILL_ID && skillId === skill?.skillID)
}

/** A pair of parameters names skills by their type (1) or one skill by its id (2). */
export function namesSkill(mode: number, value: number, skill: Row<'SkillDB'> | undefined): boolean {
  return (mode === 1 && value === skill?.skillType) || (mode === 2 && value === skill?.skillID)
}

/** A pair of parameters names effects by their category (1) or one effect by its id (2). */
export function namesEffect(mode: number, value: number, effect: Row<'SkillEffectDB'>): boolean {
  return (mode === 1 && value === effect.effectType1) || (mode === 2 && value === effect.id)
}

export function holdsNamed(vo: RoleVo, mode: number, value: number): boolean {
  return vo.heldEffects.some(({ base }) => namesEffect(mode, value, base))
}

export function sumOver(vo: RoleVo, type: number, amountOf: (effect: SkillEffectVo) => number): number {
  let sum = 0
  for (const effect of vo.effectsOfType(type)) sum += amountOf(effect)
  return sum
}

/** The first held effect of the type whose first parameter is this value. */
export function firstFor(vo: RoleVo, type: number, value: number): SkillEffectVo | undefined {
  return vo.effectsOfType(type).find(({ params: [first] }) => first === value)
}

/** A fraction by which one effect grows for each effect of a category that its bearer holds. */
export function bonusByEffectCount(vo: RoleVo, type: number, raised: SkillEffectVo): number {
  const effect = firstFor(vo, type, raised.base.id)
  if (!effect) return 0
  const [, category, most, each] = effect.params
  const bonus = (Math.min(vo.getEffectType1Count(category), most) * each) / WHOLE
  countUse(effect)
  return bonus
}
