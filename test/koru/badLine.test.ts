/*
 * Checks that client and server agree again after a bad line. The simulated server can be down,
 * act without answering, or hold replies back, and time passes only as the tests let it. Most
 * compare the tickets held on both sides or count the requests for one record. Each begins with a
 * fresh login, 50 tickets and the summon window open, so there is something on screen to bring up
 * to date.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient, heldOnServer } from '#test/holdings.ts'

const { CHOUKA: TICKET } = ItemEnums
const { SUMMON, ARENA, SHOP, FRIEND, ESCORTSUCESS } = UIEnums
/** Seconds after which the client has given up what the player did without a line. */
const OUTAGE = 40
/**
 * The request by which the open summon window is refreshed. Counting it shows how often that
 * happened.
 */
const SUMMON_RECORD = 10606

beforeEach(async () => {
  await game.login({ grown: true, items: { [TICKET]: 50 } }, { main: true })
  SceneModel.summonWishCallConfirmTip = SceneModel.isShowTipWish = false
  await game.open(SUMMON)
})

test('after an outage open windows are brought up to date, and what was bought in it is given up', async () => {
  // Down before the tap, so the server never hears of the purchase and both sides must end at 50.
  game.server.isDown = true
  await game.tap(`${SUMMON}:btn2`)
  await game.pass(OUTAGE)
  // Counted while the line is still down: the one request more has to come from the recovery.
  const asked = game.server.asked(SUMMON_RECORD).length
  game.server.isDown = false
  await game.pass(5)
  expect(game.server.asked(SUMMON_RECORD)).toHaveLength(asked + 1)
  expect([heldOnClient(TICKET), heldOnServer(TICKET)]).toEqual([50, 50])
})

test('what was done before an outage is known after it, though its own reply never came', async () => {
  // The server acts on the request but its answer is lost, so 10 tickets are gone there and the
  // client cannot know yet.
  game.server.swallows = true
  await game.tap(`${SUMMON}:btn2`)
  game.server.swallows = false
  game.server.isDown = true
  await game.pass(OUTAGE)
  game.server.isDown = false
  await game.pass(5)
  expect([heldOnClient(TICKET), heldOnServer(TICKET)]).toEqual([40, 40])
  game.expectInSync()
})

test('a window that has something paid out as it opens shows it after an outage, though it was paid before', async () => {
  // The line is not down here: the server hears the window's request, and only the answers are
  // missing.
  game.server.swallows = true
  UIMgr.show(ESCORTSUCESS)
  await game.pass(OUTAGE)
  game.server.swallows = false
  await game.pass(5)
  expect(client.read(`${ESCORTSUCESS}:body/summary`)).toContain('货物')
})

test('a game day that begins in an outage has begun once the line is back', async () => {
  const ready = vi.fn()
  MsgMgr.on('GAMEDAYREADY', ready)
  // Moves the clock to one second before the daily refresh, so that it falls into the 40 seconds
  // of the outage.
  vi.setSystemTime(game.now + SceneModel.getEveryDayRefreshTime() - UserModel.instance.servertime - SECOND_MS)
  game.server.isDown = true
  await game.pass(OUTAGE)
  expect(ready).not.toHaveBeenCalled()
  game.server.isDown = false
  await game.pass(5)
  expect(ready).toHaveBeenCalledOnce()
})

test('a patch that comes late does not undo what came after it', async () => {
  const leaveTickets = (count: number) =>
    game.edit(player => {
      player.info.itemNumMap[TICKET] = count
    })
  // From here replies are held back, so the patch to 45 waits.
  const replies = game.server.keepReplies()
  await leaveTickets(45)
  await game.pass(2)
  // Later replies pass again, while those already held go on waiting. The patch to 40 thus
  // overtakes the one to 45.
  replies.goOn()
  await leaveTickets(40)
  replies.arrive()
  await game.pass()
  expect(heldOnClient(TICKET)).toBe(40)
})

test('a refresh is repeated if a push has brought news before its reply', async () => {
  // the push channel opens
  await game.pass(3)
  const replies = game.server.keepReplies()
  // Starts a refresh whose reply is held back, so it is older than the push that follows.
  MsgMgr.emit('AWAKE')
  await game.pass()
  replies.goOn()
  // The held request is already in this count, so one more means that it was asked again.
  const asked = game.server.asked(SUMMON_RECORD).length
  game.server.edit(UserModel.instance.uId, ({ turn }) => turn.push('all', 100008, { pointNum: 0, headsTitle: 0 }))
  await game.pass()
  replies.arrive()
  await game.pass()
  expect(game.server.asked(SUMMON_RECORD)).toHaveLength(asked + 1)
})

test('with late replies, refreshes come to an end and ask no more than on a good line', async () => {
  // More open windows mean more to refresh at once, beside the summon window from the login.
  for (const window of [ARENA, SHOP, FRIEND]) await game.open(window)
  await game.pass(5)
  const countAfterWaking = async (maxReplyDelay: number) => {
    const before = game.server.requests.length
    game.server.maxReplyDelay = maxReplyDelay
    // Runs the timers of 12 seconds in one go, with no promise callbacks in between. The 30
    // seconds after it leave room for replies up to 5 seconds late and for repeats.
    vi.advanceTimersByTime(12 * SECOND_MS)
    await game.pass(30)
    return game.server.requests.length - before
  }
  // The good line is measured first and sets the number that late replies must not exceed.
  const onGoodLine = await countAfterWaking(0)
  expect(await countAfterWaking(5 * SECOND_MS)).toBe(onGoodLine)
})
