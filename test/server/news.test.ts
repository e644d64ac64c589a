/*
 * Tests the news that the server writes into the world chat and the guild chat, read through the
 * chat requests as a client would make them. In the first cases one player acts, and a second one
 * of the same guild must find the line in his own chat. The last two move a faked date on and make
 * a request after each step, because time alone calls nothing on a bare server.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { format } from '#managers/chat/format.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { Office } from '#modules/guild/rules.ts'
import type { ChallengeEndInfo } from '#scene/modes/summary.ts'
import { editGuild, ownGuild } from '#server/guilds/guilds.ts'
import { BareServer, type Role } from './play.ts'

/** A Tuesday. */
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 12, 13) }))
afterEach(() => vi.useRealTimers())

/**
 * A null list reads as empty. Each line is copied first, so formatting can't touch the record that
 * the reply holds.
 */
const read = (lines: ChatLineRecord[] | null) => (lines ?? []).map(line => format({ ...line }))
const world = (role: Role) => read(role.ask(12701).chatWorldList)
const guild = (role: Role) => read(role.ask(12703).chatGuildList)
const nameOf = (role: Role) => role.info.baseInfo.name

/** Grown players are in the same guild. */
function twoPlayers(): { doer: Role; other: Role } {
  const server = new BareServer()
  return { doer: server.enter({ grown: true }), other: server.enter({ grown: true }) }
}

test.each<[string, (role: Role) => void, RegExp]>([
  [
    'a legendary hero',
    role => {
      // With this entry set beforehand, a single request is enough to make the news.
      role.change(({ info }) => Object.assign(info.guaranteeProMap, { 1: 29 }))
      role.ask(10604)
    },
    /^恭喜(.+)请来了.+！$/,
  ],
  [
    'a boss of the Guixu tower',
    role => {
      const storeys = DBMgr.guixuChapterIds
      // Puts the player on the storey just before that of the third boss row, so the fight won
      // next is the one at the boss.
      const boss = Object.values(DBMgr.data.GuixuBossRewardDB)[2]!.GuixuChapterId
      role.change(({ info }) => Object.assign(info, { maxStorey: storeys[storeys.indexOf(boss) - 1] }))
      role.ask(10702)
      role.ask(10703, { isWin: true, challengeEndInfo: {} as ChallengeEndInfo })
    },
    /^恭喜(.+)登上了.+！$/,
  ],
  [
    "a sage's seat that was held",
    role => {
      // The fight must name the stage above the one that the server reports, which counts as 0
      // when the reply has none.
      const { stageId = 0 } = role.ask(14524, { point: 5 })
      role.ask(14521, { point: 5, upgradeNum: 1, stageId: stageId + 1 })
      role.ask(14522, { isWin: true, point: 5 })
    },
    /^(.+)击败.+，登上.+之位！$/,
  ],
])('everybody hears of %s', (_, act, line) => {
  const { doer, other } = twoPlayers()
  act(doer)
  // The other player must have exactly one line, with the doer's name in the first group. A line
  // that doesn't match becomes undefined and fails as well.
  expect(world(other).map(text => line.exec(text)?.[1])).toEqual([nameOf(doer)])
  // The push goes to the doer too, and the line carries uId 0 instead of his own.
  expect(doer.server.pushes).toContainEqual(
    expect.objectContaining({ to: [doer.uId, other.uId], data: { chatWorld: expect.objectContaining({ uId: 0 }) } }),
  )
})

test('a guild hears of a laid table and of its new leader', () => {
  const { doer, other } = twoPlayers()
  doer.ask(12531, { dish: 1 })
  // The office is written straight into the guild, so that the doer can hand it on in the next
  // request.
  doer.change(player => {
    editGuild(player, ownGuild(player)).members[player.uId]!.position = Office.LEADER
  })
  doer.ask(12512, { memberId: other.uId, position: Office.LEADER })
  expect(guild(other)).toEqual([
    expect.stringContaining(`${nameOf(doer)}在仙盟摆下了`),
    `恭喜${nameOf(other)}成为仙盟盟主！`,
  ])
  // News of a guild stay out of the world chat.
  expect(world(other)).toEqual([])
})

test('made-up players have luck now and then, and nobody has to read up on all that he has missed', () => {
  const role = new BareServer().enter()
  expect(world(role)).toEqual([])
  // After steps of 16 and 1000 minutes there are two lines in all, so a long absence isn't filled
  // up with everything that could have happened in it.
  for (const minutes of [16, 1000]) {
    vi.advanceTimersByTime(minutes * MINUTE_MS)
    role.ask(13712)
  }
  const lines = world(role)
  expect([lines.length, lines.filter(line => !/^恭喜[^{}]{3,}了[^{}]{2,}！$/.test(line))]).toEqual([2, []])
})

test('after a day of their news, the world chat still holds what a player wrote', () => {
  const role = new BareServer().enter()
  role.ask(12702, { content: '有人吗' })
  // A hundred quarters are 25 hours. Of their news ten lines remain beside the player's own, which
  // is still the first.
  for (let quarter = 0; quarter < 100; quarter++) {
    vi.advanceTimersByTime(15 * MINUTE_MS)
    role.ask(13712)
  }
  const lines = world(role)
  expect([lines[0], lines.length]).toEqual(['有人吗', 11])
})
