import { Global } from '../Global.ts'
import { LocalPlatform } from './LocalPlatform.ts'
import type { PlatformBase } from './PlatformBase.ts'

/** The channels and when the client runs under them; the first that fits counts. Browser builds are left over. */
const channels: readonly [fits: () => boolean, channel: new () => PlatformBase][] = []

/** Makes the one channel object of the run. */
export function createChannel(): PlatformBase {
  const [, Channel] = channels.find(([fits]) => fits()) ?? [undefined, LocalPlatform]
  return new Channel()
}
