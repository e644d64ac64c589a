/*
 * Checks the rewards for passed checkpoints from three sides: the client model alone, the server's
 * answers to claims, and the page in a running game. The first test writes progress and claims
 * straight into the model, so no request is involved. The second asks a fresh role on the server,
 * and the third logs in and taps through both.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { usePlayer } from '#test/player.ts'
import { newRole } from '#test/server/play.ts'

const { ZANDORACTIVITY: WINDOW, GETITEMTIP } = UIEnums
const CLEARANCE = 4001

test.each([
  // passed, claimed, first goal that is shown, checkpoints to go for the next one
  [0, [], 1, 5],
  [104, [], 1, 1],
  [108, [1], 1, 2],
  [405, [1, 2, 3, 4, 5], 1, 5],
  [310, [1, 2, 3, 4, 5, 6], 7, 5],
  [610, [1, 2, 3, 4, 5, 6, 7], 7, undefined],
])('at %i with %j claimed, the goals from %i on are shown, and the next is %s away', (passed, claimed, first, left) => {
  const event = ZandorActivityModel.instance
  usePlayer()
  UserModel.instance.maxCheckpointId = passed
  // Claims are kept as a map from goal id to true, so [1, 2] becomes 1: true, 2: true. The rows
  // show that claiming goals 1 to 5 still leaves goal 1 first in the group, while claiming 6 as
  // well moves the group on to 7.
  event.rewaredMap = Object.fromEntries(claimed.map(id => [id, true]))
  const next = event.getNextRewardTb()
  expect(event.getCurGroupData()[0]?.id).toBe(first)
  expect(next && event.getLevelTargetByTb(next) - event.getReachTarget(next)).toBe(left)
})

test('one goal or all that were reached can be claimed, each once', () => {
  const role = newRole({ checkpoint: 205 })
  // Without an id the spread adds nothing, and the request then claims whatever is reached and
  // still open.
  const claim = (id?: number) => role.ask(13205, { activityId: CLEARANCE, ...(id && { id }) })
  expect(claim(2).addRewardMap[5]).toBe(5)
  expect(() => claim(2)).toThrow()
  expect(() => claim(4)).toThrow()
  expect(Object.keys(claim().journeyMap)).toEqual(['1', '2', '3'])
  expect(() => claim()).toThrow()
})

test('the page stamps what was claimed, and the event goes with its last reward', async () => {
  await game.login({ checkpoint: 205 }, { main: true })
  const page = await game.open(WINDOW)
  const slot = (id: number) => page.need(`rewardNode/slot${id}`)
  await game.tap(slot(2).need('btnGet'))
  UIMgr.hide(GETITEMTIP)
  // At checkpoint 205 goals 1 to 3 are reached. Goal 2 has just been claimed, so it carries the
  // stamp, and goal 4 offers neither button nor stamp.
  expect([1, 2, 3, 4].map(id => [slot(id).need('btnGet').active, slot(id).need('rewarded').active])).toEqual([
    [true, false],
    [false, true],
    [true, false],
    [false, false],
  ])
  await game.tap(page.need('btnOneKey'))
  UIMgr.hide(GETITEMTIP)
  expect(client.texts(page.need('conditionNode')).join('')).toBe('再通关5关，可领取求仙令x5')
  await game.edit({ checkpoint: DBMgr.checkpointIds.at(-1) })
  await game.tap(page.need('btnOneKey'))
  expect(ZandorActivityModel.instance.isAllGet()).toBe(true)
  game.expectInSync()
})
