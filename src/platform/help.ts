import { platform } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { ServerRecord } from './gateway.ts'

/** Yuan; whoever paid more than one of these is in the next tier. */
const TIERS = [0, 100, 500, 1500, 5000]

const key = () => `HELP${Global.playerId}`

/** Keeps what customer service wants to know of the account's last player: it is asked for on the login screen too. */
export function storeHelp(server: ServerRecord): void {
  const { userName, uId, payTotalNum } = UserModel.instance
  const tier = TIERS.filter(limit => payTotalNum > limit).length
  platform.storage.set(key(), [server.id, userName, uId, tier].join('|'))
}

/** The record as the SDK reads it, members in their order. */
export function readHelp() {
  // a name may hold the mark that parts the record
  const [, sid, name, id, vip] = /^(.*?)\|(.*)\|(.*)\|(.*)$/.exec(platform.storage.get(key()) ?? '') ?? []
  return { entry: 'loginpanel', rid: Global.playerId, sid: sid ?? '0', vip: vip ?? '0', name: name ?? '', id: id ?? '' }
}
