/*
 * Checks the passes from both ends. The first two tests work on a server role alone, feeding it
 * progress and sending requests by number. The others log a client in, tap through its windows and
 * read what the page shows. The helpers for steps and marks read the page's list, so the page has
 * to be open when they are called.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { Goal, progress } from '#server/progress.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { newRole } from '#test/server/play.ts'

const {
  ACTIVITYTEMPLATE: PAGE,
  ACTIVITYTEMPLATEVIPBUY: OFFER,
  CHAOSLABYRINTHDIFFICULTY: LABYRINTH,
  CHAOSLABYRINTHSELECT: ENTRANCE,
  DAILYCOPY,
  GETITEMTIP,
} = UIEnums
const [LABYRINTH_PASS, SWORD_PASS] = [27_001, 28_001]
const [JADE, CRYSTALS, CHARMS, VOUCHER] = [4, 163, 222, 212]

const steps = () => client.cells(`${PAGE}:scrollView`)
/**
 * Turns each reward cell of one track into a word, in step order. A lock outranks everything and a
 * claimed cell outranks a due one, so a cell with several flags still gives one answer. A cell
 * with none of them gives an empty string.
 */
const marks = (track: 1 | 2) =>
  steps().flatMap(step =>
    step.need(`reward${track}`).children.flatMap(cell => {
      const { lock2, canGetEffect, geted } = Object(cell)
      return [lock2 ? 'locked' : geted ? 'claimed' : canGetEffect ? 'due' : '']
    }),
  )

test('only its own fights fill a pass, and each step pays once on each track', () => {
  const role = newRole({ checkpoint: 408, items: { [VOUCHER]: 100 } })
  // The subject tells apart fights that share a goal. Of the five daily dungeon fights below, two
  // have subject 4 and three have subject 5, and the sword pass counts 3.
  const fight = (goal: number, times: number, subject = 0) =>
    role.change(player => progress(player, goal, times, subject))
  const countOf = (activityId: number) => role.ask(14035, { activityId }).battleOrder.count
  // One claim takes whatever is due on both tracks, and a claim with nothing due answers without a
  // reward map.
  const claim = () => role.ask(14036, { activityId: LABYRINTH_PASS }).rewardMap
  fight(Goal.LABYRINTH_FIGHT, 16)
  fight(Goal.DAILY_DUNGEON_FIGHT, 2, 4)
  fight(Goal.DAILY_DUNGEON_FIGHT, 3, 5)
  expect([countOf(LABYRINTH_PASS), countOf(SWORD_PASS)]).toEqual([16, 3])
  expect(claim()).toEqual({ [CRYSTALS]: 60, [JADE]: 30 })
  expect(claim()).toBeUndefined()

  // Two orders are placed before either is paid. Ordering alone opens nothing, so the claim in
  // between is still empty. Confirming the first opens the paid track, and the second is then
  // refused as sold out.
  const { orderId } = role.ask(14037, { activityId: LABYRINTH_PASS })
  const late = role.ask(14037, { activityId: LABYRINTH_PASS }).orderId
  expect(claim()).toBeUndefined()
  role.ask(12607, { gameOrderId: orderId })
  expect(() => role.ask(12607, { gameOrderId: late })).toThrow('售罄')
  expect(claim()).toEqual({ [CRYSTALS]: 240, [CHARMS]: 6 })
  // 100 - 68 = 32, so the price was taken once and the refused order cost nothing.
  expect(role.info.itemNumMap[VOUCHER]).toBe(32)
})

test('at the end of a pass unclaimed rewards come by mail, and the next one begins anew', () => {
  const role = newRole({ checkpoint: 408 })
  role.change(player => progress(player, Goal.LABYRINTH_FIGHT, 8))
  role.change(({ info }) => {
    // The opening time is kept in seconds, hence the division. Moving it 30 days back makes the
    // server older, which puts the role beyond the run in which it fought.
    info.openServerTime -= (30 * DAY_MS) / 1000
  })
  expect(role.ask(14035, { activityId: LABYRINTH_PASS }).battleOrder).toMatchObject({ count: 0, rewardId: 0 })
  // Mails hold rewards as text, so the 60 crystals are looked for as "163:60".
  expect(Object.values(role.record.notes.mails).map(({ reward }) => reward)).toContain(`${CRYSTALS}:60`)
})

test('a page that is open at the end of a pass goes on with the next one, and so does the offer over it', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(PAGE, 'ACTIVITYTEMPLATE', LABYRINTH_PASS)
  await game.tap(`${PAGE}:btnUpgrade`)
  // The node is kept from before the jump in time, so the later check looks at the same part of
  // the offer that was visible here.
  const atOnce = client.node(`${OFFER}:layout2`)
  expect(atOnce.active).toBe(true)
  await game.skipTo(ActivityModel.activityEndTime(LABYRINTH_PASS) ?? 0)
  // Almost 28 days are left, which shows that the page already counts down the next run and not
  // the one that just ended.
  expect([client.read(`${PAGE}:countLbl`), client.read(`${PAGE}:timeLbl`)]).toEqual(['0', '剩余时间:27天23小时'])
  expect(atOnce.active).toBe(false)
})

test('the labyrinth leads to its pass, where a refused claim can be tried again', async () => {
  await game.login({ grown: true, items: { [VOUCHER]: 0 } }, { main: true })
  await game.open(ENTRANCE)
  await game.tap(`${ENTRANCE}:content/item1`)
  await game.tap(`${LABYRINTH}:zhanlingBtn`)
  await game.pass(1)
  expect([UIMgr.isShow(LABYRINTH), client.read(`${PAGE}:countLbl`)]).toEqual([false, '30'])
  expect(marks(1).slice(0, 4)).toEqual(['due', 'due', 'due', 'locked'])
  // A full bar is 120 wide. The count of 30 fills three steps and a quarter of the fourth (30 of
  // 120), which agrees with three rewards due and the fourth locked.
  expect(
    steps()
      .map(step => step.need('progress').width)
      .slice(0, 5),
  ).toEqual([120, 120, 120, 30, 0])

  game.server.refuse(14036)
  const [first] = steps()[0]!.need('reward1').children
  await game.tap(first!)
  await game.pass(1)
  await game.tap(first!)
  // Two requests prove that the refusal did not leave the cell deaf to further taps.
  expect(game.server.asked(14036)).toHaveLength(2)
  // beside the rewards stands what the paid track would have added
  expect(client.window(GETITEMTIP).need('state2').active).toBe(true)
  UIMgr.hide(GETITEMTIP)
  await game.pass(1)
  // A single successful tap claimed all three due steps, not just the one that was tapped.
  expect(marks(1).slice(0, 4)).toEqual(['claimed', 'claimed', 'claimed', 'locked'])
  game.expectInSync()
})

test('the paid track opens also where its offer was closed before the payment was confirmed', async () => {
  await game.login({ grown: true, items: { [VOUCHER]: 100 } }, { main: true })
  await game.open(PAGE, 'ACTIVITYTEMPLATE', LABYRINTH_PASS)
  await game.pass(1)
  await game.tap(`${PAGE}:left/btnLuxury`)
  expect(client.read(`${OFFER}:buyBtn/voucher/voucherLbl`)).toBe('68')
  // The answer to the payment is held back so that the offer can be closed first. The track must
  // stay locked until the release and then open on the page without the offer's help.
  const release = game.server.hold(12607)
  await game.tap(`${OFFER}:buyBtn`)
  await game.tap(`${OFFER}:close`)
  expect(marks(2).slice(0, 3)).toEqual(['locked', 'locked', 'locked'])
  release()
  await game.pass(2)
  expect(marks(2).slice(0, 4)).toEqual(['due', 'due', 'due', 'locked'])
  expect(client.window(PAGE).need('btnUpgrade').active).toBe(false)
})

test('the go button leads to the dungeon, and closing that leads back', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(PAGE, 'ACTIVITYTEMPLATE', SWORD_PASS)
  await game.tap(`${PAGE}:goBtn`)
  expect([UIMgr.isShow(PAGE), client.read(`${DAILYCOPY}:body/name`)]).toEqual([false, '铸剑池'])
  await game.tap(`${DAILYCOPY}:pulic_btn_close`)
  expect([UIMgr.isShow(PAGE), client.read(`${PAGE}:title/lb`)]).toEqual([true, '铸剑战令'])
  await game.tap(`${PAGE}:title/btn_common_back`)
  // Opened by itself this time, the dungeon must not lead back to the page: the return belongs to
  // the go button's visit only.
  await game.open(DAILYCOPY)
  await game.tap(`${DAILYCOPY}:pulic_btn_close`)
  expect(UIMgr.isShow(PAGE)).toBe(false)
})
