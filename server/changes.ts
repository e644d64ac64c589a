import { isDeepStrictEqual } from 'node:util'
import type { Patch } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import type { Replies } from './types.ts'

/**
 * The patch that turns a client's copy into the new value, whichever of the old values it holds; nothing where all are
 * equal to it.
 */
export function changes(olds: readonly unknown[], now: unknown): Patch | undefined {
  if (olds.every(old => old === now)) return undefined
  const whole = () => (olds.every(old => isDeepStrictEqual(old, now)) ? undefined : { '@set': now })
  if (!olds.every(isRecord) || !isRecord(now)) return whole()
  const lost = olds.flatMap(old => Object.keys(old).filter(name => old[name] !== undefined && now[name] === undefined))
  const gone = [...new Set(lost)]
  // A patch names one lost member at most, and no member that reads as an operator.
  if (gone.length > 1 || Object.keys(now).some(name => !name || name.startsWith('@'))) return whole()
  const patch: Patch = {}
  for (const [name, value] of Object.entries(now)) {
    const members = olds.map(old => old[name])
    const change = value === undefined ? undefined : changes(members, value)
    if (change) patch[name] = change
  }
  if (gone[0] !== undefined) patch['@del'] = gone[0]
  return Object.keys(patch).length ? patch : undefined
}

/** What changed in the replies that a client keeps and in its badge flags, as one reply or push brings it along. */
export function dataChange(olds: readonly Replies[], now: Replies): Patch | undefined {
  const all: Patch = {}
  const flagsOf = (replies: Replies) => new Set(replies[10001].loginAdditionInfo.redTipList)
  const flagsNow = flagsOf(now)
  const changedFlags = olds.map(flagsOf).flatMap(flagsOld => {
    return [...flagsOld, ...flagsNow].filter(flag => flagsOld.has(flag) !== flagsNow.has(flag))
  })
  if (changedFlags.length) all.redTip = Object.fromEntries(changedFlags.map(flag => [flag, +flagsNow.has(flag)]))

  for (const [id, reply] of Object.entries(now)) {
    const patch = changes(
      olds.map(old => Reflect.get(old, id)),
      reply,
    )
    if (patch) all[id] = patch
  }
  moveTaskChanges(all)
  return Object.keys(all).length ? all : undefined
}

/** Puts changed tasks under the id at which the client looks at them once more. An empty patch would clear what it names. */
function moveTaskChanges(all: Patch): void {
  const login = all[10001]
  const info = isRecord(login) ? login.loginAdditionInfo : undefined
  if (!isRecord(login) || !isRecord(info) || !info.tgMap) return
  all[11901] = { tgMap: info.tgMap }
  delete info.tgMap
  if (!Object.keys(info).length) delete login.loginAdditionInfo
  if (!Object.keys(login).length) delete all[10001]
}

/** Two patches in one. Where both have the same operator in the same place, the second one's counts. */
export function mergePatches(first: Patch, second: Patch = {}): Patch {
  const merged = { ...first }
  for (const [name, node] of Object.entries(second)) {
    const other = merged[name]
    merged[name] = !name.startsWith('@') && isRecord(other) && isRecord(node) ? mergePatches(other, node) : node
  }
  return merged
}
