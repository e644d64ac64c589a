/*
 * Runs the Http client against a LiveServer over real requests. Before each test a new account
 * logs in twice, first at the gateway and then at the game server, and the session key of each
 * reply goes into what is sent next. Tests then set server.fault to make requests fail, read
 * server.seen to learn what arrived, and hear through NETERROR whether the line is lost (true) or
 * back (false). The count in the player's data shows how often a request was really carried out,
 * which is how a repeat is told from a second deed.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { CryptoUtil } from '#koru/net/CryptoUtil.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Feature } from '#server/handlers.ts'
import { Refusal } from '#server/refusal.ts'
import { settings } from '#src/settings.ts'
import { LiveServer } from '#test/server/live.ts'
import { until } from '#test/until.ts'
import { packDb } from '../../../scripts/packDb.ts'

/**
 * Adds the test messages to the types of the real ones, so that both Http and the handlers accept
 * them with checked questions and answers.
 */
declare module '#types' {
  interface Messages {
    /** Answers what it is asked, counts, and fails on demand; the second one is encrypted. */
    19991: { ask: Question; answer: Question }
    19992: { ask: Question; answer: Question }
    /** Is answered as the check of a payment is. */
    992606: { ask: { orderId: string }; answer: { orderId: string } }
  }
}

interface Question {
  text?: string
  ret?: number
}

vi.mock('#koru/net/EncryptsEnums.ts', () => ({ encrypts: { 19992: true } }))
/**
 * A refusal is thrown before the count goes up, so callTotalNum counts only what was carried out.
 */
const echo: NonNullable<Feature['messages']>[19991] = (player, { text, ret }) => {
  if (ret) throw new Refusal('不行', Number(ret))
  player.info.callTotalNum++
  return { text: String(text) }
}
/**
 * One count for all orders, never set back: the first two askings are refused, whatever their
 * orderId.
 */
let paid = 0
const echoes: Feature = {
  messages: {
    19991: echo,
    19992: echo,
    992606(_, { orderId }) {
      if (++paid < 3) throw new Refusal('未到账')
      return { orderId: String(orderId) }
    },
  },
}

/**
 * Each part breaks a careless query: a bare & would start a parameter merge=1 of its own, # would
 * end the query, %26 decoded twice becomes &, and + can turn into a space.
 */
const TEXT = '仙&merge=1#%26+ "\\😀'
const server = new LiveServer({ features: [echoes] })
let players = 0
const lost = vi.fn()
const tip = vi.spyOn(TipMgr, 'showTip').mockReturnValue()

/** How often the player's action was carried out, as far as the client knows. */
const done = () => UserModel.instance.logindata?.loginAdditionInfo.callTotalNum

beforeAll(async () => {
  DBMgr.parse(packDb())
  CryptoUtil.key = settings.payloadKey
  await server.start()
})
afterAll(() => server.stop())

// The running number makes a new account for each test, so done() counts from zero. Both logins
// must be over before the test begins, as its requests need the session of the second one.
beforeEach(async () => {
  const code = TEXT + ++players
  // Gateway and game server share one host and differ in the path only, by which tests tell their
  // requests apart.
  Http.gateway = `http://${server.host}/gate/api/`
  Http.url = `http://${server.host}/s1/api/`
  Http.requestNum = 10
  const account = await new Promise<{ openId: string }>(done => {
    Http.sendGateway(10001, { loginType: 'local', code }, reply => {
      Http.session = reply.gameSessionKey
      done(reply)
    })
  })
  expect(account.openId).toBe(`local_${code}`)
  await new Promise<void>(done => {
    Http.send(10001, { loginType: 'local', code: account.openId, sId: 1 }, reply => {
      Http.session = reply.gameSessionKey
      Http.enterGame()
      // done() reads the count from here, and later replies change it.
      UserModel.instance.logindata = reply
      done()
    })
  })
  // Registered anew each time, because afterEach clears MsgMgr, and only after the logins, so that
  // nothing they report is counted.
  MsgMgr.on('NETERROR', lost)
})

// Http is cleared so that no pending request or repeat reaches into the next test, where it would
// show up in server.seen or in the calls of lost.
afterEach(() => {
  server.fault = undefined
  server.seen.length = 0
  Http.clearAll()
  MsgMgr.clearAll()
  vi.clearAllMocks()
  vi.useRealTimers()
})

test('every form carries any text unchanged, encrypted where it has to be', async () => {
  const heard: unknown[] = []
  const hear = ({ text }: Question) => heard.push(text)
  server.seen.length = 0
  Http.send(19991, { text: TEXT }, hear)
  Http.send(19992, { text: TEXT }, hear)
  // The answer to 19991 is found under 9991, and that to 19992 under 9992.
  Http.mergeSend([19991, 13712], [{ text: TEXT }], results => hear(results[9991]))
  // One encrypted message is enough to have the whole merged request encrypted.
  Http.mergeSend([13712, 19992], [{}, { text: TEXT }], results => hear(results[9992]))
  Http.mergePost([13712, 19991], [{}, { text: TEXT }], results => hear(results[9991]))
  Http.mergePost([19992, 13712], [{ text: TEXT }], results => hear(results[9992]))
  Http.post(19992, { text: TEXT }, hear)
  await until(() => expect(heard).toEqual(Array(7).fill(TEXT)))
  // The data is cut out, as it differs with each request. What is left is sorted below, because
  // requests may arrive in any order; the three posts carry their data in the body and so look
  // alike.
  const forms = server.seen.map(({ method, url, type }) => `${method} ${url.replace(/data=[^&]*/, '')} ${type ?? ''}`)
  const form = 'POST /s1/api/ application/x-www-form-urlencoded'
  expect(forms.sort()).toEqual([
    'GET /s1/api/? ',
    'GET /s1/api/?&encrypt=1 ',
    'GET /s1/api/?&encrypt=1&merge=1 ',
    'GET /s1/api/?&merge=1 ',
    form,
    form,
    form,
  ])
})

test('only a session whose login says so sees the numbers of requests', async () => {
  // Each function finds the first request that contains its text and lists the keys of its
  // msgHead. Until one has arrived it gives an empty list instead of throwing, so until can go on
  // asking. The login of beforeEach is still in server.seen, which is why that is not emptied
  // first.
  const [login, next] = ['"sId":1', '13712'].map(text => () => {
    const { url } = server.seen.find(({ url }) => decodeURIComponent(url).includes(text)) ?? { url: '' }
    return Object.keys(JSON.parse(new URLSearchParams(url.split('?')[1]).get('data') ?? '{}').msgHead ?? {})
  })
  Http.send(13712)
  await until(() => expect(next?.()).toEqual(['id', 'gameSessionKey', 'number']))
  expect(login?.()).toEqual(['id', 'gameSessionKey'])
  // the gateway, which is asked after the return to the login screen, knows no numbers
  Http.clearAll()
  // The search takes the first match, which would otherwise still be the request with a number.
  server.seen.length = 0
  Http.send(13712)
  await until(() => expect(next?.()).toEqual(['id', 'gameSessionKey']))
})

test('a reply changes the data first, and answers its own request only', async () => {
  const heard: unknown[] = []
  // done() is read within the callback: it can give 1, 2, 3 only if the data of each reply is in
  // place before its callback runs.
  for (const text of ['a', 'b', 'c']) Http.send(19991, { text }, reply => heard.push(reply.text, done()))
  // A double tap is no second question; its taps never fall into one turn of the event loop.
  await Promise.resolve()
  Http.send(19991, { text: 'c' }, () => heard.push('twice'))
  await until(() => expect(done()).toBe(3))
  // Texts are sorted, since any of the three may be answered first; the numbers below must come in
  // order as they are.
  expect(heard.filter(one => typeof one === 'string').sort()).toEqual(['a', 'b', 'c'])
  expect(heard.filter(one => typeof one === 'number')).toEqual([1, 2, 3])
})

// Where byItself is true the client repeats the request on its own after three seconds; in the
// other cases it waits for reSend.
test.each<[LiveServer['fault'], byItself: boolean]>([
  ['silent', true],
  ['lost', true],
  [404, true],
  [500, false],
  ['{"msgHead":', false],
  ['{"resultList":[]}', false],
])('after "%s" the player is told, and what he asked for is done once and answered once', async (fault, byItself) => {
  // Only these two are faked: waiting times are stepped by hand, while the traffic with the server
  // goes on in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const heard = vi.fn()
  server.fault = fault
  Http.send(19991, {}, heard)
  // A server that never answers causes no error by itself; the loss is noticed only once the
  // client's own time limit has run out, within 15 seconds.
  if (fault === 'silent') vi.advanceTimersByTime(15_000)
  await until(() => expect(lost).toHaveBeenLastCalledWith(true))
  server.fault = undefined
  if (byItself) vi.advanceTimersByTime(3000)
  else {
    vi.advanceTimersByTime(60_000)
    // The two are the login of beforeEach and the failed request, so a whole minute has brought no
    // repeat.
    expect(server.seen.filter(({ url }) => url.startsWith('/s1'))).toHaveLength(2)
    Http.reSend()
  }
  await until(() => expect(heard).toHaveBeenCalledOnce())
  expect(lost).toHaveBeenLastCalledWith(false)
  expect(done()).toBe(1)
  // Nothing is left that could come later.
  Http.reSend()
  await vi.advanceTimersByTimeAsync(60_000)
  expect([heard.mock.calls.length, done()]).toEqual([1, 1])
})

test('what the player asks for again and again on a slow line is sent once, and answered', async () => {
  const { http } = platform
  const sent: (() => void)[] = []
  platform.http = {
    request(request, done) {
      let isAborted = false
      // Nothing is sent yet: the request is stored and goes out when the test calls it. A reply to
      // a request aborted by then is dropped, so giving up the first one for a repeat would be
      // noticed.
      sent.push(() => void http.request(request, (status, text) => isAborted || done(status, text)))
      return {
        abort() {
          isAborted = true
        },
      }
    },
  }
  const heard = vi.fn()
  Http.send(19991, {}, heard)
  for (let tap = 0; tap < 3; tap++) Http.reSend()
  for (const arrive of sent) arrive()
  platform.http = http
  await until(() => expect(heard).toHaveBeenCalledOnce())
  // reSend leaves alone what is still on its way; otherwise three taps would make four requests.
  expect(sent).toHaveLength(1)
})

// A number in told stands for a text of the client's own tables, a string for the text the server
// sent. The server sends '不行' with each code, so the first four rows also show that the client's
// text goes first.
test.each<[ret: number, told: number | string, back: boolean]>([
  [9, 2025, true],
  [13, 2029, true],
  [12, 2028, false],
  [10005, 2228, false],
  [99, '不行', false],
])('return code %i tells the player %s', async (ret, told, back) => {
  // Alerts are passed on to tip, so that one list shows whatever the player is told, and are
  // closed at once, since the return to the login screen may wait for that.
  vi.spyOn(TipMgr, 'alert').mockImplementation((text, close) => {
    tip(text)
    close?.(false)
  })
  const login = vi.fn()
  MsgMgr.on('CHANGESERVERS', login)
  const failed = vi.fn()
  Http.send(19991, { ret }, () => tip('success'), 0, failed)
  await until(() => expect(tip).toHaveBeenCalled())
  expect(tip.mock.calls).toEqual([[typeof told === 'string' ? told : DBMgr.getLang(told)]])
  // After the return to the login screen nobody waits any more.
  expect([login.mock.calls.length, failed.mock.calls.length]).toEqual(back ? [1, 0] : [0, 1])
})

test('of merged messages the good ones count, and the error callback gets them all', async () => {
  const reply = await new Promise(failed => {
    // Success would resolve with a string, which the comparison below does not accept.
    Http.mergeSend([19991, 19992], [{}, { ret: 99 }], () => failed('success'), 0, failed)
  })
  expect(reply).toMatchObject({ resultList: [{ data: { ret: 0 } }, { msgHead: { id: 9992 }, data: { ret: 99 } }] })
  expect(tip).toHaveBeenCalledWith('不行')
  // The refusal of the second message does not undo the first, whose change of data has been
  // applied.
  expect(done()).toBe(1)
})

test('whether a payment has arrived is asked in silence until it has', async () => {
  const heard = vi.fn()
  const ask = (orderId: string) => {
    server.seen.length = 0
    Http.send(992606, { orderId }, heard)
    return until(() => expect(lost).toHaveBeenLastCalledWith(false))
  }
  for (const orderId of ['a', 'b', 'a']) {
    await ask(orderId)
    // Without this the false of one round would end the waiting of the next before its reply is
    // there.
    lost.mockClear()
  }
  expect(heard).toHaveBeenCalledTimes(2)
  expect(heard).toHaveBeenLastCalledWith(expect.objectContaining({ orderId: 'a' }))
  expect(tip).not.toHaveBeenCalled()
})

test('two windows that ask the same at one event both get their answer, though both were lost', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const heard = vi.fn()
  server.fault = 503
  // Both go out in the same turn of the event loop, so they count as two questions; a later one
  // that is the same would be dropped as a double tap.
  for (let window = 0; window < 2; window++) Http.send(19991, {}, heard)
  await until(() => expect(lost).toHaveBeenCalledTimes(2))
  server.fault = undefined
  vi.advanceTimersByTime(3000)
  await until(() => expect(heard).toHaveBeenCalledTimes(2))
})

test('merged messages that got lost are repeated every three seconds, but to no other server', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const heard = vi.fn()
  const sent = () => server.seen.filter(({ url }) => url.includes('merge')).length
  const ask = () => Http.mergeSend([19991, 13712], [{}, {}], heard)
  server.seen.length = 0
  server.fault = 503
  ask()
  // Each round waits for the request, sees that 2999 ms bring no other, and lets the last
  // millisecond set off the repeat. The fault ends just before the third repeat, so the fourth
  // request is answered and the next ask makes the fifth.
  for (const times of [1, 2, 3]) {
    await until(() => expect(sent()).toBe(times))
    await vi.advanceTimersByTimeAsync(2999)
    expect(sent()).toBe(times)
    if (times === 3) server.fault = undefined
    vi.advanceTimersByTime(1)
  }
  await until(() => expect(heard).toHaveBeenCalledOnce())
  server.fault = 503
  ask()
  await until(() => expect(sent()).toBe(5))
  Http.url = `http://${server.host}/s2/api/`
  await vi.advanceTimersByTimeAsync(60_000)
  expect(sent()).toBe(5)
})

test('what got lost goes to no other server, and no further after the return to the login screen', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  // '/s' matches both game servers but not the gateway.
  const game = () => server.seen.filter(({ url }) => url.startsWith('/s')).length
  server.fault = 503
  Http.send(19991, {})
  await until(() => expect(lost).toHaveBeenCalledOnce())
  Http.url = `http://${server.host}/s2/api/`
  vi.advanceTimersByTime(3000)
  Http.send(19991, {})
  await until(() => expect(lost).toHaveBeenCalledTimes(2))
  const sent = game()
  // Drops what is pending, so neither the timers nor reSend find anything to send.
  Http.clearAll()
  vi.advanceTimersByTime(60_000)
  Http.reSend()
  expect(game()).toBe(sent)
})

test('signs of life are asked for in the game only', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const signs = () => server.seen.filter(({ url }) => url.includes('13712')).length
  // Starting from 0, the request brings a 13712 along, so two losses are awaited below.
  Http.requestNum = 0
  server.fault = 503
  Http.send(19991, {})
  await until(() => expect(signs()).toBe(1))
  await until(() => expect(lost).toHaveBeenCalledTimes(2))
  vi.advanceTimersByTime(3000)
  await until(() => expect(lost).toHaveBeenCalledTimes(3))
  Http.clearAll()
  Http.send(19991, {})
  await until(() => expect(lost).toHaveBeenCalledTimes(4))
  await vi.advanceTimersByTimeAsync(60_000)
  // One came with the first request and one during the outage; the minute after clearAll has added
  // none.
  expect(signs()).toBe(2)
})

test('only the last login counts: one before it is neither answered nor repeated', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const enter = (sId: number) => {
    const entered = vi.fn()
    Http.send(10001, { loginType: 'local', code: `local_${TEXT}${players}`, sId }, entered)
    return entered
  }
  server.fault = 503
  const before = [enter(1)]
  await until(() => expect(lost).toHaveBeenCalledOnce())
  server.fault = undefined
  // The same login is sent again right after this, and even so only the last of them is answered:
  // logins replace each other and are not told apart by their question.
  before.push(enter(2), enter(1))
  const last = enter(1)
  await until(() => expect(last).toHaveBeenCalledOnce())
  server.seen.length = 0
  await vi.advanceTimersByTimeAsync(60_000)
  expect([server.seen, before.flatMap(({ mock }) => mock.calls)]).toEqual([[], []])
})

test('a lost post is repeated as the same post, and the player is told', async () => {
  const heard = vi.fn()
  server.fault = 502
  server.seen.length = 0
  Http.requestNum = 1
  Http.post(19991, {}, heard)
  await until(() => expect(lost.mock.calls.length).toBeGreaterThan(1))
  server.fault = undefined
  Http.reSend()
  await until(() => expect(heard).toHaveBeenCalledOnce())
  expect(lost).toHaveBeenLastCalledWith(false)
  // Signs of life are left out, so that just the forms of the post are compared; a repeat sent as
  // a GET would show here.
  const posts = server.seen.filter(({ url }) => !url.includes('13712'))
  expect(posts.map(({ method }) => method)).toEqual(['POST', 'POST', 'POST'])
})

test('stops and starts of the server are lived through', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const heard = vi.fn()
  server.fault = 'silent'
  Http.send(13712, {}, heard)
  // The request must have reached the server first, so that stopping it cuts an open request
  // instead of refusing a new one.
  await until(() => expect(server.seen.at(-1)?.url).toContain('13712'))
  await server.stop()
  await until(() => expect(lost).toHaveBeenLastCalledWith(true))
  vi.advanceTimersByTime(3000)
  await until(() => expect(lost).toHaveBeenCalledTimes(2))
  server.fault = undefined
  // Http.url is not set anew, so the server has to come back at the same address.
  await server.start()
  vi.advanceTimersByTime(3000)
  await until(() => expect(lost).toHaveBeenLastCalledWith(false))
})
