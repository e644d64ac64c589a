/*
 * Buys orders through the client's own network calls, against a server that this process starts.
 * Before each test a fresh buyer logs in at the gateway and then at the game server, and the
 * session key from each answer goes into Http.session for the next call. Orders are then paid
 * through TipMgr, and the balance read inside its callback is what the tests judge.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { CryptoUtil } from '#koru/net/CryptoUtil.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Order } from '#model/orders.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Feature } from '#server/handlers.ts'
import { finishOrder } from '#server/orders.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { LiveServer } from '../server/live.ts'
import { useTables } from '../tables.ts'
import { until } from '../until.ts'

declare module '#types' {
  interface Messages {
    /** The payment provider tells the game server that an order is paid. */
    19993: { ask: { orderId: string }; answer: object }
  }
}

const provider: Feature = {
  messages: { 19993: (player, { orderId }) => finishOrder(player, String(orderId)) },
  enter: ({ info }) => Object.assign(info.itemNumMap, { 4: 0, 212: 36 }),
}

const server = new LiveServer({ features: [provider] })
let players = 0
useTables()

beforeAll(async () => {
  CryptoUtil.key = settings.payloadKey
  await server.start()
})
afterAll(() => server.stop())

beforeEach(async () => {
  MsgMgr.clearAll()
  Http.clearAll()
  Http.gateway = `http://${server.host}/gate/api/`
  Http.url = `http://${server.host}/s1/api/`
  Http.session = ''
  const loginType = 'local'
  // The counter gives each test an account of its own, so the 30 vouchers spent in the first test
  // aren't missing from the 36 that the second expects.
  const code = `buyer${++players}`
  const account = await new Promise<{ openId: string; gameSessionKey: string }>(done =>
    Http.sendGateway(10001, { loginType, code }, done),
  )
  Http.session = account.gameSessionKey
  const role = await new Promise<typeof UserModel.instance.logindata>(done =>
    Http.send(10001, { loginType, code: account.openId, sId: 1 }, done),
  )
  Http.session = role?.gameSessionKey ?? ''
  UserModel.instance.logindata = role
})

const order = (id: number) => new Promise<Order>(done => Http.send(12602, { id }, done))
/** Gold and vouchers. */
const purse = () => [4, 212].map(id => UserModel.instance.getItemNum(id))

test('vouchers pay an order when they suffice, once, and the goods are there when the caller hears of it', async () => {
  const { rechargeId, orderId } = await order(2)
  // The mock reads the purse at the moment of the callback: 36 - 30 = 6 vouchers, with the gold
  // already there. A look at the purse after the wait couldn't tell which came first.
  const bought = vi.fn(purse)
  TipMgr.rechargeCheckTip(rechargeId, orderId, bought)
  await until(() => expect(bought).toHaveReturnedWith([600, 6]))

  const refused = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
  // Paying the same order again must end in the refusal, with no second callback and no further
  // change to the purse.
  Http.send(12607, { gameOrderId: orderId })
  await until(() => expect(refused).toHaveBeenCalledWith('订单已支付'))
  expect([bought.mock.calls.length, purse()]).toEqual([1, [600, 6]])
})

test('the channel pays the rest; an order that is not paid is never taken for one that is', async () => {
  /** As the phone's channel does it: the provider reports to the server, and the client asks there. */
  const pay = vi.fn((_: number, orderId: string) => {
    // The question is nested in the answer to the report, so the client asks once the server has
    // dealt with the payment.
    Http.send(19993, { orderId }, () => Http.send(12606, { orderId }, paid => MsgMgr.emit('RECHARGECB', paid)))
  })
  // This channel does nothing, which leaves the first order unpaid with its callback still
  // waiting.
  Object.assign(Global, { platform: { pay: (): void => {} } })
  const abandoned = vi.fn()
  const first = await order(6)
  TipMgr.rechargeCheckTip(first.rechargeId, first.orderId, abandoned)

  Object.assign(Global, { platform: { pay, callSDK: () => {} } })
  const second = await order(3)
  const bought = vi.fn(purse)
  TipMgr.rechargeCheckTip(second.rechargeId, second.orderId, bought)
  expect(pay).toHaveBeenCalledWith(3, second.orderId)
  await until(() => expect(bought).toHaveReturnedWith([1360, 36]))
  // The result announced for the second order reaches a game in which the first is pending too; it
  // must not set off that callback.
  expect(abandoned).not.toHaveBeenCalled()
})
