/*
 * Checks what a player earns while away: idle income, quick battles and the boxes for checkpoints
 * reached. Time is moved with skipTo, after which the window is opened and claimed from, and coins
 * are compared with the rate in the checkpoint table. Where the client already declines an action,
 * the same request is often sent directly as well, to show that the server refuses it on its own.
 */
import { expect, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { Button } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { claimBoxes, enterStrip, isOpen } from './hangup/strip.ts'
import { main } from './mainui/screen.ts'

const PROFIT = UIEnums.HANGUPPROFIT
const FAST = UIEnums.FASTPANEL
const [COIN, GOLD, CLUE] = [3, 4, 10]

/**
 * Finds the coin row among the checkpoint's rewards; its second entry is the amount for one
 * minute.
 */
const coinsAMinute = (id: number) =>
  Number(DBMgr.data.ThreadCheckpointsDB[id]!.timeReward.find(([item]) => item === COIN)![1])
const claim = () => game.tap(`${PROFIT}:btn_lingqu_guaji`)

async function openProfitAfter(ms: number): Promise<void> {
  // Time passes before the window opens, so it shows the income that has gathered by then.
  await game.skipTo(game.now + ms)
  await game.tap(main('hangup/fight/profit'))
}

test('idle income grows up to its limit, is claimed once, and begins anew', async () => {
  await enterStrip({ checkpoint: 109, level: 59 })
  const coins = heldOnClient(COIN)
  // Two hours more than the limit. Clock and payment must both stop at eight hours, which is 480
  // minutes.
  await openProfitAfter(10 * HOUR_MS)
  await game.pass(2)
  expect(client.read(`${PROFIT}:time`)).toBe('08:00:00')
  const cells = client.window(PROFIT).need('scrollview/view/content').children
  // A cell of another kind yields false instead of an id, so the comparison would fail.
  expect(cells.slice(0, 4).map(cell => cell instanceof ItemView && cell.id)).toEqual([COIN, 40001, 1, CLUE])
  await claim()
  expect(heldOnClient(COIN) - coins).toBe(480 * coinsAMinute(109))
  game.expectInSync()

  await openProfitAfter(50_000)
  await claim()
  // Below one minute the client only shows a hint: the count of requests is still 1 from the first
  // claim.
  expect([client.seesLang(1151), game.server.asked(10112).length]).toEqual([true, 1])
  await expect(game.ask(10112)).rejects.toThrow('不足1分钟')
})

test('a claim that raises the level shows that', async () => {
  await enterStrip({ checkpoint: 102 })
  await openProfitAfter(2 * HOUR_MS)
  await claim()
  expect(client.read(`${UIEnums.LVUP}:main/lv`)).toBe('1')
})

test('clues beyond their limit are warned of; they wait on a no, and are lost on a yes', async () => {
  await enterStrip({ checkpoint: 109, items: { [CLUE]: 999 } })
  await openProfitAfter(10 * MINUTE_MS)
  await claim()
  await game.tap(`${UIEnums.LIMITTIP}:cancel`)
  expect([isOpen(PROFIT), game.server.asked(10112).length]).toEqual([false, 0])
  // No time is added here, so the claim below takes the income that the refusal left waiting.
  await openProfitAfter(0)
  await claim()
  await game.tap(`${UIEnums.LIMITTIP}:ok`)
  // Only one clue fits between 999 and the limit of 1000; the rest of the ten minutes is gone.
  expect(heldOnClient(CLUE)).toBe(1000)
})

test('quick battles are free once, then cost more each time, run out, and are back the next day', async () => {
  await enterStrip({ checkpoint: 103, level: 59, items: { [GOLD]: 1000 } })
  const coins = heldOnClient(COIN)
  await game.open(FAST)
  await game.tap(`${FAST}:pass`)
  const prices = []
  // The free battle has a button of its own, and the five paid ones share another.
  for (const button of ['btn', ...Array(5).fill('btn1')]) {
    const gold = heldOnClient(GOLD)
    await game.tap(`${FAST}:${button}`)
    prices.push(gold - heldOnClient(GOLD))
    await game.tap(`${UIEnums.FASTREWARDS}:blackBg`)
    await game.pass(2)
  }
  // Together 700 of the 1000 gold, so what stops the seventh battle is the number of tries and not
  // the price.
  expect(prices).toEqual([0, 50, 100, 150, 200, 200])
  // Each of the six battles pays as much as 120 minutes of idling.
  expect(heldOnClient(COIN) - coins).toBe(6 * 120 * coinsAMinute(103))
  await game.tap(`${FAST}:btnUnuse`)
  expect(client.seesLang(1107)).toBe(true)
  await expect(game.ask(10113)).rejects.toThrow('次数不足')

  await game.skipTo(game.now + DAY_MS)
  await game.reload()
  const panel = await game.open(FAST)
  // The free battle is back after a day, while the tick for skipping, set before, has survived
  // both the night and the reload.
  expect(['btn', 'pass/btn_bag_dagou'].map(name => panel.need(name).active)).toEqual([true, true])
})

test("a quick battle's level-up is shown after its rewards, though the patch came long before", async () => {
  await enterStrip({ checkpoint: 103 })
  await game.open(FAST)
  await game.tap(`${FAST}:btn`)
  // Long enough for the new level to have reached the client, yet it must wait until the rewards
  // are closed.
  await game.pass(3.5)
  await game.tap(`${UIEnums.FASTREWARDS}:blackBg`)
  expect([client.read(`${UIEnums.LVUP}:main/lv`), isOpen(FAST)]).toEqual(['1', true])
})

test('the list of boxes claims one, then all that are reached', async () => {
  await game.login({ checkpoint: 110 })
  const window = await game.open(UIEnums.PASSREWARD)
  const rows = () => client.cells(window.need('UIScrollView'))
  await game.tap(rows()[0]!.need('btn'))
  expect(UserModel.instance.boxAwardIdList).toEqual([103])
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.tap(window.need('btn'))
  // The common button takes 106 and 110 in one go and leaves 103 alone. With nothing left to
  // claim, it can no longer be pressed.
  expect([UserModel.instance.boxAwardIdList, window.need('btn', Button).interactable]).toEqual([[103, 106, 110], false])
  game.expectInSync()
})

// Requests that the windows would not send, each with the reason expected. claimBoxes has already
// emptied the reached boxes, so 103 is taken and claiming all finds nothing; 203 lies beyond
// checkpoint 202, and 104 has no box.
test.each([
  [10109, { id: 103 }, '已领取'],
  [10109, { id: 203 }, '请先通关'],
  [10109, { id: 104 }, '没有宝箱'],
  [10110, {}, '没有可领取'],
  [10118, {}, '战力不足'],
] as const)('the server refuses %i with %o', async (id, ask, reason) => {
  await game.login({ checkpoint: 202, level: 30 }, { edit: claimBoxes })
  await expect(game.ask(id, ask)).rejects.toThrow(reason)
})
