import { DBMgr } from '#managers/DBMgr.ts'
import type { Row, TableName } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { isRecord } from '#utils/record.ts'
import { ensure } from './refusal.ts'

/** Readers for what a client sent. Each refuses the request where the value is not what it should be. */

const MALFORMED = '请求有误'
const MAX_ENTRIES = 1000
/** No request buys, uses or sweeps more at once: loops over a count stay short, and products stay exact. */
const MAX_COUNT = 99_999

/** A whole number, or the text of one. */
export function whole(value: unknown, min = 0, max = Number.MAX_SAFE_INTEGER): number {
  const number = typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value
  ensure(typeof number === 'number' && Number.isSafeInteger(number) && number >= min && number <= max, MALFORMED)
  return number
}

/** How many of something: at least one. */
export function count(value: unknown, max = MAX_COUNT): number {
  return whole(value, 1, max)
}

/** A number that is not negative, rounded down: damage, health or time out of a fight. */
export function amount(value: unknown): number {
  return whole(typeof value === 'number' ? Math.floor(value) : value)
}

export function text(value: unknown, longest = 100): string {
  ensure(typeof value === 'string' && value.length <= longest, MALFORMED)
  return value
}

/** True or false, 1 or 0. */
export function flag(value: unknown): boolean {
  return typeof value === 'boolean' ? value : whole(value, 0, 1) === 1
}

/** A value that may be absent or null. */
export function optional<T>(value: unknown, read: (value: unknown) => T): T | undefined {
  return value === undefined || value === null ? undefined : read(value)
}

/** An object inside the request, whose members are still to be read. */
export function fields(value: unknown): Readonly<Record<string, unknown>> {
  ensure(isRecord(value), MALFORMED)
  return value
}

export function list<T>(value: unknown, read: (entry: unknown) => T, longest = MAX_ENTRIES): T[] {
  ensure(Array.isArray(value) && value.length <= longest, MALFORMED)
  return value.map(entry => read(entry))
}

/** A list of ids, none of them twice. */
export function ids(value: unknown, longest = MAX_ENTRIES): number[] {
  const all = list(value, whole, longest)
  ensure(new Set(all).size === all.length, MALFORMED)
  return all
}

/** A map by id, as its entries: `entries(ask.itemMap, count)` can be handed to `pay`. */
export function entries<T>(value: unknown, read: (entry: unknown) => T, longest = MAX_ENTRIES): [id: number, T][] {
  const map = fields(value)
  return ids(Object.keys(map), longest).map(id => [id, read(map[id])])
}

/** The row of a config table that an id names. */
export function row<T extends TableName>(table: T, id: unknown): Row<T> {
  const found: Row<T> | undefined = DBMgr.data[table][whole(id)]
  ensure(found, MALFORMED)
  return found
}

/** The record that an id names in one of the player's maps. */
export function owned<T>(map: Readonly<ById<T>> | undefined, id: unknown, message = '尚未拥有'): T {
  const found = map?.[whole(id)]
  ensure(found !== undefined, message)
  return found
}
