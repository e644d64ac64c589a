/*
 * Gives a fighter its effect handlers, both as one table for lookup by type and as single fields.
 * `executeEffect` takes the path through the table: it reads `effectType2` from the effect's row,
 * finds the handler under that number and calls it with the effect record. The functions are
 * shared by all fighters, so what differs from one use to the next has to come from the record.
 */
import { EffectType } from '../kinds.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import { EffectProbes } from './EffectProbes.ts'
import { endCharge } from './handlers/charge.ts'
import { type EffectHandler, handlers } from './handlers.ts'

/** The handlers of the effect types, as a table and under the numbers that the config tables know them by. */
export abstract class RoleEffects extends EffectProbes {
  /**
   * The partial type makes a missing entry show up as undefined, which is why `executeEffect`
   * calls with `?.` and a type without a handler simply does nothing. This is the imported table
   * itself, not a copy, so changing an entry through one fighter would change it for every other.
   */
  readonly _effectTypeFun: Partial<Record<number, EffectHandler>> = handlers

  /**
   * These fields copy references out of the table when the fighter is constructed. `executeEffect`
   * does not read them, so giving one another function in a subclass would leave the behaviour of
   * applied effects as it was. They are set after the parent constructors have run, so those
   * cannot use them yet.
   */
  readonly effectType1 = handlers[EffectType.Damage]
  readonly effectType8 = handlers[EffectType.Launch]
  readonly effectType9 = handlers[EffectType.Cleanse]
  readonly effectType10 = handlers[EffectType.ExtraCards]
  readonly effectType11 = handlers[EffectType.Heal]
  readonly effectType13 = handlers[EffectType.Cast]
  readonly effectType14 = handlers[EffectType.RestartIntervals]
  readonly effectType18 = handlers[EffectType.Pull]
  readonly effectType20 = handlers[EffectType.Remove]
  readonly effectType21 = handlers[EffectType.HeroEnergy]
  readonly effectType22 = handlers[EffectType.ClearNotice]
  readonly effectType27 = handlers[EffectType.RandomCleanse]
  readonly effectType28 = handlers[EffectType.TriggerValues]
  readonly effectType30 = handlers[EffectType.SetDistance]
  readonly effectType32 = handlers[EffectType.Summon]
  readonly effectType33 = handlers[EffectType.EnemyEnergy]
  readonly effectType35 = handlers[EffectType.KnockBack]
  readonly effectType36 = handlers[EffectType.RearmostBonus]
  readonly effectType37 = handlers[EffectType.ChanceCast]
  readonly effectType40 = handlers[EffectType.SummonBeside]
  readonly effectType41 = handlers[EffectType.Rewind]
  readonly effectType45 = handlers[EffectType.Resize]
  readonly effectType47 = handlers[EffectType.StoreDamage]
  readonly effectType49 = handlers[EffectType.Shield]
  readonly effectType52 = handlers[EffectType.ReviveAllies]
  readonly effectType58 = handlers[EffectType.Transform]
  readonly effectType59 = handlers[EffectType.SetRange]
  readonly effectType60 = handlers[EffectType.BodySize]
  readonly effectType62 = handlers[EffectType.SummonEnemyBeside]
  readonly effectType63 = handlers[EffectType.DamageToHealing]
  readonly effectType64 = handlers[EffectType.Reflect]
  readonly effectType65 = handlers[EffectType.WeightedPick]
  readonly effectType66 = handlers[EffectType.CardSpeed]
  readonly effectType67 = handlers[EffectType.ActionSpeed]
  readonly effectType68 = handlers[EffectType.AvoidDeath]
  readonly effectType69 = handlers[EffectType.ReturningShield]
  readonly effectType70 = handlers[EffectType.Clone]
  readonly effectType71 = handlers[EffectType.Shock]
  readonly effectType72 = handlers[EffectType.Grab]
  readonly effectType73 = handlers[EffectType.CastUnloaded]
  readonly effectType75 = handlers[EffectType.ReleaseAbsorbed]
  readonly effectType76 = handlers[EffectType.Absorb]
  readonly effectType82 = handlers[EffectType.ChangeStacks]
  readonly effectType90 = handlers[EffectType.LendPassives]
  readonly effectType93 = handlers[EffectType.AddRange]
  readonly effectType94 = handlers[EffectType.Tint]
  readonly effectType95 = handlers[EffectType.EnergyRate]
  readonly effectType98 = handlers[EffectType.EndCharge]
  readonly effectType99 = handlers[EffectType.ChargeBar]
  readonly effectType100 = handlers[EffectType.HealthShareDamage]
  readonly effectType101 = handlers[EffectType.HealthShareHeal]
  readonly effectType102 = handlers[EffectType.SetHealth]
  readonly effectType104 = handlers[EffectType.WithholdHeals]
  readonly effectType108 = handlers[EffectType.Bundle]
  /**
   * Some types that `apply.ts` treats by name have no field here, among them Root, Stun, Banish,
   * ReplaceSkill and BossRage. Part of their work is done in `admit` and `start` there, so a
   * change to such a type has to look beyond the handlers.
   */
  readonly effectType110 = handlers[EffectType.ClearType]

  /** Takes the charge bar away. */
  xuliEnd(this: RoleVo): void {
    // Goes past the table because `endCharge` wants the fighter, whereas a handler wants an effect
    // record; so the bar can be ended without any effect at hand.
    endCharge(this)
  }
}
