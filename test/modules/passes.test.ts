/*
 * Tests the battle pass, from the pure joining of its preview rewards to its page, its purchase
 * and its claims, and the week card as a second thing that is bought and claimed. `passPlayer`
 * sets the experience a player starts with, and the expected levels follow from it at 80 for each
 * level. Claims open a reward window, which `closeReward` has to put away before the page is used
 * further. The request counts of the test server show whether a tap was answered by the client
 * alone.
 */
import { describe, expect, test } from 'vitest'
import { joinPreview, previewEntry } from '#common/pass/previewRewards.ts'
import { ScrollView, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { PASS_EXPERIENCE } from '#modules/activity/warOrder.ts'
import { buyPass, passPlayer } from '#src/dev/passes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const {
  DAILY,
  WARORDERACTIVITY: PASS,
  WARORDERVIPBUY: PURCHASE,
  REWARDBOXPREVIEW,
  GETITEMTIP,
  WEEKLYCARDACTIVITY,
} = UIEnums
const [COINS, JADE, SUMMONS, INVITATION] = [3, 4, 5, 7024]
const LEVELS = `${PASS}:scrollView`

/** The cell of a level, which has to be in view. */
function levelCell(level: number) {
  // Cells don't carry their level, so it is found by place: the marker with this index stands at
  // the same horizontal position as the level's cell. One unit of tolerance absorbs rounding.
  const marker = client.node(`${LEVELS}/view/bg/lvNode`).children[level]!.toWorld(0, 0).x
  const cell = client.cells(LEVELS).find(one => Math.abs(one.toWorld(0, 0).x - marker) < 1)
  // Only cells in view exist to be found, so a test has to scroll to far levels first.
  if (!cell) throw new Error(`Level ${level} is not in view`)
  return cell
}

async function closeReward(): Promise<void> {
  sendTouch(client.node(`${GETITEMTIP}:heidi`))
  await game.pass(0.5)
}

test('a preview begins with big rewards, the highest level first, then has the best items; equal ones are joined', () => {
  // One level's entries; a `mark` of 1 makes it a big one.
  const level = (warOrderLv: number, mark: number, ...reward: [number, number][]) =>
    previewEntry({ warOrderLv, mark }, reward)
  const rewards = joinPreview([
    ...level(1, 0, [COINS, 100]),
    ...level(2, 0, [SUMMONS, 1]),
    ...level(3, 0, [JADE, 10]),
    ...level(4, 0),
    ...level(5, 1, [COINS, 5]),
    ...level(10, 1, [INVITATION, 1], [JADE, 1]),
  ])
  // The marked levels come first, 10 before 5, which gives the order invitation, jade, coins. The
  // unmarked ones then add to what is there, jade 1 + 10 and coins 5 + 100, and only the summons
  // are new at the end.
  expect(rewards).toEqual([
    [INVITATION, 1],
    [JADE, 11],
    [COINS, 105],
    [SUMMONS, 1],
  ])
})

describe('the battle pass', () => {
  test('shows the level, and moves strip, cells and preview along with one list', async () => {
    await game.login(passPlayer(250), { main: true })
    await game.open(PASS)
    // 250 experience is three levels of 80 with 10 left over, an eighth of the next.
    expect(client.read(`${PASS}:progress/lvLbl`)).toBe('3')
    expect(client.read(`${PASS}:progress/progressBar/progressLbl`)).toBe('10/80')
    // the bar ends an eighth of a cell behind the third marker
    expect(client.node(`${LEVELS}/view/bg/imgBar`).width).toBeCloseTo(118 * 3.5 + 118 / 8)
    // One marker for each level from 0 to 30.
    expect(client.node(`${LEVELS}/view/bg/lvNode`).children).toHaveLength(31)
    const scroll = client.get(LEVELS, ScrollView)
    scroll.scrollTo({ x: 1200 })
    await game.pass(0.5)
    // The strip isn't moved by the scroll view itself but has to follow its offset.
    expect(client.node(`${LEVELS}/view/bg`).x).toBeCloseTo(-387 - scroll.offset.x)
    // `levelCell` throws unless a cell stands at marker 12, so this line checks that strip and
    // cells have moved by the same distance.
    expect(levelCell(12).valid).toBe(true)
    expect(client.read(`${PASS}:right/state1/lvNode/lvLbl`)).toBe('20')
    scroll.scrollTo('right')
    await game.pass(0.5)
    await game.tap(`${PASS}:right/state2/unFull/btnUnFullBox`)
    expect(client.read(`${REWARDBOXPREVIEW}:labs/conditionLbl`)).toBe('100点活跃')
  })

  test('a tap claims one reward and shows what the paid track would add; a double tap asks once', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    const button = levelCell(1).need('reward1/btnGet1')
    client.tap(button)
    // No time passes between the taps, so the second one comes before the reply to the first.
    client.tap(button)
    await game.pass(0.5)
    expect(game.server.asked(13601)).toHaveLength(1)
    expect(client.sees('购买豪华战令后可领取')).toBe(true)
    await closeReward()
    expect(levelCell(1).need('reward1/has1').active).toBe(true)
    await game.tap(`${PASS}:btnOneKey`)
    await closeReward()
    // Nothing is left to claim by now. The client says so itself, and the count of 13604 stays at
    // one.
    await game.tap(`${PASS}:btnOneKey`)
    expect(client.seesLang(1910)).toBe(true)
    expect(game.server.asked(13604)).toHaveLength(1)
    game.expectInSync()
  })

  test('a refused claim leaves the reward where it is', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    game.server.refuse(13601)
    await game.tap(levelCell(0).need('reward1/btnGet1'))
    await game.tap(levelCell(0).need('reward1/btnGet1'))
    // The refusal must leave the button usable: the second tap sends its own request and gets the
    // reward.
    expect(game.server.asked(13601)).toHaveLength(2)
    expect(UIMgr.isShow(GETITEMTIP)).toBe(true)
  })

  test('vouchers open the paid track, once', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    await game.tap(`${PASS}:btnUpgrade`)
    await game.pass(1)
    expect(client.read(`${PURCHASE}:btnBuy/voucher/voucherLbl`)).toBe('68')
    await game.tap(`${PURCHASE}:btnBuy`)
    await game.pass(1)
    expect(UIMgr.isShow(PURCHASE)).toBe(false)
    // Not every way through the purchase leaves a reward window open, and closing one that isn't
    // there would fail.
    if (UIMgr.isShow(GETITEMTIP)) await closeReward()
    expect(client.node(`${PASS}:btnUpgrade`).active).toBe(false)
    // This reward is on the paid track, so the hint to buy the pass must be gone.
    await game.tap(levelCell(1).need('reward2').children[0]!.need('btnGet'))
    expect(client.sees('购买豪华战令后可领取')).toBe(false)
    game.expectInSync()
  })

  test('on the last level, boxes count up and are opened', async () => {
    await game.login(passPlayer(2650), { main: true })
    await buyPass(() => game.settle())
    await closeReward()
    // Claims the rewards of all levels up front, so that only the boxes are left for the page.
    await game.ask(13604, { activityId: 6001 })
    await game.open(PASS)
    await game.pass(0.5)
    const box = `${PASS}:right/state2/full`
    expect(client.sees('已满级')).toBe(true)
    // 30 levels take 2400 of the 2650. The remaining 250 fill two boxes of 100 and half of a
    // third.
    expect([client.read(`${box}/btnFullBox/num`), client.read(`${box}/progressBar`)]).toEqual(['2', '50/100'])
    await game.tap(`${box}/btnFullBox`)
    await closeReward()
    expect(client.node(`${box}/btnFullBox/num`).active).toBe(false)
    // The first tap opened both boxes; with none left, the same button shows what a box holds.
    await game.tap(`${box}/btnFullBox`)
    expect(UIMgr.isShow(REWARDBOXPREVIEW)).toBe(true)
  })

  test('follows the daily tasks that are done over its page', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    await game.tap(`${PASS}:btnHuoYue`)
    // The amount is set, not added: 170 makes level 2, whereas 90 + 170 would make level 3.
    await game.edit({ items: { [PASS_EXPERIENCE]: 170 } })
    await game.tap(`${DAILY}:richang/btnWarOrder`)
    expect(UIMgr.isShow(DAILY)).toBe(false)
    expect([client.read(`${PASS}:progress/lvLbl`), levelCell(2).need('reward1/btnGet1').active]).toEqual(['2', true])
  })

  test('an open page goes on with the next pass, and so does the offer over it', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    await game.tap(`${PASS}:btnUpgrade`)
    await game.skipTo(game.now + 28 * DAY_MS)
    await game.pass(1)
    const offer = client.texts(client.window(PURCHASE))
    UIMgr.hide(PURCHASE)
    await game.tap(`${PASS}:btnUpgrade`)
    await game.pass(1)
    // The texts of the offer that stayed open equal those of one opened afresh, so it had already
    // gone over to the new pass.
    expect(client.texts(client.window(PURCHASE))).toEqual(offer)
    expect([client.read(`${PASS}:progress/lvLbl`), client.read(`${PASS}:timeLbl`)]).toEqual([
      '0',
      expect.stringContaining('27天'),
    ])
  })

  test('without a pass, a claim says so and asks nothing, and the page opens empty', async () => {
    await game.login(passPlayer(90), { main: true })
    await game.open(PASS)
    // Puts the player back to a checkpoint without a pass while the page still shows the old
    // cells, so the tap meets a button that no longer has anything behind it.
    await game.edit({ checkpoint: 101 })
    await game.tap(levelCell(1).need('reward1/btnGet1'))
    expect(client.seesLang(1686)).toBe(true)
    expect(game.server.asked(13601)).toEqual([])
    UIMgr.hide(PASS)
    await game.open(PASS)
    expect([client.read(`${PASS}:timeLbl`), client.cells(LEVELS)]).toEqual(['已结束', []])
  })
})

test('the week card is bought, claimed, and can be claimed again when the day turns', async () => {
  await game.login({ ...passPlayer(0) }, { main: true })
  await game.open(WEEKLYCARDACTIVITY)
  // Lists the active ones of the three buttons, so each check also proves that the other two are
  // hidden.
  const shown = () =>
    ['btnRecharge', 'btnGet', 'btnGeted'].filter(name => client.node(`${WEEKLYCARDACTIVITY}:${name}`).active)
  expect([shown(), client.read(`${WEEKLYCARDACTIVITY}:btnRecharge`)]).toEqual([['btnRecharge'], '18元'])
  await game.tap(`${WEEKLYCARDACTIVITY}:btnRecharge`)
  await closeReward()
  expect([shown(), client.read(`${WEEKLYCARDACTIVITY}:timeNode/timeLbl`)]).toEqual([['btnGet'], '7'])
  await game.tap(`${WEEKLYCARDACTIVITY}:btnGet`)
  await closeReward()
  expect(shown()).toEqual(['btnGeted'])
  // Hour 29 rolls over to 05:00:01 of the next day, local time, just past the hour at which the
  // game's day turns. The days left go from 7 to 6.
  await game.skipTo(new Date(game.now).setHours(29, 0, 1))
  expect([shown(), client.read(`${WEEKLYCARDACTIVITY}:timeNode/timeLbl`)]).toEqual([['btnGet'], '6'])
})
