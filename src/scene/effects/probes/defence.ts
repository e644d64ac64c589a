import type { Row } from '#model/db.ts'
import { WHOLE } from '#utils/num.ts'
import { roll } from '../../chance.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { countUse, useUp } from '../lifeCycles.ts'
import { bonusByEffectCount, firstFor, namesEffect, sumOver } from './matching.ts'

// What the defender's held effects make of the damage that it takes.

/** A fraction by which one damage effect grows with the stacks of certain effects on its bearer. */
export function takenByStacks(vo: RoleVo, damage: SkillEffectVo): number {
  const effect = firstFor(vo, EffectType.DamageTakenByStacks, damage.base.id)
  if (!effect) return 0
  const [, mode, value, most, each] = effect.params
  let stacks = 0
  for (const held of vo.heldEffects) if (namesEffect(mode, value, held.base)) stacks += held.superpositionNum
  countUse(effect)
  return (Math.min(stacks, most) * each) / WHOLE
}

export function takenByEffects(vo: RoleVo, damage: SkillEffectVo): number {
  return bonusByEffectCount(vo, EffectType.DamageTakenByEffects, damage)
}

/** Ten-thousandths. */
export function takenByCrit(vo: RoleVo, critical: boolean): number {
  const [effect] = vo.effectsOfType(EffectType.DamageTakenByCrit)
  if (!effect) return 0
  const [ofCritical, ofOthers] = effect.params
  return critical ? ofCritical : ofOthers
}

/** The factor on damage from skills of a type (1) or from effects of a category (2). */
export function vulnerability(
  vo: RoleVo,
  skill: Row<'SkillDB'> | undefined,
  effect: Row<'SkillEffectDB'> | undefined,
): number {
  if (!skill || !effect) return 1
  const sum = sumOver(vo, EffectType.Vulnerability, ({ params: [mode, value, share] }) =>
    (mode === 1 && value === skill.skillType) || (mode === 2 && value === effect.effectType1) ? share : 0,
  )
  return (WHOLE + sum) / WHOLE
}

/** The effect by which somebody takes a share of this damage. Its row is [share, hero who takes it]. */
export function findProtection(vo: RoleVo, damage: SkillEffectVo): SkillEffectVo | undefined {
  const blocker = vo
    .effectsOfType(EffectType.BlockSharing)
    .find(({ ids }) => ids.length === 1 || ids.includes(damage.base.id, 1))
  if (!blocker) return vo.effectsOfType(EffectType.ShareDamage).find(({ source }) => source.valid && !source.isDie)
  useUp(blocker)
  return undefined
}

export function cheatsDeath(vo: RoleVo): boolean {
  return vo.effectsOfType(EffectType.CheatDeath).some(effect => {
    const [chance] = effect.params
    const saved = roll() < chance
    useUp(effect)
    return saved
  })
}

export function endAbsorbing(vo: RoleVo): void {
  vo._absorbtype = 0
  vo.absorbhurts = 0
  for (const effect of vo.effectsOfType(EffectType.Absorb)) vo.removeBuff(effect)
}
