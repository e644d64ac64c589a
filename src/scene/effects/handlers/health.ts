/*
 * Changes health through getHurt and treatment, or by writing it directly, and keeps tallies that
 * pay out later. storeDamage and withholdHeals set their tally on the RoleVo to zero, and
 * burstStoredDamage and releaseWithheldHeals turn what has gathered into damage. A shield's amount
 * lives on its own effect instead, where returnShield finds the remainder.
 */
import { DamageEnums } from '#enums/DamageEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { WHOLE } from '#utils/num.ts'
import { roundDown, shareOf } from '../../chance.ts'
import { SkillType } from '../../kinds.ts'
import type { RoleBase } from '../../RoleBase.ts'
import { Cure, Hit } from '../../vos/packets.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// Healing, shields, and damage that needs no formula.

export function heal(effect: SkillEffectVo): void {
  const { source, target, skill } = effect
  const [who, , percent, , flat] = effect.params
  // The attribute named in the second column is read from the fighter that `who` selects. With 500
  // of it, a fifth of WHOLE and 30 flat, the amount is 130.
  const amount = shareOf(effect.fighter(who).vo.attValue(effect.text(1)), percent) + flat
  const packet = AttMgr.cureFormula(amount, source, target)
  // type105add answers a fraction: 0.1 raises 200 to 220.
  packet[Cure.Amount] += packet[Cure.Amount] * target.vo.type105add(effect)
  target.treatment(packet, skill)
  if (skill?.skillType === SkillType.Card) source.vo.checkPassive58(target)
}

export function addShield(effect: SkillEffectVo): void {
  // Adds to the effect's own shield, so executing it again thickens the shield. The bearer's count
  // has to follow the change.
  effect.shield += effect.shieldNum
  effect.target.vo.countShield()
}

/** What is left of a returning shield heals its bearer. */
export function returnShield({ target, skill, shield, params }: SkillEffectVo): void {
  const [, , , , share] = params
  if (shield > 0) target.treatment([shareOf(shield, share), target, target, DamageEnums.CURE], skill)
}

export function setHealth({ target, params: [health] }: SkillEffectVo): void {
  // Neither getHurt nor treatment is involved and nothing is clamped here, so updateHp must be
  // called to follow the new value.
  target.vo.curHp = health
  target.updateHp()
}

/** An invulnerability may be a last stand. */
export function dieIfDoomed({ target, params: [doomed] }: SkillEffectVo): void {
  if (doomed && target.valid && !target.isDie) target.die()
}

/** The `base` that means current health; any other means missing health. */
const CURRENT_HEALTH = 1

function healthOf({ vo }: RoleBase, base: number): number {
  // With 300 of 1000 health left, base 1 gives 300 and any other base gives 700.
  return base === CURRENT_HEALTH ? vo.curHp : vo.hp - vo.curHp
}

export function hurtByHealth(effect: SkillEffectVo): void {
  const [who, base, damageKind, share] = effect.params
  const fighter = effect.fighter(who)
  // Damage is negative in the packet: half of 300 becomes -150. Subtracting from 0 also avoids a
  // negative zero when the share is nothing.
  const value = 0 - shareOf(healthOf(fighter, base), share)
  fighter.getHurt([DamageEnums.NOMAL, damageKind, value, fighter, fighter], effect.skill, effect.base)
}

export function healByHealth(effect: SkillEffectVo): void {
  const [who, base, share] = effect.params
  const fighter = effect.fighter(who)
  fighter.treatment([shareOf(healthOf(fighter, base), share), effect.source, fighter, DamageEnums.CURE], effect.skill)
}

/** Plain damage from the effect's source. */
function strike({ base, source, skill }: SkillEffectVo, victim: RoleBase, damageKind: number, value: number): void {
  victim.getHurt([DamageEnums.NOMAL, damageKind, value, source, victim], skill, base)
}

export function storeDamage({ target }: SkillEffectVo): void {
  target.vo.damageCount47 = 0
}

export function burstStoredDamage(effect: SkillEffectVo): void {
  const { base, target, skill } = effect
  const [damageKind, share] = effect.params
  // The tally is positive and is negated below: 400 stored at half of WHOLE and a factor of 1
  // gives 200, and a type91add of 0.1 makes the hit -220.
  const stored = shareOf(target.vo.damageCount47 * target.vo.spSkillHurtAdd(skill, base), share)
  strike(effect, target, damageKind, roundDown(-stored * (1 + target.vo.type91add(effect))))
}

export function absorb({ target, params: [filter] }: SkillEffectVo): void {
  target.vo._absorbtype = filter
}

/** The bearer takes a share of what the source has absorbed. */
export function releaseAbsorbed(effect: SkillEffectVo): void {
  const [damageKind, share] = effect.params
  const absorbed = effect.source.vo.absorbhurts
  if (absorbed !== 0) strike(effect, effect.target, damageKind, shareOf(absorbed, share))
}

export function withholdHeals(effect: SkillEffectVo): void {
  effect.target.vo.tempBuff = effect
  effect.target.vo.absorbHp = 0
}

/** The withheld healing turns into damage, on the bearer (1) or on the source. */
export function releaseWithheldHeals(effect: SkillEffectVo): void {
  const { source, target, skill } = effect
  const [, onBearer, damageKind, share] = effect.params
  const victim = onBearer === 1 ? target : source
  // The tally is the bearer's even when the source is the one to be hurt.
  const packet = AttMgr.damageFormula(damageKind, (target.vo.absorbHp * share) / WHOLE, source, victim, skill)
  strike(effect, victim, damageKind, packet[Hit.Value])
}
