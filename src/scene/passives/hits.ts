/*
 * Decides which passive lines a fighter runs when hits, critical hits, dodges, kills, deaths or
 * health changes are reported to it. Each function picks the entries of one trigger kind that hold
 * and fires them, often handing the line the attacker or victim. `exePassive` can still refuse,
 * for instance during a cooldown. Kinds that need memory use the counters of `countersOf`, which
 * hold a number of events, a sum of damage or the side of a health threshold last fired on.
 */
import type { Row } from '#model/db.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { WHOLE } from '#utils/num.ts'
import { SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { fitsDamage } from '../vos/packets.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import {
  concerns,
  countAndRestart,
  countersOf,
  countUntilFired,
  crossHealth,
  eachEntry,
  entriesOf,
  fire,
  fireAll,
  fireListing,
  fireTimes,
  fireWhere,
  firstParam,
  hasKind,
  raise,
} from './entries.ts'
import { isLineReady } from './firing.ts'
import { holdsEffect } from './holding.ts'
import { CritSource, PassiveKind, Selector } from './kinds.ts'

// Triggers that answer hits and health.

const critSources: Readonly<Record<number, number>> = {
  [SkillType.Normal]: CritSource.PlainAttack,
  [SkillType.Card]: CritSource.Card,
  [SkillType.Instant]: CritSource.Instant,
}
/**
 * A skill type outside the table matches only `Any`. `Listed` matches nothing here, so
 * `critLanded` handles it first.
 */
const isCritSource = (source: number, skillType: number) =>
  source === CritSource.Any || source === critSources[skillType]

/**
 * A full count waits for its line: if the fifth of 5 hits meets a cooldown, the sixth tries again,
 * and its attacker is the one handed over.
 */
export function hitsTaken(this: RoleVo, attacker: RoleBase): void {
  countUntilFired(this, PassiveKind.HitsTaken, firstParam, 1, attacker)
}

/**
 * An entry [2, 3000] fires when health drops below 30%, then stays quiet until a check finds it at
 * 30% or above. A refused line leaves the state unset, so the next check tries again.
 */
export function ownHealth(this: RoleVo): void {
  eachEntry(this, PassiveKind.OwnHealth, ([direction = 0, share = 0], entry) =>
    crossHealth(this, PassiveKind.OwnHealth, entry, this, direction, share),
  )
}

/** One state for each entry, whichever enemy it was about. */
export function enemyHealth(this: RoleVo, { vo: watched }: RoleBase): void {
  // Enemies of the same type therefore affect each other: after one has fired a Below entry, a
  // second low one does not, but a check of a healthy one resets the state.
  eachEntry(this, PassiveKind.EnemyHealth, ([objectType, direction = 0, share = 0], entry) => {
    if (objectType === watched.objectType) crossHealth(this, PassiveKind.EnemyHealth, entry, watched, direction, share)
  })
}

export function teammateHurtInField(this: RoleVo, hurt: RoleBase): void {
  const { view } = this
  // The field is tested at this fighter's own position, not at that of the teammate who was hurt.
  fireWhere(this, PassiveKind.TeammateHurtInField, ([field = 0]) => SkillModel.inField(field, view.hitrect, view), hurt)
}

export function hurtWithEffect(this: RoleVo, attacker: RoleBase): void {
  // The number is taken once before firing, so effects that the line adds or removes do not change
  // it.
  fireTimes(this, PassiveKind.HurtWithEffect, effects => effects.filter(id => holdsEffect(this, id)).length, attacker)
}

export function dodges(this: RoleVo): void {
  // The count restarts before firing, so a cooldown costs the turn, unlike in `hitsTaken`.
  countAndRestart(this, PassiveKind.Dodges)
}

export function critTaken(this: RoleVo, attacker: RoleBase): void {
  fireAll(this, PassiveKind.CritTaken, attacker)
}

/** The only kind that fires for a dead fighter. */
export function death(this: RoleVo): void {
  // The final `false` skips the refusal for the dead in `exePassive`; the cooldown still applies.
  eachEntry(this, PassiveKind.Death, (_, entry) => fire(this, PassiveKind.Death, entry, undefined, false))
}

export function lethalBlow(this: RoleVo): void {
  fireAll(this, PassiveKind.LethalBlow)
}

export function deathAvoided(this: RoleVo): void {
  fireAll(this, PassiveKind.DeathAvoided)
}

export function kills(this: RoleVo): void {
  countAndRestart(this, PassiveKind.Kills)
}

export function parry(this: RoleVo): void {
  fireAll(this, PassiveKind.Parry)
}

export function dodge(this: RoleVo): void {
  fireAll(this, PassiveKind.Dodge)
}

export function cardHeal(this: RoleVo, healed: RoleBase): void {
  fireAll(this, PassiveKind.CardHeal, healed)
}

export function hitAsCaptain(this: RoleVo, skillId: number): void {
  if (this.view.captain) fireListing(this, PassiveKind.HitAsCaptain, skillId)
}

/** A threshold in points fires once and starts anew; one that is a share of health fires for every full share. */
export function damageSum(this: RoleVo, value: number, damageType: number): void {
  const kind = PassiveKind.DamageSum
  eachEntry(this, kind, ([type = 0, asShare, threshold = 0], entry) => {
    if (!fitsDamage(type, damageType)) return
    const counters = countersOf(this, kind)
    const sum = raise(counters, entry, Math.abs(value))
    if (!asShare) {
      if (sum < threshold) return
      // Cleared before firing, so the surplus is dropped and a cooling line loses its turn.
      counters[entry] = 0
      fire(this, kind, entry)
    } else if (threshold > 0 && this.hp > 0) {
      // Read once, so a line that changes `hp` cannot alter the step between rounds.
      const { hp } = this
      // With 2000 health, a threshold of 1000 (10%) and a sum of 500, the share is 2500, which
      // holds two full steps. Each takes 200 off the counter, so 100 carries over.
      for (let left = Math.floor(Math.floor((sum / hp) * WHOLE) / threshold); left > 0; left--) {
        raise(counters, entry, -Math.floor((threshold / WHOLE) * hp))
        fire(this, kind, entry)
      }
    }
  })
}

export function critLanded(this: RoleVo, skillType: number, { skillID }: Row<'SkillDB'>): void {
  fireWhere(this, PassiveKind.CritLanded, ([source = 0, ...skills]) =>
    source === CritSource.Listed ? skills.includes(skillID) : isCritSource(source, skillType),
  )
}

export function critOnVictim(this: RoleVo, skillType: number, victim: RoleBase): void {
  fireWhere(this, PassiveKind.CritOnVictim, ([source = 0]) => isCritSource(source, skillType), victim)
}

/**
 * Judges a single hit without adding up: 300 damage on 1000 `hp` is 0.3 and meets a share of 2500,
 * but as points it would fall short of 2500.
 */
export function heavyHitTaken(this: RoleVo, damageType: number, amount: number): void {
  fireWhere(
    this,
    PassiveKind.HeavyHitTaken,
    ([type = 0, asShare, threshold = 0]) =>
      fitsDamage(type, damageType) && (asShare === 1 ? amount / this.hp >= threshold / WHOLE : amount >= threshold),
  )
}

/** An entry that is cooling down counts nothing, and neither do those behind it. */
export function hitsOnOneVictim(this: RoleVo, victim: RoleBase): void {
  const kind = PassiveKind.HitsOnOneVictim
  if (!hasKind(this, kind)) return
  const counters = countersOf(this, kind)
  for (const [entry, [hits = 0]] of entriesOf(this, kind).entries()) {
    const skill = this._passiveSkills[kind]?.[entry]
    const line = skill?.effectID.indexOf(this._passiveEffects[kind]?.[entry] ?? [])
    if (!skill || !isLineReady(this, skill, line ?? 0)) return
    // Each victim has its own count per entry, so changing targets neither adds to nor resets
    // another's.
    const key = `${entry}:${victim.vo.tempid}`
    if (raise(counters, key) >= hits && fire(this, kind, entry)) counters[key] = 0
  }
}

export function teamCrits(this: RoleVo): void {
  countUntilFired(this, PassiveKind.TeamCrits)
}

/** Categories and types go by the record's counts, in which instant effects stay for good. */
export function hurtWhileHolding(this: RoleVo, damageType: number): void {
  const holds = (selector: number | undefined, value: number) => {
    if (selector === Selector.Category) return this.getEffectType1Count(value) > 0
    if (selector === Selector.Type) return this.getEffectType2Count(value) > 0
    return selector === Selector.Id && holdsEffect(this, value)
  }
  // One match is enough, and several still fire the entry only once, unlike in `hurtWithEffect`.
  fireWhere(
    this,
    PassiveKind.HurtWhileHolding,
    ([type = 0, selector, ...values]) => fitsDamage(type, damageType) && values.some(value => holds(selector, value)),
  )
}

/** Once any entry names the skill, all entries are looked at. */
export function hitBurdened(this: RoleVo, skillId: number, victim: RoleBase): void {
  // With entries [5, 2, 100] and [6, 1, 200], a hit by skill 100 can fire both.
  if (!concerns(this, PassiveKind.HitBurdened, skillId)) return
  fireWhere(
    this,
    PassiveKind.HitBurdened,
    ([category = 0, count = 0]) => victim.vo.getEffectType1Count(category) >= count,
  )
}

export function hitByRace(this: RoleVo, attacker: RoleBase): void {
  if (hasKind(this, PassiveKind.HitByRace)) fireListing(this, PassiveKind.HitByRace, attacker.vo.resBase.racialType)
}

export function fullEnergy(this: RoleVo): void {
  fireAll(this, PassiveKind.FullEnergy)
}
