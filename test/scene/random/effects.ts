/*
 * Draws effect rows for random fights. anyEffect takes a type, asks its recipe for parameters that
 * suit it, adds a life cycle and stacking fields, and answers the id of the new row. Whatever a
 * recipe refers to, such as a skill, an effect or a role, comes from the stock, which therefore
 * has to be filled before the first draw. The record is keyed by the whole of E, so a new effect
 * type does not compile until it has a recipe.
 */
import { EffectType as E, LifeCycle } from '#scene/kinds.ts'
import type { Num } from '#types'
import { effect, life } from '../rows.ts'
import { amount, category, damageKind, odds, oneOf, sometimes, upTo } from './dice.ts'

/** What the rows of one fight refer to. Nothing in it leads back to a row that names it, so the tables have no circles. */
export interface Stock {
  /** Effects that most fighters hold most of the time. */
  marks: number[]
  /**
   * Effect ids, one for each of the damage kinds 1 to 3.
   */
  damage: number[]
  heal: number
  cleanse: number
  /** Skills of the fighter in hand, and simple ones that effects make him cast. */
  skills: number[]
  casts: number[]
  /**
   * Skill ids, for effects that lend passives to their holder.
   */
  passives: number[]
  /**
   * Condition ids, which effects that alter trigger values pick from.
   */
  conditions: number[]
  /**
   * Ids of rows in SkillVFXDB.
   */
  looks: number[]
  /** Roles to summon or to turn into. */
  minion: number
  /**
   * This role and the minion both have only simple skills, so neither can summon or transform in
   * its turn.
   */
  form: number
}

const ATTRIBUTES = [
  'hp',
  'atk',
  'physicsDef',
  'atkSpeed',
  'moveSpeed',
  'crit',
  'dodge',
  'block',
  'vampireValuePer',
  'reboundValuePer',
]

/**
 * These draws are functions rather than constants, so that each row gets its own values.
 */
const who = () => oneOf([1, 2])
const skillType = () => oneOf([1, 2])
const filter = () => oneOf([1, 2, 3, 4])
const ms = () => oneOf([200, 1000, 3000])
const damage = () => [
  1,
  damageKind(),
  oneOf(['atk', 'Def']),
  amount(8000),
  oneOf([0, 500]),
  upTo(20),
  oneOf([0, 10_000]),
]
const shield = () => [who(), 'hp', amount(1500), upTo(50), odds()]
const summon = (s: Stock) => [s.minion, upTo(2), 0, ms(), '60|0', oneOf(['', 'ruchang']), oneOf([0, 1])]
const none = () => []

/** Likely parameters of every effect type. */
const recipes: Record<E, (s: Stock) => Num[]> = {
  [E.Damage]: damage,
  [E.SplitDamage]: damage,
  [E.ExtraDamage]: damage,
  // The list of a damage effect with its first entry exchanged for a skill type.
  [E.FollowUpDamage]: () => [skillType(), ...damage().slice(1)],
  [E.Heal]: () => [who(), 'atk', amount(5000), oneOf([0, 1000]), upTo(20)],
  [E.Shield]: shield,
  [E.ReturningShield]: shield,
  [E.HealthShareDamage]: () => [who(), who(), damageKind(), amount(2000)],
  [E.HealthShareHeal]: () => [who(), who(), amount(2000)],
  // Both extremes, 0 and a billion, are drawn along with ordinary values.
  [E.SetHealth]: () => [oneOf([0, 1, 2000, 1e9])],
  [E.StoreDamage]: () => [damageKind(), amount(5000)],
  [E.Absorb]: () => [filter()],
  [E.ReleaseAbsorbed]: () => [damageKind(), amount(5000)],
  [E.WithholdHeals]: () => [odds(), who(), damageKind(), odds()],
  [E.BankHeals]: () => [odds(), who()],
  [E.HealingByEffects]: s => [s.heal, category(), 3, amount(2000)],

  // Runs from -2999 to 3000, so an attribute can fall as well as rise, and now and then does not
  // change.
  [E.Attribute]: () => [who(), oneOf(ATTRIBUTES), oneOf(['atk', 'physicsDef']), amount(6000) - 3000, oneOf([0, 100])],
  [E.AttributeByLostHealth]: () => [1000, oneOf(ATTRIBUTES), amount(500), upTo(9)],
  // The repeated 0 makes it twice as likely as 1002.
  [E.ShareDamage]: () => [odds(), oneOf([0, 0, 1002])],
  [E.BlockSharing]: s => oneOf([[0], [0, ...s.damage]]),
  [E.DamageImmunity]: () => [filter(), odds(), upTo(3) - 1],
  // The first number decides how the rest is read: after 2 comes an effect id, after 3 come effect
  // types. Hence whole lists are drawn instead of single numbers.
  [E.EffectImmunity]: s =>
    oneOf([
      [1, 5],
      [2, oneOf(s.marks)],
      [3, E.Stun, E.Launch],
    ]),
  [E.Invulnerable]: () => [oneOf([0, 0, 1])],
  [E.DamageToHealing]: () => [filter(), odds()],
  [E.Reflect]: () => [amount(5000), filter()],
  [E.AvoidDeath]: () => [amount(3000)],
  [E.CheatDeath]: () => [odds()],
  [E.ReviveSelf]: () => [odds(), amount(10_000)],
  [E.ReviveAllies]: () => [upTo(3), amount(10_000)],
  [E.Vulnerability]: () => [who(), skillType(), amount(5000) - 2000],
  // The second share is negative, from -3000 to -1.
  [E.DamageTakenByCrit]: () => [amount(3000), -amount(3000)],
  [E.DamageTakenByStacks]: s => [oneOf(s.damage), 2, oneOf(s.marks), 5, amount(1000)],
  [E.DamageTakenByEffects]: s => [oneOf(s.damage), category(), 5, amount(1000)],

  [E.SkillBonusByStacks]: s => [oneOf(s.skills), 1000, 2000],
  [E.BonusAgainstEffect]: s => [oneOf([0, 2, 4]), oneOf(s.skills), 1, category(), amount(3000)],
  [E.BonusByHealth]: () => [who(), odds(), skillType(), amount(3000)],
  [E.BonusByHealthAndEffects]: () => [who(), odds(), skillType(), amount(1000), category(), 3],
  [E.BonusWithoutEffect]: () => [1, skillType(), 1, category(), amount(3000)],
  [E.BonusByDistance]: () => [1, skillType(), 500, 100, amount(600) - 300],
  [E.ExtraHit]: () => [oneOf([0, 1, 2]), damageKind(), amount(3000)],
  [E.Drain]: () => [skillType(), amount(3000)],
  [E.EffectOnHit]: s => [odds(), oneOf(s.marks)],
  [E.IgnoreDefence]: () => [oneOf([0, 1, 2]), 0, odds(), odds(), odds()],
  [E.SureHit]: () => [oneOf([0, 1, 2])],
  [E.CritWeakness]: () => [odds()],
  [E.CritWhenStronger]: () => [oneOf(ATTRIBUTES)],
  [E.NoCritWhenStronger]: () => [oneOf(ATTRIBUTES)],
  [E.CritAgainstEffect]: s => [oneOf(s.skills), category()],

  [E.Launch]: () => [upTo(8), upTo(20)],
  [E.KnockBack]: () => [upTo(20), upTo(12) - 1],
  [E.Pull]: () => [200],
  [E.SetDistance]: () => [upTo(500), 200],
  [E.Shock]: () => [odds(), upTo(10), upTo(10)],
  [E.Grab]: () => ['120|90', ms()],
  [E.Stun]: none,
  [E.Banish]: none,
  [E.Root]: none,
  [E.Silence]: none,
  [E.Disarm]: none,
  [E.NoEnergy]: none,
  [E.StopPiercing]: none,
  [E.Marker]: none,
  [E.Interrupts]: none,
  [E.JumpsQueue]: none,

  [E.Cleanse]: s =>
    oneOf([
      [category(), 0],
      [0, oneOf(s.marks)],
    ]),
  [E.RandomCleanse]: () => [category(), upTo(3)],
  [E.Remove]: s => [oneOf(s.marks)],
  // Hands over the stock's own array and not a copy, as some other recipes do. Changing it in
  // place would change every later draw from the stock.
  [E.RestartIntervals]: s => s.marks,
  [E.Rewind]: () => [1, category(), ms()],
  // From -3 to 3, so stacks are added, taken away or, at 0, left as they are.
  [E.ChangeStacks]: s => [oneOf(s.marks), upTo(7) - 4],
  [E.Bundle]: s => [...s.marks, oneOf(s.damage)],
  [E.RearmostBonus]: s => s.damage,
  [E.WeightedPick]: s => [oneOf(s.damage), 1],
  [E.ReplaceEffect]: s => [oneOf(s.damage), oneOf(s.marks)],
  [E.EffectOnCast]: s => [1, skillType(), oneOf(s.marks)],

  // Casts come from the simple skills and not from the fighter's own. His own may hold a cast
  // effect themselves, and picking one of them could close a circle; the simple ones only do
  // damage.
  [E.Cast]: s => [oneOf(s.casts)],
  [E.CastUnloaded]: s => [oneOf(s.casts)],
  [E.ChanceCast]: s => [oneOf(s.casts), odds()],
  [E.CastWithAttack]: s => [oneOf(s.casts)],
  [E.ReplaceAttack]: s => [oneOf(s.casts)],
  // The skill replaced is the fighter's own, the replacement a simple one.
  [E.ReplaceSkill]: s => [oneOf(s.skills), oneOf(s.casts)],
  [E.ReplaceAction]: s => [oneOf(s.skills), oneOf(s.looks)],
  [E.Cooldown]: s => [oneOf(s.skills), 1, ms()],
  [E.LendPassives]: s => s.passives,
  [E.TriggerValues]: s => [oneOf(s.conditions), upTo(3)],

  [E.ExtraCards]: () => [upTo(2)],
  [E.ClearNotice]: () => [upTo(3), upTo(3) - 1],
  [E.ClearType]: () => [upTo(3)],
  [E.CardSpeed]: () => [amount(4000) - 1000],
  // From -29 to 120, so energy is sometimes taken away.
  [E.HeroEnergy]: () => [upTo(150) - 30],
  [E.EnemyEnergy]: () => [upTo(150) - 30],
  [E.EnergyRate]: () => [amount(10_000)],
  [E.ActionSpeed]: () => [amount(5000) - 2000],

  [E.Summon]: summon,
  [E.SummonBeside]: summon,
  [E.SummonEnemyBeside]: summon,
  // The second value is negative, from -100 to -1.
  [E.Clone]: () => [odds(), -upTo(100), 0, ms(), upTo(2)],
  [E.Transform]: s => [s.form],
  [E.Resize]: () => [oneOf([7000, 14_000])],
  [E.BodySize]: () => [40 + upTo(150), 200],
  [E.SetRange]: () => [100 + upTo(500)],
  [E.AddRange]: () => [upTo(200)],
  [E.Tint]: () => ['ff8080'],
  [E.BossRage]: none,
  [E.RageProgress]: s => [oneOf(s.marks), 5],
  [E.ChargeBar]: () => [20],
  [E.EndCharge]: none,
}

/** Most effects last for a while; any type may come with any life cycle. */
function anyLife(stock: Stock) {
  // Timed can also come out of the even draw below, so its real share is somewhat above six in
  // ten.
  if (sometimes(0.6)) return life(LifeCycle.Timed, ms())
  const cycle = oneOf(Object.values(LifeCycle))
  // The number beside the cycle changes its meaning: a skill id for UntilSkillEnds, a duration for
  // Timed, and otherwise a small count from 1 to 3.
  return life(
    cycle,
    cycle === LifeCycle.UntilSkillEnds ? oneOf(stock.skills) : cycle === LifeCycle.Timed ? ms() : upTo(3),
  )
}

/**
 * Without a type, each one is equally likely, however rare its use in the shipped tables. The
 * parameters are drawn before the life cycle; swapping the two would give every seed another
 * fight. The fields after the spread win over those of the life cycle.
 */
export function anyEffect(stock: Stock, type: E = oneOf(Object.values(E))): number {
  return effect(type, recipes[type](stock), {
    ...anyLife(stock),
    effectType1: category(),
    StackingLayers: oneOf([1, 1, 3]),
    StackResetTimer: oneOf([0, 1]),
    Expel: oneOf([0, 1]),
    vfxSkillName: sometimes(0.1) ? '#ffd270' : '',
  })
}
