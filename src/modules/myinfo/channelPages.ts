import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'

/** The numbers by which the SDK is asked what it can do. */
const FEATURES = { userCentre: '259', personalInfo: '261' } as const

type Page =
  'showUserCenter' | 'showOstraThirdPartyInfoSharing' | 'showOstraPrivacyAgreement' | 'showOstraPersonalInfoCollected'

export function hasChannelFeature(feature: keyof typeof FEATURES): boolean {
  return Global.isIOS || Global.platform?.callSDKBack('funSupport', FEATURES[feature]) === '1'
}

export function openChannelPage(page: Page): void {
  Global.platform?.callSDK('callSDKFun', page)
  tellIfNoSdk()
}

/** The browser's channel has none of the SDK's pages; a tap on their buttons still gets an answer. */
export function tellIfNoSdk(): void {
  if (Global.platform?.name === 'local') TipMgr.langTip(2147 /* 敬请期待 */)
}
