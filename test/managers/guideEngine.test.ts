/*
 * Runs the tutorial and story managers on small tables made for each test. begin logs in, swaps
 * the tables and starts both managers; their steps are then collected in pointed and told instead
 * of being shown. passStep and endScene play the part of the windows that would report a step as
 * done. A reload followed by startManagers shows what progress was really saved.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import type { GuideRow } from '#db/GuideDB.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideAction, GuideSave, GuideTrigger } from '#managers/guide/kinds.ts'
import type { GuideStep } from '#managers/guide/steps.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger, PlotType } from '#managers/plot/kinds.ts'
import { game } from '#test/game.ts'

/**
 * The real tables are kept here, because begin replaces them in DBMgr.data and afterEach has to
 * put them back.
 */
const { GuideDB, DramaplotDB } = DBMgr.data
/** The steps that were put on the screen. */
let pointed: GuideStep[] = []
/**
 * The story rows that were sent to a window as PLOT.
 */
let told: DramaplotRow[] = []

/**
 * By default a step belongs to the forced chain, type 1, and starts at once; the fields of row win
 * because they are spread last.
 */
function guide(id: number, row: Partial<GuideRow>): [number, GuideRow] {
  const plain = { name: '', group: 1, type: 1, params: [], funparams: ['MainUI/pop'], lb: '', sound: '', end: 0 }
  return [id, { id, time: GuideTrigger.AT_ONCE, fun: GuideAction.FORCE, ...plain, ...row }]
}

/**
 * nextID points to the following ID, so scenes numbered in a row form a chain without saying so.
 */
function scene(ID: number, row: Partial<DramaplotRow>): [number, DramaplotRow] {
  const plain = { Plot: 1, parameters: [], Name: '', Name2: '', Content: [], skipOverID: 0, End: 0, nextID: [ID + 1] }
  return [ID, { ID, time: PlotTrigger.AT_ONCE, Types: PlotType.DIALOGUE, ...plain, ...row }]
}

async function begin(guides: [number, GuideRow][], scenes: [number, DramaplotRow][] = []): Promise<void> {
  await game.login({ guides: 'all' })
  Object.assign(DBMgr.data, { GuideDB: Object.fromEntries(guides), DramaplotDB: Object.fromEntries(scenes) })
  // This must be in place before the managers start, since a scene that is due at once is
  // dispatched during their init.
  vi.spyOn(UIMgr, 'dispatch').mockImplementation((_, event, step) => {
    if (event === 'PLOT') told.push(step as DramaplotRow)
  })
  startManagers()
}

function startManagers(): void {
  pointed = []
  told = []
  // Listening has to begin before GuideMgr.init, which already announces a step that is due at
  // once. The lists are emptied first, so they hold only what came since this start.
  MsgMgr.on('FORCE_GUIDE', step => step && pointed.push(step))
  PlotMgr.init()
  GuideMgr.init()
}

async function passStep(): Promise<void> {
  GuideMgr.pass(pointed.at(-1))
  await game.pass(0.1)
}

async function endScene(): Promise<void> {
  const step = told.at(-1)!
  // Reports the last told scene as done together with its successor, which is undefined after the
  // last row.
  MsgMgr.emit('PLOTNEXT', DBMgr.data.DramaplotDB[step.nextID[0]!], step)
  await game.settle()
}

const pointedIds = () => pointed.map(({ data }) => data.id)

afterEach(() => {
  Object.assign(DBMgr.data, { GuideDB, DramaplotDB })
  vi.restoreAllMocks()
})

test('the forced chain runs on by itself, and after a reload resumes at its unsaved group', async () => {
  // Step 1 is saved when passed, but group 2 saves nothing on the way. The reload therefore goes
  // back from step 3 to step 2, where the group begins.
  await begin([guide(1, { end: GuideSave.WHEN_PASSED }), guide(2, { group: 2 }), guide(3, { group: 2 })])
  await passStep()
  await passStep()
  expect(pointedIds()).toEqual([1, 2, 3])
  await game.reload()
  startManagers()
  expect(pointedIds()).toEqual([2])
})

test('skipping the last group finishes the chain', async () => {
  await begin([guide(1, { time: GuideTrigger.BACK_ON_STRIP })])
  GuideMgr.passPhaseGuide(pointed[0]!)
  expect(GuideMgr.trigger(GuideTrigger.BACK_ON_STRIP)).toBe(false)
  await game.settle()
  expect(game.player.info.baseInfo.guideNum).toBe(1)
})

test('a side guide waits while the forced step has its trigger, and once finished never returns', async () => {
  const atFeature = (feature: string) => ({ time: GuideTrigger.FEATURE_OPENED, params: [feature] })
  await begin([
    guide(1, { time: GuideTrigger.SUMMON_COUNT, params: ['1'] }),
    guide(10, { type: 2, time: GuideTrigger.SUMMON_COUNT, params: ['2'] }),
    guide(20, { type: 3, ...atFeature('7'), end: GuideSave.WHEN_PASSED }),
  ])
  // Guide 10 would fit the count of 2, but the forced step waits for the same kind of trigger, so
  // it is not pointed at.
  GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, 2)
  expect(GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, 1, true)).toBe(true)
  // The answer is false although guide 20 does start: a side guide does not hold up the caller.
  // The number 7 matches the text '7' in its params.
  expect(GuideMgr.trigger(GuideTrigger.FEATURE_OPENED, 7)).toBe(false)
  expect(pointedIds()).toEqual([20])
  await passStep()
  await game.reload()
  startManagers()
  expect(GuideMgr.unforce.map(({ id }) => id)).toEqual([10])
})

test('a story run freezes the game, saves its group, hands over to the tutorial and calls back everybody once', async () => {
  const atWave = { time: PlotTrigger.WAVE, parameters: [101, 0] }
  await begin(
    [guide(1, { time: GuideTrigger.STORY_ENDED, params: ['1'] })],
    [scene(1, atWave), scene(2, atWave), scene(3, { Plot: 2, time: PlotTrigger.WALK_ENDED })],
  )
  const ended = vi.fn()
  // Wave 1 does not match the parameters 101 and 0, so no story starts and the caller may go on.
  expect(PlotMgr.check(PlotTrigger.WAVE, 101, 1, ended)).toBe(false)
  expect(PlotMgr.check(PlotTrigger.WAVE, 101, 0, ended)).toBe(true)
  // Asking again during the run also answers true, and this second callback is kept as well, hence
  // two calls at the end.
  expect(PlotMgr.check(PlotTrigger.WAVE, 101, 0, ended)).toBe(true)
  expect(GuideMgr.pause).toBe(true)
  await endScene()
  // Plot 1 is saved as done, and the manager stands at scene 3, the start of Plot 2. The end of
  // story 1 is also what triggers guide 1.
  expect([GuideMgr.pause, PlotMgr.id, game.player.info.baseInfo.guidePlotNum]).toEqual([false, 3, 1])
  expect(ended).toHaveBeenCalledTimes(2)
  expect(pointedIds()).toEqual([1])
})

test('a replay changes no progress and starts no fight', async () => {
  await begin(
    [],
    [scene(1, { time: PlotTrigger.WALK_ENDED }), scene(2, { Types: PlotType.MAIN_LINE_FIGHT }), scene(3, { End: 1 })],
  )
  // The last argument marks a replay. The fight in scene 2 is passed over, so scenes 1 and 3 are
  // told, while id and saved progress stay where they were.
  PlotMgr.check(1, '', '', '', true)
  await endScene()
  await endScene()
  expect(told.map(({ ID }) => ID)).toEqual([1, 3])
  expect([PlotMgr.id, PlotMgr.isSkip, game.player.info.baseInfo.guidePlotNum]).toEqual([1, false, 0])
})
