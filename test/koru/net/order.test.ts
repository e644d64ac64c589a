/*
 * Checks that the newest news wins, in whatever order requests, replies and pushes arrive. Most
 * tests play the game and delay single messages at the server, then compare what client and server
 * hold. The last two feed News directly, which decides from the time of asking and the server's
 * number whether a reply is out of date and which newer changes have to be applied over it again.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import { nextMoment } from '#koru/net/moments.ts'
import { News } from '#koru/net/News.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Player } from '#server/Player.ts'
import { game } from '#test/game.ts'
import { heldOnClient, heldOnServer } from '#test/holdings.ts'

const TICKET = 5
const DRAW_TEN = 10605
const SUMMON_RECORD = 10606
const KEEP_ALIVE = 13712

/**
 * Each draw costs ten tickets, and the callback takes the counts from the reply itself, as a
 * window would.
 */
const drawTen = () => Http.send(DRAW_TEN, {}, ({ itemNumMap }) => UserModel.instance.updateItem(itemNumMap))

beforeEach(() => game.login({ grown: true, items: { [TICKET]: 100 } }, { main: true }))

test('a request that is late on its way up brings the newest counts, not those of when it was asked', async () => {
  const arrive = game.server.hold(DRAW_TEN)
  drawTen()
  await game.pass(1.1)
  drawTen()
  await game.pass(1.1)
  // The second draw is already done when the first one reaches the server, which therefore answers
  // with 80 and not with 90.
  arrive()
  await game.pass(10)
  expect([heldOnClient(TICKET), heldOnServer(TICKET)]).toEqual([80, 80])
  game.expectInSync()
})

test('a push that comes late does not undo what came after it', async () => {
  // the push channel opens
  await game.pass(3)
  const leaveTickets = (count: number) => (player: Player) => {
    player.info.itemNumMap[TICKET] = count
  }
  game.server.edit(UserModel.instance.uId, player => {
    leaveTickets(45)(player)
    // The pushed message says nothing of tickets; the new count travels along with it.
    player.turn.push('all', 100008, { pointNum: 0, headsTitle: 0 })
  })
  // The push with 45 is held until the count has become 40, and then arrives last.
  const arrive = game.server.holdAll()
  await game.edit(leaveTickets(40))
  arrive()
  await game.pass()
  expect(heldOnClient(TICKET)).toBe(40)
})

test('what a push has told that gets lost comes with the next reply', async () => {
  await game.pass(3)
  game.server.edit(UserModel.instance.uId, player => {
    player.info.itemNumMap[TICKET] = 45
    player.turn.push('all', 100008, { pointNum: 0, headsTitle: 0 })
  })
  // What holdAll returns is not kept, so the push is never let go, and 45 can come only with the
  // reply to KEEP_ALIVE.
  game.server.holdAll()
  Http.send(KEEP_ALIVE)
  await game.pass()
  expect(heldOnClient(TICKET)).toBe(45)
})

test.each<[string, ask: (heard: () => void) => void]>([
  ['send', heard => Http.send(SUMMON_RECORD, {}, heard)],
  ['mergeSend', heard => Http.mergeSend([SUMMON_RECORD, KEEP_ALIVE], [{}, {}], heard)],
])('what a window asks by %s is asked anew, but only once, where an answer is out of date', async (_, ask) => {
  const heard = vi.fn()
  const asked = game.server.asked(SUMMON_RECORD).length
  askFor(Reason.REFRESH, () => ask(heard))
  const heardBefore = []
  // In both rounds a draw is answered while the reply to the record waits, which makes that reply
  // out of date. The first time it is dropped and the question asked anew; the second time it is
  // accepted, or a busy player would never get an answer.
  for (let turn = 0; turn < 2; turn++) {
    const replies = game.server.keepReplies()
    await game.pass(1.1)
    replies.goOn()
    drawTen()
    await game.pass()
    heardBefore.push(heard.mock.calls.length)
    replies.arrive()
  }
  await game.pass()
  expect([...heardBefore, heard.mock.calls.length]).toEqual([0, 0, 1])
  expect(game.server.asked(SUMMON_RECORD)).toHaveLength(asked + 2)
})

test('without numbers, what was asked later is newer; so is the answer of a server that counts anew', () => {
  const news = new News()
  const hear = (moment: number | undefined, count: number, written?: number) => {
    const reply = { msgHead: { id: 1 }, written, data: { ret: 0, dataChange: { '@set': count } } }
    return news.hear([reply], true, { asked: moment, sent: moment })
  }
  const [first, second] = [nextMoment(), nextMoment()]
  hear(second, 1)
  // The late reply sets 2, so the newer 1 is handed back to be applied after it.
  expect(hear(first, 2)).toEqual({ isOutdated: true, newerPatches: [{ '@set': 1 }] })
  hear(nextMoment(), 3, 7)
  // 5 is below 7 although it was asked later, so the server has begun to count anew. From then on
  // 5 is the measure, and 6 is newer even without a time.
  expect(hear(nextMoment(), 4, 5)).toEqual({ isOutdated: false, newerPatches: [] })
  expect(hear(undefined, 5, 6)).toEqual({ isOutdated: false, newerPatches: [] })
})

test('a push without a number does not undo a reply that was on its way, but has it count as out of date', () => {
  const news = new News()
  const tell = (count: number) => [{ msgHead: { id: 1 }, data: { ret: 0, dataChange: { '@set': count } } }]
  const sent = nextMoment()
  news.hear(tell(45), true)
  // The reply was sent for before the push came, so it may be old; but nothing proves the push
  // newer, so 45 is not applied again.
  expect(news.hear(tell(40), true, { asked: sent, sent })).toEqual({ isOutdated: true, newerPatches: [] })
})
