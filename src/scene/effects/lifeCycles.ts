import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { LifeCycle } from '../kinds.ts'
import { PassiveKind } from '../passives/kinds.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'

/** Events that counted effects last for. */
export const Round = { OwnCast: 1, HitTaken: 2, HealReceived: 3 } as const

const COUNTED_BY: Partial<Record<number, number>> = {
  [Round.OwnCast]: LifeCycle.PerOwnCast,
  [Round.HitTaken]: LifeCycle.PerHitTaken,
  [Round.HealReceived]: LifeCycle.PerHealReceived,
}

/** The interval of effects that don't end by time, and the count of those that don't end by counting. */
const NO_INTERVAL = 999_999_999
const NO_COUNT = 99_999

interface Life {
  stored: boolean
  actsAtOnce: boolean
}
const INSTANT: Life = { stored: false, actsAtOnce: true }
const WAITS: Life = { stored: true, actsAtOnce: false }
const ACTS_AND_STAYS: Life = { stored: true, actsAtOnce: true }

const LIVES: Partial<Record<number, Life>> = {
  [LifeCycle.Timed]: ACTS_AND_STAYS,
  [LifeCycle.PerOwnCast]: WAITS,
  [LifeCycle.PerHitTaken]: WAITS,
  [LifeCycle.PerHealReceived]: WAITS,
  [LifeCycle.PerUse]: WAITS,
  [LifeCycle.UntilSkillEnds]: ACTS_AND_STAYS,
  [LifeCycle.SingleUse]: ACTS_AND_STAYS,
}

/** Sets a new record's timer or counter. */
export function beginLife(effect: SkillEffectVo): Life {
  const { lifeCycleType, lifeCyclePar } = effect.base
  const life = LIVES[lifeCycleType] ?? INSTANT
  if (lifeCycleType === LifeCycle.Timed) setTimer(effect)
  else if (life.stored) {
    effect.interval = NO_INTERVAL
    effect.round = life === WAITS ? lifeCyclePar : NO_COUNT
  }
  return life
}

export function restartLife(effect: SkillEffectVo): void {
  const { lifeCycleType, lifeCyclePar, StackResetTimer } = effect.base
  effect.count = 0
  effect.round = lifeCyclePar
  if (lifeCycleType === LifeCycle.Timed) setTimer(effect)
  if (!StackResetTimer) effect.passtime = 0
}

function setTimer(effect: SkillEffectVo): void {
  const duration = effect.base.lifeCyclePar
  const interval = effect.realInterval > 0 ? effect.realInterval : duration
  effect.interval = interval / 1000
  effect.totalcount = interval > 0 ? Math.ceil(duration / interval) : 1
}

export function runTimedEffects(vo: RoleVo, dt: number): void {
  for (const effect of vo.heldEffects) {
    if (vo.isDie) return
    if (!effect.held) continue
    effect.passtime += dt
    if (effect.passtime < effect.interval) continue
    effect.passtime = 0
    if (effect.count < effect.totalcount) vo.exeBuff(effect)
    if (effect.count >= effect.totalcount) vo.removeBuff(effect)
  }
}

export function countDown(vo: RoleVo, round: number): void {
  for (const effect of vo.heldEffects) {
    // Damage for each hit taken is a hit itself, and must not answer itself; the same goes for heals.
    if (effect.base.lifeCycleType !== COUNTED_BY[round] || !effect.held || effect.acting) continue
    vo.exeBuff(effect)
    if (effect.held && --effect.round <= 0) vo.removeBuff(effect)
  }
}

export function endSkillEffects(vo: RoleVo, skillId: Num): void {
  for (const effect of vo.heldEffects) {
    const { lifeCycleType, lifeCyclePar } = effect.base
    if (lifeCycleType === LifeCycle.UntilSkillEnds && sameId(lifeCyclePar, skillId)) vo.removeBuff(effect)
  }
}

/** The effect has served once: one that lasts for so many uses has one less. */
export function countUse(effect: SkillEffectVo): void {
  if (effect.base.lifeCycleType === LifeCycle.PerUse && --effect.round <= 0) effect.target.vo.removeBuff(effect)
}

/** The effect has served: one for a single use is gone. */
export function useUp(effect: SkillEffectVo): void {
  if (effect.base.lifeCycleType === LifeCycle.SingleUse) effect.target.vo.removeBuff(effect)
}

const TRIPLE = 3
const AFTER_TRIPLE = [PassiveKind.SinglesAfterTriple, PassiveKind.DoublesAfterTriple, PassiveKind.TriplesAfterTriple]

/** A card skill strikes: the effects that count casts, then the caster's passives that count clears. */
export function countOwnClear(vo: RoleVo, cards: number, hero: Num, previousCards: number, previousHero: Num): void {
  vo.exeRound(Round.OwnCast)
  if (cards === 1) vo.checkClearPassive(PassiveKind.TeamSingles)
  if (cards === TRIPLE) vo.checkClearPassive(PassiveKind.TeamTriples)
  if (sameId(hero, vo.roleId)) {
    vo.checkPassive38()
    vo.checkClearPassive(PassiveKind.OwnClears)
    vo.checkPassive41()
    vo.checkPassive24(cards)
    vo.checkPassive48()
    vo.checkPassive79()
    vo.checkPassive85()
    if (cards === TRIPLE) {
      vo.checkClearPassive(PassiveKind.OwnTriples)
      vo.checkPassive32()
    }
    if (cards === 2) vo.checkClearPassive(PassiveKind.OwnDoubles)
    if (previousCards === TRIPLE && !sameId(previousHero, vo.roleId)) {
      vo.checkClearPassive(PassiveKind.ClearsAfterTriple)
      const kind = AFTER_TRIPLE[cards - 1]
      if (kind) vo.checkClearPassive(kind)
    }
  }
  vo.checkClearPassive(PassiveKind.TeamClears)
  vo.checkPassive43()
}
