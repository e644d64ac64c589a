import { expect } from 'vitest'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { keptReplies } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import type { PlayerRecord } from '#server/Player.ts'
import { isRecord } from '#utils/record.ts'

/** Fails where the player's data, or a reply that a model keeps, is not what the server has. */
export function expectSameData({ replies }: PlayerRecord): void {
  const user = UserModel.instance
  const kept = new Map<string, object | undefined>([
    ['10809', user.dailyDB],
    ['13201', user.comActivityInfoMap],
    ...[...keptReplies].map(([id, reply]) => [`${id}`, reply.get()] as const),
  ])
  const onClient: Record<string, unknown> = { info: user.info }
  const onServer: Record<string, unknown> = { info: replies[10001].loginAdditionInfo }
  for (const [id, reply] of Object.entries(replies)) {
    const copy = kept.get(id)
    if (!copy) continue
    // A reply has more members than those that the server keeps, `ret` for one.
    onClient[id] = Object.fromEntries(Object.entries(copy).filter(([member]) => member in reply))
    onServer[id] = reply
  }
  expect(essence(onClient), "the client's data against the server's").toEqual(essence(onServer))
}

/** What the client works out for itself and keeps in the server's records. */
const CLIENT_CACHES = ['clientfight', 'clientFight', 'totalAptitude', 'exclude']
/** Of a creature also the stars, which its kind has; of the teams the defence in guild duels, which the editor suggests. */
const isClientCache = (name: string, record: object) =>
  CLIENT_CACHES.includes(name) ||
  (name === 'star' && 'specificId' in record) ||
  (name === `${TeamEnums.GUILDDUELDEF}` && `${TeamEnums.PVP_DEF}` in record)

/** Absent, null, 0 and empty mean the same to both sides, and a patch may leave a hole in a list. */
function essence(value: unknown): unknown {
  if (Array.isArray(value)) {
    const list = Object.values(value).map(essence)
    return list.length ? list : undefined
  }
  if (!isRecord(value)) return value === null || value === 0 ? undefined : value
  const members = Object.entries(value)
    .filter(([name]) => !isClientCache(name, value))
    .map(([name, member]) => [name, essence(member)])
    .filter(([, member]) => member !== undefined)
  return members.length ? Object.fromEntries(members) : undefined
}
