import { isDeepStrictEqual } from 'node:util'
import { MEANT_AS_NULL, restoreEmpties } from '#koru/net/empties.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { isRecord } from '#utils/record.ts'

/** The reply as other servers may write it: with null in place of each empty list and map. */
export function withNulls(reply: Reply): Reply {
  return JSON.parse(JSON.stringify(reply), (name, value) =>
    typeof value === 'object' && isEmpty(value) && !MEANT_AS_NULL.has(name) ? null : value,
  )
}

/** Names the lists and maps of a reply that the client could not tell from nothing, if a server wrote null for them. */
export function warnOfLostEmpties(id: number | undefined, reply: Reply): void {
  const restored = withNulls(reply)
  restoreEmpties(restored)
  for (const path of differences(reply, restored)) {
    console.warn(
      `The reply to ${id} has an empty ${path}, and src/koru/net/empties.ts does not tell what null means there`,
    )
  }
}

const isEmpty = (value: unknown) =>
  Array.isArray(value) ? !value.length : isRecord(value) && !Object.keys(value).length

function differences(one: unknown, other: unknown, path = ''): string[] {
  // what the server itself calls null is put back too
  if (one === null || isDeepStrictEqual(one, other)) return []
  if (!other || typeof one !== 'object' || typeof other !== 'object') return [path]
  const members = new Map(Object.entries(other))
  return Object.entries(one).flatMap(([name, value]) => differences(value, members.get(name), `${path}/${name}`))
}
