/*
 * Plays the forge for artifacts: drawing, the presentation of new ones, the cards, the wishes and
 * the way in from the summon menu. Replies of the draw are amended where a test needs certain
 * drops, and left to chance elsewhere. The waits between taps follow the order on the screen,
 * where the drawing animation comes first, then new artifacts one by one, then the cards.
 */
import { expect, test } from 'vitest'
import { Skeleton } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { DropList } from '#modules/weaponSummon/WeaponSummonModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { WEAPONSUMMON: FORGE, WEAPONSUMMONRESULT: RESULT, WEAPONSUMMONWISH: WISH, NEWWEAPONTIP: TIP } = UIEnums

async function enter(crystals: number): Promise<void> {
  await game.login({ checkpoint: 610, items: { 223: crystals } })
  await game.open(FORGE)
}

test('new artifacts are presented in their order before the cards, which mark them', async () => {
  await enter(5)
  // Item 78 stands between the two artifacts and is also named among the first items. It still
  // gets no presentation and no mark on its card.
  const dropList: DropList = [{ 15002: 1 }, { 78: 20 }, { 15001: 1 }]
  game.server.amend(14403, { dropList, shareResult: { addFirstItemIdList: [15002, 78, 15001] } })
  await game.tap(`${FORGE}:info/btnFive`)
  expect(client.get(`${FORGE}:drawSkt`, Skeleton).animation).toBe('orange')
  await game.pass(3)
  for (const name of ['干戚', '彤弓']) {
    expect([client.read(`${TIP}:name`), UIMgr.isShow(RESULT)]).toEqual([name, false])
    await game.tap(`${TIP}:bg`)
  }
  await game.pass(1.5)
  // One card more than there are drops, to show that an unused one stays hidden.
  const cards = [0, 1, 2, 3].map(slot => client.node(`${RESULT}:cards/card${slot}`))
  expect(cards.map(card => [card.active, card.need('new').activeInTree])).toEqual([
    [true, true],
    [true, false],
    [true, true],
    [false, false],
  ])
  expect(['btnOne', 'btnFive', 'btnConfirm'].map(name => client.node(`${RESULT}:${name}`).active)).toEqual([
    false,
    true,
    true,
  ])
})

test('drawing again asks about the slot that has opened, survives a lost reply, and the forge follows', async () => {
  await enter(12)
  // Takes out the list of first items, which leaves the drops themselves to the server.
  game.server.amend(14403, { shareResult: {} })
  await game.tap(`${FORGE}:info/btnFive`)
  await game.pass(5)
  await game.tap(`${RESULT}:btnFive`)
  // Set after the question has come up, so that it strikes the draw the yellow button sends.
  game.server.lose(14403)
  await game.tap(`${UIEnums.CONFIRMTIP}:pulic_btn_yellow`)
  await game.pass(4)
  // The drops are not fixed here, so there may be any number of new artifacts to tap away, or
  // none.
  while (UIMgr.isShow(TIP)) await game.tap(`${TIP}:bg`)
  await game.pass(2)
  await game.tap(`${RESULT}:btnConfirm`)
  const { guaranteePro, summonNum } = game.player.replies[14401]
  // Two draws of five make 10 and leave 2 of the 12 crystals. A draw repeated for its lost reply
  // would show in both figures.
  expect([summonNum, client.read(`${FORGE}:info/huobiItem/lb`)]).toEqual([10, '2'])
  expect(client.read(`${FORGE}:info/guarantee/num`)).toBe(`${20 - guaranteePro}次`)
  game.expectInSync()
  await game.tap(`${FORGE}:info/btnFive`)
  // Two crystals do not pay for five draws, so the tap leads to where more can be found.
  expect(UIMgr.isShow(UIEnums.ITEMWAY)).toBe(true)
})

test('wishes fill the first empty slot and are saved whole; a long press only tells about the hero', async () => {
  await game.login({ grown: true })
  await game.open(FORGE)
  await game.tap(`${FORGE}:info/wish/slots`)
  const [, second, third, fourth] = client.node(`${WISH}:scrollView/view/content`).children
  // Must last long enough to count as a long press. It opens the hero's window, which is closed
  // again before the wishes are chosen.
  client.hold(fourth!, 0.6)
  await game.pass(0.5)
  UIMgr.hide(UIEnums.HEROTIP)
  await game.tap(second!)
  await game.tap(third!)
  expect(client.sees('已解锁的心愿位都放满了')).toBe(true)
  await game.tap(`${WISH}:groups/group1`)
  await game.tap(`${WISH}:btnConfirm`)
  // Slot 1 is empty at this point and is still sent, as 0. The reply thus replaces the whole set
  // of wishes, with nothing left over from before.
  expect(game.server.asked(14404)).toEqual([{ changeMap: { 1: 0, 2: 15002 } }])
  expect(client.node(`${FORGE}:info/wish/slots`).children.map(slot => slot.need('view').active)).toEqual([
    false,
    true,
    false,
  ])
})

test('the menu leads from screen to screen, and a locked one says when it opens', async () => {
  // Takes the checkpoint from the unlock table, so the player stands right where the forge opens,
  // while the gate is still locked.
  await game.login({ checkpoint: DBMgr.data.FunctionUnlockDB[Feature.ARTIFACT_SUMMON]?.parameter[0] }, { main: true })
  await game.open(UIEnums.SUMMON)
  await game.tap(`${UIEnums.SUMMON}:menuScrv/view/content/item2`)
  // A locked screen must leave the menu where it is. An open one, below, takes its place.
  expect([UIMgr.isShow(UIEnums.HEAVENLYGATESUMMON), UIMgr.isShow(UIEnums.SUMMON)]).toEqual([false, true])
  await game.tap(`${UIEnums.SUMMON}:menuScrv/view/content/item3`)
  expect([UIMgr.isShow(FORGE), UIMgr.isShow(UIEnums.SUMMON)]).toEqual([true, false])
})
