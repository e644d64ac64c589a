/*
 * Follows a fight in SceneModel from the choice of window through the start to its name and its
 * end. Modes are fields on the one SceneModel, at most one of which should be set, so tests that
 * set some clear them again or let the code under test do it. Windows are not opened:
 * UIMgr.dispatch is mocked for the whole file, and its recorded calls are what most tests look at.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { log } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { clearAllModes, dropAbandonedModes } from '#model/scene/forget.ts'
import { modeField } from '#model/scene/orderedMode.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { stages } from '#src/dev/stages.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'
import { GameTool } from '#utils/GameTool.ts'

useTables()
const dispatch = vi.spyOn(UIMgr, 'dispatch').mockReturnValue()
// The mock outlives the tests, so its calls are forgotten before each one; otherwise the exact
// lists of calls would include earlier windows.
beforeEach(() => void dispatch.mockClear())

// The setting is a list of chapters split by bars, or the word all. '3|5' names chapters but not
// the first, so the checkpoint window comes before the line-up.
test.each([
  ['0', false],
  ['', false],
  ['all', true],
  ['3|1', true],
  ['3|5', false],
])('with the setting "%s" chapter 1 goes straight to the line-up: %s', (chapters, direct) => {
  usePlayer()
  DBMgr.data.CommonParamDB.DIRECT_FORMATION!.value = chapters
  SceneModel.openCheckPointinfo(true)
  expect(dispatch.mock.calls.map(([id]) => id)).toEqual([direct ? UIEnums.NEWEMBATTLE : UIEnums.CHECKPOINTINFO])
})

test('one checkpoint lends a hero to players who lack him', () => {
  const started = vi.fn()
  MsgMgr.on('STARTGAME', started)
  // Checkpoint 104 is the highest one cleared, so the next fight is 105, the one the trial setting
  // names below.
  const { heroMap } = usePlayer({
    mainLineInfoResult: { maxCheckpointId: 104, awardIdList: [], boxAwardIdList: [] },
  })
  DBMgr.data.CommonParamDB.HERO_TRIAL_LEVEL!.value = '105'
  SceneModel.startFight()
  const { name, MonsterinFormation, BattlePower, sceneImage } = DBMgr.data.ThreadCheckpointsDB[105]!
  expect(dispatch.mock.calls[0]?.[2]).toMatchObject({
    cb: SceneModel.mainFight,
    type: 1,
    checkpoints: 105,
    sphero: ['1005', '10'],
    bg: sceneImage,
    enemyInfo: { name, heroMap: MonsterinFormation, battlePower: BattlePower },
  })
  // The line-up window would call this as its cb. With dispatch mocked nothing does, so the test
  // starts the fight itself.
  SceneModel.mainFight()
  expect(SceneModel.checkpoint).toBe(105)
  expect(SceneModel.sphero).toEqual({ id: '1005', lv: '10', sp: '50511', per: '5000' })
  expect(started).toHaveBeenCalledTimes(1)

  // Owning the hero is decided by the key 1005; the record behind it may be another hero's. The
  // lent hero is removed first, because otherwise it could not be told whether mainFight had set
  // him again.
  heroMap[1005] = heroMap[1004]!
  SceneModel.sphero = undefined
  SceneModel.mainFight()
  expect(SceneModel.sphero).toBeUndefined()
})

test('a fight is named by its mode, and by its checkpoint in the main line', () => {
  usePlayer()
  SceneModel.checkpoint = 101
  expect(SceneModel.enterName).toBe('1-1 焦土村口')
  for (const [field, name] of [
    ['daoyun', '困难'],
    ['guildBoss', '仙盟首领'],
    ['copy', '灵石矿'],
  ] as const) {
    Object.assign(SceneModel, { [field]: stages[field]() })
    expect(SceneModel.enterName).toBe(name)
    // Without this the next round would have two modes set at once, which is the case of the test
    // below.
    clearAllModes()
  }
})

test('two modes at once are named in the log', () => {
  const errors = vi.spyOn(log, 'error').mockReturnValue()
  // With both set, the copy gives its name and the conflict is logged once, not thrown.
  Object.assign(SceneModel, { copy: stages.copy(), guildBoss: stages.guildBoss() })
  expect([SceneModel.enterName, errors.mock.calls.length]).toEqual(['灵石矿', 1])
  errors.mockRestore()
  clearAllModes()
})

test('an ascent that begins in the background is no fight of the series that the player has left', () => {
  Object.assign(KunlunModel, { isAuto: true, istrusteeship: true })
  SceneModel.multipvp = stages.multipvp()
  SceneModel.kunlun = stages.kunlun()
  // The series is dropped although the automatic flags are on, and the ascent stays as the one
  // mode.
  dropAbandonedModes()
  expect([SceneModel.multipvp, modeField(SceneModel)]).toEqual([undefined, 'kunlun'])
  Object.assign(KunlunModel, { isAuto: false, istrusteeship: false })
  clearAllModes()
})

test('a fight that the return to the login cut short does not go into the next one', () => {
  SceneModel.guildBoss = stages.guildBoss()
  SceneModel.running = true
  // Leaving for the login must clear both the mode and the running flag. The next mainFight then
  // takes its name from the main line's checkpoint.
  GameTool.changeServer()
  SceneModel.mainFight()
  expect([SceneModel.running, SceneModel.enterName]).toEqual([false, SceneModel.checkpointdata?.name])
})

test('a window that closes leads back to where the player came from, but not to itself', () => {
  SceneModel.jumpData = { type: 2, uiName: UIEnums.HEROLIST, data: 3 }
  SceneModel.showJumpPreUI(UIEnums.HEROLIST)
  expect(dispatch).not.toHaveBeenCalled()
  SceneModel.showJumpPreUI(UIEnums.SHOP)
  // The first call uses up the way back, so the second one dispatches nothing. The closing of the
  // hero list itself, tried before, left the way back in place.
  SceneModel.showJumpPreUI(UIEnums.SHOP)
  expect(dispatch.mock.calls).toEqual([[UIEnums.HEROLIST, `${UIEnums.HEROLIST}JUMP`, 3, undefined]])
})

test('the world boss’s ranks are told when they change', () => {
  const told = vi.fn()
  MsgMgr.on('MAIN_RERRESH_ACTIVITYBOSSRANK', told)
  // Zeros where no ranks were known count as no change. The step to 3 and the reset after it cause
  // one event between them.
  SceneModel.activityBossRankMap = { sortNum: 0, groupSortNum: 0 }
  expect(told).not.toHaveBeenCalled()
  SceneModel.activityBossRankMap = { sortNum: 3, groupSortNum: 0 }
  SceneModel.activityBossRankMapReset()
  expect(told).toHaveBeenCalledTimes(1)
  expect(SceneModel.activityBossRankMap.sortNum).toBe(0)
})
