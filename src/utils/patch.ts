import { flog } from '#koru/utils/flog.ts'
import { isRecord } from './record.ts'

/** What a server's patch says of one value: operators such as "@set", and the names of its members with their own. */
export type Patch = Record<string, unknown>

/** Names that would lead from the data to what all objects share. */
const barred = new Set(['__proto__', 'constructor', 'prototype'])

/**
 * Applies a node to the value under the key; with an empty key the node stands for the container itself. What can't be
 * applied is logged, and the rest goes on.
 */
export function checkOpt(node: Patch, container: object, key = ''): void {
  each(node, member => {
    if (!opt(member, node, container, key)) checkOpt(nodeOf(node[member]), targetOf(container, key), member)
  })
}

/** Applies the member if it is an operator or an empty object; else answers false, and its own members come next. */
export function opt(member: string, node: Patch, container: object, key: string): boolean {
  const given = node[member]
  const operator = operators.get(member) ?? searches.get(member.slice(0, 2))
  if (operator) operator(given, container, key, member)
  else if (isRecord(given) && !Object.keys(given).length) write(targetOf(container, key), member, {})
  else return false
  return true
}

type Operator = (given: unknown, container: object, key: string, member: string) => void

const operators = new Map<string, Operator>([
  [
    '@set',
    (given, container, key) => {
      if (key) return write(container, key, given)
      for (const old of Object.keys(container)) Reflect.deleteProperty(container, old)
      for (const [name, value] of Object.entries(nodeOf(given))) write(container, name, value)
    },
  ],
  [
    '@incr',
    (given, container, key) => {
      const old = read(container, key) ?? 0
      const sum = typeof old === 'object' || typeof given !== 'number' ? Number.NaN : Number(old) + given
      if (!Number.isFinite(sum)) throw new Error('The sum is no number')
      write(container, key, sum)
    },
  ],
  [
    '@add',
    (given, container, key) => {
      const list = key ? (read(container, key) ?? []) : container
      if (!Array.isArray(list)) throw new Error('There is no list')
      if (key) write(container, key, list.concat(given))
      else list.push(...[given].flat())
    },
  ],
  [
    '@del',
    (given, container, key) => {
      const target = key ? read(container, key) : container
      Reflect.deleteProperty(typeof target === 'object' && target ? target : container, String(given))
    },
  ],
])

/** Operators whose names go on with a field and its value: they act on the first record that has it. */
const searches = new Map<string, Operator>([
  [
    '@f',
    (given, container, key, member) => {
      const target = targetOf(container, key)
      const found = search(target, member)
      if (found === undefined) return
      const node = nodeOf(given)
      each(node, one => opt(one, node, target, found))
    },
  ],
  [
    // Leaves an empty place in a list, which keeps its length.
    '@d',
    (_, container, key, member) => {
      const target = targetOf(container, key)
      const found = search(target, member)
      if (found !== undefined) Reflect.deleteProperty(target, found)
    },
  ],
])

/** The place of the first record whose field has the value, both taken from "@f_field_?value". */
function search(target: object, member: string): string | undefined {
  const [, field = '', value = ''] = member.split('_')
  return Object.keys(target).find(place => {
    const record = read(target, place)
    return isRecord(record) && Object.hasOwn(record, field) && String(record[field]) === value.slice(1)
  })
}

function each(node: Patch, apply: (member: string) => void): void {
  for (const member of Object.keys(node)) {
    try {
      apply(member)
    } catch (error) {
      flog.log(`A patch fails at "${member}":`, error)
    }
  }
}

function nodeOf(value: unknown): Patch {
  if (!isRecord(value)) throw new Error('It has no operators')
  return value
}

function targetOf(container: object, key: string): object {
  const target = key ? read(container, key) : container
  if (typeof target !== 'object' || !target) throw new Error(`There is no "${key}" to change`)
  return target
}

function read(container: object, key: string): unknown {
  return Object.hasOwn(container, key) ? Reflect.get(container, key) : undefined
}

/** The records of a list that patches change: a removed one leaves an empty place, on which `find` and `for` trip. */
export function recordsOf<T extends object>(list: readonly (T | null | undefined)[] | null | undefined): T[] {
  return list?.filter(record => record != null) ?? []
}

/** Sets a member whose name came from outside. */
export function write(container: object, key: string, value: unknown): void {
  if (!key || barred.has(key) || !Reflect.set(container, key, value)) throw new Error(`"${key}" can't be written`)
}
