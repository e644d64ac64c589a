import { beforeEach, expect, test, vi } from 'vitest'
import { platform, sources } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { type Poster, popups } from '#managers/loginpop/popups.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'
import { openFeatures } from '#test/tables.ts'
import { GameTool } from '#utils/GameTool.ts'

const { CELEBRATIONSIGNIN, FIRSTCHARGE, SIGNINDAILY, ACTIVITYWORLDBOSSPREVIEW, ACTIVITYGRAPH, LIMITGIFT } = UIEnums

class Shown extends UIBase {
  override init(): void {}
}

/**
 * Unlike the other windows it shows itself only when the message ACTIVITYGRAPH comes, so the queue
 * has to wait for it.
 */
class Graph extends Shown {
  override init(): void {
    super.init()
    MsgMgr.once('ACTIVITYGRAPH', this.show, this)
  }
}

const POSTER = 12812
const poster: Poster = { id: 1, url: '', startTime: 0, endTime: Number.MAX_SAFE_INTEGER }
let missing: string[]

openFeatures(Feature.EIGHT_DAY_SIGN_IN, Feature.CHAOS_SECRET_AREA)
// The first recharge needs checkpoint 101, which is what enter gives by default; a test that
// passes 0 keeps FIRSTCHARGE locked.
Object.assign(DBMgr.data.FunctionUnlockDB[Feature.FIRST_RECHARGE]!, { parameter: [101] })
Object.assign(DBMgr.data.SignInDB, { 1: {} })
Object.assign(DBMgr.data.TimeLimitedGiftDB, { 1: { giftId: 5 } })
Object.assign(DBMgr.data.TimeLimitedGiftSetDB, { 7: { triggerType: [4], parameter: [99], showSystem: [] } })
// The list is read at each request, so a test can take windows away after this line has run.
// Undefined stands for a prefab that does not exist.
sources.prefab = path => (missing.includes(path) ? undefined : <node use={path === ACTIVITYGRAPH ? Graph : Shown} />)
vi.spyOn(RedMgr, 'isRed').mockReturnValue(true)
vi.spyOn(ActivityModel, 'isOpeningAct').mockReturnValue(true)

beforeEach(() => {
  missing = []
})

/** The server has a poster, unless the test lets that question fail. */
async function enter(maxCheckpointId = 101, askPoster = () => game.server.amend(POSTER, poster)): Promise<void> {
  await game.login(undefined, {
    edit({ info, now }) {
      info.mainLineInfoResult.maxCheckpointId = maxCheckpointId
      info.tlgMap = { 7: { id: 7, giftId: 5, buyNum: 0, endTime: now + DAY_MS } }
    },
  })
  // Without this reset, init would find the queue already begun or over and would open nothing in
  // a second round.
  Object.assign(LoginPopMgr, { begun: false, over: false, shown: new Set() })
  // The server's behaviour has to be settled before init, which sets off the question for the
  // poster.
  askPoster()
  LoginPopMgr.init()
}

const open = () => Object.keys(UIMgr.allModuleInstance)

/** Closes one window after the other, and answers which there were. */
async function closeAll(): Promise<string[]> {
  const seen: string[] = []
  for (;;) {
    await game.settle()
    const [window] = open()
    if (!window) return seen
    seen.push(window)
    // The closing of some other window must not move the queue on: the same single window stays
    // open and the queue is not over.
    MsgMgr.emit('HIDE', 'prefab/other/Window', undefined)
    await game.settle()
    expect([open(), LoginPopMgr.isOverPop()]).toEqual([[window], false])
    UIMgr.allModuleInstance[window]?.hide()
  }
}

test('a window that does not exist, is locked or gets no answer does not keep the others away', async () => {
  missing = [CELEBRATIONSIGNIN, ACTIVITYWORLDBOSSPREVIEW]
  await enter(0, () => {})
  expect(await closeAll()).toEqual([SIGNINDAILY, LIMITGIFT])
  await enter(101, () => game.server.refuse(POSTER))
  expect(await closeAll()).toEqual([FIRSTCHARGE, SIGNINDAILY, LIMITGIFT])

  // With the answer held back the queue stops before the gift window, so the first closeAll
  // returns early. After 30 s it gives up on the poster and goes on.
  await enter(101, () => game.server.hold(POSTER))
  expect(await closeAll()).toEqual([FIRSTCHARGE, SIGNINDAILY])
  vi.advanceTimersByTime(30_000)
  expect(await closeAll()).toEqual([LIMITGIFT])
  for (const warning of game.takeWarnings()) expect(warning).toMatch(/there is no prefab/)
})

test('the windows that are due come one after the other, once, when no story is told', async () => {
  PlotMgr.ploting = true
  await enter()
  await game.settle()
  expect(open()).toEqual([])
  PlotMgr.ploting = false
  // The end of the story does not start the queue by itself here; init is called again, and the
  // first call must not have used it up.
  LoginPopMgr.init()
  // SIGNINDAILY is not among them; it came in the test above, where CELEBRATIONSIGNIN had no
  // prefab.
  expect(await closeAll()).toEqual([CELEBRATIONSIGNIN, FIRSTCHARGE, ACTIVITYWORLDBOSSPREVIEW, ACTIVITYGRAPH, LIMITGIFT])
  expect(LoginPopMgr.isOverPop()).toBe(true)
  LoginPopMgr.init()
  expect(await closeAll()).toEqual([])
})

test('gifts show once a day, and again on the same day of the next week', async () => {
  await enter()
  expect(await closeAll()).toContain(LIMITGIFT)
  const isDue = () => popups.find(({ window }) => window === LIMITGIFT)?.check() !== undefined
  expect(isDue()).toBe(false)
  // Seven days on it is the same day of the week, so a mark that held only the weekday would
  // wrongly count as today's. The gift is renewed below because the old one ended after a day.
  vi.setSystemTime(game.now + 7 * DAY_MS)
  UserModel.instance.info.tlgMap = { 7: { id: 7, giftId: 5, buyNum: 0, endTime: game.now + DAY_MS } }
  expect(isDue()).toBe(true)
})

test('the return to the login screen ends it', async () => {
  let late = () => {}
  await enter(101, () => {
    // hold returns the function that lets the answer go, so the test can deliver it after the
    // return to the login.
    late = game.server.hold(POSTER)
  })
  await closeAll()
  GameTool.changeServer()
  late()
  // Neither the late answer nor the end of the 30 s wait may open a window, and no timer may be
  // left behind.
  vi.advanceTimersByTime(30_000)
  expect([await closeAll(), LoginPopMgr.isOverPop(), vi.getTimerCount()]).toEqual([[], true, 0])
})

test('whoever wants no preview of the world boss today is asked again tomorrow', async () => {
  await game.login()
  LoginPopMgr.isActBossPop = false
  expect(LoginPopMgr.isActBossPop).toBe(false)
  // Hour 24 rolls over to the next day, one second past midnight.
  await game.skipTo(new Date(game.now).setHours(24, 0, 1))
  expect(LoginPopMgr.isActBossPop).toBe(true)
  expect(platform.storage.get(`actBossPop${game.player.uId}`)).toBe('1')
})
