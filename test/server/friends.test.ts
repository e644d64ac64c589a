/*
 * Plays friendship requests between two players on one server, or between one player and bots, and
 * checks the answers, the refusals and what both sides see afterwards. Friendships come about
 * through requests, or are written straight into the player where a test needs many. Daily limits
 * are tested by moving the faked clock forward.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS, HOUR_MS } from '#koru/utils/time.ts'
import { befriend } from '#server/friendships.ts'
import { botIds } from '#server/kit.ts'
import { BareServer, newRole, type Role } from './play.ts'

afterEach(() => vi.useRealTimers())

function twoPlayers(): [Role, Role] {
  const server = new BareServer()
  return [server.enter(), server.enter()]
}

/**
 * Befriends the first bots directly, without applications, so the count can exceed what a limit
 * allows.
 */
function withBotFriends(count: number): Role {
  const role = newRole()
  role.change(player => {
    for (const uId of botIds(1).slice(0, count)) befriend(player, uId)
  })
  return role
}

/**
 * The second application answers the first, so the two are friends without a separate acceptance.
 */
function makeFriends(one: Role, other: Role): void {
  one.ask(12408, { fIdList: [other.uId] })
  other.ask(12408, { fIdList: [one.uId] })
}

const friendsOf = (role: Role) => role.ask(12401).friendBaseInfoMap ?? {}
/**
 * Steps add up, since Date.now() is already the faked time on later calls: two skips of an hour
 * make two hours.
 */
const skip = (ms: number) => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + ms })

test('nobody becomes a friend without applying, of himself, or gives to a stranger', () => {
  const [one, other] = twoPlayers()
  // Accepting somebody who never applied is no error; the list of successes just stays empty.
  expect(one.ask(12409, { fIdList: [other.uId] }).agreeSucceedList).toEqual([])
  expect(() => one.ask(12408, { fIdList: [one.uId] })).toThrow('没有这位道友')
  expect(() => one.ask(12402, { fId: other.uId })).toThrow('对方不是你的好友')
  expect(friendsOf(other)).toEqual({})
})

test('a gift goes out once a day, even to a friend who is deleted and found again', () => {
  const [one, other] = twoPlayers()
  makeFriends(one, other)
  one.ask(12402, { fId: other.uId })
  other.ask(12403, { fId: one.uId })
  expect(() => other.ask(12403, { fId: one.uId })).toThrow('没有可收取的桃花')
  one.ask(12405, { fId: other.uId })
  // One side deleted, and the friendship is gone on the other side too.
  expect(friendsOf(other)).toEqual({})
  makeFriends(one, other)
  expect(() => one.ask(12402, { fId: other.uId })).toThrow('今日已经赠送过了')
  skip(DAY_MS)
  one.ask(12402, { fId: other.uId })
  // The answer holds the new total: one from the first day and one from the second.
  expect(other.ask(12404).itemNumMap).toEqual({ [ItemEnums.FRIENDSHIP]: 2 })
})

test('collecting and deleting stop at their daily limits', () => {
  const role = withBotFriends(32)
  // Of 32 gifts only 30 are taken. Ten friends are then deleted, so the next day brings 22 more,
  // and 30 + 22 = 52.
  expect(role.ask(12404).itemNumMap).toEqual({ [ItemEnums.FRIENDSHIP]: 30 })
  expect(() => role.ask(12404)).toThrow('今日收取桃花已达上限')
  expect(role.info.redTipList).not.toContain(125)
  for (const fId of botIds(1).slice(0, 10)) role.ask(12405, { fId })
  expect(() => role.ask(12405, { fId: botIds(1)[10]! })).toThrow('今日删除好友次数已达上限')
  skip(DAY_MS)
  expect(role.ask(12404).itemNumMap).toEqual({ [ItemEnums.FRIENDSHIP]: 52 })
})

test('a player without room takes no application, and one who has filled up since cannot be accepted', () => {
  const [one, full] = twoPlayers()
  full.ask(12408, { fIdList: [one.uId] })
  // Fills the list with 50 dummy ids after the application went out, so the acceptance meets an
  // applicant who has no room left.
  full.change(({ notes }) => notes.friendships.friends.push(...Array.from({ length: 50 }, (_, i) => i)))
  expect(one.ask(12408, { fIdList: [full.uId] })).toMatchObject({ applySucceedList: [], isFull: true })
  expect(() => one.ask(12409, { fIdList: [full.uId] })).toThrow('对方的好友数量已达上限')
})

test('the black list keeps out applications and private lines until it is lifted', () => {
  const [one, pest] = twoPlayers()
  pest.ask(12408, { fIdList: [one.uId] })
  one.ask(12412, { uId: pest.uId })
  // Blacklisting also drops the application that was already waiting.
  expect(one.ask(12407).friendApplyBaseInfoMap).toEqual({})
  expect(() => pest.ask(12408, { fIdList: [one.uId] })).toThrow('黑名单')
  expect(() => pest.ask(12705, { fId: one.uId, content: '喂' })).toThrow('黑名单')
  one.ask(12413, { uId: pest.uId })
  expect(pest.ask(12408, { fIdList: [one.uId] }).applySucceedList).toEqual([one.uId])
})

test('a friend is offline since his own last request, whatever others do to him', () => {
  // Stops the clock first, so that the second noted in `left` can be compared exactly.
  skip(0)
  const [one, other] = twoPlayers()
  makeFriends(one, other)
  skip(HOUR_MS)
  other.ask(13712)
  const left = Math.floor(Date.now() / 1000)
  expect(friendsOf(one)[other.uId]?.online).toBe(true)
  skip(HOUR_MS)
  // The gift changes the other player's data an hour later, yet his offline time must stay that of
  // his own request.
  one.ask(12402, { fId: other.uId })
  expect(friendsOf(one)[other.uId]).toMatchObject({ online: false, offlineTime: left })
})

test('a card shows a player as he is now, with the treasure and the creature of the team that is asked for', () => {
  const server = new BareServer()
  const [one, other] = [server.enter(), server.enter({ grown: true })]
  const [treasure] = Object.values(other.info.activeGubaoMap)
  const [creature] = Object.values(other.info.creaturMap ?? {})
  other.change(({ info }) => {
    const team = { teamType: 2, teamHeroIdList: '1002,1001', leaderHeroId: 1002 }
    info.teamMap[2] = { ...team, gubaoId: treasure!.id, creaturId: creature!.id }
    Object.assign(info.baseInfo, { name: '新名字', userPic: 2 })
  })
  const card = one.ask(11401, { uId: other.uId, teamType: 2 })
  // Integer-like keys are listed in ascending order, so the team's order '1002,1001' does not show
  // here.
  expect(Object.keys(card.heroMap ?? {})).toEqual(['1001', '1002'])
  expect(card).toMatchObject({ userName: '新名字', userPic: 2, teamGubao: treasure })
  expect(card.teamCreatur?.creaturNo).toBe(creature!.creaturNo)
})
