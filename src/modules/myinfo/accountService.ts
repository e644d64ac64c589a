import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { Global } from '#src/Global.ts'
import { channelSetting } from '#src/settings.ts'

type Api = 'getSafePhoneInfoSelf' | 'sendVerifySelf' | 'bindPhoneSelf' | 'updateAwardTimeSelf'
type Answer = Record<string, unknown>

interface Call {
  api: Api
  fields: object
  succeeded?: (answer: Answer) => void
}

const ANSWER_TIMEOUT_MS = 15_000

/** The first one is under way. */
const calls: Call[] = []
let timeout: ReturnType<typeof setTimeout> | undefined

/**
 * Asks the channel's account service. Its answers don't say which call they belong to, so one call is under way at a
 * time. The channel itself shows why a call failed.
 */
export function askAccountService(api: Api, fields: object = {}, succeeded?: Call['succeeded']): void {
  if (calls.push({ api, fields, succeeded }) === 1) sendNext()
}

function sendNext(): void {
  const [call] = calls
  if (!call) return
  const setting = (name: string) => channelSetting(Global.isIOS ? 'IOS' : 'TARVO', `ACCOUNT_${name}`)
  const head = { apiservice: setting('SERVICE'), api: call.api, appid: setting('APP_ID'), appkey: setting('APP_KEY') }
  MsgMgr.on('REQUESTCALLBACK', endCall)
  timeout = setTimeout(endCall, ANSWER_TIMEOUT_MS, false)
  Global.platform?.callSDK('executeRequestWithCallback', JSON.stringify({ ...head, ...call.fields }))
}

function endCall(isDone: boolean, answer: Answer = {}): void {
  stopWaiting()
  const call = calls.shift()
  sendNext()
  if (isDone) call?.succeeded?.(answer)
}

function stopWaiting(): void {
  clearTimeout(timeout)
  MsgMgr.off('REQUESTCALLBACK', endCall)
}

onReturnToLogin(() => {
  stopWaiting()
  calls.length = 0
})
