/*
 * Signs in once with a test account and walks through the identity check at the start button, from
 * the first refusal to the main screen. The single test is one run whose steps build on each
 * other: the accepted number makes the player fourteen, and the clock then decides whether a press
 * on start turns him away or lets him in.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { platform, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { NimbraSDK } from '#platform/NimbraSDK.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
const START = 'Canvas/loading/ui/btn_denglu_kaishiyouxi'
const POP = 'Canvas/pop/realname'
/** A Friday evening when minors may play, and the hour after it. */
const PLAY_TIME = new Date(2027, 0, 1, 20, 10)
const LATER = new Date(2027, 0, 1, 21, 10)

beforeAll(async () => {
  await server.start()
  Global.isNative = true
  NimbraSDK.host = method => (method === 'getplatformName' ? 'taptap' : '')
  vi.stubEnv('VITE_TAPTAP_TEST_LOGIN', 'kid,小明')
  platform.storage.set('veyraauth', '1')
  game.launch(server)
  vi.setSystemTime(LATER)
  await game.pass(6)
})
afterAll(() => server.stop())

/** An identity number with its check digit. */
function idNumber(birth: string): string {
  // Seventeen digits are weighed, and the sum modulo 11 picks the last character. Born 20130101,
  // the sum is 60, the remainder 5, and index 5 holds 7.
  const digits = `110101${birth}001`
  const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]
  return digits + '10X98765432'[weights.reduce((sum, weight, i) => sum + weight * Number(digits[i]), 0) % 11]
}

function submit(name: string, idNum: string): void {
  client.type(`${POP}/editbox1/EditBox`, name)
  client.type(`${POP}/editbox2/EditBox`, idNum)
  client.tap(`${POP}/btn_common_yellow`)
}

test('nobody plays before he has told who he is, and a minor only in his hours', async () => {
  client.tap(START)
  await game.until(() => expect(client.sees('实名认证说明')).toBe(true))
  client.tap(`${POP}/btn_cancel`)
  client.tap('Canvas/loading/ui/xieyi/dk_common_gouxuan')
  client.tap(START)
  client.tap(`${POP}/btn_common_yellow`)
  expect(client.sees(StartPop.tip5)).toBe(true)
  // Its check digit would have to be 4 (sum 63, remainder 8), so the closing 0 gets it refused.
  submit('小明', '110101201401010010')
  await game.until(() => expect(client.sees('姓名或身份证号码有误')).toBe(true))
  submit('小明', idNumber('20130101'))
  await game.until(() => expect(client.sees(StartPop.tip6)).toBe(true))
  // The test clock stands at 1 January 2027, his fourteenth birthday to the day.
  expect(IndulgeMgr.age).toBe(14)
  await client.loaded()
  UIMgr.hide(UIEnums.NOTICE)

  client.tap(START)
  expect(client.sees(IndulgeMgr.tip3)).toBe(true)
  const leave = vi.spyOn(platform, 'restart')
  client.tap('Canvas/pop/tip/btn_common_yellow')
  expect(leave).toHaveBeenCalledOnce()

  // the start button is free again two seconds after its last press
  await game.pass(2)
  vi.setSystemTime(PLAY_TIME)
  // The manager's own time is moved along with the system clock, so that both say 20:10.
  IndulgeMgr.servertime = Date.now()
  client.tap(START)
  expect(client.sees(IndulgeMgr.tip2)).toBe(true)
  await game.until(() => expect(stage.find('Canvas/MainUI')).toBeTruthy())
})
