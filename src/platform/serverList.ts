/*
 * Parses the SDK's answer into `ServerRecord`s and then overlays the gateway's figures on them.
 * `readServers` comes first; `mergeStates` changes its records in place and returns nothing.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { isRecord } from '#utils/record.ts'
import { readObject } from './answers.ts'
import type { ServerRecord } from './gateway.ts'

const OPEN = 1
const FULL = 6

/** The servers of one kind in the answer of the publisher's SDK; `undefined` where that is no list. */
export function readServers(text: string, type: string): ServerRecord[] | undefined {
  const list = readObject(text)?.list
  if (!Array.isArray(list)) return undefined
  // `readServer` gives `undefined` for an unusable entry, which becomes an empty array here and
  // vanishes, so one bad entry does not cost the rest.
  return list.filter(entry => isRecord(entry) && entry.type === type).flatMap(entry => readServer(entry) ?? [])
}

function readServer(entry: Record<string, unknown>): ServerRecord | undefined {
  const { developid, servername, servernum, host, is_top, type, subType } = entry
  const [id, url] = [Number(developid), String(host)]
  // `Number('')` and `Number(null)` are 0 and would pass as finite, hence the separate test of
  // `developid`.
  if (!developid || !Number.isFinite(id) || !/^https?:/.test(url)) return undefined
  // Missing or unreadable numbers become 0; for `status` that 0 then turns into `OPEN`.
  const number = (name: string) => Number(entry[name]) || 0
  return {
    id,
    name: String(servername),
    url,
    status: number('status') || OPEN,
    roleNum: number('roleNum'),
    recommend: String(is_top ?? ''),
    openTime: number('openTime'),
    groupId: typeof servernum === 'number' ? servernum : String(servernum ?? ''),
    subType: String(subType ?? ''),
    subTypeSort: number('subTypeSort'),
    orderIndex: number('orderIndex'),
    type: String(type),
  }
}

/** Takes over how full the servers are, where the gateway knows. */
export function mergeStates(servers: readonly ServerRecord[], states: Readonly<Record<string, ServerRecord>>): void {
  for (const server of servers) {
    const state = states[server.id]
    if (!state) continue
    server.roleNum = state.roleNum
    server.recommend = state.recommend
    // From `packedNum` roles upwards the count outweighs the status that came with it.
    server.status = state.roleNum >= DBMgr.packedNum ? FULL : state.status
  }
}
