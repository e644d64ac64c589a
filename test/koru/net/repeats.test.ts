/*
 * Checks that a purchase whose reply gets lost is carried out once, though it is asked again and
 * again. The server answers a repeat with the result of the first time, so the client must not
 * take old counts from it. Each test compares what the client holds with what the server holds.
 */
import { expect, test, vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import { heldOnClient, heldOnServer } from '#test/holdings.ts'
import type { Answer } from '#types'

const TICKET = 5
const DRAW_TEN = 10605
const KEEP_ALIVE = 13712
const CHOUKA = 'prefab/summon/Chouka'
const tickets = () => [heldOnClient(TICKET), heldOnServer(TICKET)]
const keepCounts = ({ itemNumMap }: Answer<typeof DRAW_TEN>) => UserModel.instance.updateItem(itemNumMap)

test.each<[string, ask: (heard: () => void) => void]>([
  ['send', heard => Http.send(DRAW_TEN, {}, heard)],
  ['post', heard => Http.post(DRAW_TEN, {}, heard)],
  ['mergeSend', heard => Http.mergeSend([DRAW_TEN, KEEP_ALIVE], [{}, {}], heard)],
  ['mergePost', heard => Http.mergePost([DRAW_TEN, KEEP_ALIVE], [{}, {}], heard)],
])('what was asked once by %s is done once, however many replies get lost', async (_, ask) => {
  await game.login({ checkpoint: 110, items: { [TICKET]: 100 } }, { main: true })
  const heard = vi.fn()
  game.server.swallows = true
  ask(heard)
  await game.pass(1)
  // Asks again before the client would do so itself, which must not lead to a second draw.
  Http.reSend()
  await game.pass(20)
  game.server.swallows = false
  await game.pass(4)
  // More than five askings reach the server, yet one draw is paid: 100 - 10 = 90.
  expect([game.server.asked(DRAW_TEN).length > 5, heard.mock.calls.length, ...tickets()]).toEqual([true, 1, 90, 90])
  game.expectInSync()
})

test('a reply that comes with the repeat, after that to a later purchase, tells the counts of now', async () => {
  await game.login({ checkpoint: 110, items: { [TICKET]: 100 } }, { main: true })
  game.server.lose(DRAW_TEN)
  Http.send(DRAW_TEN, {}, keepCounts)
  await game.pass(1.1)
  Http.send(DRAW_TEN, {}, keepCounts)
  await game.pass(1.1)
  expect(tickets()).toEqual([80, 80])
  // By now the first draw has been repeated. It was worth 90 when it was made, but the client has
  // to stay at 80.
  await game.pass(3)
  expect(tickets()).toEqual([80, 80])
})

test('what else it tells is as it was at first, and does not undo what the client has heard since', async () => {
  await game.login({ grown: true }, { main: true })
  await game.open(CHOUKA)
  game.server.swallows = true
  await game.tap(`${CHOUKA}:normal/btnFree`)
  game.server.swallows = false
  // The second draw is answered before the repeat of the free one, whose reply still holds the
  // older callIntegral.
  await game.tap(`${CHOUKA}:normal/btnTen`)
  await game.pass(4)
  expect(UserModel.instance.callIntegral).toBe(game.player.info.callIntegral)
})
