import { isDeepStrictEqual } from 'node:util'
import type { Patch } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import type { Replies } from './Player.ts'

/** The patch that turns a client's copy of the old value into the new one; nothing where they are equal. */
export function changes(old: unknown, now: unknown): Patch | undefined {
  if (old === now) return undefined
  const whole = () => (isDeepStrictEqual(old, now) ? undefined : { '@set': now })
  if (!isRecord(old) || !isRecord(now)) return whole()
  const gone = Object.keys(old).filter(name => old[name] !== undefined && now[name] === undefined)
  // A patch names one lost member at most, and no member that reads as an operator.
  if (gone.length > 1 || Object.keys(now).some(name => !name || name.startsWith('@'))) return whole()
  const patch: Patch = {}
  for (const [name, value] of Object.entries(now)) {
    const change = value === undefined ? undefined : changes(old[name], value)
    if (change) patch[name] = change
  }
  if (gone[0] !== undefined) patch['@del'] = gone[0]
  return Object.keys(patch).length ? patch : undefined
}

/** What changed in the replies that a client keeps, as one reply or push brings it along. */
export function dataChange(old: Replies, now: Replies): Patch | undefined {
  const before = new Map<string, unknown>(Object.entries(old))
  const all: Patch = {}
  for (const [id, reply] of Object.entries(now)) {
    const patch = changes(before.get(id), reply)
    if (patch) all[id] = patch
  }
  // Under this id the client looks at its tasks once more.
  const info = isRecord(all[10001]) ? all[10001].loginAdditionInfo : undefined
  if (isRecord(info) && info.tgMap) {
    all[11901] = { tgMap: info.tgMap }
    delete info.tgMap
  }
  return Object.keys(all).length ? all : undefined
}
