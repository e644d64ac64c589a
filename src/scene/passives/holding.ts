/*
 * Answers whether, or how often, a fighter holds effects picked by category, type or id. Selector
 * and category questions filter `heldEffects`, while plain id questions look the id up in `buffs`.
 * Nothing here changes the fighter.
 */
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { Selector } from './kinds.ts'

// What triggers ask about the effects that a fighter holds.

export function matchesSelector({ base }: SkillEffectVo, selector: number, value: number): boolean {
  if (selector === Selector.Category) return base.effectType1 === value
  if (selector === Selector.Type) return base.effectType2 === value
  // An unknown selector matches nothing; `holdsMatchOrId` turns it into `Id` beforehand.
  return selector === Selector.Id && base.id === value
}

export function countMatches(vo: RoleVo, selector: number, value: number): number {
  return vo.heldEffects.filter(effect => matchesSelector(effect, selector, value)).length
}

export function holdsMatch(vo: RoleVo, selector: number, value: number): boolean {
  return countMatches(vo, selector, value) > 0
}

/** For the kinds that take every unknown selector for an effect id. */
export function holdsMatchOrId(vo: RoleVo, selector: number, value: number): boolean {
  return holdsMatch(vo, selector === Selector.Category || selector === Selector.Type ? selector : Selector.Id, value)
}

export function holdsEffect(vo: RoleVo, id: number): boolean {
  return vo.buffs[id] !== undefined
}

export function holdsAnyEffect(vo: RoleVo, ids: readonly number[]): boolean {
  return ids.some(id => holdsEffect(vo, id))
}

/**
 * Counts effects, not categories: for [4, 5], two held effects of category 4 and one of 5 give 3.
 * An empty list gives 0.
 */
export function countOfCategories(vo: RoleVo, categories: readonly number[]): number {
  return vo.heldEffects.filter(({ base }) => categories.includes(base.effectType1)).length
}
