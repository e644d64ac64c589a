/*
 * Runs escort voyages and robberies through requests of two or three roles on one server. A role
 * draws a ship, sends it off, and collects the goods after 36 minutes; meanwhile others open a
 * fight against it and report the result. The helpers fix the time of day and remove planned
 * raids, so that the amounts are exact. The last tests cover the weekly ranking and the plain time
 * calculations of the model.
 */
import { describe, expect, test } from 'vitest'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import { BareServer, type Role } from './play.ts'

const [GOLD, COIN] = [4, 3]
const BEST_SHIP = 5

function enter(server = new BareServer()): Role {
  const role = server.enter({ grown: true })
  role.ask(14007)
  return role
}

/** Two players at noon, with nobody else who would rob them. */
function twoPlayers(): [owner: Role, robber: Role] {
  // Both roles share one server, so moving the clock through the first moves it for the second as
  // well.
  const server = new BareServer()
  const roles: [Role, Role] = [enter(server), enter(server)]
  roles[0].skipToTuesday()
  return roles
}

/**
 * Takes the best ship and sends it off, then empties the planned raids. Without that, made-up
 * robbers could lower the 90,000 coins the tests count on.
 */
function sail(role: Role): void {
  role.ask(14004)
  role.ask(14005)
  role.change(({ notes }) => Object.assign(notes.escort.ship!, { raids: [] }))
}

/**
 * Opens the fight and reports it at once. Tests about what happens in between send the two
 * requests themselves.
 */
const rob = (robber: Role, uId: number, isWin = true) => {
  robber.ask(14010, { uId })
  return robber.ask(14011, { isWin })
}
const coinsOf = ({ info }: Role) => info.itemNumMap[COIN] ?? 0

describe('a voyage', () => {
  test('the first draw and the first refresh are free, the next ones cost more each, and the best ship ends them', () => {
    const role = enter()
    role.skipToTuesday()
    const gold = () => role.info.itemNumMap[GOLD]!
    const before = gold()
    const spent = [0, 1, 2, 3].map(() => {
      // Puts the ship back to the lowest kind, since a draw that happened to bring the best one
      // would make the next refused. Before the first draw there is no ship, and nothing is
      // changed.
      role.change(({ notes }) => notes.escort.ship && Object.assign(notes.escort.ship, { id: 1 }))
      role.ask(14003)
      return before - gold()
    })
    // These are running totals: the third draw costs 20 and the fourth 40.
    expect(spent).toEqual([0, 0, 20, 60])
    role.change(({ notes }) => Object.assign(notes.escort.ship!, { id: 1 }))
    expect(role.ask(14004).escort.id).toBe(BEST_SHIP)
    // Going straight to the best ship costs another 200 on top of the 60.
    expect(before - gold()).toBe(260)
    expect(() => role.ask(14003)).toThrow('最好')
  })

  test('it ends with its goods, once, and three of them fill a day', () => {
    const role = enter()
    role.skipToTuesday()
    for (let voyage = 1; voyage <= 3; voyage++) {
      sail(role)
      expect(() => role.ask(14003)).toThrow('途中')
      expect(() => role.ask(14007)).toThrow('尚未抵达')
      role.letTimePass(36 * MINUTE_MS)
      const coins = coinsOf(role)
      expect(role.ask(14007)).toMatchObject({ recordList: [], residueRewardMap: { [COIN]: 90_000 } })
      expect(coinsOf(role) - coins).toBe(90_000)
      // Goods can be collected once; a second request finds no ship that has arrived.
      expect(() => role.ask(14007)).toThrow('尚未抵达')
    }
    expect(() => role.ask(14003)).toThrow('已用完')
    role.letTimePass(10 * HOUR_MS)
    // Three voyages and ten hours after noon it is nearly midnight. The refusal now names the hour
    // and no longer the used-up voyages, so the hour is checked first.
    expect(() => role.ask(14003)).toThrow('不是护送时间')
  })

  test('made-up players rob whose guards are weaker, and are repelled by others', () => {
    const role = enter()
    role.skipToTuesday()
    sail(role)
    const { bots, now } = role.change(player => ({
      bots: player.turn.roles(1).flatMap(({ uId }) => (uId % 10_000 > 9000 ? uId : [])),
      now: player.now,
    }))
    // Plants one raid a second after departure, well inside the voyage, so that its outcome is
    // settled on arrival.
    role.change(({ notes }) => Object.assign(notes.escort.ship!, { raids: [{ uId: bots[0]!, at: now + 1000 }] }))
    role.letTimePass(36 * MINUTE_MS)
    expect(role.ask(14007).recordList).toMatchObject([{ robRes: false, robPro: 0 }])
  })
})

describe('robberies', () => {
  test('another player takes a share of the goods, and the owner finds it in his records', () => {
    const [owner, robber] = twoPlayers()
    sail(owner)
    expect(robber.ask(14001).shipBaseInfoMap?.[owner.uId]).toMatchObject({ id: BEST_SHIP, rob: false })
    const loot = rob(robber, owner.uId).robRewardMap?.[COIN] ?? 0
    // 7200 is 8 percent of 90,000. The test sets a lower bound only, and uses the real loot for
    // the remainder below.
    expect(loot).toBeGreaterThanOrEqual(7200)
    expect(owner.ask(14006).recordList?.[0]).toMatchObject({ robUId: robber.uId })
    expect(owner.ask(14001).escort?.robUIdList).toEqual([robber.uId])
    owner.letTimePass(36 * MINUTE_MS)
    // What was robbed is missing from the owner's goods: a loot of 7200 would leave 82,800.
    expect(owner.ask(14007).residueRewardMap?.[COIN]).toBe(90_000 - loot)
  })

  test('two who attack one ship at the same time: the second is sent away, and nothing is counted', () => {
    const server = new BareServer()
    const [owner, first, second] = [enter(server), enter(server), enter(server)]
    owner.skipToTuesday()
    sail(owner)
    // An open fight reserves the ship until its result is in, even if it is lost.
    first.ask(14010, { uId: owner.uId })
    expect(() => second.ask(14010, { uId: owner.uId })).toThrow('正在拦截')
    // The refused attempt must not use up one of the day's robberies.
    expect(second.ask(14001).robNum).toBe(0)
    first.ask(14011, { isWin: false })
    expect(rob(second, owner.uId).robRewardMap).not.toBeNull()
    expect(() => second.ask(14011, { isWin: true })).toThrow('战斗已结束')
  })

  test('who wins after others have robbed the ship four times gets nothing', () => {
    const [owner, robber] = twoPlayers()
    sail(owner)
    robber.ask(14010, { uId: owner.uId })
    const robbery = { uId: 1, name: '', robRes: true, robPro: 800 }
    // The four robberies are added after the fight was opened, so the limit has to be checked
    // again with the result. The winner then gets an empty map.
    owner.change(({ notes }) => notes.escort.ship!.attacks.push(...Array(4).fill(robbery)))
    expect(robber.ask(14011, { isWin: true }).robRewardMap).toEqual({})
  })

  test('a ship that comes in during the fight keeps its goods, and the robber his attempt', () => {
    const [owner, robber] = twoPlayers()
    sail(owner)
    robber.ask(14010, { uId: owner.uId })
    owner.letTimePass(36 * MINUTE_MS)
    expect(owner.ask(14007).residueRewardMap?.[COIN]).toBe(90_000)
    // The fight counts as won, but the goods are already collected: the reward is null, unlike the
    // empty map of a ship robbed too often.
    expect(robber.ask(14011, { isWin: true })).toMatchObject({ win: true, robRewardMap: null })
    expect(robber.ask(14001).robNum).toBe(0)
    expect(() => robber.ask(14010, { uId: owner.uId })).toThrow('已经抵达')
  })

  test('captains sail around the player, weaker and stronger ones; five robberies are a day, and no ship bears more than its own', () => {
    const role = new BareServer().enter({ checkpoint: 308, heroLevel: 25 })
    role.change(({ info }) => Object.assign(info, { unLockFunctionList: [1] }))
    const ships = Object.values(role.ask(14001).shipRobotMap ?? {})
    const power = role.ask(14009, { uId: ships[0]!.id! }).fightValue
    expect([ships.length, ships[0]!.fightValue]).toEqual([6, power])
    const [target] = ships
    const { robtime } = role.ask(14008, { uId: target!.id! })
    expect(robtime).toBe(0)
    let robbed = 0
    // Each of the six ships is tried twice. Refusals are swallowed and only completed robberies
    // counted, so twelve tries must end at the daily five.
    for (const ship of [...ships, ...ships]) {
      try {
        rob(role, ship.id!)
        robbed++
      } catch {}
    }
    expect(robbed).toBe(5)
    expect(() => role.ask(14010, { uId: role.uId })).toThrow()
  })
})

test('a week pays its ranks once, also whoever was away, and stays visible for another', () => {
  const [here, away] = twoPlayers()
  sail(here)
  sail(away)
  here.letTimePass(36 * MINUTE_MS)
  for (const role of [here, away]) role.ask(14007)
  const letters = ({ record }: Role) =>
    Object.values(record.notes.mails).filter(({ mailTitle }) => mailTitle.startsWith('护送物资')).length
  // Letters may exist already, so the test compares with this number. It is taken from one role
  // and used for both, which have done the same so far.
  const before = letters(here)
  const supplies = (role: Role, ranking: 14012 | 14013) => role.ask(ranking, { minRank: 0, maxRank: 99 }).userValue1
  const [ofHere, ofAway] = [supplies(here, 14012), supplies(away, 14012)]
  here.letTimePass(7 * DAY_MS)
  for (const [role, value] of [
    [here, ofHere],
    [here, ofHere],
    [away, ofAway],
  ] as const) {
    // The value seen in 14012 during the week must be found in 14013 after it, while 14012 begins
    // empty.
    expect(supplies(role, 14013)).toBe(value)
    expect(letters(role)).toBe(before + 1)
  }
  expect(here.ask(14012, { minRank: 0, maxRank: 1 }).userRank).toBe(0)
})

test('hours and days of the escort', () => {
  const at = (day: number, hour: number, minute = 0) => new Date(2026, 0, day, hour, minute).getTime() // the 4th is a Sunday
  // The model is passed as the second argument of map so that the method keeps its `this`. The
  // double time runs from Sunday five o'clock until just before Monday five o'clock.
  expect([at(4, 4, 59), at(4, 5), at(5, 4, 59), at(5, 5)].map(EscortModel.isDoubleRewardTime, EscortModel)).toEqual([
    ...[false, true, true, false],
  ])
  const left = [at(5, 4), at(5, 5), at(4, 5), at(7, 12)].map(time => EscortModel.getTimeUntilNextMondayFiveAM(time))
  // At Monday five exactly the answer is a whole week, not 0. Wednesday noon is 4 days and 17
  // hours away.
  expect(left.map(ms => ms / HOUR_MS)).toEqual([1, 7 * 24, 24, 4 * 24 + 17])
})
