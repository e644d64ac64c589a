/*
 * Tests an event of several parts, namely sign-in, summoning, a week card and welfare, by entering
 * on its first day and moving the clock from day to day. Payments go through an order that one
 * request creates and another settles. Expected rewards are read from answers, from the player's
 * items or from letters.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { newRole, type Role } from './play.ts'

const [SIGN_IN, SUMMON, WEEK_CARD, WELFARE] = [32001, 33001, 36001, 37001]
const [TICKET, HERO, HERO_FRAGMENT] = [237, 1023, 31023]

/** The server opens on the first; the event begins anew every seventh day. */
const goToDay = (day: number, hour = 12) => vi.setSystemTime(new Date(2026, 2, day, hour))

function enter(items: Record<number, number> = {}): Role {
  // The clock is set before the player is created, so he begins on day 1.
  vi.useFakeTimers()
  goToDay(1)
  return newRole({ checkpoint: 401, items })
}

/**
 * Sets item 212 to a fixed amount on each call, so one payment does not depend on what an earlier
 * one left.
 */
function payOrder(role: Role, orderId: string): void {
  role.change(({ info }) => {
    info.itemNumMap[212] = 10_000
  })
  role.ask(12607, { gameOrderId: orderId })
}

const mailsOf = (role: Role) => Object.values(role.record.notes.mails).map(({ reward }) => reward)

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

test('the featured hero comes with the sixtieth draw at the latest, and a hundred draws can be exchanged', () => {
  // Exactly eleven times ten draws, so the twelfth attempt at the end fails for want of tickets.
  const role = enter({ [TICKET]: 110 })
  const ten = () => role.ask(15103, { pAId: SUMMON })
  // A constant high roll keeps luck out, so the hero can only come by the guarantee. The counter
  // falls from 50 to 10 in five rounds, and the sixth brings him.
  vi.spyOn(Math, 'random').mockReturnValue(0.999)
  for (let draws = 10; draws <= 50; draws += 10) expect(ten().activityCallGod.nextNeedNum).toBe(60 - draws)
  expect(role.info.heroMap[HERO]).toBeUndefined()
  const sixth = ten()
  expect(sixth.shareResult.addHeroRetList?.at(-1)?.roleId).toBe(HERO)
  expect(sixth.activityCallGod.nextNeedNum).toBe(60)

  for (let draws = 70; draws <= 90; draws += 10) ten()
  // At 90 draws the exchange is refused; the next ten reach the 100 it needs.
  expect(() => role.ask(15104, { pAId: SUMMON })).toThrow('次数不足')
  ten()
  // he is there already, so that he comes as fragments; from then on the exchange gives those
  const before = role.info.itemNumMap[HERO_FRAGMENT] ?? 0
  expect(role.ask(15104, { pAId: SUMMON }).activityCallGodList[0]).toMatchObject({
    cardPoolId: 56002,
    getMinimumRewardNum: 0,
  })
  expect((role.info.itemNumMap[HERO_FRAGMENT] ?? 0) - before).toBe(40)
  ten()
  expect(() => ten()).toThrow('限时求仙令不足')
})

test('draws follow the odds that the window shows', () => {
  const role = enter({ [TICKET]: 6000 })
  let artifacts = 0
  for (let tens = 0; tens < 300; tens++) {
    artifacts += role.ask(15103, { pAId: SUMMON }).shareResult.addWeaponResultList?.length ?? 0
  }
  // half of the first 3% and all of the next 8%, but for the draws in which the hero is due
  expect(artifacts / 3000).toBeGreaterThan(0.07)
  expect(artifacts / 3000).toBeLessThan(0.12)
})

test('missed days can be signed one by one, and a new run begins with the first', () => {
  const role = enter()
  goToDay(3)
  const sign = () => role.ask(15002, { aId: SIGN_IN }).activitySign.maxSignId
  // Three signatures on day 3 catch up days 1 to 3, and a fourth is refused. Day 8 starts the next
  // run at 0.
  expect([sign(), sign(), sign()]).toEqual([1, 2, 3])
  expect(sign).toThrow('今日已签到')
  goToDay(8)
  expect(role.ask(15001).activitySignList).toEqual([{ maxSignId: 0 }])
})

test('the week card pays for each day on which the player came, and sends what he left', () => {
  const role = enter()
  goToDay(2)
  expect(role.ask(15302, { pAId: WEEK_CARD }).activityNewHeroWeekCard).toEqual({
    maxDay: 2,
    freeGetId: 36002,
    payGetId: 0,
    recharge: false,
  })
  // Two orders are open at once. Paying the second sells out the card, so the first can no longer
  // be settled.
  const late = role.ask(15303, { pAId: WEEK_CARD }).orderId
  payOrder(role, role.ask(15303, { pAId: WEEK_CARD }).orderId)
  expect(() => payOrder(role, late)).toThrow('商品已售罄')
  expect(role.ask(15302, { pAId: WEEK_CARD }).rewardMap).toEqual({ [TICKET]: 2, 4: 240, 56001: 60 })
  // Day 3 is skipped and day 4 is only visited, not collected. Its reward comes by letter when the
  // new run begins on day 8.
  goToDay(4)
  role.ask(15301)
  goToDay(8)
  expect(role.ask(15301).activityNewHeroWeekCardList).toMatchObject([{ maxDay: 1, recharge: false }])
  expect(mailsOf(role)).toContain(`4:120&${TICKET}:2&56001:20`)
})

test('welfare rewards a day by what was paid on it, and each box once', () => {
  const role = enter()
  const claim = (row: number) => role.ask(15402, { pAId: WELFARE, pRechargeId: 3700100 + row })
  expect(() => claim(1)).toThrow('尚未达成')
  payOrder(role, role.ask(15303, { pAId: WEEK_CARD }).orderId)
  expect(claim(1).consecutivelyRechargeResult).toMatchObject({
    consecutivelyDay: 1,
    rechargeInfoList: [{ getReward: true, todayRechargeMoney: 30 }, { todayRechargeMoney: 0 }, {}, {}, {}, {}, {}],
  })
  expect(() => claim(1)).toThrow('已领取')
  expect(() => claim(99)).toThrow('尚未达成')
  role.ask(15403, { pAId: WELFARE })
  expect(() => role.ask(15403, { pAId: WELFARE })).toThrow('已领取')
  goToDay(2)
  // Yesterday's payment does not count for the second day, while the daily box can be opened
  // again.
  expect(() => claim(2)).toThrow('尚未达成')
  expect(role.ask(15403, { pAId: WELFARE }).rewardMap).toEqual({ 3: 5000, 56001: 10 })
})
