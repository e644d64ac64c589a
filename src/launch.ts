import { platform } from '#engine'
import { Global } from './Global.ts'
import { settings } from './settings.ts'

/** Takes over what the address says with which the client was started. */
export function readLaunch(address = platform.launchAddress): void {
  const query = queryOf(address)
  Global.isLocal = isDevelopment(address)
  Global.playerId = query.get('playerId') || Global.playerId
  Global.audit ||= Boolean(query.get('audit'))
  // These choose who gets the login, or log in as anybody: no link that a player follows may do that.
  if (!settings.developer) return
  Global.testid = query.get('testid') || undefined
  Global.server = query.get('server') || undefined
  Global.loginType = query.get('logintype') || undefined
}

/** Names and values as they stand. */
function queryOf(address: string): Map<string, string> {
  const at = address.indexOf('?')
  const pairs = at < 0 ? [] : address.slice(at + 1).split('&')
  return new Map(
    pairs.map(pair => {
      const [name = ''] = pair.split('=', 1)
      return [name, pair.slice(name.length + 1)]
    }),
  )
}

function isDevelopment(address: string): boolean {
  if (!URL.canParse(address)) return false
  const { protocol, hostname } = new URL(address)
  const isOurs = hostname === 'localhost' || /^[\d.]+$/.test(hostname)
  return protocol === 'http:' && isOurs && settings.developmentHosts.some(host => host && hostname.startsWith(host))
}
