/*
 * Draws parameter lists for the conditions of passives. The table has one function for each kind
 * but Cast, and its type makes the compiler demand an entry whenever a kind is added. A caller
 * passes the Stock of ids it may refer to and gets numbers in the order the kind expects. The
 * small helpers above the table serve kinds whose lists have the same form. Nothing is kept
 * between calls: the dice are rolled anew at each one.
 */
import { PassiveKind as P } from '#scene/passives/kinds.ts'
import { category, odds, oneOf, upTo } from './dice.ts'
import type { Stock } from './effects.ts'

/**
 * Shared by Field and TeammateHurtInField below, so that both conditions ask for the same type of
 * field.
 */
export const FIELD_TYPE = 5

const none = () => []
const count = () => [upTo(2)]
const who = () => upTo(5)
/**
 * Hands over the whole list and not a draw from it, so the condition names every skill of the
 * stock. It is the stock's own array, hence the readonly result.
 */
const skills = (s: Stock) => s.skills
const marks = (s: Stock) => s.marks
/**
 * Two independent draws, which may be equal.
 */
const categories = () => [category(), category()]
/**
 * A mode and its value, drawn as a pair because the second number depends on the first: 1 goes
 * with a category, 3 with the id of a mark. Both values are rolled before one pair is chosen.
 */
const selector = (s: Stock) =>
  oneOf([
    [1, category()],
    [3, oneOf(s.marks)],
  ])
const markAndCount = (s: Stock) => [oneOf(s.marks), upTo(2)]

/** Parameters with which every kind of trigger is likely to fire. */
export const triggers: Record<Exclude<P, typeof P.Cast>, (s: Stock) => readonly number[]> = {
  [P.TeamSingles]: count,
  [P.TeamClears]: count,
  [P.OwnDoubles]: count,
  [P.TeamTriples]: count,
  [P.OwnTriples]: count,
  [P.OwnClears]: count,
  [P.ClearsAfterTriple]: () => [1],
  [P.FollowersOfOwnTriple]: () => [1],
  [P.SinglesAfterTriple]: () => [1],
  [P.DoublesAfterTriple]: () => [1],
  [P.TriplesAfterTriple]: () => [1],
  [P.TeammateTriples]: count,
  [P.OwnCards]: () => [upTo(4)],
  [P.TeammateClearDuringCast]: s => [oneOf(s.skills), 5000],
  [P.TripleWithEffect]: marks,
  [P.ClearSinceTeammateTriple]: none,
  [P.ClearWhileCaptainHolds]: categories,
  [P.ClearsWithEffect]: markAndCount,
  [P.TriplesOnMarkedEnemy]: markAndCount,
  [P.SideCards]: () => [who(), upTo(4)],
  [P.ClearFollowed]: () => [upTo(2) - 1, 0],
  [P.SideClears]: () => [who(), upTo(2) - 1, upTo(2)],
  [P.ClearsWhileTeammateHolds]: () => [category(), 1],
  // The pair is spread, since parameters are a flat list: mode, value, 0.
  [P.EnemyClear]: s => [...selector(s), 0],
  [P.ClearWithGatheredCards]: () => [who(), upTo(3)],

  [P.PlainAttack]: () => [odds()],
  [P.HitMarked]: marks,
  [P.SkillHit]: skills,
  [P.SkillCast]: skills,
  [P.SideSkillHit]: () => [who(), upTo(2)],
  [P.TeammateHitsMarked]: markAndCount,
  [P.HostileEffects]: () => [upTo(5), category()],
  [P.SkillKill]: skills,
  [P.SkillCasts]: s => [oneOf(s.skills), upTo(2)],
  [P.TeammateHitsCategory]: categories,
  [P.AfterSkill]: s => [oneOf(s.skills), 300],
  [P.AttackWithEffect]: marks,
  [P.CardHitWithEffect]: s => [oneOf(s.marks)],
  [P.CardHitPerEffect]: categories,
  [P.TypeCasts]: () => [upTo(3), upTo(3)],
  // Only the fifth number is drawn; the rest is fixed.
  [P.CastSequence]: () => [2, 1, 0, 0, who(), 2, 0, 1],
  [P.CaptainCast]: s => [upTo(4), ...selector(s), upTo(2), 0],
  [P.SkillHitsMarked]: s => [upTo(2), 0, ...selector(s)],
  [P.CastWithFewEffects]: s => [oneOf(s.skills), 9, category()],
  [P.SkillEndWithEffect]: s => [oneOf(s.marks), oneOf(s.skills)],
  [P.EnergySkillPerEffect]: selector,
  [P.EnemyTreasure]: s => [oneOf(s.marks), 5],

  [P.HitsTaken]: () => [upTo(4)],
  [P.OwnHealth]: () => [upTo(2), odds()],
  [P.TeammateHurtInField]: () => [FIELD_TYPE],
  [P.SkillCrit]: skills,
  [P.HurtWithEffect]: marks,
  [P.Dodges]: count,
  [P.CritTaken]: none,
  [P.Death]: none,
  [P.LethalBlow]: none,
  [P.DeathAvoided]: none,
  [P.Kills]: () => [1],
  [P.Parry]: none,
  [P.Dodge]: none,
  [P.CardHeal]: none,
  [P.HitAsCaptain]: skills,
  [P.DamageSum]: () => [upTo(4), upTo(2) - 1, 500],
  // One number, then every skill of the stock, so the length varies with the stock.
  [P.CritLanded]: s => [upTo(5), ...s.skills],
  [P.EnemyHealth]: () => [oneOf([1, 4]), upTo(2), odds()],
  [P.HeavyHitTaken]: () => [upTo(4), upTo(2) - 1, 100],
  [P.HitsOnOneVictim]: count,
  [P.TeamCrits]: count,
  [P.HurtWhileHolding]: s => [upTo(4), ...selector(s)],
  [P.HitBurdened]: s => [category(), upTo(2), ...s.skills],
  [P.CritOnVictim]: () => [upTo(3)],
  [P.HitByRace]: () => [1, 3, 4],
  [P.FullEnergy]: none,

  [P.Stacks]: s => [oneOf(s.marks), 2],
  [P.EffectEnded]: marks,
  [P.EffectApplied]: marks,
  [P.CategoryReceived]: categories,
  [P.OwnEffectEnded]: marks,
  [P.CategoryApplied]: () => [upTo(4), category()],
  [P.EffectReceived]: s => [...selector(s), odds()],
  [P.StacksReceived]: s => [...selector(s), upTo(2)],
  [P.SideAfflicts]: () => [category()],
  [P.Cleansed]: s => [s.cleanse],

  [P.Field]: () => [FIELD_TYPE, upTo(2) - 1, 1000],
  [P.Placed]: none,
  // In milliseconds and whole seconds: a draw of 2 gives 2000.
  [P.Period]: () => [1000 * upTo(3)],
  [P.EnemyNear]: () => [upTo(2) - 1, 500],
  [P.DeathsNear]: () => [900, upTo(3) - 1, 1],
  [P.Unhurt]: () => [2000],
  [P.Company]: () => [400, upTo(2), upTo(2), 300],
  [P.PeriodWithEffect]: s => [upTo(2), ...selector(s), 500],
  [P.CaptainRace]: () => [1, oneOf([1, 3])],
  [P.PeriodWithFewEffects]: () => [2000, 9, category()],
  [P.SymbolsDiffer]: none,
  [P.OccupationsDiffer]: none,
  [P.SameRace]: none,
}
