/*
 * Lets the battle rules question a fighter about its held effects through the fighter itself,
 * while the answers are worked out by the functions in `probes/`. Each method passes the fighter
 * on as the first argument, with its own arguments behind it in the same order, and adds no logic
 * or state here. The `this: RoleVo` parameter makes the compiler refuse a call on anything less
 * than a full `RoleVo`, since the probes need more than this class has. `RoleEffects` extends this
 * class and adds the handlers.
 */
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import type { RoleBase } from '../RoleBase.ts'
import type { HealPacket } from '../vos/packets.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { EffectStore } from './EffectStore.ts'
import * as attack from './probes/attack.ts'
import * as casting from './probes/casting.ts'
import * as defence from './probes/defence.ts'
import * as healing from './probes/healing.ts'
import * as rolls from './probes/rolls.ts'

type Skill = Row<'SkillDB'>

/** The questions that the rules put to a fighter's held effects. Each is answered in a file of probes/. */
export abstract class EffectProbes extends EffectStore {
  // --- Rolls

  skillNoDodge(this: RoleVo, skill: Skill): boolean {
    return rolls.hitsSurely(this, skill)
  }
  /**
   * The order within the pair matters to callers that take it apart: physical first, magic second.
   * A hit without a skill passes undefined, which the probe receives as it is.
   */
  ignoreDefs(this: RoleVo, skill: Skill | undefined): readonly [physical: number, magic: number] {
    return rolls.ignoredDefences(this, skill)
  }
  type84Crit(this: RoleVo, defender: RoleBase): boolean {
    return rolls.critsAsStronger(this, defender)
  }
  /**
   * The bearer is the one attacked here, the reverse of `type84Crit`. When A strikes B, that
   * method is asked of A with B as its argument, and this one of B with A.
   */
  type85Crit(this: RoleVo, attacker: RoleBase): boolean {
    return rolls.deniesCritAsStronger(this, attacker)
  }
  type86Crit(this: RoleVo, skillId: number, defender: RoleBase): boolean {
    return rolls.critsAgainstEffect(this, skillId, defender)
  }
  debuffcirt(this: RoleVo): number {
    return rolls.critWeakness(this)
  }

  // --- Damage that it deals

  skillHurtAdd(this: RoleVo, skillId: number): number {
    return attack.bonusByStacks(this, skillId)
  }
  /**
   * Takes the defender's `RoleVo`, where `effect51` and its neighbours take the `RoleBase`; a
   * caller that holds the fighter passes its `vo`.
   */
  effectType79(this: RoleVo, defender: RoleVo, skill: Skill | undefined): number {
    return attack.bonusAgainstEffect(this, defender, skill)
  }
  effect51(this: RoleVo, skillType: number, defender: RoleBase): number {
    return attack.bonusByHealth(this, skillType, defender)
  }
  effect96(this: RoleVo, skillType: number, defender: RoleBase): number {
    return attack.bonusByHealthAndEffects(this, skillType, defender)
  }
  effect103(this: RoleVo, damage: SkillEffectVo, defender: RoleBase): number {
    return attack.bonusWithoutEffect(this, damage, defender)
  }
  effect107(this: RoleVo, damage: SkillEffectVo, defender: RoleBase): number {
    return attack.bonusByDistance(this, damage, defender)
  }
  has46(this: RoleVo, skill: Skill | undefined): SkillEffectVo | undefined {
    return attack.extraHit(this, skill)
  }
  effect54(this: RoleVo, skillType: number): SkillEffectVo | undefined {
    return attack.followUp(this, skillType)
  }
  /**
   * Gives no number back, unlike the bonuses above, so nothing is to be added to the damage:
   * calling it is what carries the rule out.
   */
  effect48(this: RoleVo, skillType: number, damage: number): void {
    attack.drain(this, skillType, damage)
  }
  addExtraBuff(this: RoleVo, defender: RoleVo, damage: SkillEffectVo): void {
    attack.applyOnHit(this, defender, damage)
  }

  // --- Damage that it takes

  type87add(this: RoleVo, damage: SkillEffectVo): number {
    return defence.takenByStacks(this, damage)
  }
  type91add(this: RoleVo, damage: SkillEffectVo): number {
    return defence.takenByEffects(this, damage)
  }
  type83Add(this: RoleVo, critical: boolean): number {
    return defence.takenByCrit(this, critical)
  }
  spSkillHurtAdd(this: RoleVo, skill: Skill | undefined, effect: Row<'SkillEffectDB'> | undefined): number {
    return defence.vulnerability(this, skill, effect)
  }
  /**
   * Undefined means that no effect was found, so the caller has to test for it before reading the
   * record.
   */
  checkShare(this: RoleVo, damage: SkillEffectVo): SkillEffectVo | undefined {
    return defence.findProtection(this, damage)
  }
  effect53(this: RoleVo): boolean {
    return defence.cheatsDeath(this)
  }
  absorbend(this: RoleVo): void {
    defence.endAbsorbing(this)
  }

  // --- Healing

  type105add(this: RoleVo, heal: SkillEffectVo): number {
    return healing.healingByEffects(this, heal)
  }
  type88Treatment(this: RoleVo, packet: HealPacket): void {
    healing.bankHealing(this, packet)
  }
  setType88TreatmentData(this: RoleVo, amount: number, target: RoleBase, skill: Skill | undefined): void {
    healing.addToBank(this, amount, target, skill)
  }

  // --- What it casts

  effect57(this: RoleVo, skillId: number): void {
    casting.applyOnCast(this, skillId)
  }
  /**
   * `applyEffect` asks this of the source, not of the fighter that receives the effect, and looks
   * up the row by the answer. If the source turns 10 into 20, the receiver holds the effect under
   * the id of row 20, and stacks, immunity and passives go by that row too.
   */
  effectChange(this: RoleVo, id: Num): Num {
    return casting.replacedEffect(this, id)
  }
  atkAdd(this: RoleVo): void {
    casting.castWithAttack(this)
  }
  atkChange(this: RoleVo): number | undefined {
    return casting.replacedAttack(this)
  }
  type89Change(this: RoleVo, skill: Skill): number {
    return casting.actionOf(this, skill)
  }
  effect106(this: RoleVo): boolean {
    return casting.mayAttack(this)
  }
  clearType(this: RoleVo): number {
    return casting.clearTypeOf(this)
  }
  effectType97(this: RoleVo): void {
    casting.reportRage(this)
  }
}
