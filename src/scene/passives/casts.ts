/*
 * Decides which passive entries of a fighter react to a skill being cast, hitting, killing or
 * ending. RolePassives takes these functions as methods, and `this` is the fighter that owns the
 * entries, not always the one who cast. A typical check tests an entry's parameters against the
 * skill, the caster's code or the effects held, then leaves firing or counting to the helpers from
 * entries.ts. Parameters are read by position, so their order in the data is fixed by the
 * destructuring here. The one state kept directly in this code is the armed flag of cast
 * sequences.
 */
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { roll } from '../chance.ts'
import { SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import {
  concerns,
  countAndRestart,
  countEntry,
  countStreak,
  countUntilFired,
  eachEntry,
  entriesOf,
  fire,
  fireFirst,
  fireListing,
  fireTimes,
  fireWhere,
  firingOf,
  firstParam,
  type Given,
  hasKind,
  type Params,
  secondParam,
} from './entries.ts'
import { countMatches, countOfCategories, holdsAnyEffect, holdsEffect, holdsMatch, holdsMatchOrId } from './holding.ts'
import { PassiveKind } from './kinds.ts'
import { SEQUENCE_STEP } from './registry.ts'

// Triggers that answer skills being cast.

type Skill = Row<'SkillDB'>

/** For card skills, values up to this one are numbers of cards; those above it are skill ids. */
const MOST_CARDS = 3

/**
 * A range test, so the types of cast skills must keep their numbers between Normal and Instant.
 */
const isCastType = (type: number) => type >= SkillType.Normal && type <= SkillType.Instant

/** The skill selector: value 0 asks for the type, 1 to 3 of a card skill for its cards, all others for the id. */
export function checkSkillType(skillId: number, type: number, value: number): boolean {
  const skill = DBMgr.data.SkillDB[skillId]
  if (!isCastType(type)) return false
  if (value === 0) return skill?.skillType === type
  // For a card skill, value 2 accepts a skill of two cards and value 5001 only the skill with that
  // id. Other types compare ids even for 1 to 3. In the id case the skill's own type isn't looked
  // at.
  return type === SkillType.Card && value <= MOST_CARDS ? skill?.clearnum === value : skillId === value
}

export function checkEffectType(this: RoleVo, selector: number, value: number): boolean {
  return holdsMatch(this, selector, value)
}

/** All entries share one draw. */
export function plainAttack(this: RoleVo): void {
  // Without such entries nothing is drawn.
  if (!hasKind(this, PassiveKind.PlainAttack)) return
  const drawn = roll()
  // Sharing the draw nests the chances: a draw of 30 fires entries with 40 and 50 together, but
  // not one with 20. A missing chance counts as 0.
  fireWhere(this, PassiveKind.PlainAttack, ([chance = 0]) => drawn < chance)
}

export function hitMarked(this: RoleVo, target: RoleBase): void {
  // Here the whole parameter list is effects, and the target needs to hold just one of them.
  fireWhere(this, PassiveKind.HitMarked, effects => holdsAnyEffect(target.vo, effects), target)
}

/** For the kinds whose entries list skills. */
export function listedSkill(this: RoleVo, kind: number, skillId: number, given?: Given): void {
  fireListing(this, kind, skillId, given)
}

export function sideSkillHit(this: RoleVo, who: number, skillType: number, skillId: number, target?: RoleBase): void {
  // A quick way out when no entry of this kind names the caster's code; the full match follows.
  if (!concerns(this, PassiveKind.SideSkillHit, who)) return
  fireWhere(
    this,
    PassiveKind.SideSkillHit,
    ([code, type, ...skills]) => code === who && type === skillType && (!skills.length || skills.includes(skillId)),
    target,
  )
}

export function teammateHitsMarked(this: RoleVo, target: RoleBase): void {
  countStreak(this, PassiveKind.TeammateHitsMarked, target)
}

/** An effect counts for all entries when any of them names its category. */
export function hostileEffects(this: RoleVo, lists: readonly (readonly number[])[]): void {
  if (!hasKind(this, PassiveKind.HostileEffects)) return
  // Each entry is a threshold followed by a category. The categories are pooled, so with entries
  // for categories 3 and 7, two effects of 3 and one of 7 advance both entries by 3.
  const categories = entriesOf(this, PassiveKind.HostileEffects).map(secondParam)
  const counted = lists
    .flat()
    .filter(id => categories.includes(DBMgr.data.SkillEffectDB[id]?.effectType1 ?? Number.NaN))
  countUntilFired(this, PassiveKind.HostileEffects, firstParam, counted.length)
}

export function skillKill(this: RoleVo, skillId: number): void {
  fireListing(this, PassiveKind.SkillKill, skillId)
}

export function skillCasts(this: RoleVo, skillId: number): void {
  eachEntry(this, PassiveKind.SkillCasts, ([skill, casts = 0], entry) => {
    // Each cast of the named skill adds one towards the number of casts that the entry asks for.
    if (skill === skillId) countEntry(this, PassiveKind.SkillCasts, entry, 1, casts)
  })
}

export function teammateHitsCategory(this: RoleVo, target: RoleBase): void {
  fireWhere(this, PassiveKind.TeammateHitsCategory, categories => countOfCategories(target.vo, categories) > 0)
}

export function afterSkill(this: RoleVo, skillId: number): void {
  eachEntry(this, PassiveKind.AfterSkill, ([skill, delay = 0], entry) => {
    // The delay is divided by 1000 for the timer, so 1500 becomes 1.5; a missing delay becomes 0.
    // Each matching entry gets a timer of its own.
    if (skill === skillId) TickerMgr.setTimeout(delay / 1000, firingOf(this, PassiveKind.AfterSkill, entry))
  })
}

export function attackWithEffect(this: RoleVo): void {
  fireFirst(this, PassiveKind.AttackWithEffect, ([effect = 0]) => holdsEffect(this, effect))
}

export function cardHitWithEffect(this: RoleVo, skillId: number, targets: RoleBase[]): void {
  fireFirst(
    this,
    PassiveKind.CardHitWithEffect,
    ([effect = 0, ...excluded]) => holdsEffect(this, effect) && !excluded.includes(skillId),
    targets,
  )
}

export function cardHitPerEffect(this: RoleVo, target: RoleBase): void {
  // The number of firings follows the target's held effects of the listed categories, not this
  // fighter's own.
  fireTimes(this, PassiveKind.CardHitPerEffect, categories => countOfCategories(target.vo, categories))
}

export function typeCasts(this: RoleVo, skillType: number): void {
  // The type comes first in an entry and the number of casts second.
  countAndRestart(this, PassiveKind.TypeCasts, secondParam, ([type]) => type === skillType)
}

/** The first step of an entry arms it; any of its later steps then fires it. `hit` is 1 when the cast reached somebody. */
export function castSequence(this: RoleVo, who: number, skillId: number, hit = 0): void {
  const kind = PassiveKind.CastSequence
  if (!concerns(this, kind, who)) return
  eachEntry(this, kind, (params, entry) => {
    // Parameters are read in groups of SEQUENCE_STEP; an incomplete group at the end is ignored.
    for (let at = 0; at + SEQUENCE_STEP <= params.length; at += SEQUENCE_STEP) {
      const [code, type = 0, value = 0, mustHit] = params.slice(at)
      // A mustHit of 0 or none accepts the cast whether it reached somebody or not; 1 needs a hit.
      if (code !== who || !checkSkillType(skillId, type, value) || (mustHit && mustHit !== hit)) continue
      // The old flag is read before it is overwritten, because a later step both uses and clears
      // it. Casting step one, then step two twice, fires once: the second time the entry is no
      // longer armed.
      const armed = this._first63condition[entry]
      this._first63condition[entry] = at === 0
      if (at > 0 && armed) fire(this, kind, entry)
      // Only the first matching step counts for a cast, so a skill that fits both the first and a
      // later step just arms the entry again.
      return
    }
  })
}

export function captainCast(this: RoleVo, who: number, skillId: number): void {
  if (!concerns(this, PassiveKind.CaptainCast, who)) return
  fireWhere(
    this,
    PassiveKind.CaptainCast,
    ([code, selector = 0, value = 0, type = 0, skillValue = 0]) =>
      code === who && this.checkEffectType(selector, value) && checkSkillType(skillId, type, skillValue),
  )
}

export function skillHitsMarked(this: RoleVo, skill: Skill, target: RoleBase): void {
  // The four parameters split in two: the first pair describes the skill, the second the target's
  // effects.
  fireWhere(this, PassiveKind.SkillHitsMarked, params => isWantedSkill(skill, params) && isWantedTarget(target, params))
}

export function isWantedSkill({ skillID, skillType, clearnum }: Skill, [type = 0, value = 0]: Params): boolean {
  if (skillType !== type || !isCastType(type)) return false
  // Unlike checkSkillType, this requires the type to match in every case, and a card skill must
  // have a number of cards even when value 0 accepts any number.
  if (type === SkillType.Card && value <= MOST_CARDS) return !!clearnum && (value === 0 || value === clearnum)
  return value === 0 || value === skillID
}

export function isWantedTarget(target: RoleBase, [, , selector = 0, value = 0]: Params): boolean {
  return holdsMatchOrId(target.vo, selector, value)
}

/** Once any entry names the skill, all entries are looked at. */
export function castWithFewEffects(this: RoleVo, skillId: number): void {
  if (!concerns(this, PassiveKind.CastWithFewEffects, skillId)) return
  // The limit itself is excluded: with a limit of 2, holding none or one of the listed effects
  // fires the entry, and holding two doesn't.
  fireWhere(this, PassiveKind.CastWithFewEffects, params => this.count86num(params) < secondParam(params))
}

/** The held effects of the categories that an entry lists from its third parameter on. */
export function countListedCategories(this: RoleVo, params: Params): number {
  // The first two parameters are the skill and the limit, so they must not be counted as
  // categories.
  return countOfCategories(this, params.slice(2))
}

export function skillEndWithEffect(this: RoleVo, skillId: number): void {
  fireWhere(
    this,
    PassiveKind.SkillEndWithEffect,
    ([effect = 0, skill]) => skill === skillId && holdsEffect(this, effect),
  )
}

export function energySkillPerEffect(this: RoleVo): void {
  // The effects are this fighter's own, and each entry's number of firings is its count of
  // matches.
  fireTimes(this, PassiveKind.EnergySkillPerEffect, ([selector = 0, value = 0]) => countMatches(this, selector, value))
}

export function enemyTreasure(this: RoleVo, skillType: number): void {
  // The type in an entry is compared with the skill type passed in, while the effect must be held
  // by the fighter who owns the entry.
  fireWhere(this, PassiveKind.EnemyTreasure, ([effect = 0, type]) => type === skillType && holdsEffect(this, effect))
}
