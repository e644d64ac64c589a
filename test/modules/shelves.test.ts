/*
 * Plays through the paid pages by tapping: daily packs, beginner gifts, two funds and the treasure
 * pot. A test logs a player in with a chosen stock, opens a page, taps nodes found by path, and
 * compares what the page shows with what game.player holds. A reply that is to be held or refused
 * has to be set up before the tap that asks for it. The last test needs no login, because it calls
 * plain rules with numbers.
 */
import { expect, test } from 'vitest'
import { Skeleton, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GradeFundActyModel } from '#modules/growthFund/GradeFundActyModel.ts'
import { dayTarget, luckOf } from '#modules/treasurePot/rules.ts'
import { TreasurePot } from '#modules/treasurePot/TreasurePot.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { DAILYMUSTBUYACTY, GETITEMTIP, GRADEFUNDACTY, GRADEFUNDVIPBUY, GUIXUFUNDACTY, NEWBIEGIFTACTY, TREASUREPOT } =
  UIEnums
const [JADE, VOUCHER] = [4, 212]
const held = (item: number) => game.player.info.itemNumMap[item] ?? 0

/** A finger beside the item cells. */
async function closeReward(): Promise<void> {
  sendTouch(client.node(`${GETITEMTIP}:heidi`))
  await game.pass(0.5)
}

/** Taps, and closes what tells of the reward. */
async function buy(at: Parameters<typeof game.tap>[0]): Promise<void> {
  await game.tap(at)
  if (UIMgr.isShow(GETITEMTIP)) UIMgr.hide(GETITEMTIP)
  await game.settle()
}

test('a must-buy costs what it says, and the first that sells out takes the bundle along', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 4 } })
  const page = await game.open(DAILYMUSTBUYACTY)
  const cells = page.need('reward').children
  const buttons = () => cells.map(cell => client.texts(cell.need('btnBuy')).join(''))
  expect(buttons()).toEqual(['免费', '60', '1', '3', '¥6元', '¥12元'])
  // 22 is the sum of the packs 1 + 3 + 6 + 12; the free pack and the one for 60 stay out of it.
  expect(client.texts(page.need('oneBuy/btnPay'))).toEqual(['18元', '单买共22元'])

  await buy(cells[0]!.need('btnBuy'))
  expect([client.read(cells[0]!.need('limitLbl')), page.need('oneBuy').active]).toEqual(['每日限购 1/1', true])
  // The free pack was used up above and left the bundle in place. This pack costs 3 of the 4
  // vouchers, and its selling out hides the bundle.
  await buy(cells[3]!.need('btnBuy'))
  expect([held(VOUCHER), page.need('oneBuy').active, buttons()[2]]).toEqual([1, false, '1'])
  expect(cells.map(cell => cell.need('mask').active)).toEqual([true, false, false, true, false, false])
  game.expectInSync()
})

test('the bundle stands for all packs', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 20 } })
  const page = await game.open(DAILYMUSTBUYACTY)
  await buy(page.need('oneBuy/btnPay'))
  const limits = page.need('reward').children.map(cell => client.read(cell.need('limitLbl')))
  // The second pack may be bought twice, and the bundle uses up both. It costs 18 of the 20
  // vouchers, which leaves 2.
  expect(limits).toEqual([1, 2, 1, 1, 1, 1].map(count => `每日限购 ${count}/${count}`))
  expect([held(VOUCHER), page.need('oneBuy').active]).toEqual([2, false])
})

test('a gift that is sold out goes to the end; the free box opens without asking for the list again', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 6 } })
  const page = await game.open(NEWBIEGIFTACTY)
  const names = () => client.cells(page.need('scrollView')).map(cell => client.read(cell.need('nameLbl')))
  expect(names()).toEqual(['初入四海', '求仙起步', '修行有成'])
  await buy(client.cells(page.need('scrollView'))[0]!.need('btnBuy'))
  expect(names()).toEqual(['求仙起步', '修行有成', '初入四海'])
  // Counted beforehand, because opening the page may already have asked for the list; what matters
  // is that the two taps on the box add no such request.
  const asked = game.server.asked(13201).length
  await buy(page.need('top/boxBg/icon_xrlb_bx'))
  await buy(page.need('top/boxBg/icon_xrlb_bx'))
  expect([game.server.asked(13203).length, game.server.asked(13201).length]).toEqual([1, asked])
  expect(page.need('top/boxBg/img_common_hongdian').active).toBe(false)
})

test('a second tap while the line is slow does not pay twice', async () => {
  await game.login({ checkpoint: 210, items: { [VOUCHER]: 100 } })
  const page = await game.open(NEWBIEGIFTACTY)
  const sellsTwice = client.cells(page.need('scrollView'))[2]!.need('btnBuy')
  const deliver = game.server.hold(12607)
  await game.tap(sellsTwice)
  // Two seconds go by with 12607 held back, so the guard against a second payment must last until
  // the reply and not merely outwait a quick double tap.
  await game.pass(2)
  await game.tap(sellsTwice)
  deliver()
  await game.settle()
  expect(held(VOUCHER)).toBe(70)
  // Once the first purchase has settled, the same button must work again. The gift costs 30, so
  // 100 falls to 70 and now to 40.
  await buy(sellsTwice)
  expect(held(VOUCHER)).toBe(40)
})

test('the free box closes again at 05:00 while its page is open', async () => {
  await game.login({ checkpoint: 210 }, { main: true })
  const page = await game.open(NEWBIEGIFTACTY)
  await buy(page.need('top/boxBg/icon_xrlb_bx'))
  expect(page.need('top/boxBg/img_common_hongdian').active).toBe(false)
  await game.skipTo(SceneModel.getEveryDayRefreshTime())
  // The page stays open across the refresh time, and these three seconds let the red dot return
  // without a tap.
  await game.pass(3)
  expect(page.need('top/boxBg/img_common_hongdian').active).toBe(true)
})

test('a fund opens at the first stage with something to claim, and moves on to the next', async () => {
  await game.login({ checkpoint: 210, level: 25, items: { [JADE]: 0, [VOUCHER]: 70 } })
  const page = await game.open(GRADEFUNDACTY)
  const rows = () => client.cells(page.need('right/rows'))
  expect(client.cells(page.need('right/stages'))).toHaveLength(2)
  await buy(page.need('right/btnBuy'))
  expect(client.read(`${GRADEFUNDVIPBUY}:stage`)).toBe('一阶段')
  await game.tap(`${GRADEFUNDVIPBUY}:btnBuy`)
  expect([UIMgr.isShow(GRADEFUNDVIPBUY), page.need('right/btnBuy').active, held(VOUCHER)]).toEqual([false, false, 2])
  await buy(rows()[0]!.need('btnPaid'))
  // The fund cost 68 of the 70 vouchers. JADE began at zero, so the 1600 were gained on this page,
  // which then moves on to stage 2 by itself.
  expect([GradeFundActyModel.stageTabIdx, held(JADE)]).toEqual([2, 8 * 200])
  expect(client.read(rows()[0]!.need('badge/lb'))).toBe('22级')
  await buy(rows()[0]!.need('btnFree'))
  // two of eight rows are reached
  expect([GradeFundActyModel.getCanOperateIdx(2), GradeFundActyModel.canGetIdex(2)]).toEqual([2, -1])
  expect(GradeFundActyModel.getSelectIdx()).toBe(2)
  game.expectInSync()
})

test("the tower fund's cells claim, also after a refusal, and its locked stages say so", async () => {
  await game.login({ checkpoint: 210, storey: 1009, items: { [VOUCHER]: 30 } })
  const page = await game.open(GUIXUFUNDACTY)
  expect(page.need('right/stages').active).toBe(false)
  await buy(page.need('right/btnBuy'))
  await game.tap(`${UIEnums.GUIXUFUNDVIPBUY}:btnBuy`)
  const cell = () => client.cells(page.need('right/rows'))[0]!.need('paid').children[0]!
  game.server.refuse(14087)
  await buy(cell())
  // A refusal must leave the cell usable: the first claim fails, and the second tap brings in
  // entries 101 and 102.
  await buy(cell())
  expect(Object.keys(game.player.notes.growthFunds[20]?.[1]?.vipInfoMap ?? {})).toEqual(['101', '102'])

  await game.edit({ storey: 2004 })
  MsgMgr.emit('UPDATEGUIXUFUNDREWARD')
  await game.pass(0.5)
  const tabs = client.cells(page.need('right/stages'))
  expect(tabs.map(tab => tab.need('lock').active)).toEqual([false, false, true, true, true])
  await game.tap(tabs[2]!)
  expect(client.seesLang(1983)).toBe(true)
})

test('the pot: a refused claim leaves its buttons alive, and a grand prize is drawn before it is shown', async () => {
  await game.login(
    { checkpoint: 210, items: { [VOUCHER]: 100 } },
    {
      edit: player => {
        player.notes.treasurePot.received = { 8: 1, 9: 1 }
      },
    },
  )
  // Pays for one order: the id from the first reply is what the second request needs, so the two
  // cannot change places.
  const { orderId } = await game.ask(12602, { id: 1 })
  await game.ask(12607, { gameOrderId: orderId })
  await game.open(DAILYMUSTBUYACTY)
  const pot = await game.open(TREASUREPOT)
  expect(client.read(pot.need('luck/lb'))).toBe('100%')
  game.server.refuse(14651)
  await game.tap(pot.need('btnGet'))
  await game.tap(pot.need('btnGet'))
  // The refused claim counts as a request too. Two requests mean that the button still answered
  // after the refusal.
  expect(game.server.asked(14651)).toHaveLength(2)
  expect([UIMgr.isShow(GETITEMTIP), pot.need('btnGray').active]).toEqual([true, true])

  await closeReward()
  expect(pot.need('run', Skeleton).node.active).toBe(true)
  expect(UIMgr.isShow(GETITEMTIP)).toBe(false)
  await game.pass(2)
  await closeReward()
  game.expectInSync()

  // the player leaves while the lights run
  pot.need('', TreasurePot).getResponseThen({ dailyMap: { [JADE]: 60 }, grandMap: { [JADE]: 680 } })
  // The reply above goes straight to the component and not through the server, so the sync check
  // has to stand before it. Leaving now must show the withheld reward at once, with the page
  // beneath open again.
  await closeReward()
  expect(UIMgr.isShow(GETITEMTIP)).toBe(false)
  await game.tap(pot.need('title/btn_common_back'))
  expect([UIMgr.isShow(GETITEMTIP), UIMgr.isShow(DAILYMUSTBUYACTY)]).toEqual([true, true])
})

test('the pot leads back to its page, but not when all windows close', async () => {
  await game.login({ checkpoint: 210 })
  await game.open(DAILYMUSTBUYACTY)
  const pot = await game.open(TREASUREPOT)
  await game.tap(pot.need('title/btn_common_back'))
  expect(UIMgr.openWindows.map(window => window.uiname)).toEqual([DAILYMUSTBUYACTY])
  await game.open(TREASUREPOT)
  UIMgr.closeAllOpen()
  // Settling first gives a page that reopens by mistake time to appear before the list is checked.
  await game.settle()
  expect(UIMgr.openWindows).toEqual([])
})

test('the luck of the days, and what a day asks for once it has paid out', () => {
  expect([0, 1, 2, 3, 4].map(days => luckOf(days, 2))).toEqual([0, 50, 100, 0, 50])
  expect([3, 6, 7].map(days => luckOf(days, 6))).toEqual([0, 0, 0])
  // The target is 6 times the number of the next claim, capped by the second value: after one
  // claim 6 × 2 = 12, after five still 6 × 3 = 18. A missing cap works like 1.
  expect([undefined, 1, 2, 5].map(received => dayTarget([6, 3], received))).toEqual([6, 12, 18, 18])
  expect([dayTarget([6, 1], 4), dayTarget([6], 4)]).toEqual([6, 6])
})
