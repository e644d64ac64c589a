/*
 * Checks the mode of the visiting beasts: the arithmetic of its progress strip, its windows in a
 * running game, and the server's count of damage and attempts. Window tests log in and open the
 * screen with enter; those that need a fight mostly run it through challenge, which ends on the
 * screen again. What the screen shows then comes in steps, so rewards have to be tapped away
 * before the strip or the difficulty is read. The server tests send strikes directly and look at
 * the standing that results.
 */
import { describe, expect, test } from 'vitest'
import { ItemView } from '#common/ItemView.ts'
import { type Node, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { getPercent, getProgress, lifeOf, toFixedTwo } from '#modules/Daoyun/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole, type Role } from '#test/server/play.ts'
import { closeRewards, confirmLineUp, hurtBoss, leaveResult, quitFight, untilFighting } from './fights.ts'

const {
  DAOYUN: SCREEN,
  DAOYUNRANKREWARD: REWARDS,
  DAOYUNSHOP: SHOP,
  DAOYUNUPHARD: RAISE,
  DAOYUNBOSSINFO: BEASTS,
  BUYITEM,
} = UIEnums
const STONES = 221
const NEWCOMER = { checkpoint: 507, level: 36, heroLevel: 40, heroes: [1001, 1002, 1005, 1006] }

const at = (path: string) => client.window(SCREEN).need(path)
/**
 * The line is rich text; its tags are cut out so that the words can be compared without their
 * colours.
 */
const attempts = () =>
  at('timesRt')
    .need('', RichText)
    .text.replaceAll(/<[^>]*>/g, '')
/**
 * The share of the strip that is filled, with 985 as the width of the full bar.
 */
const barShare = () => at('strip/bar').width / 985

async function enter(setup: PlayerSetup): Promise<void> {
  await game.login(setup, { main: true })
  await game.open(SCREEN)
  await game.pass(1)
}

/** Fights with the saved teams until time is up, after so much of the beast's health is gone. */
async function challenge(share: number): Promise<void> {
  await game.tap(`${SCREEN}:btnChallenge`)
  await untilFighting()
  // Can be read only now, since the beast's health belongs to the running fight. The share is
  // taken from the full health, so 0.3 of 1000 means a blow of 300.
  const { hp = 0 } = SceneModel.daoyun ?? {}
  // A share below 1 leaves the beast alive, and the fight ends because time is up. With a share of
  // 1 the fight is decided as won, without any blow of the test's own.
  if (share < 1) {
    await hurtBoss(hp * share)
    await fight.decide('timeUp')
  } else await fight.decide('win')
  await leaveResult()
}

describe('the rules', () => {
  // Milestones are ten-thousandths of the health, so 2000 lies at 200 of 1000. The strip isn't
  // drawn to scale: 200 fills 0.359 of it, and 350, halfway between the milestones at 200 and 500,
  // fills half. Damage beyond the health stays at 1.
  test.each([
    [0, 0],
    [100, 0.154],
    [200, 0.359],
    [350, 0.5],
    [1000, 1],
    [9999, 1],
  ])('damage %i of 1000 fills %f of the strip', (damage, share) => {
    expect(getProgress([2000, 5000, 10_000], 1, damage, 1000)).toBeCloseTo(share, 3)
  })

  // In binary 0.29 * 100 is slightly less than 29, and plain cutting would make 28.99 of it. One
  // third still has to be cut to 33.33, or to 33 where whole numbers are asked for.
  test('percentages are cut down, but lose no hundredth to binary fractions', () => {
    expect([getPercent(1, 3, 1), getPercent(1, 3, 1, true), getPercent(29, 100, 1), toFixedTwo(0.29 * 100)]).toEqual([
      33.33, 33, 29, 29,
    ])
  })
})

describe('the screen', () => {
  test('the list of beasts follows when the next one comes', async () => {
    await enter({ ...NEWCOMER, day: 7 })
    const hours = () => client.cells(`${BEASTS}:scrollView`).map(row => client.read(row.need('timeLbl')))
    await game.open(BEASTS)
    const before = hours()
    // Hour 29 is 5 o'clock of the next day. The clock stops 2.7 seconds before it, so that the
    // change falls into the ten seconds that pass with the list open. The beast that has just left
    // then waits a little less than 21 days, shown as 20 days and 23 hours.
    await game.skipTo(new Date(game.now).setHours(29, 0, 0, 0) - 2700)
    await game.pass(10)
    expect([before[0], hours().slice(0, 2)]).toEqual(['当前开放中...', ['开放时间:20天23时', '当前开放中...']])
  })

  test('a newcomer puts two teams together and fights; leaving costs nothing, and the milestones pay once', async () => {
    await enter(NEWCOMER)
    expect(client.sees('虚位以待')).toBe(true)
    await game.tap(`${SCREEN}:btnChallenge`)
    expect(client.sees('请先布置好出战的队伍')).toBe(true)
    await game.tap(`${SCREEN}:team1`)
    await game.pass(1)
    // Team 1 gets the heroes at places 0 to 2 and team 2 those from 3 to 5, so no hero is asked
    // for twice. The tab of the second team has to be tapped before its cards.
    for (const team of [1, 2]) {
      const free = Object.keys(game.player.info.heroMap).slice(3 * team - 3, 3 * team)
      if (team === 2) await game.tap(editor.node('role_list/tabs').children[1]!)
      for (const hero of free) await editor.tapCard(Number(hero))
    }
    await confirmLineUp()
    await quitFight()
    expect([attempts(), SceneModel.daoyun]).toEqual(['剩余挑战次数：3/3', undefined])

    await challenge(0.3)
    // The strip stands still while the rewards are shown and fills once they are tapped away,
    // hence the two readings.
    expect(barShare()).toBeLessThan(0.01)
    await closeRewards()
    expect(barShare()).toBeCloseTo(getProgress([1000, 2500, 4500, 7000, 10_000], 1, 30, 100), 1)
    expect([attempts(), game.player.info.itemNumMap[STONES]]).toEqual(['剩余挑战次数：2/3', 30])

    // A tenth of the health is less than the 0.3 reached before, so no milestone is new: no
    // rewards window opens and the stones stay at 30.
    await challenge(0.1)
    expect([UIMgr.isShow(UIEnums.GETITEMTIP), game.player.info.itemNumMap[STONES]]).toEqual([false, 30])
    game.expectInSync()
  })

  test('a beast that falls raises the difficulty: first the old strip fills, then the new one shows', async () => {
    await enter({ grown: true, day: 1 })
    expect([client.read(at('strip/hardLbl')), barShare()]).toEqual(['第三重', expect.closeTo(0.537, 3)])
    await challenge(1)
    expect(client.read(at('strip/hardLbl'))).toBe('第三重')
    // While the rewards and the rise in difficulty are still to come, the back button must not
    // close the screen. The same tap closes it at the end of the test.
    await game.tap(`${SCREEN}:title/btn_common_back`)
    expect(UIMgr.isShow(SCREEN)).toBe(true)
    await closeRewards()
    // Waits for the window to come and then to go by itself. Waiting only for its absence would
    // succeed before it had opened.
    await fight.until(() => UIMgr.isShow(RAISE), 5)
    await fight.until(() => !UIMgr.isShow(RAISE), 10)
    expect([client.read(at('strip/hardLbl')), barShare(), client.sees('暂无伤害记录')]).toEqual(['第四重', 0, true])
    await game.tap(`${SCREEN}:title/btn_common_back`)
    expect(UIMgr.isShow(SCREEN)).toBe(false)
    game.expectInSync()
  })

  test('a new day brings new attempts to the open screen', async () => {
    await enter({ grown: true, day: 1 })
    expect(attempts()).toBe('剩余挑战次数：2/3')
    await game.skipTo(game.now + DAY_MS)
    await game.pass(2)
    expect(attempts()).toBe('剩余挑战次数：3/3')
  })

  test('a fight whose new standing the server withholds leaves a way out', async () => {
    await enter({ grown: true })
    // Set after enter, so that it meets the request that follows the fight and not one made while
    // the screen opens.
    game.server.refuse(14301)
    await challenge(0.9)
    await game.tap(`${SCREEN}:title/btn_common_back`)
    expect(UIMgr.isShow(SCREEN)).toBe(false)
  })

  test('the term ends: the next beast comes, the teams strike from both sides, and the best players stand around', async () => {
    await enter({ grown: true, day: 1 })
    const first = DaoyunModel.info?.currCopyId
    await game.skipTo(game.now + 7 * DAY_MS)
    await game.pass(5)
    expect([first, DaoyunModel.info?.currCopyId, DaoyunModel.stageId]).toEqual([1, 2, 2])
    expect(at('players').children.filter(player => player.active)).toHaveLength(9)
    expect(client.sees(game.player.info.baseInfo.name)).toBe(true)
    // The request must name the beast that is there now, not the one with which the screen was
    // opened.
    await challenge(0.5)
    expect(game.server.asked(14302)).toMatchObject([{ copyId: 2 }])
    const titles = Object.values(game.player.notes.mails).map(({ mailTitle }) => mailTitle)
    expect(titles).toContain('异兽来袭·毕方排行奖励')
  })

  test('the daily rewards that are due are claimed at once, and the badge goes out', async () => {
    // Starting from no stones, the sum at the end shows just what the claim has paid.
    await enter({ grown: true, items: { [STONES]: 0 } })
    expect(at('right/btnReward/red').active).toBe(true)
    await game.tap(`${SCREEN}:right/btnReward`)
    await game.pass(0.5)
    const rewards = () => client.cells(`${REWARDS}:view1/scrollView`).map(cell => cell.need('rewards'))
    // One tap on the second row claims the first as well: 15 + 20 stones, two rows marked, and the
    // third left alone. The rows are fetched anew for each check, also after the day has changed
    // with the window open.
    await game.tap(rewards()[1]!)
    await closeRewards()
    const isClaimed = (row: Node) => ItemView.in(row.children[0]!).geted
    expect(rewards().slice(0, 3).map(isClaimed)).toEqual([true, true, false])
    expect([game.player.info.itemNumMap[STONES], at('right/btnReward/red').active]).toEqual([15 + 20, false])
    expect(client.read(at('right/btnReward/countLbl'))).toBe('2/7')
    await game.skipTo(game.now + DAY_MS)
    await game.pass(3)
    expect(rewards().filter(isClaimed)).toEqual([])
  })

  test("what is sold out can't be bought, and what is too dear leads to its sources", async () => {
    await enter({ grown: true, items: { [STONES]: 700 } })
    // some servers name no purchases before the first one
    game.server.amend(14315, { activityShopBuyMap: undefined })
    await game.tap(`${SCREEN}:left/btn2`)
    // Looks the cell up on each call, since the list may have changed after a purchase.
    const price = (index: number) => client.cells(`${SHOP}:scrollView`)[index]!.need('price')
    await game.tap(price(1))
    // Buys as many as are left, for 640 of the 700 stones. The price then disappears from the row
    // that is sold out, and the remaining 60 are too few for the next article, where the tap shows
    // the sources instead of the purchase window.
    await game.tap(`${BUYITEM}:max2`)
    await game.tap(`${BUYITEM}:btnBuy`)
    await closeRewards()
    expect([game.player.info.itemNumMap[STONES], price(1).active]).toEqual([60, false])
    await game.tap(price(2))
    expect([UIMgr.isShow(BUYITEM), client.sees('异兽来袭')]).toEqual([false, true])
  })
})

describe('the server', () => {
  const noData = { dataList: [] }
  const strike = (role: Role, damage: number) =>
    role.ask(14302, { copyId: 1, damage, fightData: noData, fightDataTwo: noData })

  test('damage counts up to the health, three times a day, and a new day brings new attempts', () => {
    const role = newRole(NEWCOMER)
    const life = lifeOf(1, 1)
    // A hundred times the health counts as the health alone. The beast falls, the difficulty rises
    // to 2 and the damage there starts from 0, while the ranking keeps the full life. Two more
    // strikes use up the day; the next day clears the attempts but keeps difficulty and damage.
    expect(strike(role, life * 100).rewardItemMap).toBeTruthy()
    expect(role.ask(14301)).toMatchObject({ hard: 2, maxDamage: 0, rankMaxDamage: life, fightNum: 1 })
    for (const _ of [2, 3]) strike(role, 1)
    expect(() => strike(role, 1)).toThrow('今日挑战次数已用完')
    role.change(({ turn }) => Object.assign(turn.editShared(), { clockOffset: DAY_MS }))
    expect(role.ask(14301)).toMatchObject({ hard: 2, maxDamage: 1, fightNum: 0 })
  })

  test('a higher difficulty ranks above any damage at a lower one', () => {
    const role = newRole(NEWCOMER)
    // Brings the role to the second difficulty, where a strike of 1 is then ranked. The entry at
    // the player's rank shows that 1, although the damage at the first difficulty was far greater.
    strike(role, lifeOf(1, 1))
    const { rank } = strike(role, 1)
    const { rankList, userRank } = role.ask(14304, { copyId: 1 })
    expect(userRank).toBe(rank)
    expect(rankList?.[rank]).toMatchObject({ value1: 1 })
  })

  // The first case carries complete fight data, so that it's the absent beast that is refused and
  // not the form of the request.
  test.each([
    [14302, { copyId: 2, damage: 1, fightData: noData, fightDataTwo: noData }, '已离去'],
    [14303, {}, '暂无可领取'],
    [14304, { copyId: 9 }, '没有这头异兽'],
    [14316, { activityId: 41_001, id: 53_401, num: 1 }, '商品已下架'],
  ] as const)('%i with %o is refused', (message, ask, reason) => {
    expect(() => newRole(NEWCOMER).ask(message, ask)).toThrow(reason)
  })
})
