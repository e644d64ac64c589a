import { platform } from '#engine'
import { channelSetting, settings } from '#src/settings.ts'

/** Address of a gateway. Without a setting, that of the local server beside the client. */
export function gatewayAddress(setting = settings.gateway): string {
  const address = setting || 'gate/api/'
  return URL.canParse(address, platform.launchAddress) ? new URL(address, platform.launchAddress).href : address
}

/** Address of a channel's gateway of one kind, such as "TEST_"; without one, that of its usual one. */
export function gatewayOf(channel: Parameters<typeof channelSetting>[0], kind = ''): string {
  return gatewayAddress(channelSetting(channel, `${kind}GATEWAY`) || channelSetting(channel, 'GATEWAY'))
}
