/*
 * Plays the event store through its tabs for tasks, redeeming, shop and ranking, and moves the
 * clock on by a week to see the next event take over. Each test logs in with the same checkpoint
 * and level, and adds the coins it needs. Taps go to the client, while coins are also read from
 * the player on the server, so a figure that changes on the screen alone is not enough.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { Goal, progress } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { Ask } from '#types'

const { STOREACTIVITY: STORE, STOREACTIVITYREDEEMTIP: REDEEM, STOREACTIVITYCHANGETIP: CHANGE, SUMMON } = UIEnums
const PLAYER = { checkpoint: 310, level: 25 }
const [STORE_COINS, HERO_COINS] = [225, 226]
/**
 * Skipping this far ends the running event, which the two tests about its change rely on.
 */
const WEEK_MS = 7 * DAY_MS

/**
 * Looks the row up anew at each call, because place 0 holds another task after a claim.
 */
const task = (place: number, part: string) => client.cells(`${STORE}:task/panel/scrollview`)[place]!.need(part)
const openTab = (tab: number) => game.tap(`${STORE}:menuGroup/scrollView/view/content/item${tab}`)
/**
 * The reward window appears after a moment and lies over the store, so it is waited for and hidden
 * before the next tap.
 */
const closeRewards = async () => {
  await game.pass(1)
  UIMgr.hide(UIEnums.GETITEMTIP)
}

test('a wheel is claimed task by task, then as a whole, and the next one follows', async () => {
  await game.login({ ...PLAYER })
  // Twenty summons complete the three tasks of the first wheel at once. They count on in the
  // second one, whose first task then stands at 20/30.
  await game.edit(player => progress(player, Goal.SUMMON, 20))
  await game.open(STORE)
  await game.pass(1)
  const show = () => [client.read(`${STORE}:task/panel/lb_progress`), client.read(task(0, 'lb_2'))]
  expect(show()).toEqual(['1/4', '5/5'])
  for (let claimed = 0; claimed < 3; claimed++) {
    // The button for the whole wheel must stay hidden before each of the three claims, and appears
    // after the last.
    expect(client.window(STORE).need('task/pulic_btn_yellow').active).toBe(false)
    await game.tap(task(0, 'get'))
    await closeRewards()
  }
  await game.tap(`${STORE}:task/pulic_btn_yellow`)
  await closeRewards()
  expect(show()).toEqual(['2/4', '20/30'])
  // three tasks of 20 and the wheel's 50
  expect(game.player.info.itemNumMap[HERO_COINS]).toBe(110)
  game.expectInSync()
})

test('redeeming in one tier opens the next; what is short or used up can not be redeemed', async () => {
  // Redeeming takes 30 coins, so 60 are enough for two times.
  await game.login({ ...PLAYER, items: { [HERO_COINS]: 60 } })
  await game.open(STORE)
  await openTab(2)
  const tier = (number: number, part: string) => client.window(STORE).need(`redeem/shop/${number}/${part}`)
  expect([tier(1, 'mask').active, tier(2, 'mask').active]).toEqual([false, true])
  await game.tap(tier(1, 'pulic_btn_red'))
  await game.tap(client.window(REDEEM).need('content').children[0]!.need('btnRedeem'))
  await closeRewards()
  // The figure tells what is left, 4 of 5 after one time. That one time is also enough to take the
  // mask off the second tier.
  expect([client.read(`${REDEEM}:content/56200/lb_progress`), tier(2, 'mask').active]).toEqual(['4/5', false])
  await game.tap(client.window(REDEEM).need('content/56200/btnRedeem'))
  // There would be times left, but the coins are at 0, so the button turns gray.
  expect(client.window(REDEEM).need('content/56200/btnGray').active).toBe(true)
  expect(game.player.info.itemNumMap[HERO_COINS]).toBe(0)
})

test('what is bought counts, also if the server names no purchases before the first one', async () => {
  await game.login({ ...PLAYER, items: { [HERO_COINS]: 60, [STORE_COINS]: 5000 } })
  await game.open(STORE)
  // Set before the tab is opened, so that the reply without a purchase map is the one the window
  // starts from. The client then has to count the first purchase by itself.
  game.server.amend(14315, { activityShopBuyMap: undefined })
  await openTab(2)
  await game.tap(`${STORE}:redeem/shop/1/pulic_btn_red`)
  await game.tap(`${REDEEM}:content/56200/btnRedeem`)
  await closeRewards()
  expect(client.read(`${REDEEM}:content/56200/lb_progress`)).toBe('4/5')
  UIMgr.hide(REDEEM)

  // The shop tab is put in the same position again, since it counts its purchases apart from the
  // redeeming.
  game.server.amend(14315, { activityShopBuyMap: undefined })
  await openTab(3)
  const goods = client.cells(`${STORE}:shop/ScrollView`)[0]!
  // Kept as text before the purchase. The cell itself is read once more afterwards, and must have
  // changed in place.
  const before = client.read(goods.need('lb_2'))
  await game.tap(goods.need('price'))
  await game.tap(`${UIEnums.ACTIVITYSHOPBUYTIP}:btnBuy`)
  await closeRewards()
  expect([before, client.read(goods.need('lb_2'))]).toEqual(['今日限购：0/1', '今日限购：1/1'])
})

test('when the event has changed meanwhile, nothing is taken and the window leads to the next one', async () => {
  await game.login({ ...PLAYER, items: { [HERO_COINS]: 60 } })
  await game.open(STORE)
  await openTab(2)
  await game.tap(`${STORE}:redeem/shop/1/pulic_btn_red`)
  // The redeem window stays open over the change, so the tap below asks for goods of an event that
  // has ended.
  await game.skipTo(game.now + WEEK_MS)
  await game.tap(client.window(REDEEM).need('content/56200/btnRedeem'))
  await game.pass(1)
  // The 60 coins are untouched, and a window tells about the change. Its button closes both
  // windows and brings the menu of the next event.
  expect([UIMgr.isShow(CHANGE), game.player.info.itemNumMap[HERO_COINS]]).toEqual([true, 60])
  await game.tap(`${CHANGE}:pulic_btn_yellow`)
  await game.pass(1)
  expect(client.read(`${STORE}:menuGroup/scrollView/view/content/item1/nameLbl`)).toBe('寻宝盛会')
  expect([UIMgr.isShow(REDEEM), UIMgr.isShow(CHANGE)]).toEqual([false, false])
})

test('the ranking shows the players with their levels', async () => {
  await game.login({ ...PLAYER })
  await game.open(STORE)
  await openTab(4)
  // Takes the request the client itself has sent and asks the same again, so the expected level
  // comes from the server's own ranking and not from a fixed number.
  const [asked] = game.server.asked(14314) as [Ask<14314>]
  const [best] = (await game.ask(14314, asked)).rankList ?? []
  const avatar = client.cells(`${STORE}:rank/scrollView`)[0]!.need('main/hasBody/PlayerAvatar')
  expect(client.texts(avatar)).toEqual([`${best?.userLv}`])
})

test("a summon screen shows its event's next task and leads there, as long as the event runs", async () => {
  await game.login({ ...PLAYER })
  // The window is kept open over the skip of a week, so it has to hide the event by itself,
  // without being opened again.
  const summon = await game.open(SUMMON)
  await game.pass(1)
  // Without any summon the next task is the first one, at 0 of 5.
  expect([summon.need('weaponAct').active, client.read(`${SUMMON}:weaponAct/progressLbl`)]).toEqual([true, '0/5'])
  await game.skipTo(game.now + WEEK_MS)
  await game.pass(2)
  expect(summon.need('weaponAct').active).toBe(false)
})
