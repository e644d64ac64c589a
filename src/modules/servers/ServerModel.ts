import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ServerList, ServerRecord } from '#platform/gateway.ts'
import { Global } from '#src/Global.ts'
import { isListed, Status, serversOf, statusOf } from './status.ts'

/** Servers that are recommended at once. */
const MAX_RECOMMENDED_SERVERS = 5
const UNNAMED = '所有服务器'

/** One tab of the server list; those after the first two stand for a group of servers. */
export interface ServerGroup {
  subType: string
  servers: ServerRecord[]
  subTypeSort?: number
}

const by =
  (field: 'orderIndex' | 'roleNum') =>
  (one: ServerRecord, other: ServerRecord): number =>
    (Number(one[field]) || 0) - (Number(other[field]) || 0)

/** The ends of the list come up half as often as the rest. */
const anyOf = <T>(list: readonly T[]): T | undefined => list[Math.round(Math.random() * (list.length - 1))]

/** Which servers there are to choose from, and which one suits a player who has none. */
export class ServerModel {
  /** The selected tab. */
  static tab = 0
  /** Servers by tab: 0 the recommended, 1 those where the player has a role, then one list for each group. */
  static tabs: Record<number, ServerRecord[]> = {}
  /** The tabs as they are shown. */
  static arrGroup: ServerGroup[] = []

  /** Sorts the servers into the tabs. */
  static initServerGroup(serverMap: ServerList['serverMap']): void {
    const groups = new Map<string, ServerRecord[]>()
    for (const server of serversOf({ serverMap })) {
      if (!isListed(server, Global.audit)) continue
      server.subType ||= UNNAMED
      groups.set(server.subType, [...(groups.get(server.subType) ?? []), server])
    }
    const sorted = [...groups]
      .map(([subType, servers]): ServerGroup => {
        servers.sort(by('orderIndex'))
        return { subType, servers, subTypeSort: Number(servers[0]?.subTypeSort) || 0 }
      })
      .sort((one, other) => one.subTypeSort! - other.subTypeSort!)
    for (const [i, { servers }] of sorted.entries()) this.tabs[2 + i] = servers
    this.arrGroup = [
      { subType: '推荐服务器', servers: this.setRecommendServer(serverMap) },
      { subType: '我的服务器', servers: this.tabs[1] ?? [] },
      ...sorted,
    ]
  }

  /** Chooses and marks the servers that are recommended. */
  static setRecommendServer(serverMap: ServerList['serverMap']): ServerRecord[] {
    const servers = serversOf({ serverMap }).filter(server => statusOf(server) !== Status.AUDIT)
    for (const server of servers) server.recommend = ''
    const chosen = this.opensSoon ? this.inTurn(servers) : this.newest(servers)
    for (const server of chosen) server.recommend = '1'
    return chosen
  }

  /** The server for a player who has played on none. */
  static setDefaultServer(serverMap: ServerList['serverMap']): ServerRecord | undefined {
    const recommended = this.setRecommendServer(serverMap)
    return this.opensSoon ? recommended[0] : anyOf(recommended)
  }

  /** New servers are planned to open together, and accounts are spread over them. */
  private static get opensSoon(): boolean {
    return (Global.platform?.serverInfo.serverOpenPlanTime ?? 0) * 1000 > UserModel.instance.servertime
  }

  /** Each server takes so many accounts, one server after the other. */
  private static inTurn(servers: ServerRecord[]): ServerRecord[] {
    const first = Math.floor((Global.platform?.serverInfo.uId ?? 1) / DBMgr.packedNum)
    return servers.sort(by('orderIndex')).slice(first, MAX_RECOMMENDED_SERVERS)
  }

  /** The newest that are not full, then the emptiest; where all are full, any. */
  private static newest(servers: ServerRecord[]): ServerRecord[] {
    const hasRoom = (server: ServerRecord) => server.roleNum < DBMgr.packedNum
    const newest = servers.toSorted((one, other) => by('orderIndex')(other, one))
    const chosen = newest.slice(0, MAX_RECOMMENDED_SERVERS).filter(hasRoom)
    // Of equally empty ones the newest comes first.
    const emptiest = newest.toSorted(by('roleNum'))
    for (const server of emptiest) {
      if (chosen.length >= MAX_RECOMMENDED_SERVERS) break
      if (hasRoom(server) && !chosen.includes(server)) chosen.push(server)
    }
    const last = chosen.length ? undefined : anyOf(emptiest)
    return last ? [last] : chosen
  }
}
