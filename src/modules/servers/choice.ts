import type { ServerRecord } from '#platform/gateway.ts'
import type { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'
import { ServerModel } from './ServerModel.ts'
import { isListed, Status, serversOf, statusOf } from './status.ts'

/** The server that the login screen offers first: that of the last game, else a recommended one, else any. */
export function chooseServer({ servers, gatewaydata }: PlatformBase): ServerRecord | undefined {
  if (!servers) return undefined
  const all = serversOf(servers)
  if (Global.audit) return all.find(server => statusOf(server) === Status.AUDIT)
  const listed = all.filter(server => isListed(server, false))
  const last = Number(gatewaydata?.loginAdditionInfo.lastServerId)
  const chosen = last ? listed.find(({ id }) => Number(id) === last) : ServerModel.setDefaultServer(servers.serverMap)
  return chosen ?? listed.at(-1)
}
