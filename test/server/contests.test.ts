/*
 * Plays the arena ladder and the three-team competition on bare servers, with one or two roles
 * sharing a server where they have to meet. A contest is always two requests, one that opens a
 * fight at a location and one that reports its result, and many cases check what happens between
 * the two. Time is moved on the shared server, after which the next request of each role settles
 * the days or weeks that have ended. Rewards for absent players are counted through their mails.
 */
import { describe, expect, test } from 'vitest'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { BareServer, type Role } from './play.ts'

const [ARENA_COIN, ARENA_TICKET, SERIES_TICKET] = [12, 13, 75]
/**
 * Scores are keyed by team type. Two won fights decide a series, so the third team has no entry
 * here, while the lost series needs all three.
 */
const WON = { isWin: true, scoreMap: { 5: 1, 6: 1 } }
const LOST = { isWin: false, scoreMap: { 5: 0, 6: 1, 7: 0 } }
const NEWCOMER: PlayerSetup = { checkpoint: 203, heroLevel: 15 }
const GROWN: PlayerSetup = { grown: true }

const mails = ({ record }: Role, title: string) =>
  Object.values(record.notes.mails).filter(({ mailTitle }) => mailTitle.startsWith(title))
const rankOf = (role: Role) => role.ask(10901).currRank

/**
 * Overwrites the rival at location 1 in the stored reply, which the next challenge reads. It lets
 * a test choose the opponent instead of relying on the draw.
 */
const offer = (role: Role, rivalId: number | undefined) =>
  role.change(({ replies }) => Object.assign(replies[10901].rivalMap[1]!, { rivalId }))

/**
 * The result is accepted only while a challenge is open, so both requests belong together.
 */
function challenge(role: Role, location: number, isWin = true) {
  role.ask(10906, { location })
  return role.ask(10907, { isWin })
}

describe('the ladder', () => {
  test('a newcomer begins at its foot, meets rivals above him, and climbs by victories alone', () => {
    const role = new BareServer().enter(NEWCOMER)
    const { currRank, rivalMap } = role.ask(10901)
    const ranks = Object.values(rivalMap).map(({ rank }) => rank)
    expect([currRank, ranks.length, Math.max(...ranks) < 122]).toEqual([122, 5, true])
    expect(challenge(role, 1, false)).toMatchObject({
      win: false,
      currRank: 122,
      rewardMap: { [ARENA_COIN]: 10 },
      mhrRewardMap: {},
    })
    // The earlier defeat left the rivals as they were, so location 1 still leads to the first rank
    // of the list.
    expect(challenge(role, 1)).toMatchObject({ currRank: ranks[0], rewardMap: { [ARENA_COIN]: 20 } })
    expect(role.ask(10901).maxHighRank).toBe(ranks[0])
    // The record keeps the change of rank: 0 for the defeat, and a negative number for a climb,
    // such as 100 - 122 = -22.
    expect(Object.values(role.ask(10910).warRecordMap ?? {}).map(({ cRank }) => cRank)).toEqual([0, ranks[0]! - 122])
  })

  test.each([
    { rank: 1, met: 15 },
    { rank: 2, met: 13 },
    { rank: 5, met: 10 },
    { rank: 24, met: 15 },
  ])('refreshes at rank $rank bring five rivals out of $met', ({ rank, met }) => {
    const role = new BareServer().enter(NEWCOMER)
    role.ask(10901)
    role.change(player => {
      const { ladder } = player.editWorld('arena')
      // The inner splice runs first and takes the role out, then the outer one puts it in at index
      // rank - 1, so the length stays the same. The role must already be on the ladder: indexOf
      // would otherwise give -1 and move the last entry.
      ladder.splice(rank - 1, 0, ...ladder.splice(ladder.indexOf(role.uId), 1))
    })
    // Each request draws anew. Sixty draws are meant to bring up every rank that can be met, so
    // that their number can be compared exactly.
    const draws = Array.from({ length: 60 }, () => Object.values(role.ask(10901).rivalMap).map(rival => rival.rank))
    expect(draws.every(ranks => new Set(ranks).size === 5 && !ranks.includes(rank))).toBe(true)
    expect(new Set(draws.flat()).size).toBe(met)
  })

  test('after five free challenges each takes a ticket', () => {
    const role = new BareServer().enter({ ...NEWCOMER, items: { [ARENA_TICKET]: 1 } })
    role.ask(10901)
    // Five fights are free and the sixth takes the one ticket, so a seventh cannot be opened.
    for (let fight = 0; fight < 6; fight++) challenge(role, 1, false)
    expect(role.info.itemNumMap[ARENA_TICKET]).toBe(0)
    expect(() => role.ask(10906, { location: 1 })).toThrow('不足')
    expect(() => role.ask(10907, { isWin: true })).toThrow('战斗已结束')
  })

  test('only weaker rivals are swept; a strong one has to be fought', () => {
    const role = new BareServer().enter(NEWCOMER)
    role.ask(10901)
    expect(() => role.ask(10911, { location: 1 })).toThrow('亲自挑战')
    challenge(role, 1)
    const below = Object.values(role.ask(10901).rivalMap).find(({ rank }) => rank > rankOf(role))
    // Asking for the rank and this call both draw new rivals. The location found before must still
    // hold a weaker one, since it is the location that gets swept.
    role.ask(10901)
    expect(role.ask(10911, { location: below!.location })).toMatchObject({ win: true, mhrRewardMap: {} })
  })

  test('of two who challenge the same rank at once one holds it, and the loser of the place is told', () => {
    const server = new BareServer()
    const [first, second] = [server.enter(GROWN), server.enter(GROWN)]
    for (const role of [first, second]) role.ask(10901)
    const target = first.change(({ world }) => world.arena.ladder[0])
    // Both fights are opened against the holder of rank 1 before either result is reported.
    for (const role of [first, second]) {
      offer(role, target)
      role.ask(10906, { location: 1 })
    }
    expect(first.ask(10907, { isWin: true }).currRank).toBe(1)
    const late = second.ask(10907, { isWin: true })
    // The second one has won his fight, yet rank 1 stays with the first and his reward for a new
    // best rank is null.
    expect([rankOf(first), late.currRank, late.mhrRewardMap]).toEqual([1, rankOf(second), null])
    const reached = first.change(({ world }) => new Set(world.arena.ladder).size)
    // 122 places with one player make 123 with two. A smaller set would mean that someone stands
    // on the ladder twice.
    expect(reached).toBe(123)

    offer(second, first.uId)
    challenge(second, 1)
    expect([rankOf(second), Object.values(first.ask(10910).warRecordMap ?? {}).at(-1)]).toMatchObject([
      1,
      { isWin: false, rivalId: second.uId },
    ])
  })

  test('each evening pays once, also whoever was away', () => {
    const server = new BareServer()
    const [here, away] = [server.enter(NEWCOMER), server.enter(NEWCOMER)]
    for (const role of [here, away]) role.ask(10901)
    here.letTimePass(2 * DAY_MS)
    // One role asks twice, to show that a second visit does not pay the same two evenings again.
    for (const role of [here, here, away]) role.ask(10901)
    expect([here, away].map(role => mails(role, '竞技场日榜').length)).toEqual([2, 2])
  })
})

describe('the competition', () => {
  // The first request of 13670 brings the role into the competition. The default server is made
  // per call, so roles meet only when a test passes the same one.
  const enter = (server = new BareServer(), setup = GROWN) => {
    const role = server.enter(setup)
    role.ask(13670)
    return role
  }
  const fight = (role: Role, result = WON, location = 1) => {
    role.ask(13674, { location })
    return role.ask(13675, result)
  }

  test('a series is charged with its result, and looking at a rival costs nothing', () => {
    const role = enter(undefined, { ...GROWN, items: { [SERIES_TICKET]: 0 } })
    // Seven looks are more than the five free challenges, so a charge on opening would show here.
    for (let look = 0; look < 7; look++) role.ask(13674, { location: 1 })
    expect(role.ask(13670).freeChallengeNum).toBe(5)
    const { score } = role.ask(13670)
    expect(fight(role, LOST)).toMatchObject({ win: false, reduceScore: 0 })
    expect(role.ask(13670)).toMatchObject({ freeChallengeNum: 4, seasonWinNum: 6 })
    expect(fight(role).ownScore).toBeGreaterThan(0)
    expect(role.ask(13670).score).not.toBe(score)
    // With the lost and the won series before, these three make five, which uses up the day.
    for (let more = 0; more < 3; more++) fight(role)
    expect(() => role.ask(13674, { location: 1 })).toThrow('次数不足')
    expect(() => role.ask(13675, WON)).toThrow('战斗已结束')
  })

  test('a result that is not decided, or names other teams, is refused and leaves the series open', () => {
    const role = enter()
    role.ask(13674, { location: 1 })
    // One win alone, one win each, and a win for team 9, which is not among the attacking ones:
    // none of these may close the series.
    for (const scoreMap of [{ 5: 1 }, { 5: 1, 6: 0 }, { 5: 1, 9: 1 }] as ById<number>[]) {
      expect(() => role.ask(13675, { isWin: true, scoreMap })).toThrow()
    }
    expect(role.ask(13675, WON).win).toBe(true)
  })

  test('one card is free, the others have their price, and a forgotten one comes by mail', () => {
    const role = enter()
    expect(() => role.ask(13677, { position: 0 })).toThrow('没有可翻')
    fight(role)
    const { rewardIdList } = role.ask(13677, { position: 1 })
    const gold = role.info.itemNumMap[4]!
    // The bought card must not pay out item 4 itself, or the price could not be read from the
    // difference below.
    expect(role.ask(13678, { id: rewardIdList[0]! }).rewardMap).not.toHaveProperty('4')
    for (const id of rewardIdList.slice(0, 2)) expect(() => role.ask(13678, { id })).toThrow('已经售出')
    // 30 is the price of the one card bought; the two refused attempts cost nothing.
    expect(gold - role.info.itemNumMap[4]!).toBe(30)
    // The card of the first of these series is still unturned when the next one is fought, so it
    // is mailed. That of the second is still waiting, hence one letter.
    for (let series = 0; series < 2; series++) fight(role)
    expect(mails(role, '群仙斗法翻牌奖励')).toHaveLength(1)
  })

  test('two players meet: the attacked one loses points and finds the series from his own side', () => {
    const server = new BareServer()
    // The defender enters first, so that he is there when the attacker's rivals are drawn.
    const [defender, attacker] = [enter(server), enter(server)]
    const rival = Object.values(attacker.ask(13670).rivalMap).find(({ rivalId }) => rivalId === defender.uId)!
    expect(attacker.ask(13674, rival).multiStartChallengeResultList).toHaveLength(3)
    const { reduceScore, rivalScore } = attacker.ask(13675, WON)
    expect([reduceScore > 0, defender.ask(13670).score]).toEqual([true, rivalScore])
    const [entry] = defender.ask(13681).challengeMultiRivalRecordList!
    expect(entry).toMatchObject({ win: false, rivalId: attacker.uId, varyScore: reduceScore })
    // Seen from the defender, the attacker's scores of 1 and 1 turn into 0 and 0.
    expect(defender.ask(13676, entry!)).toMatchObject({ uId: defender.uId, scoreMap: { 5: 0, 6: 0 } })
    const { teamList } = attacker.ask(13680, { rivalId: defender.uId })
    expect(teamList?.map(team => !!team?.teamHeroIdList)).toEqual([true, true, true])
  })

  test('teams change places within their side only', () => {
    const role = enter()
    const teams = () => TeamEnumMulti.pvpMultiAtk.map(type => role.info.teamMap[type]?.teamHeroIdList)
    const [first, second, third] = teams()
    role.ask(13679, { teamType: 5, replaceTeamType: 7 })
    expect(teams()).toEqual([third, second, first])
    // Type 8 lies outside the attacking teams 5 to 7, so the exchange is refused.
    expect(() => role.ask(13679, { teamType: 5, replaceTeamType: 8 })).toThrow('队伍有误')
  })

  test("a week's end pays ranks and unclaimed chests once, also whoever was away, and begins anew", () => {
    const server = new BareServer()
    // on Sunday evening the week is over already
    server.enter().skipToTuesday()
    const [here, away] = [enter(server), enter(server)]
    // Only this role opens its chests in time. The other leaves them, which is why it gets a chest
    // letter below and this one gets none.
    expect(here.ask(13685).seasonWinAwardIdList).toEqual([1, 2])
    here.letTimePass(7 * DAY_MS)
    for (const role of [here, here, away]) {
      expect(role.ask(13670)).toMatchObject({ currRank: 0, seasonWinNum: 0, seasonWinAwardIdList: [] })
    }
    expect([here, away].map(role => mails(role, '群仙斗法周榜').length)).toEqual([1, 1])
    expect([here, away].map(role => mails(role, '群仙斗法胜场宝箱').length)).toEqual([0, 1])
  })
})
