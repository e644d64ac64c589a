import { isRecord } from '#utils/record.ts'

/** A copy that can be changed: nothing in it is shared with the original, or between its own members. */
export function copyOf<T>(value: T): T {
  if (typeof value !== 'object' || !value) return value
  const copy = Array.isArray(value) ? [...value] : { ...value }
  for (const [name, member] of Object.entries(copy)) {
    if (typeof member === 'object' && member) Reflect.set(copy, name, copyOf(member))
  }
  return copy as T
}

/**
 * What is kept of a copy that was changed: frozen, as a file would give it back, and with every part that has not changed
 * taken from the old value. So two versions of a record differ only where `===` says so.
 */
export function keepUnchanged<T>(changed: T, old: unknown): T
export function keepUnchanged(changed: unknown, old: unknown): unknown {
  if (changed === old || typeof changed !== 'object' || !changed) return changed
  return Array.isArray(changed) ? keepList(changed, old) : keepRecord({ ...changed }, old)
}

function keepList(changed: readonly unknown[], old: unknown): unknown {
  const before: readonly unknown[] = Array.isArray(old) ? old : []
  const list = Array.from(changed, (member, index) => keepUnchanged(member ?? null, before[index]))
  const isSame = before === old && before.length === list.length && list.every((member, i) => member === before[i])
  return isSame ? old : Object.freeze(list)
}

function keepRecord(changed: Record<string, unknown>, old: unknown): unknown {
  const before = isRecord(old) ? old : {}
  const namesBefore = Object.keys(before)
  let isSame = before === old
  let count = 0
  for (const name of Object.keys(changed)) {
    const member = keepUnchanged(changed[name], before[name])
    if (member === undefined) {
      delete changed[name]
      continue
    }
    isSame &&= member === before[name] && name === namesBefore[count]
    changed[name] = member
    count++
  }
  return isSame && count === namesBefore.length ? old : Object.freeze(changed)
}

/** Freezes a value with all that is in it. */
export function freeze<T>(value: T): T {
  if (typeof value !== 'object' || !value || Object.isFrozen(value)) return value
  for (const member of Object.values(value)) freeze(member)
  return Object.freeze(value)
}

/** Gives saved data the fields that it lacks, at any depth. Members named by an id are entries, and stay away. */
export function fillDefaults(saved: object, defaults: object = {}, isTop = true): void {
  for (const [name, first] of Object.entries(defaults)) {
    if (!isTop && /^-?\d+$/.test(name)) continue
    const value: unknown = Reflect.get(saved, name)
    if (value === undefined) Reflect.set(saved, name, copyOf(first))
    else if (isRecord(value) && isRecord(first)) fillDefaults(value, first, false)
  }
}

/**
 * Throws where a rule has left a NaN or an infinity, which JSON would turn into null. What was there before is not looked
 * at.
 */
export function ensureNumbers(value: unknown, old?: unknown): void {
  const bad = findBadNumber(value, old)
  if (bad) throw new Error(bad.slice(1))
}

/** The path to the first one, and what it is. */
function findBadNumber(value: unknown, old: unknown): string | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? undefined : ` is ${value}`
  if (typeof value !== 'object' || !value || value === old) return undefined
  for (const name in value) {
    const rest = findBadNumber(Reflect.get(value, name), isRecord(old) ? old[name] : undefined)
    if (rest) return `.${name}${rest}`
  }
  return undefined
}
