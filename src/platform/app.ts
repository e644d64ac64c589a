import { Global } from '#src/Global.ts'
import { isRecord } from '#utils/record.ts'
import { AppController } from './AppController.ts'
import { launchMiniGame, type MiniGame } from './MiniGame.ts'
import { NimbraSDK } from './NimbraSDK.ts'
import { launchNative } from './update/launch.ts'

/** By the names under which an app puts its SDK on the page: an object whose methods take and answer texts. */
const bridges = { NimbraSDK, AppController }

const isMiniGame = (host: unknown): host is MiniGame => isRecord(host) && typeof host.setKeepScreenOn === 'function'

/** Finds out what the client runs in: a phone's web view, the mini game's host, or just a browser. */
export function findApp(): void {
  for (const [name, bridge] of Object.entries(bridges)) {
    const sdk: unknown = Reflect.get(globalThis, name)
    if (!isRecord(sdk)) continue
    bridge.host = (method, ...values) => {
      const run = sdk[method]
      return typeof run === 'function' ? Reflect.apply(run, sdk, values) : undefined
    }
    if (!Global.isNative) launchNative({})
  }
  const host: unknown = Reflect.get(globalThis, 'wx')
  if (isMiniGame(host)) launchMiniGame(host)
}
