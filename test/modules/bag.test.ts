/*
 * Covers the bag and the windows that it leads to: using, composing and hatching items, picking
 * from chests, prompts for quick use and the sources of a missing item. Most tests give the player
 * a fixed stock, act through taps or typed numbers, and then compare what the client holds with
 * plain sums. Several of them are about timing, where a rebuild, a refusal or a second request
 * arrives while a window is still open.
 */
import { expect, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { type Node, ScrollView } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { NewBag } from '#modules/newbag/NewBag.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const [COIN_BAG, WEAPON_CHEST, MAP_PIECES, MAP, HERO_CHEST] = [7001, 7015, 7017, 32, 7024]
const BAG = UIEnums.NEWBAG
const cells = () => client.node(`${BAG}:scrollView/view/content`).children.map(cell => ItemView.in(cell))
/**
 * The list can be named, since some windows keep it deeper in their tree. The children are read as
 * they are, hidden ones included.
 */
const rows = (window: string, list = 'scrollView'): readonly Node[] =>
  client.node(`${window}:${list}/view/content`).children

async function select(item: number): Promise<void> {
  await game.open(BAG)
  await game.tap(cells().find(view => view.active && view.id === item)!)
}

test.each([
  ['', 99],
  ['0', 1],
  ['abc', 1],
  ['7', 7],
])('typing "%s" uses %i of 150 chests', async (typed, used) => {
  await game.login({ items: { [COIN_BAG]: 150 } })
  await select(COIN_BAG)
  await game.tap(`${BAG}:iteminfo/pulic_btn_open`)
  // In the first row nothing is typed, so the number that the window sets by itself is used: 99,
  // although 150 are held. Zero and letters both become 1.
  if (typed) client.type(`${BAG}:use/num`, typed)
  await game.tap(`${BAG}:use/btnOpen`)
  expect(heldOnClient(COIN_BAG)).toBe(150 - used)
  expect(client.read(`${BAG}:iteminfo/num`)).toContain(`${150 - used}`)
  game.expectInSync()
})

test.each([
  [4, 0, false],
  [9, 1, false],
  [14, 2, true],
])('%i pieces make %i, asking how many: %s', async (pieces, made, asks) => {
  await game.login({ items: { [MAP_PIECES]: pieces } })
  await select(MAP_PIECES)
  await game.tap(`${BAG}:iteminfo/pulic_btn_conflate`)
  // Five pieces make one map. 9 pieces allow a single one, made at once with 4 left; 14 allow two,
  // so the window asks how many and uses 10.
  expect(client.node(`${BAG}:compose`).active).toBe(asks)
  if (asks) await game.tap(`${BAG}:compose/pulic_btn_yellow`)
  expect([heldOnClient(MAP), heldOnClient(MAP_PIECES)]).toEqual([made, pieces - 5 * made])
})

test('a long page scrolls through 42 cells, and its last entry stays described after a rebuild', async () => {
  await game.login({ grown: true })
  await game.open(BAG)
  client.get(`${BAG}:scrollView`, ScrollView).scrollTo('bottom')
  await game.pass(0.2)
  // The order of the children says nothing about their place, because 42 cells serve the whole
  // list. The y axis points up, so the smallest y is the lowest entry.
  const lowest = cells()
    .filter(view => view.active)
    .sort((a, b) => a.parent!.y - b.parent!.y)[0]!
  const { name } = lowest.base!
  await game.tap(lowest)
  // Forces the rebuild while the last entry is selected; its description must not jump to another
  // item.
  UIMgr.dispatch(BAG, 'UPDATENEWBAG')
  await game.pass(0.5)
  expect(cells()).toHaveLength(42)
  expect(client.read(`${BAG}:iteminfo/name`)).toBe(name)
})

test('picks never exceed the chests, and only what was picked is opened', async () => {
  await game.login({ items: { [WEAPON_CHEST]: 10, [HERO_CHEST]: 1 } })
  await game.open(UIEnums.OPENSELECTBOX, 'OPENSELECTBOX', { id: WEAPON_CHEST, num: 6 })
  const [first, second] = rows(UIEnums.OPENSELECTBOX)
  await game.tap(first!.need('btnAdd'))
  // One of the 6 picks is used by the first row, so 50 is cut to 5. The limit is then reached, and
  // the button for adding disappears.
  client.type(second!.need('num'), '50')
  expect([client.read(second!.need('num')), first!.need('btnAdd').active]).toEqual(['5', false])
  await game.tap(`${UIEnums.OPENSELECTBOX}:btnGet`)
  // Positions in the request count from 1, unlike the array of rows.
  expect(game.server.asked(10307)).toEqual([{ itemId: WEAPON_CHEST, positionMap: { 1: 1, 2: 5 } }])
  expect(heldOnClient(WEAPON_CHEST)).toBe(4)
  // 4 is no option of this chest and must be refused without using it up, since the single chest
  // is opened by the next request.
  await expect(game.ask(10309, { itemId: HERO_CHEST, heroMap: { 4: 1 } })).rejects.toThrow('选项')
  await game.ask(10309, { itemId: HERO_CHEST, heroMap: { 91001: 1 } })
  expect(game.player.info.heroMap[1001]).toBeDefined()
})

test('prompts follow each other; a new list gets its full time, and a follow-up holds the prompt', async () => {
  await game.login({ items: { [COIN_BAG]: 3, [WEAPON_CHEST]: 1 } })
  const prompt = UIEnums.QUICKUSEITEM
  await game.open(prompt, 'QUICKUSEITEM', [WEAPON_CHEST])
  await game.pass(8)
  await game.open(prompt, 'QUICKUSEITEM', [COIN_BAG, WEAPON_CHEST])
  // 16 seconds have passed since the first prompt. A countdown that went on from there would be
  // over, but the new list started its own.
  await game.pass(8)
  await game.tap(`${prompt}:main/btn`)
  // Longer than a prompt lasts, yet it has to stay while the follow-up window is open.
  await game.pass(15)
  await game.tap(`${UIEnums.QUICKTIP}:pulic_btn_yellow`)
  expect([heldOnClient(COIN_BAG), client.read(`${prompt}:main/name`)]).toEqual([0, '兵刃匣'])
  // The next prompt has its own time too: more than the 8 seconds survived above, and at most
  // these 11.
  await game.pass(11)
  expect(UIMgr.isShow(prompt)).toBe(false)
})

test('a missing item leads to its sources: open ones first, and the shop row to the picker', async () => {
  await game.login({ checkpoint: 102, items: { 4: 500, 5: 0 } }, { main: true })
  TipMgr.checkItem(5, 1)
  await game.pass(1)
  const sources = rows(UIEnums.ITEMWAY, 'group/info/scrollview')
  // Two open sources come before three locked ones.
  expect(sources.map(row => row.need('lock').active)).toEqual([false, false, true, true, true])
  await game.tap(sources.map(row => row.need('btnBuy1')).find(({ active }) => active)!)
  await game.tap(`${UIEnums.BUYITEM}:max2`)
  await game.tap(`${UIEnums.BUYITEM}:btnBuy`)
  // 500 buy three pieces at 150 each and leave 50; a fourth would need 600.
  expect([heldOnClient(5), heldOnClient(4)]).toEqual([3, 50])
})

test('every place among the sources is a window', async () => {
  await game.login()
  const places = Object.values(DBMgr.data.ItemsGetWayDB).filter(
    ({ type, droptype }) => type === 1 && droptype.includes('/'),
  )
  const windows: string[] = Object.values(UIEnums)
  // The part before the first underscore names the window, and what follows is dropped: a/b_2 is
  // looked up as prefab/a/b. An empty result means that no place leads nowhere.
  expect(places.filter(({ droptype }) => !windows.includes(`prefab/${droptype.split('_')[0]}`))).toEqual([])
})

test('eggs hatch one popup after the other, until one is refused', async () => {
  const EGG = 5100
  const closePopup = () => game.tap(`${UIEnums.NEWCREATURTIP}:dk_common_menhei80`)
  await game.login({ checkpoint: 610, items: { [EGG]: 4 } })
  await game.open(BAG, `${BAG}JUMP`, 4)
  await game.tap(cells().find(view => view.active && view.id === EGG)!)
  await game.tap(`${BAG}:iteminfo/pulic_btn_open`)
  await game.tap(`${BAG}:use/btnOpen`)
  await closePopup()
  // Closing a popup asks for the next egg, so the refusal has to be set before the second closing.
  // Two eggs are hatched by then, two of the four remain, and openCount is back at 0.
  game.server.refuse(13471)
  await closePopup()
  expect([heldOnClient(EGG), NewBag.openCount, UIMgr.isShow(UIEnums.NEWCREATURTIP)]).toEqual([2, 0, false])
})

test('an item that changes elsewhere leaves the bag where it was scrolled to', async () => {
  await game.login({ grown: true })
  await game.open(BAG)
  const { content } = client.get(`${BAG}:scrollView`, ScrollView)
  client.drag(`${BAG}:scrollView`, 0, 150)
  // The list gets time to come to rest after the drag, or its position would still change by
  // itself.
  await game.pass(3)
  const [scrolledTo, shown] = [content.y, cells().map(({ id }) => id)]
  await game.edit({ items: { 3: 7 } })
  expect([content.y, cells().map(({ id }) => id)]).toEqual([scrolledTo, shown])
  expect(client.read(`${BAG}:top/lb_1`)).toBe('7')
})

test('a second request for the open chest is called back too', async () => {
  await game.login({ items: { [WEAPON_CHEST]: 2 } })
  const closed: number[] = []
  // Both requests come before the window is shown, and there is just one window for them; closing
  // it once must call both back, in the order in which they were made.
  for (const request of [1, 2]) TipMgr.openSelectBox(WEAPON_CHEST, 1, () => closed.push(request))
  await game.pass(1)
  UIMgr.hide(UIEnums.OPENSELECTBOX)
  expect(closed).toEqual([1, 2])
})
