declare global {
  interface ImportMetaEnv {
    readonly VITE_PAYLOAD_KEY?: string
    readonly VITE_PLAYER_ID?: string
    readonly VITE_GATEWAY?: string
    readonly VITE_CONTENT_HOST?: string
    readonly VITE_DEVELOPER?: string
    readonly VITE_DEVELOPMENT_HOSTS?: string
    readonly VITE_GROUP_NUMBER?: string
    readonly VITE_GROUP_KEY?: string
    readonly VITE_USER_AGREEMENT?: string
    readonly VITE_PRIVACY_POLICY?: string
    readonly VITE_FILING_SITE?: string
    readonly VITE_RELEASE_NOTICE?: string
  }
}

/** What the build or the start script sets for this client; empty where nobody did. None of it stands in the source. */
export const settings = {
  /** The 16 characters from which client and server make the key of their encrypted requests. */
  payloadKey: import.meta.env.VITE_PAYLOAD_KEY ?? '',
  /** The account that a browser build logs in with when its address names none. */
  playerId: import.meta.env.VITE_PLAYER_ID ?? '',
  /** The gateway of browser builds; without it the local server beside the client. */
  gateway: import.meta.env.VITE_GATEWAY ?? '',
  /** Where the mini game's files lie, with its folder there and no "/" at the end. */
  contentHost: import.meta.env.VITE_CONTENT_HOST ?? '',
  /** The launch address may name another server or a test account, and the login screen has its hidden tools. */
  developer: import.meta.env.MODE !== 'production' || import.meta.env.VITE_DEVELOPER === '1',
  /** How the hosts of development addresses begin: this machine and the developers' own network. */
  developmentHosts: (import.meta.env.VITE_DEVELOPMENT_HOSTS ?? 'localhost|127.|192.168.').split('|'),
  /** The community's chat group, and the key by which the phone SDK joins it. */
  groupNumber: import.meta.env.VITE_GROUP_NUMBER ?? '',
  groupKey: import.meta.env.VITE_GROUP_KEY ?? '',
  /** Addresses of the two agreements that a phone shows before its first start. */
  userAgreement: import.meta.env.VITE_USER_AGREEMENT ?? '',
  privacyPolicy: import.meta.env.VITE_PRIVACY_POLICY ?? '',
  /** The authority's site where the game is registered. */
  filingSite: import.meta.env.VITE_FILING_SITE ?? 'https://beian.miit.gov.cn/',
  /** Approval and publication numbers, publisher and owner of the rights, as the login screen shows them. */
  releaseNotice: import.meta.env.VITE_RELEASE_NOTICE ?? '',
}

/** What one channel has for itself, such as VITE_IOS_GATEWAY; without it, what holds for all, such as VITE_GATEWAY. */
export function channelSetting(channel: 'TARVO' | 'IOS' | 'PELLUX' | 'TAPTAP' | 'WECHAT', name: string): string {
  const value: unknown = import.meta.env[`VITE_${channel}_${name}`] || import.meta.env[`VITE_${name}`]
  return typeof value === 'string' ? value : ''
}
