import { isRecord } from '#utils/record.ts'

/** A copy as a file would give it back: nothing in it is shared with the original, or between its own members. */
export function copyOf<T>(value: T): T {
  return value === undefined ? value : JSON.parse(JSON.stringify(value))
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

/** The path to the first NaN or infinity, which JSON would turn into null. */
export function findBadNumber(value: unknown): string | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? undefined : ` is ${value}`
  if (typeof value !== 'object' || !value) return undefined
  for (const name in value) {
    const rest = findBadNumber(Reflect.get(value, name))
    if (rest) return `.${name}${rest}`
  }
  return undefined
}
