/*
 * Launches the client as a native one and follows it through the agreement, first refused and then
 * accepted. The host is replaced by a function that records each call, which shows what the client
 * asks of the phone before consent.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { platform } from '#engine'
import { NimbraSDK } from '#platform/NimbraSDK.ts'
import { Global } from '#src/Global.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
beforeAll(() => server.start())
afterAll(() => server.stop())

test('on a phone whose channel asks for it, nothing begins before the player agrees', async () => {
  Global.isNative = true
  const calls: string[] = []
  NimbraSDK.host = method => {
    calls.push(method)
    return method === 'getplatformName' ? 'taptap' : ''
  }
  game.launch(server)
  await game.pass(5)
  expect(client.sees('用户协议与隐私政策')).toBe(true)
  client.tap('Canvas/authority/btn_denglu_tcyx')
  // Up to the refusal only the name of the channel was asked, which decides whether the agreement
  // is shown; the refusal itself calls exit.
  expect(calls).toEqual(['getplatformName', 'exit'])
  expect(Global.platform).toBeUndefined()

  client.tap('Canvas/authority/btn_denglu_tybjr')
  expect(client.sees('用户协议与隐私政策')).toBe(false)
  expect(Global.platform).toBeDefined()
  expect(platform.storage.get('veyraauth')).toBe('1')
  // Loading the tables is the proof that the start goes on after consent.
  await game.until(() => expect(Global.stepLog).toContain('DBMgr.parse'))
})
