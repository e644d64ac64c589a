/*
 * Runs guild life through the server's requests: who may ask for what, joining, founding, offices,
 * leaving, wages, the shop and banquets. A group of players with different offices is set up once
 * by a helper and used both for the table of permissions and for single stories. The permission
 * checks undo what they do, so their rows can share one group; the other tests build their own
 * server. The clock is faked throughout, because bot officers, letters and wages depend on time
 * passing.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DAY_MS, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { holderOf } from '#modules/guild/guiildDuel/holders.ts'
import { Office } from '#modules/guild/rules.ts'
import { features } from '#server/features.ts'
import { editGuild, ownGuild } from '#server/guilds/guilds.ts'
import { routesOf } from '#server/handlers.ts'
import { dayStart, grant, Refusal, Ret } from '#server/kit.ts'
import { plainText } from '#src/engine/markup.ts'
import type { Ask, MessageId } from '#types'
import { BareServer, type Role } from './play.ts'

/**
 * Enough for what the tests do: founding takes 300 of item 4, and one study takes 15 pages.
 */
const READY = { level: 30, checkpoint: 601, items: { 4: 5000, 31: 1000, 39: 500 } }
/**
 * The first takes players at once; the second only takes applications, which its officers accept
 * later.
 */
const [OPEN_GUILD, GUILD_WITH_CHECK] = [1, 2]
const [COIN_OF_GUILDS, PAGES] = [31, 39]
const FIRST_BOSS = 55301

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterEach(() => vi.useRealTimers())

const found = (role: Role, name = '四海盟') => role.ask(12504, { name, flag: 1, notice: '' })
const guildOf = (role: Role) => role.ask(12501).guild
const officeOf = (role: Role) => role.info.slefMember?.position
const held = (role: Role, item: number) => role.info.itemNumMap[item]

/**
 * The application must come first, since the leader accepts by the applicant's uId.
 */
function join(leader: Role, member: Role): void {
  member.ask(12506, { gId: guildOf(leader)!.id })
  leader.ask(12508, { uId: member.uId })
}

/** One guild with a player in each office and an applicant, a member of another one, and a player without any. */
function peopleOfAll() {
  const server = new BareServer()
  // All six play on one server, so they can meet in the same guilds. The cast only tells the
  // compiler that there are exactly six.
  const [leader, vice, member, applicant, stranger, loner] = Array.from({ length: 6 }, () => server.enter(READY)) as [
    Role,
    Role,
    Role,
    Role,
    Role,
    Role,
  ]
  found(leader)
  for (const role of [vice, member]) join(leader, role)
  leader.ask(12512, { memberId: vice.uId, position: Office.VICE_LEADER })
  // Stays unanswered, so that accepting and rejecting have somebody to act on.
  applicant.ask(12506, { gId: guildOf(leader)!.id })
  stranger.ask(12510, { gId: OPEN_GUILD })
  // Written directly, so the guild has contribution to spend without its members working for it
  // first.
  leader.change(player => {
    editGuild(player, ownGuild(player)).contribute = 1000
  })
  return { leader, vice, member, applicant, stranger, loner }
}

type People = ReturnType<typeof peopleOfAll>
/**
 * The applicant is left out: he is the target of requests here, not somebody who asks.
 */
type Who = 'leader' | 'vice' | 'member' | 'stranger' | 'loner'
const ALL: readonly Who[] = ['leader', 'vice', 'member', 'stranger', 'loner']
/**
 * The first four, including the stranger, who is a member too, but of OPEN_GUILD.
 */
const MEMBERS = ALL.slice(0, 4)

/**
 * The type parameter ties the body to the message id, so a row with wrong fields does not compile.
 * The body is a function because uIds are known only once the players exist.
 */
const request = <K extends MessageId>(id: K, who: readonly Who[], ask?: (people: People) => Ask<K>) => ({
  id,
  who,
  ask,
})

/** Tries a request without keeping what it changes. */
function mayAsk(role: Role, id: MessageId, ask: object): boolean {
  // A private marker. The handler runs to its end and then this error is thrown, so the change is
  // abandoned. Catching the marker means the request was allowed, and catching a Refusal means it
  // was not.
  const undone = new Error()
  const handler = routesOf(features).messages.get(id)
  try {
    role.change(player => {
      handler?.(player, { ...ask }, player.turn)
      throw undone
    })
  } catch (error) {
    // An unexpected error is passed on, so that a crash in a handler does not count as a refusal.
    if (error !== undone && !(error instanceof Refusal)) throw error
    return error === undone
  }
  return false
}

/**
 * Created by the first row that runs, when the clock is already faked, and shared by the later
 * ones. This works only as long as mayAsk keeps no changes.
 */
let everybody: People | undefined

// The expected names must stand in the order of ALL, because the filter keeps that order and
// toEqual compares arrays by position: 12516 needs 'leader' before 'loner'.
test.each([
  request(12501, ALL),
  request(12502, ALL),
  request(12503, ALL, () => ({ searchGuild: '盟' })),
  request(12504, ['loner'], () => ({ name: '新盟', flag: 1, notice: '' })),
  request(12505, MEMBERS),
  request(12506, ['loner'], () => ({ gId: GUILD_WITH_CHECK })),
  request(12519, ALL, () => ({ gId: GUILD_WITH_CHECK })),
  request(12510, ['loner'], () => ({ gId: OPEN_GUILD })),
  request(12511, ALL, () => ({ gId: OPEN_GUILD })),
  request(12530, MEMBERS),
  request(12531, MEMBERS, () => ({ dish: 2 })),
  // only in the guild of made-up players somebody hosts a table already
  request(12532, ['stranger'], () => ({ banquetId: 1, courtesy: 2 })),
  request(14601, ALL),
  request(14611, ALL),
  request(14605, ALL),
  request(14620, ALL),
  request(12507, ['leader', 'vice']),
  request(12508, ['leader', 'vice'], ({ applicant }) => ({ uId: applicant.uId })),
  request(12509, ['leader', 'vice'], ({ applicant }) => ({ uId: applicant.uId })),
  request(12512, ['leader'], ({ member }) => ({ memberId: member.uId, position: Office.VICE_LEADER })),
  request(12513, ['leader', 'vice'], ({ member }) => ({ memberId: member.uId })),
  request(12514, ['vice', 'member', 'stranger']),
  request(12515, ['leader'], () => ({ name: '改名盟' })),
  request(12516, ['leader', 'loner'], () => ({ flag: 2 })),
  request(12517, ['leader'], () => ({ notice: '<b>你好</b>' })),
  request(12518, ['leader'], () => ({ joinCheck: false, joinLowestLv: 5 })),
  request(12522, MEMBERS, () => ({ copyId: FIRST_BOSS })),
  request(12523, ['leader', 'vice'], () => ({ copyId: FIRST_BOSS + 3 })),
  request(12524, MEMBERS, () => ({ copyId: FIRST_BOSS })),
  request(12525, MEMBERS, () => ({ copyId: FIRST_BOSS })),
  request(12528, MEMBERS, () => ({ istoday: 1 })),
  request(12541, ALL),
  request(12542, MEMBERS, () => ({ id: 1 })),
  request(14219, MEMBERS),
  request(14220, MEMBERS, () => ({ lv: 1 })),
  request(14221, MEMBERS),
  request(14222, MEMBERS),
  request(14223, MEMBERS),
  request(14224, MEMBERS),
  // the guild of the others was founded after the match
  request(14701, ['stranger']),
  request(14707, MEMBERS),
  request(14708, MEMBERS),
])('$id is for $who only', ({ id, who, ask }) => {
  everybody ??= peopleOfAll()
  const people = everybody
  expect(ALL.filter(one => mayAsk(people[one], id, ask?.(people) ?? {}))).toEqual(who)
})

test('an open guild takes a player at once; made-up officers accept him after a while', () => {
  const server = new BareServer()
  const [eager, patient] = [server.enter(READY), server.enter(READY)]
  eager.ask(12510, { gId: OPEN_GUILD })
  expect(eager.info.slefMember).toMatchObject({ guild: OPEN_GUILD, position: Office.MEMBER })

  patient.ask(12506, { gId: GUILD_WITH_CHECK })
  expect(patient.ask(12501).applyList).toEqual([GUILD_WITH_CHECK])
  // After 30 seconds the next request already finds him among the members, and a push has told him
  // so.
  vi.advanceTimersByTime(30 * SECOND_MS)
  expect(patient.ask(12501).guildMemberMap?.[patient.uId]).toMatchObject({ position: Office.MEMBER })
  expect(server.pushes).toContainEqual(expect.objectContaining({ to: [patient.uId], id: 100003 }))
})

test('a founded guild gets enough applicants for the duel', () => {
  const leader = new BareServer().enter(READY)
  found(leader)
  // Twelve rounds of one minute. The acceptance names no uId, so the leader need not know who has
  // applied.
  for (let minute = 0; minute < 12; minute++) {
    vi.advanceTimersByTime(MINUTE_MS)
    leader.ask(12508)
  }
  const members = Object.keys(leader.ask(12501).guildMemberMap ?? {})
  expect(members.length).toBeGreaterThanOrEqual(DBMgr.guildBattleActivenumber)
})

test('whoever holds a stronghold of the duel has the portrait of the hero who stands there', () => {
  const member = new BareServer().enter(READY)
  member.ask(12510, { gId: OPEN_GUILD })
  const line = member.ask(14701).rivalSHList ?? []
  const portraits = line.map(({ uId }) => member.ask(14702, { rivalId: uId, isRival: true }).pic)
  // Makes sure that the line contains holders with a negative uId, so the comparison below covers
  // them.
  expect(line.some(({ uId }) => uId < 0)).toBe(true)
  // Goes from the portrait back to a hero through the first condition in HeadsDB, and compares
  // position by position with the holder of the same place.
  expect(portraits.map(pic => DBMgr.data.HeadsDB[pic]?.condition1[0])).toEqual(line.map(one => holderOf(one).roleId))
})

test('founding costs once, and a name is used once', () => {
  const server = new BareServer()
  const [one, other] = [server.enter(READY), server.enter(READY)]
  found(one)
  // 5000 less 300. The refused founder below still has all 5000.
  expect(held(one, 4)).toBe(4700)
  expect(() => found(other)).toThrow('该仙盟名字已被使用')
  expect(held(other, 4)).toBe(5000)
})

test('who hands over the leadership is a member; who is removed is told, and may join elsewhere; who leaves has to wait', () => {
  const { leader, vice, member } = peopleOfAll()
  expect(() => leader.ask(12514)).toThrow('请先将盟主之位转让他人')
  leader.ask(12512, { memberId: vice.uId, position: Office.LEADER })
  // The old leader falls to plain member, not to vice leader.
  expect([officeOf(leader), officeOf(vice)]).toEqual([Office.MEMBER, Office.LEADER])

  vice.ask(12513, { memberId: member.uId })
  expect(member.info.slefMember).toBeNull()
  // New entries stand at the end: the handover is type 4, the removal after it type 3.
  expect(vice.ask(12505).guildLogList.slice(-2)).toMatchObject([{ type: 4 }, { type: 3 }])
  expect(member.server.pushes).toContainEqual({ to: [member.uId], id: 100002, data: {} })
  expect(() => member.ask(14221)).toThrow(expect.objectContaining({ ret: Ret.NO_GUILD }))
  member.ask(12510, { gId: OPEN_GUILD })

  leader.ask(12514)
  // The wait applies to who left by himself; the removed member above joined another guild at
  // once.
  expect(() => leader.ask(12510, { gId: OPEN_GUILD })).toThrow('刚离开仙盟不久')
})

test('a guild is gone with its last member, and its applicants are free', () => {
  const server = new BareServer()
  const [leader, applicant] = [server.enter(READY), server.enter(READY)]
  // Kept from the founding answer, because the guild cannot be asked for its id once it is
  // dissolved.
  const gId = found(leader).guild!.id
  applicant.ask(12506, { gId })
  leader.ask(12514)
  expect(applicant.ask(12501).applyList).toEqual([])
  expect(() => applicant.ask(12511, { gId })).toThrow('仙盟已解散')
})

test('the work of a member raises him, his guild and his wages', () => {
  const leader = new BareServer().enter(READY)
  found(leader)
  const { itemNumMap, weekPoints } = leader.ask(14222)
  // the login of the day
  expect([itemNumMap, weekPoints]).toEqual([{ 55001: 15, 31: 60 }, 15])
  expect(guildOf(leader)).toMatchObject({ exp: 15, contribute: 15 })
  // Exactly a week on from the start of today, plus a minute, so a new week has begun whatever the
  // weekday of the run.
  vi.setSystemTime(dayStart(Date.now()) + 7 * DAY_MS + MINUTE_MS)
  // A request in the new week comes before the mails are read, so that the wages are there.
  leader.ask(12501)
  const mails = Object.values(leader.record.notes.mails)
  // one and a half times the points for the leader, rounded up
  expect(mails.find(({ mailTitle }) => mailTitle === '仙盟俸禄')?.reward).toBe(`${COIN_OF_GUILDS}:23`)
})

test('a skill that the members have studied lowers the prices of the guild shop, rounded up', () => {
  const { leader, member } = peopleOfAll()
  // Odd rounds are the leader's and even ones the member's, so each studies four times, and the
  // leader has paid 4 × 15 = 60 pages.
  for (let study = 0; study < 8; study++) (study % 2 ? leader : member).ask(12542, { id: 1 })
  expect(held(leader, PAGES)).toBe(500 - 4 * 15)
  expect(() => leader.ask(12542, { id: 1 })).toThrow('此技艺尚不能研习')
  // 20 pages cost 60 coins, less 3 %: 58.2
  leader.ask(11302, { id: 505, num: 1 })
  // 58.2 becomes 59, which leaves 941 of the 1000 coins.
  expect(held(leader, COIN_OF_GUILDS)).toBe(1000 - 59)
})

test("a guest's name is no markup in his host's letter, and he keeps his seat when the host leaves the guild", () => {
  const { leader, vice, member } = peopleOfAll()
  for (const role of [vice, member]) role.change(player => grant(player, { 3: 100_000 }))
  member.ask(11402, { name: '<b>云</b>' })
  vice.ask(12531, { dish: 2 })
  // Looks the table up afresh through the leader, who is still in the guild after the host has
  // left.
  const tableOf = () =>
    leader.ask(12530).guildBanquetResult.find(({ guildHoldBanquet }) => guildHoldBanquet.openUid === vice.uId)
  const banquetId = tableOf()!.guildHoldBanquet.id
  member.ask(12532, { banquetId, courtesy: 1 })
  const letter = Object.values(vice.record.notes.mails).find(({ mailTitle }) => mailTitle === '宴席回礼')
  // The tags survive the conversion to plain text only if the letter carried them as ordinary
  // characters.
  expect(plainText(letter!.mailText)).toContain('<b>云</b>')
  vice.ask(12514)
  expect(tableOf()?.guildApplyBanquetList.map(({ applyUid }) => applyUid)).toEqual([member.uId])
})
