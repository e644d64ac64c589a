/*
 * Writes unlock conditions with `lock`, sets up a player with `usePlayer`, and asks SceneModel
 * whether a feature, or the window it leads to, is open. Conditions and parameters are two lists
 * read side by side, and a feature opens only if all its conditions hold. Both hint functions are
 * mocked, so the tests can count what the player is told.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'

useTables()
const toast = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
const tell = vi.spyOn(TipMgr, 'langTip').mockReturnValue()
const [FEATURE, ARTIFACT] = [2, 13]

beforeEach(() => {
  toast.mockClear()
  SceneModel.qunxianJoinNum = undefined
})

/** Makes a feature depend on the given conditions. */
function lock(condition: number[], parameter: number[], feature = FEATURE): void {
  const rows = DBMgr.data.FunctionUnlockDB
  rows[feature] = { ...rows[FEATURE]!, id: feature, condition, parameter, clew: '尚未开启' }
}

const hero = (roleId: number, lv: number, starLv: number): HeroRecord => {
  return { roleId, heroId: roleId, lv, realmLv: 0, starLv, spSkillId: 0 }
}
/**
 * Makes a default player just to copy the rest of his baseInfo; the result counts only once a test
 * passes it to usePlayer.
 */
const level = (userLv: number): Partial<LoginAdditionInfo> => ({ baseInfo: { ...usePlayer().baseInfo, userLv } })
const cleared = (maxCheckpointId: number): Partial<LoginAdditionInfo> => ({
  mainLineInfoResult: { maxCheckpointId, awardIdList: [], boxAwardIdList: [] },
})
const treasure = { 1: { id: 1, lv: 1, starLv: 1 } }

// A limit is met as soon as it is reached, so level 10 satisfies 10 and level 9 does not.
// Strongholds differ: parameter 3 needs maxShId 4, because the third must already be passed.
test.each<
  [name: string, kind: number, wanted: number, enough: Partial<LoginAdditionInfo>, less: Partial<LoginAdditionInfo>]
>([
  ['level', 1, 10, level(10), level(9)],
  ['checkpoint', 2, 110, cleared(110), cleared(109)],
  ['storey of the tower', 5, 1005, { maxStorey: 1005 }, { maxStorey: 1004 }],
  ['summons', 6, 30, { callTotalNum: 30 }, { callTotalNum: 29 }],
  ["the server's checkpoint", 7, 110, { globalMaxCheckpointId: 110 }, { globalMaxCheckpointId: 109 }],
  ['strongholds that are taken', 8, 3, { maxShId: 4 }, { maxShId: 3 }],
  ['what the world map opened', 9, 3, { unLockFunctionList: [2, 3] }, { unLockFunctionList: [2] }],
  ['a hero with all stars', 10, 0, { heroMap: { 1001: hero(1001, 1, 99) } }, { heroMap: { 1001: hero(1001, 1, 1) } }],
  ['a treasure', 11, 0, { gubaoMap: treasure }, { gubaoMap: {} }],
  ['level of the guild', 12, 2, { gLv: 2 }, { gLv: 1 }],
])('a feature waits for: %s', (_, kind, wanted, enough, less) => {
  lock([kind], [wanted])
  usePlayer(enough)
  expect(SceneModel.funOpen(FEATURE)).toBe(true)
  usePlayer(less)
  expect(SceneModel.funOpen(FEATURE)).toBe(false)
})

test('a feature of heroes goes by the hero in question, artifacts by the best of all', () => {
  usePlayer({ heroMap: { 1001: hero(1001, 1, 4) } })
  lock([3, 4], [20, 3])
  // The player's own hero has four stars, yet the call without arguments fails: only the level and
  // stars passed in count, and they must reach both 20 and 3.
  const asked = [[], [20], [20, 2], [19, 3], [20, 3]].map(([lv, stars]) =>
    SceneModel.funOpen(FEATURE, false, lv, stars),
  )
  expect(asked).toEqual([false, false, false, false, true])

  lock([4], [4], ARTIFACT)
  // For artifacts the arguments are ignored: the best hero's 4 stars satisfy 4 despite the 1
  // passed in, and miss 5 despite the 99.
  expect(SceneModel.funOpen(ARTIFACT, false, 1, 1)).toBe(true)
  lock([4], [5], ARTIFACT)
  expect(SceneModel.funOpen(ARTIFACT, false, 99, 99)).toBe(false)
})

test('other features, the ascent of Kunlun, and what is known only after a window was open', () => {
  usePlayer(level(5))
  lock([1], [6])
  lock([13], [FEATURE], 3)
  expect(SceneModel.funOpen(3)).toBe(false)
  lock([1], [5])
  // Condition 13 of feature 3 asks whether feature 2 is open, so lowering the level for feature 2
  // from 6 to 5 opens both.
  expect(SceneModel.funOpen(3)).toBe(true)

  lock([16, 17], [105, 2])
  expect(SceneModel.funOpen(FEATURE)).toBe(false)
  KunlunModel.kunlunInfo = { tollgateId: 105, stageId: 1 }
  expect(SceneModel.funOpen(FEATURE)).toBe(false)
  SceneModel.qunxianJoinNum = 2
  expect(SceneModel.funOpen(FEATURE)).toBe(true)
  usePlayer({}, 10002)
  expect(SceneModel.funOpen(FEATURE)).toBe(false)
})

test('the first condition that fails is told, once; a weekday takes two parameters, an unknown kind one', () => {
  usePlayer({ ...level(10), ...cleared(100) })
  lock([1, 2], [11, 101])
  expect([SceneModel.funOpen(FEATURE, true), SceneModel.funOpen(FEATURE)]).toEqual([false, false])
  // Both conditions fail, but the check stops at the first, and the second call does not ask for
  // hints.
  expect(toast.mock.calls).toEqual([['尚未开启']])

  // Kinds 15 and 20 pass, but each uses up a 999. Kind 19 uses two parameters, the 2 and today's
  // weekday, which leaves 100 for kind 2. Only 19 fails, and its hint is language text 2399
  // instead of the row's clew.
  lock([15, 20, 1, 19, 2], [999, 999, 10, 2, new Date().getDay(), 100])
  toast.mockClear()
  expect(SceneModel.funOpen(FEATURE, true)).toBe(false)
  expect([toast.mock.calls.length, tell.mock.calls[0]?.[0]]).toEqual([0, 2399])
  lock([15, 20, 1, 2], [999, 999, 10, 100])
  expect([SceneModel.funOpen(FEATURE), SceneModel.funOpen(99_999, true)]).toEqual([true, true])
})

test('a window opens with the first feature that leads to it; others are free', () => {
  usePlayer(level(5))
  lock([1], [6], 9)
  lock([], [], 37)
  // Features 9 and 37 both lead to the shop, but 9 alone decides: that 37 has no conditions does
  // not help here, and its level 99 further down does no harm.
  expect([SceneModel.checkFunction(UIEnums.SHOP), SceneModel.checkFunction(UIEnums.ALERT)]).toEqual([false, true])
  expect(toast).toHaveBeenCalledTimes(1)
  lock([1], [5], 9)
  lock([1], [99], 37)
  expect(SceneModel.checkFunction(UIEnums.SHOP)).toBe(true)
})
