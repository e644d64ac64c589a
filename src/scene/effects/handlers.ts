/*
 * Maps an effect's type to the function that carries it out, so that executing an effect takes a
 * lookup and one call. The functions get the effect record alone: they read source, target, skill
 * and table parameters from it, and then change a fighter or emit a message. Some types share a
 * function, and dealDamage tells SplitDamage apart by looking at the type again. Functions that
 * undo an effect, such as restoreSize or takeBackPassives, live beside their counterparts but have
 * no entry here, since this table covers execution and not the end of an effect.
 */
import { EffectType } from '../kinds.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import * as cards from './handlers/cards.ts'
import * as casts from './handlers/casts.ts'
import * as charge from './handlers/charge.ts'
import * as damage from './handlers/damage.ts'
import * as health from './handlers/health.ts'
import * as looks from './handlers/looks.ts'
import * as motion from './handlers/motion.ts'
import * as state from './handlers/state.ts'
import * as store from './handlers/store.ts'
import * as summons from './handlers/summons.ts'

/**
 * A handler answers nothing, so its caller can't tell whether it acted; several return early, for
 * example when a chance fails or a table row is missing. The table is checked against this
 * signature with `satisfies`, which keeps its own type narrow: it knows just the listed keys, and
 * code that looks up another type must be ready to find no handler.
 */
export type EffectHandler = (effect: SkillEffectVo) => void

/** What an effect does each time it is executed. Types that are not listed act while they are held: see probes/. */
export const handlers = {
  [EffectType.Damage]: damage.dealDamage,
  [EffectType.SplitDamage]: damage.dealDamage,
  [EffectType.ExtraDamage]: damage.dealDamage,

  [EffectType.Heal]: health.heal,
  [EffectType.StoreDamage]: health.storeDamage,
  [EffectType.Shield]: health.addShield,
  [EffectType.ReturningShield]: health.addShield,
  [EffectType.ReleaseAbsorbed]: health.releaseAbsorbed,
  [EffectType.Absorb]: health.absorb,
  [EffectType.HealthShareDamage]: health.hurtByHealth,
  [EffectType.HealthShareHeal]: health.healByHealth,
  [EffectType.SetHealth]: health.setHealth,
  [EffectType.WithholdHeals]: health.withholdHeals,

  [EffectType.Launch]: motion.launch,
  [EffectType.Pull]: motion.pull,
  [EffectType.SetDistance]: motion.setDistance,
  [EffectType.KnockBack]: motion.knockBack,
  [EffectType.Shock]: motion.shock,
  [EffectType.Grab]: motion.grab,

  [EffectType.Cleanse]: store.cleanse,
  [EffectType.RestartIntervals]: store.restartIntervals,
  [EffectType.Remove]: store.removeListed,
  [EffectType.RandomCleanse]: store.cleanseAtRandom,
  [EffectType.RearmostBonus]: store.applyToRearmost,
  [EffectType.Rewind]: store.rewind,
  [EffectType.WeightedPick]: store.applyWeightedPick,
  [EffectType.ChangeStacks]: store.changeStacks,
  [EffectType.Bundle]: store.applyBundle,

  [EffectType.Cast]: casts.cast,
  [EffectType.TriggerValues]: casts.setTriggerValues,
  [EffectType.ChanceCast]: casts.castByChance,
  [EffectType.CastUnloaded]: casts.cast,
  [EffectType.LendPassives]: casts.lendPassives,

  [EffectType.ExtraCards]: cards.addCards,
  [EffectType.HeroEnergy]: cards.addHeroEnergy,
  [EffectType.ClearNotice]: cards.noticeClear,
  [EffectType.EnemyEnergy]: cards.addEnemyEnergy,
  [EffectType.ClearType]: cards.changeClearType,

  [EffectType.Summon]: summons.summon,
  [EffectType.SummonBeside]: summons.summonBeside,
  [EffectType.ReviveAllies]: summons.reviveAllies,
  [EffectType.SummonEnemyBeside]: summons.summonEnemyBeside,
  [EffectType.Clone]: summons.makeClone,

  [EffectType.SetRange]: state.setRange,
  [EffectType.BodySize]: state.setBodySize,
  [EffectType.DamageToHealing]: state.convertDamage,
  [EffectType.Reflect]: state.actWhileHeld,
  [EffectType.CardSpeed]: state.setCardSpeed,
  [EffectType.ActionSpeed]: state.changeActionSpeed,
  [EffectType.AvoidDeath]: state.setDeathAvoidance,
  [EffectType.AddRange]: state.addRange,
  [EffectType.EnergyRate]: state.setEnergyRate,

  [EffectType.Resize]: looks.resize,
  [EffectType.Transform]: looks.transform,
  [EffectType.Tint]: looks.tint,

  [EffectType.EndCharge]: charge.interruptCharge,
  [EffectType.ChargeBar]: charge.showChargeBar,
} satisfies Partial<Record<EffectType, EffectHandler>>
