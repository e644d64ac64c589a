/*
 * Checks passives whose conditions depend on elapsed time, position or who stands on each side.
 * Each exported function tests one kind for one fighter and hands matching entries to the firing
 * helpers. Timed checks and field checks keep their state on the fighter by entry position, so
 * they depend on being called regularly, while the line-up checks compute their answer afresh from
 * the allies present.
 */
import { SkillModel } from '#model/SkillModel.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import { allies, enemies, livingAllies, livingEnemies } from './company.ts'
import {
  countAndRestart,
  countersOf,
  eachEntry,
  fire,
  fireAll,
  fireWhere,
  firingOf,
  hasKind,
  raise,
  secondParam,
} from './entries.ts'
import { holdsMatch } from './holding.ts'
import { PassiveKind } from './kinds.ts'

// Triggers that answer time, position and the line-up.

/** What a second tick counts, in milliseconds, and what a short tick counts, in seconds. Both take longer than that. */
const SECOND_TICK = 1000
const SHORT_TICK = 0.1

/**
 * Sides are relative to the fighter whose passive listens, not to a fixed camp.
 */
const DeathSide = { Own: 1, Other: 2 } as const
const Presence = { Somebody: 1, Nobody: 2 } as const

export function period(this: RoleVo, tick: number): void {
  // The parameter is in milliseconds and rounds down to whole seconds: 2500 gives 2, so the entry
  // matches on every second tick. The lower bound also keeps the divisor from becoming zero.
  fireWhere(
    this,
    PassiveKind.Period,
    ([time = 0]) => time >= SECOND_TICK && tick % Math.floor(time / SECOND_TICK) === 0,
  )
}

export function unhurt(this: RoleVo, seconds: number): void {
  fireWhere(this, PassiveKind.Unhurt, ([time = 0]) => seconds * 1000 >= time)
}

export function periodWithFewEffects(this: RoleVo): void {
  const kind = PassiveKind.PeriodWithFewEffects
  eachEntry(this, kind, (params, entry) => {
    const counters = countersOf(this, kind)
    const due = raise(counters, entry, SECOND_TICK) >= (params[0] ?? 0)
    // The count restarts only after a successful firing. An entry that is due but held back by too
    // many effects keeps its count and is tried again on the next call, not after another full
    // period.
    if (due && this.count86num(params) < secondParam(params) && fire(this, kind, entry)) counters[entry] = 0
  })
}

export function periodWithEffect(this: RoleVo): void {
  const kind = PassiveKind.PeriodWithEffect
  eachEntry(this, kind, ([own, selector = 0, value = 0, time = 0], entry) => {
    const counters = countersOf(this, kind)
    if (raise(counters, entry, SHORT_TICK) < time / 1000) return
    // Restarting before the look means that a miss costs the whole interval, unlike in
    // periodWithFewEffects. The counter runs in seconds, so a parameter of 500 is compared as 0.5.
    counters[entry] = 0
    const watched = own === 1 ? [this.view] : livingEnemies(this).filter(enemy => !enemy.isAll)
    // One match is enough, and several matching enemies still fire the entry once.
    if (watched.some(({ vo }) => holdsMatch(vo, selector, value))) fire(this, kind, entry)
  })
}

/** The interval inside a field goes by the wall clock. */
export function field(this: RoleVo): void {
  eachEntry(this, PassiveKind.Field, ([type = 0, onLeaving, interval = 0], entry) => {
    const inside = SkillModel.inField(type, this.view.hitrect, this.view)
    const wasInside = this._infield[entry] === true
    // The old state must be read before this write, since entering and leaving are recognised by
    // comparing the two.
    this._infield[entry] = inside
    if (onLeaving) {
      // Leaving fires once at the crossing and ignores the interval.
      if (wasInside && !inside) fire(this, PassiveKind.Field, entry)
    } else if (inside && (!wasInside || Date.now() - (this._fieldtime[entry] ?? 0) >= interval)) {
      // Entering fires at once and starts the interval. With 3000, the next firing comes on the
      // first call at least 3000 ms later, if the fighter is still inside.
      this._fieldtime[entry] = Date.now()
      fire(this, PassiveKind.Field, entry)
    }
  })
}

/** The delay goes by the wall clock too. On its own side a fighter always finds itself. */
export function company(this: RoleVo): void {
  if (!this.startfight) return
  const { view } = this
  eachEntry(this, PassiveKind.Company, ([distance = 0, ofEnemies, presence, delay = 0], entry) => {
    const side = ofEnemies === 1 ? livingEnemies(this) : livingAllies(this)
    const found = side.some(other => Math.hypot(other.x - view.x, other.y - view.y) <= distance)
    if (presence !== (found ? Presence.Somebody : Presence.Nobody)) return
    // Distance is judged now, not when the delay ends, and each call that finds the condition met
    // starts a timer of its own.
    setTimeout(firingOf(this, PassiveKind.Company, entry), delay)
  })
}

export function enemyNear(this: RoleVo): void {
  if (!hasKind(this, PassiveKind.EnemyNear)) return
  for (const enemy of enemies(this)) {
    // Each enemy is tested separately and passed along, so one entry can match several times in a
    // call. Only the horizontal distance counts.
    fireWhere(
      this,
      PassiveKind.EnemyNear,
      ([bossesOnly, distance = 0]) => (bossesOnly !== 1 || enemy.isBoss) && Math.abs(enemy.x - this.view.x) <= distance,
      enemy,
    )
  }
}

/** A fighter of that camp died there. */
export function deathsNear(this: RoleVo, camp: number, x: number): void {
  const died = camp === this.view.camp ? DeathSide.Own : DeathSide.Other
  // The third parameter is the number of deaths needed; the first two decide whether this one
  // counts. With distance 200 and side 1, an own-camp death at x 500 counts for a fighter at 350.
  // A side of 0 accepts both camps.
  countAndRestart(
    this,
    PassiveKind.DeathsNear,
    ([, , deaths = 0]) => deaths,
    ([distance = 0, side]) => Math.abs(x - this.view.x) <= distance && (!side || side === died),
  )
}

export function placed(this: RoleVo): void {
  fireAll(this, PassiveKind.Placed)
}

export function captainRace(this: RoleVo, race: number | undefined): void {
  fireWhere(this, PassiveKind.CaptainRace, ([captain, own]) => captain === race && own === this.baseData.racialType)
}

export function symbolsDiffer(this: RoleVo): void {
  fireWhere(this, PassiveKind.SymbolsDiffer, () => allDiffer(lineUp(this).map(({ vo }) => vo.baseData.battleSymbol[0])))
}

export function occupationsDiffer(this: RoleVo): void {
  fireWhere(this, PassiveKind.OccupationsDiffer, () => allDiffer(lineUp(this).map(({ vo }) => vo.baseData.occupation)))
}

export function sameRace(this: RoleVo): void {
  // An empty line-up or a single fighter passes, as it does in the checks for differing values.
  fireWhere(this, PassiveKind.SameRace, () => new Set(lineUp(this).map(({ vo }) => vo.baseData.racialType)).size <= 1)
}

function lineUp(vo: RoleVo): RoleBase[] {
  return allies(vo).filter(ally => ally.valid && ally.isLive && !ally.isAll)
}

function allDiffer(values: readonly unknown[]): boolean {
  // A repeated value shrinks the set: 1, 2, 2 leaves two members against a length of three. Two
  // undefined values count as a repeat too.
  return new Set(values).size === values.length
}
