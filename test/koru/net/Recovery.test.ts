/*
 * Checks how the client gets over lost messages: what it repeats, what it gives up and what it
 * catches up with after an outage. The game runs on a simulated clock, which game.pass moves on by
 * seconds. Its server can fail in three ways: blocked fails single messages, swallows loses the
 * answers, and isDown stops everything. The last test drives Recovery alone, with a sender of its
 * own.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Pending } from '#koru/net/Pending.ts'
import { Recovery } from '#koru/net/Recovery.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { MINUTE, SECOND_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'

const { MAILBOX, CREATURGATHERMAP } = UIEnums
const MAILS = 11001
const NEW_DAY = 10005
const KEEP_ALIVE = 13712
const { CHOUKA: TICKET } = ItemEnums

beforeEach(() => game.login({ grown: true }, { main: true }))

test('what a window asks as it opens is given up where all else is answered', async () => {
  game.server.blocked.add(MAILS)
  UIMgr.show(MAILBOX)
  await game.pass(4 * MINUTE)
  // A repeat every three seconds would make about 80 askings in four minutes, so 12 shows that
  // repeating has an end.
  expect(game.server.asked(MAILS)).toHaveLength(12)
})

test('a refresh that always fails sets off no others', async () => {
  await game.open(MAILBOX)
  game.server.blocked.add(MAILS)
  const awake = vi.fn()
  MsgMgr.on('AWAKE', awake)
  vi.advanceTimersByTime(12 * SECOND_MS)
  await game.pass(2 * MINUTE)
  // The refresh keeps failing for two minutes; if a failure set off AWAKE again, there would be
  // more than one.
  expect(awake).toHaveBeenCalledOnce()
})

test('a new day begins, though one of its messages always fails', async () => {
  game.server.blocked.add(NEW_DAY)
  const ready = vi.fn()
  MsgMgr.on('GAMEDAYREADY', ready)
  // Puts the clock one second before the daily refresh: the time left on the server's clock is
  // added to the client's, less that second. The minute that follows crosses it.
  vi.setSystemTime(game.now + SceneModel.getEveryDayRefreshTime() - UserModel.instance.servertime - SECOND_MS)
  await game.pass(MINUTE)
  expect(ready).toHaveBeenCalledOnce()
})

test('what only signs of life have told, whose answers got lost, is known after the outage', async () => {
  // without the main screen, which asks for more
  await game.login()
  Http.requestNum = 0
  game.server.swallows = true
  askFor(Reason.REFRESH, () => Http.send(KEEP_ALIVE))
  await game.pass(10)
  // The count changes in the middle of the outage, so only answers that get lost can tell of it.
  // The server must not take it as known just because it has answered.
  game.server.edit(UserModel.instance.uId, player => {
    player.info.itemNumMap[TICKET] = 7
  })
  await game.pass(10)
  game.server.swallows = false
  await game.pass(10)
  expect(heldOnClient(TICKET)).toBe(7)
})

test('what a refresh was told, whose answer got lost as the outage began, is known after it', async () => {
  game.server.edit(UserModel.instance.uId, player => {
    player.info.itemNumMap[TICKET] = 7
  })
  game.server.swallows = true
  askFor(Reason.REFRESH, () => Http.send(KEEP_ALIVE))
  await game.pass()
  // The change was told in the lost answer alone, and from here on the server cannot be reached,
  // so it has to be told again afterwards.
  Object.assign(game.server, { swallows: false, isDown: true })
  await game.pass(MINUTE)
  game.server.isDown = false
  await game.pass(10)
  expect(heldOnClient(TICKET)).toBe(7)
})

test('after a long outage its lost refreshes are not caught up with one by one', async () => {
  await game.login()
  Http.requestNum = 0
  game.server.isDown = true
  // Nine polls in 90 seconds, all of them lost; two requests afterwards are enough, since one
  // answer brings the newest state.
  for (let poll = 0; poll < 9; poll++) {
    askFor(Reason.REFRESH, () => Http.send(KEEP_ALIVE))
    await game.pass(10)
  }
  game.server.requests.length = 0
  game.server.isDown = false
  await game.pass(10)
  expect(game.server.asked(KEEP_ALIVE)).toHaveLength(2)
})

test('what was polled in an outage does not come all at once after it', async () => {
  GuildDuelModel.activeInfo!.endTime = game.now
  await game.open(CREATURGATHERMAP, 'CREATURGATHERMAP', UserModel.instance.uId)
  game.server.isDown = true
  await game.pass(3 * MINUTE)
  // Emptied at the end of the outage, so that only what follows it is counted.
  game.server.requests.length = 0
  game.server.isDown = false
  await game.pass(4)
  expect(game.server.requests.length).toBeLessThan(20)
})

test('in an outage a sign of life is asked for every three seconds', async () => {
  game.server.isDown = true
  UIMgr.show(MAILBOX)
  await game.pass(MINUTE - 1)
  game.server.requests.length = 0
  await game.pass(MINUTE / 2)
  // 30 seconds with one sign every three make 10.
  expect(game.server.asked(KEEP_ALIVE)).toHaveLength(10)
})

test('what always gets lost is given up, though the line loses other messages too', async () => {
  const GIVEN_UP = 1
  const asked: number[] = []
  const recovery = new Recovery(new Pending(), (moment, ended) => {
    asked.push(moment)
    // The answer comes after 100 ms. It is a loss for GIVEN_UP each time, and for others when the
    // list of askings is then a multiple of five long, so outages keep coming and going.
    setTimeout(() => ended(moment !== GIVEN_UP && asked.length % 5 > 0), 100)
  })
  recovery.maxRepeats = 3
  recovery.begin()
  const call = { key: '605', question: '10605{}', asked: GIVEN_UP, reason: Reason.DEED, count: recovery.maxRepeats }
  recovery.hearLoss(call, () => {})
  // MINUTE counts seconds, while the timers want milliseconds.
  vi.advanceTimersByTime(MINUTE * SECOND_MS)
  // four although there is a line, and two in outages
  expect(asked.filter(moment => moment === GIVEN_UP)).toHaveLength(6)
})
