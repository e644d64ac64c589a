/*
 * Checks the hero pass from two sides: through its windows, with a logged-in client, and directly
 * on a server role made by newRole, whose requests return at once. A pass needs a hero before its
 * fragments can be claimed, and it gains a level for every 100 experience. The tests follow it
 * from the choice of the hero through tasks, purchase and claims to its end, when open rewards go
 * out by mail and a fresh pass begins.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { HeroWarOrderActModel } from '#modules/heroWarOrderAct/HeroWarOrderActModel.ts'
import { PASS_EXPERIENCE } from '#modules/heroWarOrderAct/kinds.ts'
import { HERO_PASS, PASS_HERO, passPlayer } from '#src/dev/heroPass.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { newRole } from '#test/server/play.ts'

const {
  HEROWARORDERACTY: PAGE,
  HEROWARORDERACTYCHOOSE: CHOICE,
  HEROWARORDERACTYCHOOSTIP: QUESTION,
  HEROWARORDERVIPBUY: OFFER,
  HEROWARORDEUPGRADETIP: LEVEL_UP,
  GETITEMTIP,
} = UIEnums
/**
 * The fragment item follows from the hero's id: hero 1002, for instance, would have item 31002.
 */
const FRAGMENT = 30_000 + PASS_HERO
const [JADE, VOUCHER] = [4, 212]

const cells = (list: string) => client.cells(client.window(PAGE).need(list))
/**
 * The level and the progress within it, as shown: 110 experience reads as '1' and '10/100'.
 */
const level = () => ['progress/lvLbl', 'progress/progressBar/progressLbl'].map(path => client.read(`${PAGE}:${path}`))

test('a hero is chosen once and for all, and his growth tasks raise the pass', async () => {
  // 90 experience is 10 short of the first level, so a single task is enough to cross it.
  await game.login(passPlayer(90), { main: true })
  await game.open(PAGE)
  // Confirming with no hero selected must not even bring up the question.
  await game.tap(`${CHOICE}:btnConfirm`)
  expect(UIMgr.isShow(QUESTION)).toBe(false)
  await game.tap(client.cells(client.window(CHOICE).need('scrollView'))[0]!)
  await game.tap(`${CHOICE}:btnConfirm`)
  await game.tap(`${QUESTION}:btnConfirm`)
  expect([CHOICE, QUESTION].some(id => UIMgr.isShow(id))).toBe(false)
  await game.pass(1)
  // the fragments of nobody have become his
  expect(HeroWarOrderActModel.heroWarOrderTbs()[0]?.paidReward[0]).toEqual([FRAGMENT, 2])
  expect(cells('hero/scrollView')[0]?.need('reward2').children[0]?.need('random').active).toBe(false)
  // The choice is final on the server too: asking for another hero is refused.
  await expect(game.ask(14029, { heroId: 1002 })).rejects.toThrow('已选定')

  expect(level()).toEqual(['0', '90/100'])
  await game.tap(`${PAGE}:cebian/btn2`)
  await game.tap(cells('task/scrollView')[0]!.need('btnGet'))
  expect(UIMgr.isShow(LEVEL_UP)).toBe(true)
  // The task brought 20 experience: 90 + 20 = 110, which is one level and 10 towards the next.
  expect(level()).toEqual(['1', '10/100'])
  game.expectInSync()
})

test('when the pass ends under the open page, the next one asks for its hero', async () => {
  await game.login(passPlayer(90), { main: true })
  // The hero is chosen by request before the page opens. A choice window seen later can therefore
  // only belong to the next pass.
  await game.ask(14029, { heroId: PASS_HERO })
  await game.open(PAGE)
  await game.tap(`${PAGE}:cebian/btn2`)
  await game.tap(`${PAGE}:btnUpgrade`)
  // The clock jumps past the end of the pass while the offer is open. The offer has to close,
  // since what it sells has ended, and the page returns from the tasks to the hero tab.
  await game.skipTo(game.now + 28 * DAY_MS)
  await game.pass(3)
  expect(UIMgr.isShow(OFFER)).toBe(false)
  expect(UIMgr.isShow(CHOICE)).toBe(true)
  expect([level(), client.window(PAGE).need('hero').active]).toEqual([['0', '0/100'], true])
  expect(client.read(`${PAGE}:timeLbl`)).toMatch(/：2\d天/)
})

test('the paid track costs what the button says, and opens the levels that are reached', async () => {
  // The items given here replace those of passPlayer as a whole, so the experience has to be named
  // again. 210 of it reaches two levels.
  await game.login({ ...passPlayer(210), items: { [PASS_EXPERIENCE]: 210, [VOUCHER]: 100, [JADE]: 0 } }, { main: true })
  await game.ask(14029, { heroId: PASS_HERO })
  await game.open(PAGE)
  // Looked up on every call, because the same reward is checked before and after the purchase.
  const first = () => cells('hero/scrollView')[0]!.need('reward2').children[0]!.need('normal')
  expect([first().need('btnGet').active, first().need('imgLock2').active]).toEqual([false, true])
  await game.tap(`${PAGE}:btnUpgrade`)
  await game.pass(1)
  expect(client.read(`${OFFER}:btnBuy/voucher/voucherLbl`)).toBe('68')
  await game.tap(`${OFFER}:btnBuy`)
  expect(UIMgr.isShow(OFFER)).toBe(false)
  UIMgr.hide(GETITEMTIP)
  // The price of 68 is paid in vouchers, 100 - 68 = 32, and the purchase brings 680 jade.
  expect([VOUCHER, JADE].map(item => game.player.info.itemNumMap[item])).toEqual([32, 680])
  await expect(game.ask(14028, { activityId: HERO_PASS })).rejects.toThrow('售罄')

  await game.pass(1)
  expect([first().need('btnGet').active, first().need('imgLock2').active]).toEqual([true, false])
  await game.tap(`${PAGE}:hero/btnOneKey`)
  // two fragments on each of two levels
  expect(game.player.info.itemNumMap[FRAGMENT]).toBe(4)
  await expect(game.ask(14027, { activityId: HERO_PASS })).rejects.toThrow('暂无')
  game.expectInSync()
})

test('fragments of nobody cannot be claimed; level 5 has nothing else on the free track', () => {
  const role = newRole(passPlayer(500))
  // This claim comes before any hero is chosen and leaves level 1 out of the map. After the choice
  // the same request still yields the fragments, five in all.
  role.ask(14027, { activityId: HERO_PASS })
  expect(Object.keys(role.ask(14025, { activityId: HERO_PASS }).commonMap)).toEqual(['2', '3', '4', '5'])
  role.ask(14029, { heroId: PASS_HERO })
  expect(role.ask(14027, { activityId: HERO_PASS }).rewardMap).toEqual({ [FRAGMENT]: 5 })
})

test('tasks that are finished when the pass ends still raise it', () => {
  // At 90 experience no level is reached yet. The reward of level 1 can be in the mail only if the
  // finished tasks were counted before the pass was closed.
  const role = newRole(passPlayer(90))
  role.ask(14029, { heroId: PASS_HERO })
  role.change(player => {
    // Moves the opening of the server 30 days back instead of the clock forward. The field is in
    // seconds, hence the division.
    player.info.openServerTime -= (30 * DAY_MS) / 1000
  })
  role.ask(14025, { activityId: HERO_PASS })
  const mail = Object.values(role.record.notes.mails).find(({ mailTitle }) => mailTitle === '英雄战令奖励')
  // the daily login, and the hero's 20th level: their items, and with their experience the reward of level 1
  expect(mail?.reward).toBe('3:5000&5:1&78:8')
})

test('at the end of a pass unclaimed rewards come by mail, and the next one begins anew', () => {
  const role = newRole({ ...passPlayer(120), items: { [PASS_EXPERIENCE]: 120, [VOUCHER]: 200 } })
  role.ask(14029, { heroId: PASS_HERO })
  const { orderId } = role.ask(14028, { activityId: HERO_PASS })
  // Both orders are placed before either is paid. The second must be refused when it is paid,
  // because the check at ordering time could not yet know of the first.
  const late = role.ask(14028, { activityId: HERO_PASS }).orderId
  role.ask(12607, { gameOrderId: orderId })
  expect(() => role.ask(12607, { gameOrderId: late })).toThrow('售罄')
  role.change(player => {
    player.info.openServerTime -= (30 * DAY_MS) / 1000
  })
  const { heroWarOrder, commonMap } = role.ask(14025, { activityId: HERO_PASS })
  expect(heroWarOrder).toEqual({ heroId: 0, lv: 0, exp: 0, totalExp: 0, chargeState: 0 })
  expect(commonMap).toEqual({})
  // Searches the whole record as text, so it does not matter where the mail is kept.
  expect(JSON.stringify(role.record)).toContain('英雄战令奖励')
})
