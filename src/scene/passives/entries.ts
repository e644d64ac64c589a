import type { Num } from '#types'
import { WHOLE } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import { Direction } from './kinds.ts'

// How the checks walk a fighter's entries of one trigger kind, and the counting rules that they share. A line that
// fires may lend or take passives, so every walk reads the lists anew at each step.

/** The `par` of an entry's condition. */
export type Params = readonly number[]
/** Whom a trigger hands to the line that it fires. */
export type Given = RoleBase | RoleBase[] | undefined
/** By entry, unless a kind says otherwise. */
export type Counters = Record<Num, number>

const NO_ENTRIES: readonly Params[] = []

export const always = () => true
export const firstParam = ([value = 0]: Params) => value
export const secondParam = ([, value = 0]: Params) => value

export function hasKind(vo: RoleVo, kind: number): boolean {
  return (vo._passiveTypes[kind] ?? 0) > 0
}

export function entriesOf(vo: RoleVo, kind: number): readonly Params[] {
  return vo._passiveParams[kind] ?? NO_ENTRIES
}

/** Whether any entry of the kind has named this who-code or skill. */
export function concerns(vo: RoleVo, kind: number, key: number): boolean {
  return hasKind(vo, kind) && vo._passiveSpeical[kind]?.has(key) === true
}

export function countersOf(vo: RoleVo, kind: number): Counters {
  vo._passiveTimes[kind] ??= {}
  return vo._passiveTimes[kind]
}

/** Adds to a counter and answers the sum. */
export function raise(counters: Counters, key: Num, step = 1): number {
  counters[key] = (counters[key] ?? 0) + step
  return counters[key]
}

export function eachEntry(vo: RoleVo, kind: number, visit: (params: Params, entry: number) => void): void {
  const entries = entriesOf(vo, kind)
  for (let entry = 0; entry < entries.length; entry++) visit(entries[entry] ?? [], entry)
}

/** Whether the entry's line fired. */
export function fire(vo: RoleVo, kind: number, entry: number, given?: Given, checkDie = true): boolean {
  const skill = vo._passiveSkills[kind]?.[entry]
  const effects = vo._passiveEffects[kind]?.[entry]
  return skill !== undefined && effects !== undefined && vo.exePassive(skill, effects, given, checkDie)
}

export function fireWhere(vo: RoleVo, kind: number, holds: (params: Params) => boolean, given?: Given): void {
  eachEntry(vo, kind, (params, entry) => {
    if (holds(params)) fire(vo, kind, entry, given)
  })
}

export function fireAll(vo: RoleVo, kind: number, given?: Given): void {
  fireWhere(vo, kind, always, given)
}

/** Fires the entries whose parameters list the value. */
export function fireListing(vo: RoleVo, kind: number, value: number, given?: Given): void {
  fireWhere(vo, kind, params => params.includes(value), given)
}

/** Fires each entry as often as `times` says. */
export function fireTimes(vo: RoleVo, kind: number, times: (params: Params) => number, given?: Given): void {
  eachEntry(vo, kind, (params, entry) => {
    for (let left = times(params); left > 0; left--) fire(vo, kind, entry, given)
  })
}

export function fireFirst(vo: RoleVo, kind: number, holds: (params: Params) => boolean, given?: Given): void {
  const entry = entriesOf(vo, kind).findIndex(holds)
  if (entry >= 0) fire(vo, kind, entry, given)
}

/** A full counter waits for its line: it starts anew only when that has fired. Answers whether it has. */
export function countEntry(
  vo: RoleVo,
  kind: number,
  entry: number,
  step: number,
  goal: number,
  given?: Given,
): boolean {
  const counters = countersOf(vo, kind)
  const fired = raise(counters, entry, step) >= goal && fire(vo, kind, entry, given)
  if (fired) counters[entry] = 0
  return fired
}

/** Counts for every entry of the kind, as `countEntry` does. */
export function countUntilFired(vo: RoleVo, kind: number, goal = firstParam, step = 1, given?: Given): void {
  eachEntry(vo, kind, (params, entry) => countEntry(vo, kind, entry, step, goal(params), given))
}

/** A full counter starts anew at once, so a line that is cooling down misses its turn. */
export function countAndRestart(
  vo: RoleVo,
  kind: number,
  goal = firstParam,
  counts: (params: Params) => boolean = always,
): void {
  eachEntry(vo, kind, (params, entry) => {
    const counters = countersOf(vo, kind)
    if (!counts(params) || raise(counters, entry) < goal(params)) return
    counters[entry] = 0
    fire(vo, kind, entry)
  })
}

/** For entries [effect, count]: counts enemies who hold the effect; one who does not ends the streak. */
export function countStreak(vo: RoleVo, kind: number, enemy: RoleBase): void {
  eachEntry(vo, kind, ([effect = 0, goal = 0], entry) => {
    if (enemy.vo.buffs[effect]) countEntry(vo, kind, entry, 1, goal, enemy)
    else countersOf(vo, kind)[entry] = 0
  })
}

const OUTSIDE = 0

/** Fires an entry once each time that the health of `watched` enters its zone. */
export function crossHealth(
  vo: RoleVo,
  kind: number,
  entry: number,
  watched: RoleVo,
  direction: number,
  threshold: number,
): void {
  const states = countersOf(vo, kind)
  const share = (watched.curHp / watched.hp) * WHOLE
  const side = share >= threshold ? Direction.AtLeast : Direction.Below
  if (side !== direction) states[entry] = OUTSIDE
  else if (states[entry] !== direction && fire(vo, kind, entry)) states[entry] = direction
}

/** Fires the entry's line later, wherever in the lists it stands by then. */
export function firingOf(vo: RoleVo, kind: number, entry: number): () => void {
  const skill = vo._passiveSkills[kind]?.[entry]
  const effects = vo._passiveEffects[kind]?.[entry]
  return () => {
    if (skill && effects) vo.exePassive(skill, effects)
  }
}
