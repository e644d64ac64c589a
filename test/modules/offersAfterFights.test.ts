/*
 * Checks which windows FcPopMgr brings up after won and lost fights. `UIMgr.show` is replaced by a
 * spy, so nothing opens and the ids it was called with are the result. Before each test a player
 * logs in and the rule table is overwritten with three small rows. FcPopMgr needs `init` with the
 * recharge state before it offers the first recharge, and again after a reload or a change of
 * player.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
import { game } from '#test/game.ts'

const { FIRSTCHARGE, CELEBRATIONSIGNIN } = UIEnums
const nothingReached = { payAwardMap: {}, idList: [] }
const firstTier = { payAwardMap: { 1: { id: 1, awardPro: 0, completeTime: 0 } }, idList: [] }
const shown = vi.spyOn(UIMgr, 'show').mockReturnValue()

/** The windows that came up meanwhile. */
function windowsAfter(...fights: (() => void)[]): string[] {
  // Drops the calls made by a login or by earlier fights. The fights come as functions for this
  // reason: they must run after the clearing.
  shown.mockClear()
  for (const fight of fights) fight()
  return shown.mock.calls.map(([id]) => id)
}

const lose = (checkpoint: number) => () => FcPopMgr.pass(false, checkpoint)
const win = (checkpoint: number) => () => FcPopMgr.pass(true, checkpoint)

beforeEach(async () => {
  await game.login({ checkpoint: 210 })
  // Shared by the three rows: offers run for three days and at most two times a day. The pairs in
  // `checkPoint2Id` are ranges of checkpoints, first to last.
  const rule = { showDays: 3, BuyId: 1, showtTimesMax: 2, checkPoint1Id: [], checkPoint2Id: [] }
  DBMgr.data.GiftsShowSetDB = {
    1: { ...rule, id: 1, showSystemId: 1, showType: 2, checkPoint2Id: [[101, 109]] },
    2: {
      ...rule,
      id: 2,
      showSystemId: 1,
      showType: 2,
      checkPoint2Id: [
        [201, 205],
        [301, 301],
      ],
    },
    3: { ...rule, id: 3, showSystemId: 2, showType: 1, checkPoint1Id: [1005] },
  }
})

test('a loser is offered the first recharge once for each checkpoint of the range, so many times a day', async () => {
  // Nothing is offered as long as the recharge state isn't known.
  expect(windowsAfter(lose(201))).toEqual([])
  FcPopMgr.init(nothingReached)
  // Four defeats, one offer: 206 lies in no range, and the second defeat at 201 repeats a
  // checkpoint.
  expect(windowsAfter(lose(105), lose(206), lose(201), lose(201))).toEqual([FIRSTCHARGE])
  // Both checkpoints are new and in range, but the second offer of the day uses up the limit of
  // two.
  expect(windowsAfter(lose(301), lose(205))).toEqual([FIRSTCHARGE])
  // The third row counts for itself, so it still has an offer when the second row's are used up.
  expect(
    windowsAfter(
      () => FcPopMgr.guixu(true, 1005),
      () => FcPopMgr.guixu(false, 1005),
    ),
  ).toEqual([FIRSTCHARGE])

  await game.reload()
  FcPopMgr.init(nothingReached)
  // 202 is in range and hasn't been lost before, so only a count that outlives the reload can hold
  // the offer back.
  expect(windowsAfter(lose(202))).toEqual([])

  await game.switchTo('somebody else', { checkpoint: 210 })
  // The former player's `init` doesn't hold for the new one.
  expect(windowsAfter(lose(202))).toEqual([])
  FcPopMgr.init(nothingReached)
  expect(windowsAfter(lose(202))).toEqual([FIRSTCHARGE])
})

test('there are no offers after the last day, or for who has reached the tier', () => {
  FcPopMgr.init(firstTier)
  expect(windowsAfter(lose(201))).toEqual([])
  FcPopMgr.init(nothingReached)
  // With `showDays` 3, an offer is no longer due once three full days have gone by.
  vi.setSystemTime(game.now + 3 * DAY_MS)
  expect(windowsAfter(lose(201))).toEqual([])
  vi.setSystemTime(game.now - DAY_MS)
  // A day earlier the offer is back, so the time is looked at with each defeat and not settled
  // once.
  expect(windowsAfter(lose(201))).toEqual([FIRSTCHARGE])
})

test("the eight days' sign-in comes up with the victory that opens it, and once more later", () => {
  expect(windowsAfter(win(107), win(108))).toEqual([CELEBRATIONSIGNIN])
  expect(SceneModel.fcNotChapter).toBe(false)
  expect(windowsAfter(win(110))).toEqual([CELEBRATIONSIGNIN])
  expect(SceneModel.fcNotChapter).toBe(true)
})
