/*
 * Covers gifts that are on offer for a limited time: when their window pops up, how they are
 * bought, how chains advance and what happens when time runs out. The first cases play through the
 * client, where `game.edit` changes the player's data and the window and main screen button have
 * to follow. The last ones need no client: `layoutChain` is called directly, and orders and daily
 * gifts are asked from a server role.
 */
import { expect, test, vi } from 'vitest'
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { layoutChain, type Product } from '#modules/limitGift/chain.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { BareServer, newRole } from '#test/server/play.ts'

const { LIMITGIFT, GETITEMTIP, MAILBOX } = UIEnums
const [TRIUMPH, HERO, ARTIFACT, FRIEND] = [58210, 58220, 58230, 58240]
const WEDNESDAY_NOON = new Date(2027, 0, 13, 12).getTime()
const [JADE, SUMMONS, VOUCHER] = [4, 5, 212]
const isOpen = () => UIMgr.isShow(LIMITGIFT)
const button = 'Canvas/MainUI/bottom/limitGiftBtn'
/**
 * Builds an entry for `tlgMap`. The end is counted from `game.now` at the time of the call, so it
 * has to be called after login, when the game's clock is set for the case.
 */
const gift = (id: number, buyNum = 0, hours = 1) => ({ id, giftId: id, buyNum, endTime: game.now + hours * HOUR_MS })

/** On the main screen, after the windows that come by themselves. */
async function logIn(player?: PlayerSetup): Promise<void> {
  await game.login(player, { main: true })
  LoginPopMgr.clearAll()
}

test('a gift pops up when its moment comes and nothing else is open, and is bought once at its price', async () => {
  await logIn({ checkpoint: 209, items: { [VOUCHER]: 10, [JADE]: 0 } })
  // An open window holds the pop-up back, while the button on the main screen appears regardless.
  // Closing the mailbox then lets the gift come up.
  await game.open(MAILBOX)
  await game.edit(({ info }) => {
    info.mainLineInfoResult.maxCheckpointId = 210
  })
  await game.pass(2)
  expect([isOpen(), client.node(button).active]).toEqual([false, true])
  UIMgr.hide(MAILBOX)
  await game.pass(2)
  const page = client.window(LIMITGIFT).need('item1')
  expect(client.texts(page)).toEqual(expect.arrayContaining(['初露锋芒', '6']))
  expect(page.need('type1/dk_lb_tishi').active).toBe(true)

  await game.tap(page.need('type1/btn'))
  // The price of 6 is paid in vouchers, 10 - 6 = 4, and the jade rises from 0 to 120.
  expect([JADE, VOUCHER].map(item => game.player.info.itemNumMap[item])).toEqual([120, 4])
  await game.pass(1)
  expect([isOpen(), client.node(button).active]).toEqual([false, false])
  game.expectInSync()
})

test('a gift pops up once, however often the server tells of it', async () => {
  await logIn({ checkpoint: 209 })
  await game.edit(({ info }) => {
    info.mainLineInfoResult.maxCheckpointId = 210
  })
  await game.pass(2)
  expect(isOpen()).toBe(true)
  UIMgr.hide(LIMITGIFT)
  // the same request once more: its answer may have got lost, so what it had changed comes again
  await game.edit(() => {})
  await game.pass(2)
  expect(isOpen()).toBe(false)
})

test('a chain is taken in its order, up to the end', async () => {
  await logIn({ checkpoint: 105, items: { [VOUCHER]: 6 } })
  await game.edit(({ info }) => {
    info.tlgMap[FRIEND] = gift(FRIEND)
  })
  await game.pass(2)
  const cells = () => client.cells(client.window(LIMITGIFT).need('item1/type2/scrollView'))
  // One string for each cell, with the names of its active marks. An empty string is a cell that
  // can be bought but carries no red dot, as the second one does once the first is taken.
  const marks = () => cells().map(cell => ['lock', 'over', 'red'].filter(mark => cell.need(mark).active).join())
  expect(marks()).toEqual(['red', 'lock', 'lock'])
  // The second link is still locked, so the tap must only bring up a message.
  await game.tap(cells()[1]!.need('btn'))
  expect(client.seesLang(2233)).toBe(true)
  const take = async (index: number) => {
    await game.tap(cells()[index]!.need('btn'))
    UIMgr.hide(GETITEMTIP)
    await game.pass(0.1)
  }
  await take(0)
  expect(marks()).toEqual(['over', '', 'lock'])
  expect(client.texts(cells()[1]!.need('btn'))).toEqual(['6元'])
  await take(1)
  // The 6 vouchers from login are spent on the second link alone. The third can still be taken
  // with none left, so it is free like the first.
  expect(game.player.info.itemNumMap[VOUCHER]).toBe(0)
  await take(2)
  expect(marks()).toEqual(['over', 'over', 'over'])
  await game.pass(1.5)
  expect([isOpen(), game.player.info.tlgMap]).toEqual([false, {}])
  game.expectInSync()
})

test('a gift that runs out makes way for the next one, and the last one leaves an empty page', async () => {
  await logIn({ checkpoint: 105 })
  await game.edit(({ info }) => {
    // The ends lie an hour apart, so the jump of one hour below finishes the first gift and leaves
    // the second with an hour to go.
    info.tlgMap[TRIUMPH] = gift(TRIUMPH, 0, 1)
    info.tlgMap[HERO] = gift(HERO, 0, 2)
  })
  await game.pass(2)
  const shown = () => client.texts(client.window(LIMITGIFT)).join()
  for (const [arrow, here, away] of [
    ['rightBtn', '三头六臂', '初露锋芒'],
    ['leftBtn', '初露锋芒', '三头六臂'],
  ] as const) {
    await game.tap(client.window(LIMITGIFT).need(arrow))
    await game.pass(0.5)
    expect(shown()).toContain(here)
    expect(shown()).not.toContain(away)
  }
  await game.skipTo(game.now + HOUR_MS)
  expect(shown()).toContain('三头六臂')
  // he watches it end: after a longer jump the client would ask the server, which takes the gift and its window away
  await game.skipTo(game.player.info.tlgMap[HERO]!.endTime - 5 * SECOND_MS)
  await game.pass(5)
  expect(shown()).toContain('点击空白处关闭')
  sendTouch(client.node(`${LIMITGIFT}:dk_common_menhei80`))
  expect(isOpen()).toBe(false)
})

test('the chain winds through rows of two', () => {
  const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ sort: index + 1 }) as Product)
  // Each cell becomes its place in the chain plus the direction of its arrow, and `-` stands for a
  // filler cell.
  const layout = (count: number) => layoutChain(rows(count), 1).map(({ sort = '-', dir = '' }) => `${sort}${dir}`)
  expect(layout(1)).toEqual(['1'])
  expect(layout(3)).toEqual(['1', '2right', '-down', '3down'])
  // Read in pairs, the rows are 1 2, 4 3, 5 6, 8 7: every second row runs backwards. With three
  // products the 3 therefore sits on the right, and a filler takes the left cell.
  expect(layout(8)).toEqual(['1', '2right', '4left', '3down', '5down', '6right', '8left', '7down'])
})

test('an order is delivered once, and only while its product is the next one', () => {
  const role = newRole({ checkpoint: 210, items: { [VOUCHER]: 20, [SUMMONS]: 0 } })
  const ask = { giftId: TRIUMPH, productId: TRIUMPH }
  // Both orders are placed before either is paid, which is allowed. Paying the first uses up the
  // product, so the second can no longer be paid and no new order can be made.
  const [first, second] = [role.ask(14501, ask), role.ask(14501, ask)]
  const payFor = ({ orderId = '' }) => role.ask(12607, { gameOrderId: orderId })
  payFor(first)
  expect(() => payFor(first)).toThrow('订单已支付')
  expect(() => payFor(second)).toThrow('商品已售罄')
  expect(() => role.ask(14501, ask)).toThrow('礼包已结束')
  // Charged and delivered once despite the failed attempts: 20 - 6 = 14 vouchers and 3 summons.
  expect([VOUCHER, SUMMONS].map(item => role.info.itemNumMap[item])).toEqual([14, 3])
})

test('there is one gift a day at most, and most come only once', () => {
  // One server serves all twelve days, so `somebody` keeps his history; the setup is passed only
  // on day 0.
  const server = new BareServer()
  const giftsOf = (day: number) => {
    // The extra millisecond makes each visit a little more than a full day after the last, while
    // the time stays close to noon.
    vi.setSystemTime(WEDNESDAY_NOON + day * (DAY_MS + 1))
    const role = server.enter(day ? {} : { checkpoint: 410 }, 'somebody')
    role.ask(12601)
    return Object.keys(role.info.tlgMap).map(Number)
  }
  const days = Array.from({ length: 12 }, (_, day) => giftsOf(day))
  // The first and second gifts come once and never again. FRIEND is the one that returns, on day 3
  // and again on day 10, a week later.
  expect(days).toEqual([[TRIUMPH], [ARTIFACT], [], [FRIEND], [], [], [], [], [], [], [FRIEND], []])
})
