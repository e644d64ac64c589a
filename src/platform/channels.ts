import { Global } from '#src/Global.ts'
import { IOSPlatform } from './IOSPlatform.ts'
import { LocalPlatform } from './LocalPlatform.ts'
import { PelluxPlatform } from './PelluxPlatform.ts'
import type { PlatformBase } from './PlatformBase.ts'
import { TapPlatform } from './TapPlatform.ts'
import { TarvoPlatform } from './TarvoPlatform.ts'
import { WeChatPlatform } from './WeChatPlatform.ts'

/** The channels and when the client runs under them; the first that fits counts. Browser builds are left over. */
const channels: readonly [fits: () => boolean, channel: new () => PlatformBase][] = [
  [() => Global.isWeChat, WeChatPlatform],
  [() => Global.isTapTap, TapPlatform],
  [() => Global.isPellux, PelluxPlatform],
  [() => Global.isTarvo, TarvoPlatform],
  [() => Global.isNative && Global.isIOS, IOSPlatform],
]

/** Makes the one channel object of the run. */
export function createChannel(): PlatformBase {
  const [, Channel] = channels.find(([fits]) => fits()) ?? [undefined, LocalPlatform]
  return new Channel()
}
