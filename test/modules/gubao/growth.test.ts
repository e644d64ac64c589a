/*
 * Plays the growth of treasures through its windows and checks what the player holds afterwards
 * against what those windows promised. A test logs in with exact stars and items, opens a window,
 * presses its buttons and then reads labels, item counts and server records. The item counts at
 * login are chosen to fit the prices, so a changed price shows up as a wrong remainder. Choosing
 * fragments takes two taps on the same button of the chooser, one to fill and one to confirm, and
 * the window that asked for them has to be pressed again to pay.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { cellOf, FRAGMENT, listed, loginWith, press } from './treasures.ts'

const { GUBAO, GUBAOTIP, GUBAOCULTIVATE, GUBAODEBRISCHOOSE, GUBAOLIANHUA, GUBAOZHULING, ZHIBAOCULTIVATE } = UIEnums
const CAST = UIEnums.GUBAOUPGRADEITEMCAST
const [JADE, COIN, UNIVERSAL] = [20, 3, 32904]
/** Fragments of purple treasures. */
const [OWN, DRUM, LAMP] = [FRAGMENT + 101, FRAGMENT + 108, FRAGMENT + 109]

const held = (...items: number[]) => items.map(item => UserModel.instance.getItemNum(item))
/**
 * Treasure 101 stands before its sixth star, which costs 150 jade, 30 of its own fragments and 10
 * others. One own fragment is left over, and the lamp's 50 must stay out of the choice because
 * treasure 109 has five stars itself, while the drum's 108 has six.
 */
const fifthStar = () =>
  loginWith({ 101: 5, 108: 6, 109: 5 }, { [JADE]: 150, [OWN]: 31, [DRUM]: 8, [LAMP]: 50, [UNIVERSAL]: 6 })
const choices = () => client.node(`${GUBAODEBRISCHOOSE}:scrollView/view/content`).children
/**
 * Reads the rows in the order they are drawn, as chosen/held.
 */
const chosen = () => choices().map(row => client.read(row.need('lb')))

test('a star takes exactly the fragments that were chosen, and gives what the window promised', async () => {
  await fifthStar()
  await game.open(GUBAO)
  await press(cellOf(101))
  await press(`${GUBAOTIP}:info/btns1/btn_lianhua`)
  // Has to be read before the star is paid, since the same window moves on to the following star
  // afterwards.
  const promised = client.read(`${GUBAOCULTIVATE}:attContent/att1/next`)

  // Nothing is chosen yet, so this press opens the chooser instead of paying; the same press
  // further down pays.
  await press(`${GUBAOCULTIVATE}:upStar/pulic_btn_yellow`)
  await game.tap(`${GUBAODEBRISCHOOSE}:btnOneKey`)
  // The 10 others are made up of all 8 drum fragments and 2 universal ones. The lamp gets no row,
  // although 50 of its fragments are held.
  expect(chosen()).toEqual(['8/8', '2/6'])
  await game.tap(`${GUBAODEBRISCHOOSE}:btnOneKey`)
  await press(`${GUBAOCULTIVATE}:upStar/pulic_btn_yellow`)

  // What is left: 150 - 150 jade, 31 - 30 own, 8 - 8 drum, the lamp untouched and 6 - 2 universal.
  expect(held(JADE, OWN, DRUM, LAMP, UNIVERSAL)).toEqual([0, 1, 0, 50, 4])
  expect(client.read(`${GUBAOCULTIVATE}:attContent/att1/now`)).toBe(promised)
  expect(client.node(`${GUBAOCULTIVATE}:upStar/price/item3/pro`).color).toBe('#d52d2d')
  game.expectInSync()
})

// Both treasures begin with one star and the 10 fragments that the second star costs. The list is
// read again while the refining window is open, so it has to follow the payment without being
// reopened.
test('a treasure that has spent its fragments leaves the tab of those that can star up', async () => {
  await loginWith({ 101: 1, 104: 1 }, { [JADE]: 100, [OWN]: 10, [FRAGMENT + 104]: 10 })
  await game.open(GUBAO)
  await press(`${GUBAO}:gubao/tag/btn3`)
  expect(listed()).toEqual([101, 104])
  await game.open(GUBAOLIANHUA, 'GUBAOLIANHUA', UserModel.instance.gubaoMap[101])
  await press(`${GUBAOLIANHUA}:pulic_btn_yellow`, 2)
  // The next star asks for 15 fragments and none are left, which is why 101 drops out of the list
  // while 104 stays.
  expect(client.read(`${GUBAOLIANHUA}:price/item2/pro`)).toBe('15')
  expect(listed()).toEqual([104])
})

// Opening the chooser and confirming in it gives the price slots a reason to be drawn again. A
// listener added at each drawing would then report one tap several times, and the exact list of
// calls would not match.
test('a price slot leads to the sources of its own item, once however often it was drawn', async () => {
  await fifthStar()
  await game.open(GUBAO)
  await press(cellOf(101))
  await press(`${GUBAOTIP}:info/btns1/btn_lianhua`)
  await press(`${GUBAOCULTIVATE}:upStar/price/item3`)
  await game.tap(`${GUBAODEBRISCHOOSE}:btnOneKey`)
  await game.tap(`${GUBAODEBRISCHOOSE}:btnOneKey`)
  const itemWay = vi.spyOn(TipMgr, 'itemWay').mockImplementation(() => {})
  // Registered at once, so the real method comes back even if an expectation below throws.
  onTestFinished(() => itemWay.mockRestore())
  for (const slot of ['item1', 'item2']) await press(`${GUBAOCULTIVATE}:upStar/price/${slot}`)
  expect(itemWay.mock.calls).toEqual([[JADE], [OWN]])
})

// The need is 30. The universal handle goes to its end first and takes all 15, so the own row,
// pulled to 22, falls back to 30 - 15 = 15. The final tap moves nothing and must leave that 15
// alone.
test('a slider that is let go beyond the need falls back to it, and keeps its count at a touch', async () => {
  await loginWith({ 101: 6 }, { [OWN]: 22, [UNIVERSAL]: 15 })
  await game.open(GUBAODEBRISCHOOSE, 'GUBAODEBRISCHOOSE', UserModel.instance.gubaoMap[101])
  const [own, universal] = choices().map(row => row.need('Slider/handle'))
  client.drag(universal!, 600, 0)
  client.drag(own!, 600, 0)
  client.tap(own!)
  expect([...chosen(), client.read(`${GUBAODEBRISCHOOSE}:pro`)]).toEqual(['15/22', '15/15', '30/30'])
})

// Measured against 30 own and 10 others: 30 + 8 is short and 30 + 8 + 6 is over. The remaining
// rows add up to 40 and fail for another reason: 26 own are under 30, the lamp's treasure has five
// stars, a 31st own fragment may not count among the others, and 10 drum fragments are asked of
// the 8 held.
test.each([
  ['too few', { [OWN]: 30, [DRUM]: 8 }, '数量不符'],
  ['too many', { [OWN]: 30, [DRUM]: 8, [UNIVERSAL]: 6 }, '数量不符'],
  ['others in place of its own', { [OWN]: 26, [DRUM]: 8, [UNIVERSAL]: 6 }, '古宝碎片不足'],
  ['those of a treasure with five stars', { [OWN]: 30, [LAMP]: 10 }, '不能作为材料'],
  ['more of its own before its sixth star', { [OWN]: 31, [DRUM]: 8, [UNIVERSAL]: 1 }, '不能作为材料'],
  ['more than are held', { [OWN]: 30, [DRUM]: 10 }, '夔牛鼓碎片不足'],
])('the server refuses %s fragments', async (_name, qualityConsume, reason) => {
  await fifthStar()
  // Asks the server directly, past the chooser, so the rule is tested where the payment is made.
  await expect(game.ask(11604, { id: 101, qualityConsume })).rejects.toThrow(reason)
})

test('a refused star leaves no lock, and a slow one is paid once', async () => {
  await loginWith({ 101: 1 }, { [JADE]: 999, [OWN]: 99 })
  const button = (await game.open(GUBAOCULTIVATE, 'GUBAOCULTIVATE', { id: 101, page: 2 })).need(
    'upStar/pulic_btn_yellow',
  )
  game.server.refuse(11604)
  // Had the refusal left the button locked, the next press would do nothing and the treasure would
  // stay at one star.
  await press(button, 3.1)
  game.server.lose(11604)
  await press(button, 3.1)
  await game.pass(4)
  // One price of 10 is gone from 99 and one star is gained, although the button was pressed twice.
  expect([game.player.info.gubaoMap[101]?.starLv, ...held(OWN)]).toEqual([2, 89])
})

// The items cover exactly two levels, so each window infuses once and both counts end at 0. The
// second window is opened by a function, not beforehand, so that it gets the record as the first
// window left it.
test('both windows that infuse show the values of the next level', async () => {
  await loginWith({ 201: 2 }, { 16: 12, [COIN]: 3000 })
  for (const [window, button, open] of [
    [
      ZHIBAOCULTIVATE,
      'lvContent/pulic_btn_yellow',
      () => game.open(ZHIBAOCULTIVATE, 'ZHIBAOCULTIVATE', { id: 201, tag: 1 }),
    ],
    [GUBAOZHULING, 'pulic_btn_yellow', () => game.open(GUBAOZHULING, 'GUBAOZHULING', UserModel.instance.gubaoMap[201])],
  ] as const) {
    await open()
    const promised = client.read(`${window}:attContent/att2/next`)
    await press(`${window}:${button}`, 1.2)
    expect(client.read(`${window}:attContent/att2/now`)).toBe(promised)
    UIMgr.hide(window)
  }
  expect([game.player.info.gubaoMap[201]?.lv, ...held(16, COIN)]).toEqual([2, 0, 0])
})

test('a supreme treasure forgets its chosen fragments with the tab, and is refined with new ones', async () => {
  await loginWith({ 201: 4 }, { [JADE]: 160, [FRAGMENT + 201]: 25, 32905: 5 })
  await game.open(ZHIBAOCULTIVATE, 'ZHIBAOCULTIVATE', { id: 201, tag: 2 })
  const refine = () => press(`${ZHIBAOCULTIVATE}:upStar/pulic_btn_yellow`, 1.6)
  // Works only while nothing is chosen, because the first press must open the chooser. That makes
  // the second call a check of its own: a choice that had survived the change of tabs would be
  // paid by that press.
  const choose = async () => {
    await refine()
    for (const _ of ['fill', 'confirm']) await game.tap(`${GUBAODEBRISCHOOSE}:btnOneKey`)
  }
  await choose()
  for (const tab of [1, 2]) await game.tap(`${ZHIBAOCULTIVATE}:btns/btn${tab}`)
  await choose()
  await refine()
  const lines = client.node(`${ZHIBAOCULTIVATE}:scrollView/view/content`).children
  expect(lines.filter(line => line.color === '#464348')).toHaveLength(5)
  game.expectInSync()
})

test('skyfire is converted on the tab that shows, and the reward is what was sent', async () => {
  await loginWith({}, { 16: 99, 17: 10 })
  await game.open(CAST)
  UIMgr.jumpPage(CAST, 2)
  client.type(`${CAST}:fill/num`, '007')
  // Three of item 17 make one of item 18. The typed 007 is read as 7, but 10 held are enough for
  // 3, so the row shows 9 spent and 3 gained.
  expect(['num1', 'num2'].map(row => client.read(`${CAST}:${row}/lb_num2`))).toEqual(['-9', '+3'])
  client.tap(`${CAST}:fill/btnConfirm`)
  // Lowers the number after the conversion was confirmed; the reward window must still name the 3
  // that were sent, not the new number.
  client.tap(`${CAST}:fill/btn_common_jian`)
  await game.pass(1.5)
  // Item 16 belongs to the other tab and keeps its 99, which proves that the tab on show was used.
  expect(held(16, 17, 18)).toEqual([99, 1, 3])
  expect(client.texts(client.window(UIEnums.GETITEMTIP))).toContain('3')
  expect(client.read(`${CAST}:rt1`)).toContain('天火火种不足3个')
})
