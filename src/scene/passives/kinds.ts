/**
 * What makes a line of a skill run: `triggerConType` of its `SkillConditionsDB` row. The brackets list the row's `par`.
 * Chances and shares are in ten-thousandths, times in milliseconds.
 */
export const PassiveKind = {
  /** The skill itself is cast. Every other kind makes a passive line. */
  Cast: 1,

  // Card clears (clears.ts)

  /** [clears] One-card clears of the side. */
  TeamSingles: 10,
  /** [clears] Any clears of the side. */
  TeamClears: 13,
  /** [clears] */
  OwnDoubles: 14,
  /** [clears] */
  TeamTriples: 15,
  /** [clears] */
  OwnTriples: 16,
  /** [clears] */
  OwnClears: 17,
  /** [clears] Own clears right after another hero's triple. */
  ClearsAfterTriple: 18,
  /** [clears] Other heroes' clears right after an own triple. */
  FollowersOfOwnTriple: 19,
  /** [clears] */
  SinglesAfterTriple: 20,
  /** [clears] */
  DoublesAfterTriple: 21,
  /** [clears] */
  TriplesAfterTriple: 22,
  /** [clears] */
  TeammateTriples: 23,
  /** [cards] Own cards cleared; the surplus carries over. */
  OwnCards: 24,
  /** [skill, time] Another hero clears while this skill has run for less than the time. */
  TeammateClearDuringCast: 27,
  /** [...effects] */
  TripleWithEffect: 32,
  /** The first own clear after any triple of another hero. */
  ClearSinceTeammateTriple: 38,
  /** [...categories] An own clear while the captain holds one of them. */
  ClearWhileCaptainHolds: 41,
  /** [effect, clears] */
  ClearsWithEffect: 48,
  /** [effect, count] Triples of the side that meet enemies with the effect, in a row. */
  TriplesOnMarkedEnemy: 59,
  /** [who, cards] */
  SideCards: 65,
  /** [own cards, their cards] Another hero clears right after this one; 0 is any number. */
  ClearFollowed: 66,
  /** [who, cards, clears] */
  SideClears: 67,
  /** [category, clears] Own clears while a teammate holds the category. */
  ClearsWhileTeammateHolds: 79,
  /** [selector, value, cards] The other side clears while this fighter holds a match. */
  EnemyClear: 80,
  /** [who, cards] An own clear after the side has gathered so many cards. */
  ClearWithGatheredCards: 85,

  // Casts (casts.ts)

  /** [chance] */
  PlainAttack: 2,
  /** [...effects] A skill reaches an enemy who holds one of them. */
  HitMarked: 6,
  /** [...skills] The skill reached somebody. */
  SkillHit: 26,
  /** [...skills] */
  SkillCast: 28,
  /** [who, skill type, ...skills] A skill of the side reached somebody. */
  SideSkillHit: 31,
  /** [effect, hits] Card skills of teammates reach enemies with the effect, in a row. */
  TeammateHitsMarked: 33,
  /** [count, category] Effects of the category that the other side has sent. */
  HostileEffects: 36,
  /** [...skills] */
  SkillKill: 37,
  /** [skill, casts] */
  SkillCasts: 39,
  /** [...categories] A teammate's card skill reaches an enemy who holds one of them. */
  TeammateHitsCategory: 40,
  /** [skill, delay] Some time after the skill's effect object appeared. */
  AfterSkill: 42,
  /** [effect] A plain attack or a clear while the effect is held. */
  AttackWithEffect: 43,
  /** [effect, ...excluded skills] */
  CardHitWithEffect: 45,
  /** [...categories] Once for each such effect on the enemy whom a card skill reaches. */
  CardHitPerEffect: 47,
  /** [skill type, casts] */
  TypeCasts: 56,
  /** [who, skill type, skill value, must hit] for the first cast, then the same four for those that may follow. */
  CastSequence: 63,
  /** [who, selector, value, skill type, skill value] The captain casts while this fighter holds a match. */
  CaptainCast: 64,
  /** [skill type, skill value, selector, value] Such a skill reaches an enemy who holds a match. */
  SkillHitsMarked: 68,
  /** [skill, most, ...categories] A cast while fewer effects of the categories are held. */
  CastWithFewEffects: 86,
  /** [effect, skill] */
  SkillEndWithEffect: 95,
  /** [selector, value] A monster's energy skill, once for each match that it holds. */
  EnergySkillPerEffect: 96,
  /** [effect, skill type] The other side fires a treasure while the effect is held. */
  EnemyTreasure: 98,

  // Hits and health (hits.ts)

  /** [hits] */
  HitsTaken: 3,
  /** [direction, share] */
  OwnHealth: 7,
  /** [field type] A teammate is hurt while this fighter stands in such a field. */
  TeammateHurtInField: 9,
  /** [...skills] */
  SkillCrit: 25,
  /** [...effects] Damage taken, once for each of them that is held. */
  HurtWithEffect: 29,
  /** [dodges] */
  Dodges: 46,
  CritTaken: 49,
  Death: 50,
  LethalBlow: 52,
  DeathAvoided: 53,
  /** [kills] */
  Kills: 54,
  Parry: 55,
  Dodge: 57,
  /** A card skill healed somebody. */
  CardHeal: 58,
  /** [...skills] */
  HitAsCaptain: 62,
  /** [damage type, as share, threshold] Damage taken adds up. */
  DamageSum: 69,
  /** [source, ...skills] */
  CritLanded: 73,
  /** [object type, direction, share] */
  EnemyHealth: 74,
  /** [damage type, as share, threshold] */
  HeavyHitTaken: 78,
  /** [hits] */
  HitsOnOneVictim: 83,
  /** [crits] */
  TeamCrits: 84,
  /** [damage type, selector, ...values] */
  HurtWhileHolding: 88,
  /** [category, count, ...skills] The victim holds so many effects of the category. */
  HitBurdened: 89,
  /** [source] The line is given the victim. */
  CritOnVictim: 91,
  /** [...races] */
  HitByRace: 97,
  FullEnergy: 99,

  // Effects (effectEvents.ts)

  /** [effect, stacks] */
  Stacks: 4,
  /** [...effects] */
  EffectEnded: 34,
  /** [...effects] */
  EffectApplied: 35,
  /** [...categories] */
  CategoryReceived: 51,
  /** [...effects] An effect from this fighter ended on its bearer. */
  OwnEffectEnded: 60,
  /** [recipient, category] */
  CategoryApplied: 72,
  /** [selector, value, chance] */
  EffectReceived: 75,
  /** [selector, value, stacks] */
  StacksReceived: 76,
  /** [category] This fighter or a hero of its side put it on an enemy. */
  SideAfflicts: 90,
  /** [...cleansing effects] */
  Cleansed: 100,

  // Time, position and line-up (surroundings.ts)

  /** [field type, on leaving, interval] */
  Field: 8,
  /** The fighter enters the fight. */
  Placed: 30,
  /** [period] */
  Period: 44,
  /** [bosses only, distance] */
  EnemyNear: 61,
  /** [distance, side, deaths] */
  DeathsNear: 70,
  /** [time] */
  Unhurt: 71,
  /** [distance, enemies, presence, delay] */
  Company: 77,
  /** [own, selector, value, period] This fighter, or else an enemy, holds a match. */
  PeriodWithEffect: 81,
  /** [captain's race, own race] */
  CaptainRace: 82,
  /** [period, most, ...categories] */
  PeriodWithFewEffects: 87,
  SymbolsDiffer: 92,
  OccupationsDiffer: 93,
  SameRace: 94,
} as const

export type PassiveKind = (typeof PassiveKind)[keyof typeof PassiveKind]

/** Whose cast or clear it was, seen from the fighter who is told. */
export const Who = { Self: 1, Anyone: 2, Other: 3, Captain: 4, NotCaptain: 5 } as const

/** By what a trigger picks effects. */
export const Selector = { Category: 1, Type: 2, Id: 3 } as const

/** The side of a health threshold on which a trigger fires. */
export const Direction = { AtLeast: 1, Below: 2 } as const

/** Which critical hits a trigger answers. */
export const CritSource = { Any: 1, PlainAttack: 2, Card: 3, Instant: 4, Listed: 5 } as const

/** Who received the effect that a fighter applied. */
export const Recipient = { Enemy: 1, EnemyFromBoss: 2, EnemyFromOthers: 3, Ally: 4 } as const
