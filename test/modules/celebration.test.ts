/*
 * Plays through the sign-in, the growth tasks and the challenge of the celebration, on chosen days
 * and across the moment when each of them ends. The login sets the day, taps drive the open
 * windows, and the checks compare what is shown with the player's data and with the requests the
 * server received. The tests of an ending open the window on the last day and then skip 24 hours,
 * so the page has to notice the end by itself. Some requests are also sent without the page, to
 * show that the server refuses them too.
 */
import { expect, test } from 'vitest'
import { Label, ScrollView } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { CELEBRATIONSIGNIN: SIGN_IN, CELEBRATIONGROWTASK: GROWTH, GETITEMTIP, ITEMTIP } = UIEnums
const { CELEBRATIONCHALLENGE: CHALLENGE, CELEBRATIONBUYGIFTTIP: GIFT } = UIEnums

/**
 * Names of the slots whose effect is on. The empty array makes flatMap drop a slot that does not
 * glow.
 */
const glowing = () =>
  client
    .window(SIGN_IN)
    .need('slots')
    .children.flatMap(slot => (slot.need('eff').active ? slot.name : []))

test('one tap claims every day of the sign-in that has come; any other day tells of its reward', async () => {
  await game.login({ checkpoint: 107, day: 3 }, { main: true })
  await game.open(SIGN_IN)
  // On day 3 four slots glow: the three days that have come and the next one, which cannot be
  // claimed yet.
  expect(glowing()).toEqual(['item1', 'item2', 'item3', 'item4'])
  await game.tap(`${SIGN_IN}:slots/item4`)
  expect(game.server.asked(13002)).toEqual([])
  expect(UIMgr.isShow(ITEMTIP)).toBe(true)
  UIMgr.hide(ITEMTIP)
  await game.pass(1)
  // Tapping the second day claims 1, 2 and 3 together, so it does not matter which of the due
  // slots is hit.
  await game.tap(`${SIGN_IN}:slots/item2`)
  expect(game.player.info.signInList).toEqual([1, 2, 3])
  expect(UIMgr.isShow(GETITEMTIP)).toBe(true)
  expect(glowing()).toEqual(['item4'])
  game.expectInSync()
})

test('the sign-in ends for good while it is open, and leaves a way out', async () => {
  await game.login({ checkpoint: 107, day: 15 }, { main: true })
  await game.open(SIGN_IN)
  await game.skipTo(game.now + DAY_MS)
  await game.tap(`${SIGN_IN}:slots/item1`)
  // The slot is still there to be tapped, but after the end the tap must not add a day to the
  // list.
  expect(game.player.info.signInList).toEqual([])
  expect(SceneModel.checkEightSigin()).toBe(false)
  await game.tap(`${SIGN_IN}:btn_yxzl_guanbi`)
  expect(UIMgr.isShow(SIGN_IN)).toBe(false)
})

test('claimed growth tasks fill the bar, whose milestones can be claimed; tomorrow can only be looked at', async () => {
  await game.login({ grown: true, day: 5 }, { main: true })
  await game.open(GROWTH)
  // A function and not a stored list, because claims and tab changes alter the rows between two
  // looks.
  const rows = () => client.window(GROWTH).need('scrollView/view/content').children
  // the first day with something to claim, though today is the fifth
  expect(rows().map(row => row.need('lab_1', Label).text)).toContain('通关主线1-10')
  // Makes four claims, wherever they are due. If the open day has none left, the loop moves to a
  // tab with a red mark and takes the count back, so that changing tabs does not use up a claim.
  // Four claims bring the bar to 40.
  for (let claims = 0; claims < 4; claims++) {
    const next = rows().find(row => row.need('pulic_btn_yellow/red').activeInTree)
    if (next) await game.tap(next.need('pulic_btn_yellow'))
    else {
      const due = client
        .window(GROWTH)
        .need('subMenu/view/content')
        .children.find(tab => tab.need('red').active)
      await game.tap(due!)
      claims--
    }
    UIMgr.hide(GETITEMTIP)
    await game.pass(1)
  }
  expect(client.read(`${GROWTH}:lab_1`)).toBe('40')
  await game.tap(client.window(GROWTH).need('reward').children[0]!.need('content'))
  expect(game.player.notes.celebrationGrowth.claimed).toEqual([56_780])
  UIMgr.hide(GETITEMTIP)
  await game.pass(1)
  // Today is the fifth day, so the first five tabs are skipped; the sixth is tomorrow and the
  // seventh the day after.
  const [, , , , , tomorrow, later] = client.window(GROWTH).need('subMenu/view/content').children
  await game.tap(later!)
  await game.tap(tomorrow!)
  // Tomorrow's tasks are listed, but no row may offer a way to its task or a reward.
  expect(rows().some(row => row.need('btnGo').active || row.need('pulic_btn_yellow/red').active)).toBe(false)
  game.expectInSync()
})

test('the growth tasks end for good while their page is open', async () => {
  await game.login({ grown: true, day: 10 }, { main: true })
  await game.open(GROWTH)
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  expect(client.read(`${GROWTH}:lab_timer`)).toBe('已结束')
  expect(client.texts(client.window(GROWTH)).filter(text => ['领取', '前往'].includes(text))).toEqual([])
  // Asks the server directly, so the refusal does not depend on the page having hidden its
  // buttons.
  await expect(game.ask(13691, { taskId: 56_701 })).rejects.toThrow('活动已结束')
  await game.tap(`${GROWTH}:title/btn_common_back`)
  expect(UIMgr.isShow(GROWTH)).toBe(false)
})

test('the challenge ends while it is open, and offers nothing any more', async () => {
  await game.login({ grown: true, day: 10 }, { main: true })
  await game.open(CHALLENGE)
  // Makes sure that the word is there before the end; otherwise the empty list below would prove
  // nothing.
  expect(client.texts(client.window(CHALLENGE))).toContain('购买')
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  expect(client.texts(client.window(CHALLENGE)).filter(text => ['领取', '前往', '购买'].includes(text))).toEqual([])
})

test('the challenge opens from its growth task; its tasks count on their day, its gifts until the end', async () => {
  await game.login({ grown: true, day: 3 }, { main: true })
  await game.open(GROWTH)
  const rows = () => client.window(GROWTH).need('scrollView/view/content').children
  const way = rows().find(row => row.need('lab_1', Label).text.startsWith('完成七日挑战'))!
  // The row may lie outside the visible part of the list, so it is brought into view before its
  // button is tapped.
  client.window(GROWTH).need('scrollView', ScrollView).scrollTo(way)
  await game.pass(1)
  await game.tap(way.need('btnGo'))
  await game.pass(1)
  expect([UIMgr.isShow(CHALLENGE), UIMgr.isShow(GROWTH)]).toEqual([true, false])
  const jade = game.player.info.itemNumMap[4]!
  await game.tap(`${CHALLENGE}:gift1/pulic_btn_red`)
  await game.tap(`${GIFT}:btnBuy`)
  expect(game.player.info.itemNumMap[4]).toBe(jade - 120)
  expect(client.read(`${CHALLENGE}:gift1/pulic_btn_red/lb`)).toBe('已购买')
  UIMgr.hide(GETITEMTIP)
  await game.pass(1)
  await game.tap(`${CHALLENGE}:gift2/pulic_btn_red`)
  // Two gift buttons were tapped by now, yet only one request of this kind may have gone out.
  expect(game.server.asked(13695)).toEqual([{ giftId: 3 }])
  await expect(game.ask(13693, { taskId: 56_800 })).rejects.toThrow('任务尚未完成')
  await expect(game.ask(13694, { giftId: 4 })).rejects.toThrow('礼包尚未解锁')
})
