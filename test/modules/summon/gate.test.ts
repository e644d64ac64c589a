/*
 * Plays the heavenly gate: its wishes, its gift, its draws and their results. Most tests log in,
 * open the gate and tap through the wish list or a draw, then compare the names and counts on the
 * screen with the player on the server. One changes a row of the shared tables and puts it back,
 * and the last works on the reward data directly, without opening a window.
 */
import { expect, onTestFinished, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { shownRewards } from '#modules/heavenlyGateSummon/results.ts'
import { PackPrice } from '#modules/pay/packRules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const {
  HEAVENLYGATESUMMON: GATE,
  HEAVENLYGATERESULT: RESULT,
  HEAVENLYGATEWISHLIST: WISH,
  HEAVENLYGATEGIFT: GIFT,
} = UIEnums
const INFO = `${GATE}:controls/info`
const cell = (list: string, index: number) => client.node(`${WISH}:${list}/view/content`).children[index]!
/**
 * The names in slot order, where an empty slot reads 虚位以待.
 */
const wishes = () => [1, 2, 3].map(slot => client.read(`${WISH}:slot${slot}/name`))

test('a newcomer makes three wishes, buys the gift once, and draws the main wish', async () => {
  await game.login({ checkpoint: 610, items: { 4: 700 } })
  await game.open(GATE)
  await game.tap(`${INFO}/btnTen`)
  await game.tap(cell('heroSv', 0))
  // The first hero went into slot 1, and this moves him to slot 2. The next hero therefore fills
  // slot 1, ahead of him.
  await game.tap(`${WISH}:btnChange1`)
  await game.tap(`${WISH}:btnConfirm`)
  // One wish of three is not enough, so confirming sends nothing.
  expect([wishes(), game.server.asked(14453)]).toEqual([['虚位以待', '后羿', '虚位以待'], []])
  await game.tap(cell('heroSv', 1))
  await game.tap(`${WISH}:menuBtns/btn3`)
  await game.tap(cell('weaponSv', 0))
  // Two artifacts are tapped, but there is one slot for them, and the two heroes keep theirs.
  await game.tap(cell('weaponSv', 1))
  expect(wishes()).toEqual(['刑天', '后羿', '彤弓'])
  await game.tap(`${WISH}:btnConfirm`)

  await game.tap(`${GIFT}:btnBuy`)
  UIMgr.hide(UIEnums.GETITEMTIP)
  expect([client.read(`${INFO}/huobiItem/lb`), client.node(`${INFO}/wishPanel/btnGift`).active]).toEqual(['10', false])
  // The button is gone from the screen, so the server is asked directly and must refuse a second
  // purchase by itself.
  await expect(game.ask(13802, { id: 1 })).rejects.toThrow('礼包已售罄')

  await game.tap(`${INFO}/btnTen`)
  await game.pass(2)
  expect([UIMgr.isShow(UIEnums.NEWHEROTIP), UIMgr.isShow(RESULT)]).toEqual([true, false])
  expect(UserModel.instance.heroMap[1002]).toBeDefined()
  game.expectInSync()
})

test('a gift for money shows its price in vouchers where they suffice, and closes once it is paid', async () => {
  await game.login({ checkpoint: 610, items: { 212: 10_000 } })
  const pack = DBMgr.data.packageDB[1]!
  const usual = { ...pack }
  // Set up before the row is changed, so that it is restored even if the test fails. The table is
  // shared, and later tests would otherwise find the gift sold for money.
  onTestFinished(() => void Object.assign(pack, usual))
  Object.assign(pack, { priceType: PackPrice.MONEY, pay: 1 })
  await game.open(GIFT)
  const price = Number(client.read(`${GIFT}:btnBuy/price/lb`))
  await game.tap(`${GIFT}:btnBuy`)
  // The vouchers go down by exactly the price shown on the button, and the ten items of the gift
  // are there.
  const held = [212, 222].map(item => UserModel.instance.getItemNum(item))
  expect([held, UIMgr.isShow(GIFT)]).toEqual([[10_000 - price, 10], false])
})

test('a race button narrows the wishes, until another tab is chosen', async () => {
  await game.login({ grown: true })
  await game.open(GATE)
  await game.tap(`${INFO}/wishPanel/slot1`)
  const heroes = () => client.cells(`${WISH}:heroSv`).map(one => client.read(one.need('name')))
  // The marker has no name for its race, so its place is compared with that of the button.
  const isMarked = (race: number) => client.node(`${WISH}:choose`).x === client.node(`${WISH}:btns/btn${race}`).x
  const all = heroes()
  const { racialType, alias } = DBMgr.data.RoleDB[1002]!
  await game.tap(`${WISH}:btns/btn${racialType}`)
  // Hero 1002 must still be listed under his own race, and the list must have become shorter.
  expect([heroes().includes(alias), heroes().length < all.length, isMarked(racialType)]).toEqual([true, true, true])
  await game.tap(`${WISH}:menuBtns/btn1`)
  await game.tap(`${WISH}:menuBtns/btn2`)
  // Going to another tab and back lifts the choice, and the marker returns to button 0. Both lists
  // are sorted, as their order does not matter here.
  expect([heroes().sort(), isMarked(0)]).toEqual([all.sort(), true])
})

test('a line-up replaces all wishes, but not at a long press on one of its heads', async () => {
  await game.login({ grown: true })
  await game.open(GATE)
  await game.tap(`${INFO}/wishPanel/slot1`)
  await game.tap(`${WISH}:menuBtns/btn1`)
  const before = wishes()
  // A long press tells about the hero and must not also count as a tap, which would take over the
  // whole line-up.
  client.hold(cell('teamSv', 0).need('heads/head0'), 0.6)
  await game.pass(0.5)
  UIMgr.hide(UIEnums.HEROTIP)
  expect(wishes()).toEqual(before)
  await game.tap(cell('teamSv', 0).need('heads/head0'))
  await game.tap(`${WISH}:btnConfirm`)
  // Wishes are saved by slot as item ids of heroes, 90000 plus the hero's id, so 91004 is hero
  // 1004.
  expect(game.player.notes.heavenlyGate.wishHeroMap).toEqual({ 1: 91004, 2: 91007, 3: 91003 })
})

test('a refusal leaves no lock; all that was won shows; the gate follows a second draw', async () => {
  await game.login({ grown: true, items: { 222: 20 } })
  await game.open(GATE)
  // The refused draw must cost nothing and leave the button working. The 20 items then pay for the
  // two draws that follow, and end at 0.
  game.server.refuse(14451)
  await game.tap(`${INFO}/btnTen`)
  // the first is in none of the pool's lists
  game.server.amend(14451, {
    recallDropList: [
      [10, 5],
      [78, 40],
    ],
    shareResult: {},
  })
  await game.tap(`${INFO}/btnTen`)
  await game.pass(3)
  // There are ten places and two drops, so places whose view is hidden are left out before the ids
  // are read.
  const shown = client.node(`${RESULT}:ten`).children.filter(one => one.need('view').activeInTree)
  expect(shown.map(one => ItemView.in(one.need('view')).id)).toEqual([10, 78])
  game.server.amend(14451, { shareResult: {} })
  await game.tap(`${RESULT}:btnTen`)
  await game.pass(2)
  await game.tap(`${RESULT}:btnConfirm`)
  expect(client.read(`${INFO}/huobiItem/lb`)).toBe('0')
  // The figure counts down from 30, and is worked out from the server's own count after the second
  // draw.
  expect(client.read(`${INFO}/wishPanel/guarantee/num`)).toBe(`${30 - game.player.notes.heavenlyGate.guaranteeNum}次`)
})

// A hero's card is 90000 plus his id, and what a further copy turns into is 30000 plus his id. For
// hero 1001, new and then owned, that gives 91001 and 31001.
test.each([
  { name: 'a new legend twice', hero: 1001, owned: [false, true], shown: [91001, 31001] },
  { name: 'a new purple hero twice', hero: 1010, owned: [false, true], shown: [91010, 31010] },
  { name: 'an old hero twice', hero: 1001, owned: [true, true], shown: [31001, 31001] },
  { name: 'a new hero once', hero: 1001, owned: [false], shown: [91001] },
])('$name: only the copy that made him new shows as his card', async ({ hero, owned, shown }) => {
  await game.login()
  // An item map marks a copy of a hero already owned, even when it is empty. Without the map the
  // copy is the one that made him new.
  const addHeroRetList = owned.map(isOld => ({ roleId: hero, additemNumMap: isOld ? {} : undefined }))
  const data = SceneModel.modifyRewardData(
    owned.map(() => [90000 + hero, 1]),
    { addHeroRetList },
  )
  expect(shownRewards(data).map(({ item }) => item)).toEqual(shown)
})
