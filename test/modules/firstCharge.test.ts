/*
 * Tests the page of the first payment, first its rules and then the page itself. stateOfTier and
 * lengthOfPayments are called directly with fixed times and amounts. The later tests log in a
 * player, open the page and follow the caption of its button through buying, claiming and waiting.
 * Request 12603 brings the record of payments and 12607 buys a pack; both are held, lost or
 * amended to see how the page copes.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { addDays } from '#model/scene/days.ts'
import { lengthOfPayments, type RechargeTier, stateOfTier, TierState } from '#modules/firstCharge/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { FIRSTCHARGE, GETITEMTIP, MONTHCARDACTY, NEWHEROTIP, RECHARGERECOMMEND } = UIEnums
const VOUCHER = 212
const { NOT_REACHED, CLAIMABLE, DONE, CLAIMABLE_TOMORROW } = TierState

// The clock is faked while the game runs, so the real one is restored for the test that follows.
afterEach(() => vi.useRealTimers())

describe('the first tier pays on three game days', () => {
  const tier = { id: 1, FirstReward: [], SecondReward: [], ThirdReward: [] } as Partial<RechargeTier> as RechargeTier
  const at = (day: number, hour: number, minute = 0) => new Date(2031, 2, day, hour, minute).getTime()
  // A case gives the time the tier was reached, the claims made so far, the present time and the
  // state. Days turn at 05:00: reached on the 10th at 04:59, the tier belongs to the day before,
  // so at 05:00 its second day starts and the second claim is due.
  test.each([
    ['the day it was reached', at(10, 12), 0, at(10, 12), CLAIMABLE],
    ['claimed that day', at(10, 12), 1, at(11, 4, 59), CLAIMABLE_TOMORROW],
    ['from the next morning on', at(10, 12), 1, at(11, 5), CLAIMABLE],
    ['reached before five, the day ends that morning', at(10, 4, 59), 1, at(10, 5), CLAIMABLE],
    ['reached at five, it lasts until the next one', at(10, 5), 1, at(11, 4, 59), CLAIMABLE_TOMORROW],
    ['missed claims stay due', at(10, 12), 2, at(12, 12), CLAIMABLE],
    ['nothing is left after the third', at(10, 12), 3, at(12, 12), DONE],
  ])('%s', (_, completeTime, awardPro, now, state) => {
    expect(stateOfTier(tier, { id: 1, awardPro, completeTime }, now)).toBe(state)
  })
  test('a tier without a record is not reached', () => {
    expect(stateOfTier(tier, undefined, at(10, 12))).toBe(NOT_REACHED)
  })
})

test.each([
  [0, 0],
  [3, 125],
  [6, 250],
  [18, 375],
  [198, 1000],
  [999, 1000],
])('%i yuan fill %i of the bar', (paid, length) => {
  // Each tier fills 250, whatever it costs. For 18 yuan the first tier is full, and 12 of the 24
  // yuan up to the next give 125 more, so 375. Beyond the last tier the bar stays at 1000.
  const tiers = [6, 30, 98, 198].map(Payment => ({ Payment })) as RechargeTier[]
  expect(lengthOfPayments(paid, tiers, 250)).toBe(length)
})

function closePopups(): void {
  for (const window of [NEWHEROTIP, GETITEMTIP]) UIMgr.hide(window)
}

test('a recommended pack is bought from the page, and the tier that it reaches can be claimed at once', async () => {
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 10 } }, { main: true })
  const page = await game.open(FIRSTCHARGE)
  expect(client.read(page.need('btn/lb'))).toBe('前往充值')
  await game.tap(page.need('btn'))
  expect(client.read(`${RECHARGERECOMMEND}:btnBuy/voucher/voucherLbl2`)).toBe('6')
  await game.tap(`${RECHARGERECOMMEND}:btnBuy`)
  closePopups()
  // Ten vouchers less the price of 6 leave 4.
  expect([game.player.info.itemNumMap[VOUCHER], UIMgr.isShow(RECHARGERECOMMEND)]).toEqual([4, false])

  expect([client.read(page.need('btn/lb')), client.read(page.need('amount'))]).toEqual(['领取', '6元'])
  await game.tap(page.need('btn'))
  await game.pass(1)
  closePopups()
  // The caption now says to come back tomorrow, as the second reward is due only after the next
  // 05:00.
  expect(client.read(page.need('btn/lb'))).toBe('明日再来')
  game.expectInSync()

  // One second past five on the next day is enough, and the page has stayed open all the while.
  await game.skipTo(addDays(new Date(game.now).setHours(5, 0, 1, 0), 1))
  expect(client.read(page.need('btn/lb'))).toBe('领取')
})

test('the page hears of a payment whose popup was closed meanwhile', async () => {
  await game.login({ checkpoint: 110, items: { [VOUCHER]: 10 } })
  const page = await game.open(FIRSTCHARGE)
  await game.tap(page.need('btn'))
  // The reply to the purchase is held until its popup is gone, so the page has to learn of the
  // payment by itself.
  const confirm = game.server.hold(12607)
  await game.tap(`${RECHARGERECOMMEND}:btnBuy`)
  await game.tap(`${RECHARGERECOMMEND}:close`)
  confirm()
  await game.pass(1)
  expect(client.read(page.need('btn/lb'))).toBe('领取')
})

test('a lost record is asked for again; until it is there the page tells of the hero only', async () => {
  await game.login({ checkpoint: 110 })
  game.server.lose(12603)
  const page = await game.open(FIRSTCHARGE)
  // With no record yet, the button would have to guess between paying and claiming, so it is not
  // shown.
  expect(page.need('btn').activeInTree).toBe(false)
  await game.tap(page.need('panel1/btn_shouchong_cakan'))
  expect(UIMgr.isShow(UIEnums.HEROTIP)).toBe(true)
  await game.pass(3)
  expect(client.read(page.need('btn/lb'))).toBe('前往充值')
  game.takeWarnings()
})

test('what is brought up to date stands still', async () => {
  await game.login({ checkpoint: 110 })
  const page = await game.open(FIRSTCHARGE)
  await game.pass(2)
  const tabs = page.need('tabs')
  const { y } = tabs
  MsgMgr.emit('GAMEDAYREADY')
  // A tenth of a second is short enough to catch the tabs on the move if the refresh played their
  // entrance again. The second 12603 proves that the refresh took place.
  await game.pass(0.1)
  expect([game.server.asked(12603).length, tabs.y]).toEqual([2, y])
})

test('packs that were bought are passed over; the way to a payment is remembered, but not beyond the page', async () => {
  await game.login({ checkpoint: 110 })
  // These packs count as bought, so the button leads on to the month card instead of recommending
  // one.
  game.server.amend(12603, { idList: [7, 8] })
  SceneModel.chargeEvt('1', '6')
  const page = await game.open(FIRSTCHARGE)
  await game.tap(page.need('btn'))
  // Leaving for the month card hides the page but keeps the id '6'; closing the page by its own
  // button, below, clears it.
  expect([UIMgr.isShow(FIRSTCHARGE), UIMgr.isShow(MONTHCARDACTY), SceneModel.qiangtan_id]).toEqual([false, true, '6'])
  const again = await game.open(FIRSTCHARGE)
  await game.tap(again.need('close'))
  expect(SceneModel.qiangtan_id).toBe('')
})
