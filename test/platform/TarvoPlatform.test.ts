/*
 * Runs the Tarvo channel against a live server and a simulated publisher SDK: login, orders,
 * renewed and lost sessions, a change of account, logout, SDK messages and customer service. One
 * client lives through all tests, so the account, session and server list carry over from one to
 * the next, while SDK manners, recorded calls, requests and tips are reset before each. Console
 * and flog output is gathered all along for the last test, which searches it for secrets.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { RechargeDB } from '#db/index.ts'
import { RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { readQuery } from '#koru/net/protocol.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { TarvoPlatform } from '#platform/TarvoPlatform.ts'
import type { Feature } from '#server/handlers.ts'
import { finishOrder, placeOrder } from '#server/orders.ts'
import { text } from '#server/read.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import type { Answer, Ask } from '#types'
import { client } from '../client.ts'
import { game } from '../launch.ts'
import { LiveServer } from '../server/live.ts'
import { close, enter, inGame, offersServer, sees, start } from './login.ts'
import { PhoneSdk, publisherAnswers } from './PhoneSdk.ts'

/**
 * Adds the two test messages to the shared message types, so that send checks their parameters and
 * answers like those of real ones.
 */
declare module '#types' {
  interface Messages {
    /** Makes an order, and pays one as the publisher would. */
    19994: { ask: { id: number }; answer: { orderId: string } }
    19995: { ask: { orderId: string }; answer: object }
  }
}

const shop: Feature = {
  messages: {
    19994: (player, { id }) =>
      placeOrder(player, Number(id), { kind: 'topUp', details: { id: RechargeDB[Number(id)]?.parameter ?? 0 } }),
    // the push channel is down
    19995: (player, { orderId }, turn) => {
      // The pushes are dropped only after the order is finished, so the client has to find out
      // about the payment without them.
      const done = finishOrder(player, text(orderId))
      turn.pushes.length = 0
      return done
    },
  },
}

const server = new LiveServer({ features: [shop] })
/**
 * The SDK reads the account at the moment it answers, so changing this object decides who logs in
 * next.
 */
const sdk = { account: 'A1' }
let phone: PhoneSdk
const toast = vi.spyOn(TipMgr, 'showTip')
const logged: unknown[] = []

const channel = () => Global.platform as TarvoPlatform

/**
 * The promise has no way to fail: a request that gets no answer shows up as a test that runs out
 * of time.
 */
function send<K extends 13712 | 19994 | 19995>(id: K, params: Ask<K>): Promise<Answer<K>> {
  return new Promise(done => Http.send(id, params, done))
}

const ordered = async () => (await send(19994, { id: 1 })).orderId

/** What the server was asked under an id. */
function asked(id: number): unknown[] {
  // Looks only at the first message of each request; one sent along behind another would not be
  // found.
  const requests = server.seen.map(({ url }) => readQuery(url.slice(url.indexOf('?') + 1), text => text).asks[0])
  return requests.filter(ask => ask?.id === id).map(ask => ask?.data)
}

beforeAll(async () => {
  await server.start()
  for (const name of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, name).mockImplementation((...values) => void logged.push(...values))
  }
  settings.developmentHosts = []
  phone = new PhoneSdk(
    { getplatformName: 'tarvo', getOstraChannel: 'huawei', getDeviceId: 'device7' },
    publisherAnswers(sdk, server.host, 'public_channel'),
  )
  game.launch(server)
  flog.log = (...values) => void logged.push(...values)
  await game.pass(6)
})
afterAll(() => server.stop())
beforeEach(() => {
  phone.manners = {}
  phone.calls.length = 0
  server.seen.length = 0
  toast.mockClear()
})

test('the SDK knows the account and the servers, and hears once of a new player', async () => {
  phone.manners = { startInit: { times: 2, after: 300 }, getServerList: { times: 2 } }
  await enter()
  expect(phone.called('startInit')).toHaveLength(1)
  // The gateway gets the SDK's text "A1,1700000000,SIGNED" split into code, time and sign. The
  // game server then gets the code with the channel's prefix, and details of the device instead of
  // the signature.
  expect(asked(10001)).toEqual([
    { loginType: 'tarvo', code: 'A1', loginExtInfo: { time: '1700000000', sign: 'SIGNED' } },
    {
      loginType: 'tarvo',
      code: 'tarvo_A1',
      sId: expect.any(Number),
      loginExtInfo: { imei: 'device7', os: 'Android', os_version: 'Android', app_version: '', channel: 'huawei' },
    },
  ])
  await game.until(() => expect(phone.called('setRoleInfo')).toHaveLength(1))
  channel().roleLvUp()
  const roles = phone.called('setRoleInfo').map(json => JSON.parse(json))
  // The report after the login marks a new player with 1; the one for the level-up that follows
  // already says 0.
  expect(roles.map(({ id, newUser }) => [id, newUser])).toEqual([
    [UserModel.instance.uId, '1'],
    [UserModel.instance.uId, '0'],
  ])
})

test('an order goes to the SDK once, and counts once when the money has arrived', async () => {
  const paid = vi.fn()
  MsgMgr.on('RECHARGECB', paid)
  const orderId = await ordered()
  phone.manners = { pay: { times: 2, after: 400 } }
  channel().pay(1, orderId)
  await game.pass(0.1)
  // The same order for another product, while the first payment is still open, must not reach the
  // SDK. Its answers at 400 and 800 milliseconds must not count twice either.
  channel().pay(2, orderId)
  await game.pass(4)
  expect(phone.called('pay').map(json => JSON.parse(json))).toEqual([
    expect.objectContaining({ rid: 'A1', gamecno: orderId, PayMoney: 6, id: UserModel.instance.uId }),
  ])
  // The SDK has reported success by now, but the payment counts only when the server has finished
  // the order.
  expect(paid).not.toHaveBeenCalled()
  await send(19995, { orderId })
  await game.pass(3)
  await game.until(() => expect(paid).toHaveBeenCalledOnce())
  expect(paid.mock.calls[0]?.[0]).toMatchObject({ orderId, payTotalNum: 6 })
  await close(UIEnums.GETITEMTIP)
  expect(toast).not.toHaveBeenCalled()

  // the product stays locked for ten seconds
  channel().pay(1, orderId)
  expect(toast).toHaveBeenLastCalledWith(DBMgr.getLang(1740))
  // At least 0.1 + 4 + 3 seconds have passed since the payment; 4 more bring it beyond the ten of
  // the lock.
  await game.pass(4)
  phone.manners = { pay: { text: `0,${orderId}` } }
  channel().pay(1, orderId)
  await game.pass(0.1)
  // The attempt during the lock added no call: the first payment and this refused one make two.
  expect(phone.called('pay')).toHaveLength(2)
  expect(toast).toHaveBeenLastCalledWith(DBMgr.getLang(1734))
  await game.pass(20)
  expect(paid).toHaveBeenCalledOnce()
})

test('a second login of the same game only renews the session', async () => {
  const { logindata } = UserModel.instance
  const { session } = Http
  await game.pass(0.1)
  channel().loginGameServer()
  // The old session stays in use until the new login is answered. The login data remains the same
  // object, so the running game is not set up again.
  expect(Http.session).toBe(session)
  await game.until(() => expect(Http.session).not.toBe(session))
  expect(UserModel.instance.logindata).toBe(logindata)
  await send(13712, {})
})

test('who was thrown out plays on after another start', async () => {
  const { uId } = UserModel.instance
  // A session the server does not know stands for a player who was thrown out. The account itself
  // is kept, so the SDK is not asked again.
  Http.session = 'ended'
  Http.send(13712)
  await game.until(() => expect(client.sees(DBMgr.getLang(2029))).toBe(true))
  client.tap('prefab/tips/Alert:ok')
  expect(inGame()).toBe(false)
  await game.pass(5)
  await enter()
  expect([UserModel.instance.uId, phone.called('startInit')]).toEqual([uId, []])
})

test('the same account is reported and logged in again only while there is no list of servers', async () => {
  const reports = () => phone.called('customEvt').filter(name => name.includes('account_login')).length
  const before = reports()
  const answerAgain = async () => {
    // The pause sets each repeat apart from the login before it, so that only the server list
    // decides whether it is reported.
    await game.pass(3.1)
    channel().loginGateway('A1,1700000000,SIGNED')
  }
  await answerAgain()
  expect(reports()).toBe(before)
  channel().servers = undefined
  await answerAgain()
  expect(reports()).toBe(before + 1)
  await game.until(() => expect(channel().servers).toBeDefined())
  await game.pass(3.1)
})

test('another account of the SDK comes in the place of the first', async () => {
  const { uId } = UserModel.instance
  // Both steps are needed: the account for later questions to the SDK, and the call for the SDK
  // announcing the change by itself.
  sdk.account = 'B2'
  phone.say('loginServer', 'B2,1700000001,SIGNED')
  expect(inGame()).toBe(false)
  await game.pass(5)
  await offersServer()
  // the new account has yet to agree
  expect(sees('loading/ui/xieyi')).toBe(true)
  await enter()
  expect(Global.openId).toBe('tarvo_B2')
  expect(UserModel.instance.uId).not.toBe(uId)
})

test('the login after a logout is no repeat of the one before', async () => {
  // Announces the same account just before the logout, so the next login brings nothing new and
  // still has to be accepted.
  phone.say('loginServer', 'B2,1700000002,SIGNED')
  channel().loginout()
  await game.until(() => expect(inGame()).toBe(false))
  start()
  await offersServer()
  await enter()
})

test('after a logout, an SDK that is silent, late or broken only costs another press of start', async () => {
  // Each fault has its own step below: the logout is answered twice, the first start gets no
  // account, and the second gets one but a server list with broken JSON. The last entry works
  // without a third call of startInit.
  phone.manners = { loginout: { times: 2, after: 500 }, startInit: { times: 0 }, getServerList: { text: '{"list":' } }
  channel().loginout()
  await game.pass(7)
  expect([inGame(), sees('loading/ui/server')]).toEqual([false, false])
  start()
  await game.pass(4)
  delete phone.manners.startInit
  start()
  await game.until(() => expect(client.sees('服务器列表获取失败！')).toBe(true))
  client.tap('Canvas/pop/alert/ok')
  delete phone.manners.getServerList
  await game.pass(3)
  await enter()
  expect(phone.called('startInit')).toHaveLength(2)
})

test('an account that the gateway refuses is asked for anew', async () => {
  phone.say('onLogoutSuccess')
  await game.pass(6)
  // The gateway's refusal shows its message and discards the account, so startInit runs once
  // before it and once after.
  server.fault = JSON.stringify({ msgHead: { id: 1 }, data: { ret: 99, message: '签名已过期' } })
  start()
  await game.until(() => expect(toast).toHaveBeenLastCalledWith('签名已过期'))
  server.fault = undefined
  await game.pass(3)
  await enter()
  expect(phone.called('startInit')).toHaveLength(2)
})

test('what the SDK says reaches the player, and only as text', async () => {
  const answered = vi.fn()
  MsgMgr.on('REQUESTCALLBACK', answered)
  phone.say('executeRequestWithCallback', '{"code":0}')
  phone.say('executeRequestWithCallback', 'oops')
  phone.say('callError', '7|<b>x</b>|y')
  // Valid JSON arrives parsed with true, and text that cannot be parsed gives false. An error call
  // also reports false, and its tip is the text after the first bar only, so "7" is cut off and
  // the later bar stays.
  expect(answered.mock.calls).toEqual([[true, { code: 0 }], [false, undefined], [false]])
  expect(toast).toHaveBeenLastCalledWith(RichText.escape('<b>x</b>|y'))
  phone.say('helpCount', '3')
  expect(RedMgr.helpcount).toBe(3)
  expect([channel().callSDKBack('funSupport', '259'), channel().callSDKBack('funSupport', '1')]).toEqual(['1', ''])
  // Only the https address is passed on to the SDK; the script address is dropped.
  channel().question('javascript:alert(1)')
  channel().question('https://example.com/')
  expect(phone.called('openUrl')).toEqual(['https://example.com/'])
  phone.say('exitGame')
  await game.until(() => expect(client.sees('是否确定退出游戏？')).toBe(true))
  client.tap('prefab/tips/Alert:ok')
  expect(phone.called('exit')).toHaveLength(1)
})

test('a build that is too old leads to its page in the store', async () => {
  vi.stubEnv('VITE_STORE_LINKS', `http://${server.host}/links.json`)
  // The SDK named huawei as its channel at the start, so that link is chosen from the list and not
  // the one under local.
  server.fault = JSON.stringify({ local: 'https://example.com/', huawei: 'appmarket://details?id=1' })
  channel().forceUpdate()
  await game.until(() => expect(phone.called('openUrl')).toEqual(['appmarket://details?id=1']))
  server.fault = undefined
})

// The amounts lie on the edges of the tiers: 100 is still tier 1, and 101 is already tier 2.
test.each([
  [0, '0'],
  [100, '1'],
  [101, '2'],
  [5001, '5'],
])('whoever has paid %i yuan is of tier %s for customer service', (paid, vip) => {
  const { info } = UserModel.instance
  // The bar in the name must reach customer service unchanged.
  info.baseInfo.name = '山|海'
  UserModel.instance.payTotalNum = paid
  channel().customerService()
  expect(JSON.parse(phone.called('aiHelp')[0] ?? '')).toEqual({
    entry: 'loginpanel',
    rid: Global.playerId,
    sid: `${channel().curserver?.id}`,
    vip,
    name: '山|海',
    id: `${UserModel.instance.uId}`,
  })
})

test('no login and no session is in the log', () => {
  // An Error turns into "{}" as JSON, which would hide its message, so its stack is searched
  // instead.
  const text = logged.map(value => (value instanceof Error ? value.stack : JSON.stringify(value))).join('\n')
  // Proves that the output was really gathered; with an empty log the search for secrets would
  // pass without meaning anything.
  expect(text).toContain('postevent')
  for (const secret of ['SIGNED', Http.session, Http.gatesession]) expect(text).not.toContain(secret)
})
