/*
 * Plays the iOS channel through login, payment and logout, with a simulated SDK and a live local
 * server. The tests share one running client and go on from each other's state: the first one
 * enters the game, the second pays there, and the third logs out and back in.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import type { IOSPlatform } from '#platform/IOSPlatform.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { packDb } from '../../scripts/packDb.ts'
import { client } from '../client.ts'
import { game } from '../launch.ts'
import { LiveServer } from '../server/live.ts'
import { close, enter, inGame, offersServer, sees, start } from './login.ts'
import { PhoneSdk, publisherAnswers } from './PhoneSdk.ts'

const server = new LiveServer()
let phone: PhoneSdk
/**
 * The promise runs its function at once, so bring already resolves the tables when the first test
 * starts. Until a test calls it, the client stays on the loading screen.
 */
let bring = () => {}
const tables = new Promise<Uint8Array>(done => {
  bring = () => done(packDb())
})
const channel = () => Global.platform as IOSPlatform

beforeAll(async () => {
  await server.start()
  vi.spyOn(console, 'log').mockReturnValue()
  settings.developmentHosts = []
  const answers = publisherAnswers({ account: 'A1' }, server.host, 'public_server')
  // methods with a value have another name here
  const named = Object.entries(answers).map(([name, answer]) => [
    /^(startInit|loginout)$/.test(name) ? name : `${name}:`,
    answer,
  ])
  phone = new PhoneSdk({}, Object.fromEntries(named), 'AppController')
  game.launch(server, '', () => tables)
})
afterAll(() => server.stop())

test('the login comes by itself, once, and the SDK alone says how the servers are', async () => {
  // The answers come 3500 and 7000 milliseconds after the call, so the login has to cope with a
  // late answer and its repeat.
  phone.manners = { startInit: { times: 2, after: 3500 } }
  await game.pass(9)
  await offersServer()
  expect(phone.called('startInit')).toHaveLength(1)
  await game.pass(3)
  await game.until(() => expect(client.sees('相同账号无法同时多次登录！')).toBe(true))
  client.tap('Canvas/pop/alert/ok')
  await close(UIEnums.NOTICE)
  start()
  // the config tables are slower
  await game.until(() => expect(sees('loading/loading')).toBe(true))
  expect(inGame()).toBe(false)
  bring()
  await game.until(() => expect(inGame()).toBe(true))
  expect(server.seen.filter(({ url }) => url.includes('10101'))).toEqual([])
})

test('an order has texts for numbers, and calls with two values do not go out', () => {
  channel().pay(1, 'order1')
  const sid = String(channel().curserver?.id)
  expect(JSON.parse(phone.called('pay:')[0] ?? '')).toMatchObject({ PayMoney: '6', lv: '1', sid, rid: 'A1' })
  channel().errorReport('oops')
  expect(phone.calls.filter(call => /customEvt|errorReport/.test(call))).toEqual([])
})

test('a logout does not wait for the SDK, whose answer may come after the next login', async () => {
  // The SDK stays silent here, so leaving the game cannot depend on its answer.
  phone.manners = { loginout: { times: 0 } }
  phone.say('loginout')
  expect([inGame(), sees('loading/ui/server')]).toEqual([false, false])
  await game.pass(5)
  await offersServer()
  await enter()
  phone.say('onLogoutSuccess')
  expect([inGame(), phone.called('loginout').length]).toEqual([true, 1])
  // much later the player logs out in a window of the SDK
  await game.pass(15)
  // The same callback that was ignored right after the login now ends the game, since enough time
  // has passed.
  phone.say('onLogoutSuccess')
  expect(inGame()).toBe(false)
})
