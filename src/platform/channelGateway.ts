import { platform } from '#engine'
import { channelSetting, settings } from '../settings.ts'

/** Address of a channel's gateway of one kind, such as "TEST_". Without a setting, the local server beside the client. */
export function gatewayOf(channel: Parameters<typeof channelSetting>[0], kind = ''): string {
  const address =
    channelSetting(channel, `${kind}GATEWAY`) || channelSetting(channel, 'GATEWAY') || settings.gateway || 'gate/api/'
  return URL.canParse(address, platform.launchAddress) ? new URL(address, platform.launchAddress).href : address
}
