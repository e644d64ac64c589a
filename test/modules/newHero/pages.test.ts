/*
 * Plays through the new hero event from its hub: signing in, buying from the pack and shop pages,
 * and the end of a run. Everything starts from one `PLAYER` without tickets, so the ticket count
 * on the client is exactly what a test has gained. Pages are reached through the menu of the
 * `PAGES` window, which puts the chosen one into `actyLayer`.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const { NEWHEROACTYMAIN: HUB, NEWHEROACTYSIGNIN: SIGN_IN, NEWHEROACTYSUB: PAGES, GETITEMTIP } = UIEnums
const [TICKET, TALLY] = [237, 56001]
const PLAYER = { checkpoint: 401, level: 30, day: 1, items: { [TICKET]: 0, [TALLY]: 100, 4: 1000 } }

test('a day is signed with a tap on its rewards', async () => {
  await game.login(PLAYER)
  await game.open(HUB)
  await game.tap(`${HUB}:btnSignin`)
  // The cell is kept across the tap, so the check below also shows that this same cell was updated
  // in place.
  const [first] = client.cells(`${SIGN_IN}:scrollView`)
  await game.tap(first!.need('content/wupin').children[0]!)
  expect([heldOnClient(TICKET), first!.need('content/selected').active]).toEqual([1, false])
  game.expectInSync()
})

test('a sold-out pack and goods that are paid show at once', async () => {
  await game.login(PLAYER)
  await game.open(HUB)
  await game.tap(`${HUB}:btnLiBao`)
  const [free] = client.cells(`${PAGES}:actyLayer/NewHeroActyPackage/scrollView`)
  await game.tap(free!.need('btnBuy'))
  UIMgr.hide(GETITEMTIP)
  expect([free!.need('btnGray').active, heldOnClient(TICKET)]).toEqual([true, 1])

  // The shop is the last entry of the menu, the packs the page that opens first.
  await game.tap(client.cells(`${PAGES}:menuGroup/scrollView`).at(-1)!)
  const shop = `${PAGES}:actyLayer/NewHeroActyShop`
  expect(client.read(`${shop}/huobi/item0/label`)).toBe('100')
  await game.tap(client.cells(`${shop}/scrollView`)[2]!.need('btnBuy'))
  await game.tap(`${UIEnums.ACTIVITYSHOPBUYTIP}:btnBuy`)
  // The purchase takes 40 of the 100 and adds a second ticket to the one from the free pack.
  expect([client.read(`${shop}/huobi/item0/label`), heldOnClient(TICKET)]).toEqual(['60', 2])
  game.expectInSync()
})

test('at the end of a run the shop stays on its page for the next one, and closes where it is a window', async () => {
  await game.login(PLAYER)
  await game.open(HUB)
  await game.tap(`${HUB}:btnShop`)
  await game.open(UIEnums.NEWHEROACTYSHOP)
  await game.skipTo(game.now + 7 * DAY_MS)
  // The window of its own is gone, while the page in the layer has stayed.
  expect([UIMgr.isShow(UIEnums.NEWHEROACTYSHOP), client.node(`${PAGES}:actyLayer`).children.length]).toEqual([false, 1])
  await game.tap(client.cells(`${PAGES}:menuGroup/scrollView`)[0]!)
  // Still one child: the new page takes the old one's place and isn't laid over it.
  expect(client.node(`${PAGES}:actyLayer`).children).toHaveLength(1)
  await game.tap(`${PAGES}:title/btn_common_back`)
  expect(UIMgr.isShow(PAGES)).toBe(false)
})
