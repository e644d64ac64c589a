/*
 * Checks the labyrinth mode from three sides: its opening rule as a plain function, its windows
 * through taps in a running game, and the server through bare messages sent by a role. All window
 * tests but the one of the stamina boxes start with enter, which logs in and goes through the
 * select window to the wheel of stages. From there they tap, let time pass, and compare what the
 * window shows with the player's data. The server tests need no window, but announce a fight
 * before they report its end.
 */
import { describe, expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { openingIndex } from '#modules/chaosLabyrinth/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole, type Role } from '#test/server/play.ts'
import { closePopup, confirmLineUp, leaveResult, quitFight } from './fights.ts'

const { CHAOSLABYRINTHSELECT: SELECT, CHAOSLABYRINTHDIFFICULTY: SCREEN, CHAOSLABYRINTHRANK: RANK } = UIEnums
const STAMINA = 173
const NEWCOMER = { checkpoint: 408, level: 30, heroLevel: 30 }

const wheelItem = (index: number) => client.window(SCREEN).need('turntable/touchLayer').children[index]!
/**
 * Gives the place of the item marked as chosen, counted from 0, or -1 if none is marked.
 */
const selected = () =>
  client
    .window(SCREEN)
    .need('turntable/touchLayer')
    .children.findIndex(item => item.need('state2').active)

async function enter(setup: PlayerSetup): Promise<void> {
  await game.login(setup, { main: true })
  await game.open(SELECT)
  await game.pass(1)
  await game.tap(`${SELECT}:content/item1`)
  await game.pass(0.5)
}

// The wanted stage counts from 1 and the result from 0. With 3 cleared, no wish leads to the last
// cleared one (2) and -1 to the one after it (3). With all 12 cleared, -1 has nothing further to
// go to and stays at 11. A wish for stage 5 with nothing cleared falls back to 0.
test.each([
  { cleared: 0, wanted: 5, index: 0 },
  { cleared: 3, wanted: null, index: 2 },
  { cleared: 3, wanted: 1, index: 1 },
  { cleared: 3, wanted: -1, index: 3 },
  { cleared: 12, wanted: -1, index: 11 },
])('with $cleared cleared and $wanted wanted, a part opens at $index', ({ cleared, wanted, index }) => {
  expect(openingIndex(cleared, 12, wanted)).toBe(index)
})

describe('the screen', () => {
  test('a quit and a defeat return to the stage, a first victory to the next one; none costs stamina', async () => {
    await enter(NEWCOMER)
    const challenge = async () => {
      await game.tap(`${SCREEN}:right/btnChallenge`)
      await confirmLineUp()
    }
    await challenge()
    await quitFight()
    expect(selected()).toBe(0)
    await challenge()
    await fight.decide('win')
    await leaveResult()
    // The list has a single entry although two fights were begun, so the one that was quit has
    // reported no result.
    expect(game.server.asked(12310)).toMatchObject([{ isWin: true, challengeEndInfo: { remainhero: 3 } }])
    expect([selected(), client.read(`${SCREEN}:progress/sumLbl`), client.read(`${SCREEN}:huobi/lb_2`)]).toEqual([
      1,
      '3',
      '10/10',
    ])
    expect(Object.keys(game.player.info.soulMap)).toHaveLength(2)
    game.expectInSync()
  })

  test('the wheel follows a tap and a drag, and a stage that is shut names the one before', async () => {
    // Index 4 is the fifth stage, so the message names the fourth as the one to clear first. The
    // drag then turns the wheel two places back, and the exact x shows that the chosen item has
    // come to rest in its place.
    await enter({ grown: true })
    await game.tap(wheelItem(4))
    await game.pass(0.5)
    expect([selected(), client.sees('通关第四层开启')]).toEqual([4, true])
    client.drag(wheelItem(4), 0, -300)
    await game.pass(0.5)
    expect(selected()).toBe(2)
    expect(wheelItem(2).x).toBeCloseTo(251)
  })

  test('a sweep is paid once even if its reply is lost, and the first three runs drop double', async () => {
    await enter({ grown: true, items: { [STAMINA]: 12_000 } })
    const souls = Object.keys(game.player.info.soulMap).length
    await game.tap(`${SCREEN}:right/btnPass`)
    await game.pass(1)
    await game.tap(`${UIEnums.CHAOSLABYRINTHSPEEDRUNTIP}:btnMax`)
    // Has to be set before the tap that sends the request. The five seconds after it leave time to
    // recover from the lost reply.
    game.server.lose(12312)
    await game.tap(`${UIEnums.CHAOSLABYRINTHSPEEDRUNTIP}:btnSpeedrun`)
    await game.pass(5)
    // Ten runs at one stamina each: 12,000 - 10 = 11,990. A second payment would show here.
    expect(game.player.info.itemNumMap[STAMINA]).toBe(11_990)
    // Of the ten runs three drop double, which makes 3 * 2 + 7 = 13 shares of two souls each. With
    // those three used up, the mark for double drops is off.
    expect(Object.keys(game.player.info.soulMap)).toHaveLength(souls + 2 * 13)
    expect(client.window(SCREEN).need('right/double/state2').active).toBe(false)
    game.expectInSync()
  })

  test('a strong player crushes new stages, claims the box of their stars, and fights after a refusal', async () => {
    await enter({
      checkpoint: 408,
      level: 50,
      heroLevel: 60,
      heroes: [1001, 1002, 1005],
      stars: { 1001: 10, 1002: 10, 1005: 10 },
    })
    for (const next of [1, 2]) {
      await game.tap(`${SCREEN}:right/btnChallenge`)
      await game.pass(2)
      await game.tap(`${UIEnums.EASYCRUSHING}:heidi`)
      await game.pass(0.5)
      expect(selected()).toBe(next)
    }
    await game.tap(`${SCREEN}:progress/content/item/content`)
    await closePopup()
    expect([game.player.info.itemNumMap[166], ChaosLabyrinthModel.isCopyStarReward(1)]).toEqual([4 + 6 + 40, false])
    // The first tap runs into the refusal; the second one has to end in the formation editor, as
    // for a player who can't crush the stage.
    game.server.refuse(12315)
    await game.tap(`${SCREEN}:right/btnChallenge`)
    await game.tap(`${SCREEN}:right/btnChallenge`)
    expect(UIMgr.isShow(UIEnums.NEWEMBATTLE)).toBe(true)
  })

  test('the ranking shows the own clear, and asks for the group only when it is chosen', async () => {
    await enter({ grown: true })
    await game.tap(`${SCREEN}:btnRank`)
    await game.pass(1)
    expect(['diffLbl', 'timeLbl'].map(name => client.read(`${RANK}:rank/myRank/hasRank/${name}`))).toEqual([
      '3',
      '01:00',
    ])
    // Goes to the group's ranking, back again, and taps the same tab once more. One request of
    // each kind shows that the way back uses what was already fetched.
    for (const sub of [1, 0, 0]) await game.tap(`${RANK}:cebian/scrollView/view/content/tab0/group2/sub${sub}`)
    expect([game.server.asked(12313).length, game.server.asked(12314)]).toEqual([
      1,
      [{ copyId: 1, minRank: 0, maxRank: 30 }],
    ])
  })

  test('boxes of stamina are opened as far as they last', async () => {
    const TIP = UIEnums.CHAOSLABYRINTHUSEITEMTIP
    await game.login({ items: { 53002: 3, [STAMINA]: 0 } })
    await game.open(TIP, 'CHAOSLABYRINTHUSEITEMTIP', 53002)
    await game.pass(1)
    // Three boxes turn into 3 stamina over two uses, and the grey button shows that none is left.
    for (const button of ['btnAdd', 'btnUse', 'btnUse']) await game.tap(`${TIP}:${button}`)
    expect([game.player.info.itemNumMap[STAMINA], client.window(TIP).need('btnGray').active]).toEqual([3, true])
  })
})

describe('the server', () => {
  // Starts the fight with 12309 and reports its end with 12310, whose reply it returns. The
  // defaults describe a victory with three heroes left after 30 seconds.
  function clear(role: Role, id: number, { isWin = true, remainhero = 3, useTime = 30 } = {}) {
    const clears = { eliminateNum: 0, oneEliminateNum: 0, twoEliminateNum: 0 }
    role.ask(12309, { id })
    return role.ask(12310, { isWin, challengeEndInfo: { ...clears, remainhero, useTime } })
  }
  // Sets the offset anew instead of adding to it, so a later call counts from the real time and
  // not from the last offset.
  const setClockAhead = (role: Role, ms: number) =>
    role.change(({ turn }) => Object.assign(turn.editShared(), { clockOffset: ms }))

  // Two heroes left after 60 seconds earn stars 1 and 3; three heroes after 61 seconds earn 1 and
  // 2. Together that makes the total of 3. Stamina is still 10 after the first victory and the
  // defeat, falls to 9 with the replay that is won, and is back at 10 two hours later.
  test('stars add up over fights; only a replay that is won takes stamina, which comes back', () => {
    const role = newRole(NEWCOMER)
    expect(clear(role, 101, { remainhero: 2, useTime: 60 }).starList).toEqual([1, 3])
    clear(role, 101, { isWin: false })
    expect(role.info.itemNumMap[STAMINA]).toBe(10)
    expect(clear(role, 101, { useTime: 61 }).starList).toEqual([1, 2])
    expect([role.info.itemNumMap[STAMINA], role.ask(12307).copyMap[1]]).toEqual([
      9,
      { maxHarder: 1, totalStar: 3, rewardNum: -1 },
    ])
    setClockAhead(role, 2 * HOUR_MS + 1000)
    role.ask(12307)
    expect(role.info.itemNumMap[STAMINA]).toBe(10)
  })

  // Each case asks with a fresh role that has cleared nothing, so no case depends on another. The
  // constant tuples keep every message number tied to the shape of its request.
  test.each([
    [12309, { id: 102 }, '请先通关上一层'],
    [12309, { id: 201 }, '通关4-10后开启'],
    [12312, { id: 101, num: 1 }, '通关后才能速通'],
    [12315, { id: 101 }, '战力不足'],
    [12308, { copyId: 1 }, '没有可领取'],
  ] as const)('%i with %o is refused', (message, ask, reason) => {
    expect(() => newRole(NEWCOMER).ask(message, ask)).toThrow(reason)
  })

  test("a season's end mails both rewards and empties the ranking", () => {
    const role = newRole(NEWCOMER)
    clear(role, 101)
    // The mails are read after the request for the ranking, which is the first one the server gets
    // at the new time. Rank 0 means that the player is no longer listed.
    setClockAhead(role, 31 * 24 * HOUR_MS)
    expect(role.ask(12313, { copyId: 1, minRank: 0, maxRank: 1 }).userRank).toBe(0)
    const titles = Object.values(role.record.notes.mails).map(({ mailTitle }) => mailTitle)
    expect(titles.filter(title => title.startsWith('混沌之窟'))).toEqual([
      '混沌之窟全服排行奖励',
      '混沌之窟小组排行奖励',
    ])
  })
})
