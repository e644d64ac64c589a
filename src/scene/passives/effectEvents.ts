import { SkillModel } from '#model/SkillModel.ts'
import { roll } from '../chance.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { entriesOf, fireListing, fireTimes, fireWhere, type Params } from './entries.ts'
import { matchesSelector } from './holding.ts'
import { PassiveKind, Recipient } from './kinds.ts'

// Triggers that answer effects being applied, stacked, ended and cleansed.

/** With `testOnly` nothing fires, and the answer says whether an entry would. */
export function stacks(this: RoleVo, effectId: number, count: number, target?: RoleBase, testOnly = false): boolean {
  const reached = ([effect, wanted = 0]: Params) => effect === effectId && count >= wanted
  if (testOnly) return entriesOf(this, PassiveKind.Stacks).some(reached)
  fireWhere(this, PassiveKind.Stacks, reached, target)
  return false
}

/** For the two kinds that list effects: one of them ended on this fighter, or this fighter applied one. */
export function listedEffect(this: RoleVo, kind: number, effectId: number): void {
  fireListing(this, kind, effectId)
}

export function categoryReceived(this: RoleVo, { base }: SkillEffectVo): void {
  fireListing(this, PassiveKind.CategoryReceived, base.effectType1)
}

export function ownEffectEnded(this: RoleVo, effectId: number, bearer: RoleBase): void {
  fireListing(this, PassiveKind.OwnEffectEnded, effectId, bearer)
}

/** This fighter applied an effect to a fighter of that camp. */
export function onEffectApplied(this: RoleVo, camp: number, { base }: SkillEffectVo): void {
  const category = base.effectType1
  if (camp === this.view.camp) {
    this.checkPassive72(Recipient.Ally, category)
    return
  }
  this.checkPassive72(Recipient.Enemy, category)
  this.checkPassive72(this.view.isBoss ? Recipient.EnemyFromBoss : Recipient.EnemyFromOthers, category)
  this.checkPassive90(category)
  SkillModel.teamPassive90(this.view, category)
}

export function categoryApplied(this: RoleVo, recipient: number, category: number): void {
  fireWhere(this, PassiveKind.CategoryApplied, ([code, wanted]) => code === recipient && wanted === category)
}

export function sideAfflicts(this: RoleVo, category: number): void {
  fireWhere(this, PassiveKind.SideAfflicts, ([wanted]) => wanted === category)
}

export function effectReceived(this: RoleVo, effect: SkillEffectVo): void {
  fireWhere(
    this,
    PassiveKind.EffectReceived,
    ([selector = 0, value = 0, chance = 0]) => matchesSelector(effect, selector, value) && roll() <= chance,
  )
}

export function stacksReceived(this: RoleVo, effect: SkillEffectVo): void {
  fireWhere(
    this,
    PassiveKind.StacksReceived,
    ([selector = 0, value = 0, wanted = 0]) =>
      matchesSelector(effect, selector, value) && effect.superpositionNum >= wanted,
  )
}

/** A random cleanse is about to remove so many effects. */
export function cleansed(this: RoleVo, { base }: SkillEffectVo, count: number): void {
  if (count > 0) fireTimes(this, PassiveKind.Cleansed, cleanses => cleanses.filter(id => id === base.id).length)
}
