/*
 * Checks the shop, the trader and the workshop from both sides: taps drive the client, game.ask
 * sends requests straight to the server, and heldOnClient tells what the client believes it owns.
 * Many tests hold, lose or drop a numbered message to open a gap in which a second tap, a window
 * switch or the daily refresh happens. What was asked and what is left over then tell whether a
 * purchase counted once.
 */
import { expect, test } from 'vitest'
import { EditBox } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { planOneKey } from '#modules/EquipCompose/rules.ts'
import { nextReset } from '#modules/shop/goodsCell.ts'
import { Limit } from '#modules/shop/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const { COIN, GOLD, JINGPO, SHENCUI } = ItemEnums
const { SHOP, BUYITEM, TRADER, WORKSHOPCOMPOSE } = UIEnums
const goodsCells = () => client.cells(`${SHOP}:scrollView`)
const expPills = () => client.cell(`${SHOP}:scrollView`, '经验丹')
const closeReward = async () => {
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.pass(0.5)
}

test('goods are paid once even if the reply is lost, sell out, and are back the next day', async () => {
  await game.login({ checkpoint: 110, items: { [COIN]: 100_000 } })
  await game.open(SHOP)
  await game.tap(expPills())
  await game.tap(`${BUYITEM}:max2`)
  game.server.lose(11302)
  await game.tap(`${BUYITEM}:btnBuy`)
  // The reply to the first tap is lost, and this tap falls into the wait. The ten pieces cost
  // 40,000 coins, so being charged twice would leave 20,000 instead of 60,000.
  await game.tap(`${BUYITEM}:btnBuy`)
  await game.pass(4)
  await closeReward()
  expect([heldOnClient(COIN), expPills().need('out').active]).toEqual([60_000, true])
  // Asks the server past the client's sold-out mark, so the limit is seen to hold there as well.
  // One day later the same request passes.
  await expect(game.ask(11302, { id: 101, num: 1 })).rejects.toThrow('次数')
  await game.skipTo(game.now + DAY_MS)
  await game.ask(11302, { id: 101, num: 1 })
  game.expectInSync()
})

test('a popup that was reopened before the reply to a purchase counts it', async () => {
  await game.login({ checkpoint: 110, items: { [COIN]: 100_000 } })
  await game.open(SHOP)
  await game.tap(expPills())
  const arrive = game.server.hold(11302)
  await game.tap(`${BUYITEM}:btnBuy`)
  UIMgr.hide(BUYITEM)
  await game.tap(expPills())
  const left = () => [client.read(`${BUYITEM}:leftLbl`), client.read(`${BUYITEM}:editbox`)]
  await game.tap(`${BUYITEM}:max2`)
  // The reopened popup still offers 10, as the reply for the one piece is held back. When it
  // arrives, the chosen count has to fall to 9 along with what is left.
  expect(left()).toEqual(['剩余次数： 10', '10'])
  arrive()
  await game.pass(1)
  expect(left()).toEqual(['剩余次数： 9', '9'])
})

test('the weapon page ignores a late reply, and asks before a refresh until the box is ticked', async () => {
  await game.login({ grown: true })
  await game.open(SHOP)
  const release = game.server.hold(13752)
  await game.open(SHOP, `${SHOP}JUMP`, 8)
  await game.tap(`${SHOP}:btns/view/content/btn1`)
  const daily = goodsCells().map(cell => client.read(cell.need('lb_1')))
  // The reply for page 8 arrives after the switch to another tab. Had it been drawn, the names
  // read just before would no longer match.
  release()
  await game.settle()
  expect(goodsCells().map(cell => client.read(cell.need('lb_1')))).toEqual(daily)

  const gold = heldOnClient(GOLD)
  await game.open(SHOP, `${SHOP}JUMP`, 8)
  await game.tap(`${SHOP}:refresh`)
  await game.tap(`${UIEnums.SHOPBUYTIP}:area`)
  await game.tap(`${UIEnums.SHOPBUYTIP}:ok`)
  await game.tap(`${SHOP}:refresh`)
  expect([heldOnClient(GOLD), client.read(`${SHOP}:refresh/count`)]).toEqual([gold - 40, '8/10'])
})

// Months count from zero, and 11 January 2027 is a Monday. A period turns at 05:00, so Monday at
// 04:00 still belongs to the old week and resets an hour later, while at 06:00 the next reset is
// the 18th. The moment 05:00 itself already belongs to the new period, as the last row shows.
test.each([
  [Limit.WEEKLY, new Date(2027, 0, 11, 4), new Date(2027, 0, 11, 5)],
  [Limit.WEEKLY, new Date(2027, 0, 11, 6), new Date(2027, 0, 18, 5)],
  [Limit.WEEKLY, new Date(2027, 0, 10, 6), new Date(2027, 0, 11, 5)],
  [Limit.MONTHLY, new Date(2026, 11, 31, 6), new Date(2027, 0, 1, 5)],
  [Limit.DAILY, new Date(2027, 0, 11, 5), new Date(2027, 0, 12, 5)],
])('limit %i at %s begins anew at %s', (limit, now, reset) => {
  expect(nextReset(limit, now.getTime())).toBe(reset.getTime())
})

test('the trader sells a slot once, and refreshes free before he asks for gold', async () => {
  await game.login({ grown: true })
  await game.open(TRADER)
  await game.tap(`${TRADER}:slots/slot0/btn_common_red`)
  await closeReward()
  await game.tap(`${TRADER}:slots/slot0/btn_common_red`)
  expect(game.server.asked(11305)).toHaveLength(1)
  const gold = heldOnClient(GOLD)
  for (let times = 0; times < 4; times++) {
    await game.tap(`${TRADER}:btn_yysr_shuaxin`)
    await game.pass(0.2)
  }
  await game.tap(`${TRADER}:ts/ok`)
  expect([heldOnClient(GOLD), client.read(`${TRADER}:cd/time`)]).toEqual([gold - 20, '4/5'])
})

test('the trader neither redraws his wares during a purchase nor sells any while he redraws them', async () => {
  await game.login({ grown: true })
  await game.open(TRADER)
  const sold = client.read(`${TRADER}:slots/slot0/lb_1`)
  // The dropped purchase stays unsettled even when the window is closed and reopened, so both taps
  // on the refresh must leave the wares alone. After four seconds the slot is locked and still
  // shows the ware that was tapped.
  game.server.drop(11305)
  await game.tap(`${TRADER}:slots/slot0/btn_common_red`)
  await game.tap(`${TRADER}:btn_yysr_shuaxin`)
  UIMgr.hide(TRADER)
  await game.open(TRADER)
  await game.tap(`${TRADER}:btn_yysr_shuaxin`)
  await game.pass(4)
  await closeReward()
  const slot = client.node(`${TRADER}:slots/slot0`)
  expect([client.read(slot.need('lb_1')), slot.need('lock').active]).toEqual([sold, true])

  const release = game.server.hold(11304)
  await game.tap(`${TRADER}:btn_yysr_shuaxin`)
  await game.tap(`${TRADER}:slots/slot1/btn_common_red`)
  release()
  await game.settle()
  // The two requests are the dropped purchase and its repetition. The tap on slot 1 during the
  // held refresh added none.
  expect(game.server.asked(11305)).toHaveLength(2)
})

test('a trader and a shop that are open at five show the goods of the new day', async () => {
  await game.login({ checkpoint: 610 }, { main: true })
  await game.open(SHOP, `${SHOP}JUMP`, 7)
  await game.open(TRADER)
  const race = client.read(`${SHOP}:tip/lb`)
  await game.skipTo(game.now + DAY_MS)
  // Takes the names from the server's record: an entry holds a row id, the row's first commodity
  // starts with an item id, and that leads to the name.
  const wares = Object.values(game.player.notes.trader.shopRandomMap).map(
    ({ id }) => DBMgr.data.itemsDB[DBMgr.data.ShopRandomDB[id]!.commodity[0]![0]]!.name,
  )
  expect(client.node(`${TRADER}:slots`).children.map(slot => client.read(slot.need('lb_1')))).toEqual(wares)
  expect(client.read(`${SHOP}:tip/lb`)).not.toBe(race)
})

test('whoever taps a ware at five, while the day is still being asked for, sees the new one instead of buying it', async () => {
  await game.login({ grown: true }, { main: true })
  await game.skipTo(SceneModel.getEveryDayRefreshTime() - 2 * SECOND_MS)
  await game.open(TRADER)
  const arrive = game.server.hold(10005)
  // Crosses 05:00 by one second while 10005 is held, so the window is past the refresh time
  // without its answer.
  await game.pass(3)
  const [slot, ware] = [`${TRADER}:slots/slot0`, () => client.read(`${TRADER}:slots/slot0/lb_1`)]
  const yesterday = ware()
  await game.tap(`${slot}/btn_common_red`)
  expect([ware() === yesterday, game.server.asked(11305).length]).toEqual([false, 0])
  // The first tap merely brought up the new ware; buying takes a second tap, made on what is now
  // visible.
  await game.tap(`${slot}/btn_common_red`)
  expect(game.server.asked(11305)).toHaveLength(1)
  arrive()
})

// The item starts at zero and rises to 5000 with the window open. The forge shows 2 instead,
// because the 6 pieces of 11102 make two at three each.
test.each([
  { window: UIEnums.NEWBAG, label: 'top/lb_1', item: COIN, shown: '5000' },
  { window: TRADER, label: 'coin/lb', item: COIN, shown: '5000' },
  { window: WORKSHOPCOMPOSE, label: 'equip/num', item: COIN, shown: '2' },
  { window: UIEnums.WORKSHOPYIBAO, label: 'huobi/lb', item: SHENCUI, shown: '5000' },
])('$window follows what is bought in a window above it', async ({ window, label, item, shown }) => {
  await game.login({ checkpoint: 610, items: { [item]: 0, 11102: 6 } })
  await game.open(window)
  await game.edit({ items: { [item]: 5000 } })
  expect(client.read(`${window}:${label}`)).toBe(shown)
})

test('a typed forge count outlasts a change of other items', async () => {
  await game.login({ items: { [COIN]: 100_000, 11102: 12 } })
  await game.open(WORKSHOPCOMPOSE)
  client.get(`${WORKSHOPCOMPOSE}:equip/num`, EditBox).type('2')
  // SHENCUI is not what this forge count is made from, so its change must not overwrite the typed
  // 2.
  await game.edit({ items: { [SHENCUI]: 5 } })
  expect(client.read(`${WORKSHOPCOMPOSE}:equip/num`)).toBe('2')
})

test('one-key forging pushes new pieces up the tiers, and the server takes what the box showed', async () => {
  await game.login({ items: { [COIN]: 100_000, 11102: 10, 11103: 0 } })
  // The plan lists changes, so spent coins are negative and the sign is turned.
  const coins = -planOneKey(DBMgr.equipCompose[1]!, heldOnClient).get(COIN)!
  await game.open(WORKSHOPCOMPOSE)
  await game.tap(`${WORKSHOPCOMPOSE}:equip/btnOneKey`)
  await game.tap(`${WORKSHOPCOMPOSE}:equip/oneKey/ok`)
  // Ten of 11102 make three of 11103 with one left, and those three make one 11104. The request
  // names just the end product, not the pieces made on the way.
  expect(game.server.asked(10507)).toEqual([{ type: 1, itemMap: { 11104: 1 } }])
  expect([11102, 11103, 11104, COIN].map(heldOnClient)).toEqual([1, 0, 1, 100_000 - coins])
  await expect(game.ask(10507, { type: 1, itemMap: { 11105: 1 } })).rejects.toThrow()
})

test('a synthesis melts the ornaments that were sent, whatever is selected when the reply comes', async () => {
  await game.login({ items: { [COIN]: 100_000, 12301: 6 } })
  await game.open(WORKSHOPCOMPOSE, `${WORKSHOPCOMPOSE}JUMP`, 2)
  const page = client.node(`${WORKSHOPCOMPOSE}:ornament`)
  await game.tap(page.need('btnOneKey'))
  const release = game.server.hold(11802)
  await game.tap(page.need('btnCompose'))
  // Changes the selection while the reply is out. Five of the six ornaments 301 were sent, so one
  // must remain beside the new 401.
  await game.tap(page.need('slots/slot1'))
  await game.tap(page.need('scrollView/view/content').children[5]!)
  release()
  await game.settle()
  expect(Object.values(UserModel.instance.ornamentMap).map(({ configId }) => configId)).toEqual([301, 401])
  game.expectInSync()
})

test('dismantling sends the selected copies, and shows its reward even if the window closes during the effect', async () => {
  await game.login({ checkpoint: 602, items: { 15001: 2, [SHENCUI]: 0 } })
  const window = await game.open(UIEnums.WORKSHOPYIBAO)
  await game.tap(window.need('scrollView/view/content').children.find(({ active }) => active)!)
  const promised = client.read(window.need('yield/num'))
  client.tap(window.need('btnConvert'))
  await game.settle()
  // Going back during the effect must bring the reward up, not lose it.
  await game.tap(window.need('title/btn_common_back'))
  expect([heldOnClient(15001), `${heldOnClient(SHENCUI)}`, UIMgr.isShow(UIEnums.GETITEMTIP)]).toEqual([
    1,
    promised,
    true,
  ])
})

test('only the fragments of heroes with all their stars are converted', async () => {
  await game.login({ heroes: [1001], items: { 31001: 3, [JINGPO]: 0 } })
  // Without full stars the server refuses the fragments. The edit below raises the hero to his
  // maximum, after which the 3 fragments yield 30.
  await expect(game.ask(13750, { heroMap: { 31001: 3 } })).rejects.toThrow()
  await game.edit(({ info }) => {
    info.heroMap[1001]!.starLv = DBMgr.getRoleStarMax(1001)
  })
  await game.open(UIEnums.WORKSHOPHERO)
  UIMgr.dispatch(UIEnums.WORKSHOPHERO, 'BATCHSELECTTICONFIRM', [5])
  client.tap(`${UIEnums.WORKSHOPHERO}:btnConvert`)
  await game.settle()
  client.tap(client.cells(`${UIEnums.WORKSHOPHERO}:scrollView`)[0]!)
  expect(client.node(`${UIEnums.WORKSHOPHERO}:yield`).active).toBe(false)
  expect([heldOnClient(31001), heldOnClient(JINGPO)]).toEqual([0, 30])
})
