import { beforeEach, expect, test, vi } from 'vitest'
import { platform, sources } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import type { Poster } from '#managers/loginpop/popups.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

const { CELEBRATIONSIGNIN, FIRSTCHARGE, SIGNINDAILY, ACTIVITYWORLDBOSSPREVIEW, ACTIVITYGRAPH, LIMITGIFT } = UIEnums
const DAY = 86_400_000

class Shown extends UIBase {
  override init(): void {}
}

class Graph extends Shown {
  override init(): void {
    super.init()
    MsgMgr.once('ACTIVITYGRAPH', this.show, this)
  }
}

const poster: Poster = { id: 1, url: '', startTime: 0, endTime: Number.MAX_SAFE_INTEGER }
/** How the server answers to the question for a poster. */
let answer: (hear: (poster: never) => void, refused: () => void) => void
let missing: string[]

useTables()
client.begin()
Object.assign(DBMgr.data.SignInDB, { 1: {} })
Object.assign(DBMgr.data.TimeLimitedGiftDB, { 1: { giftId: 5 } })
Object.assign(DBMgr.data.TimeLimitedGiftSetDB, { 7: { triggerType: [4], showSystem: [] } })
sources.prefab = path => (missing.includes(path) ? undefined : <node use={path === ACTIVITYGRAPH ? Graph : Shown} />)
vi.spyOn(console, 'warn').mockReturnValue()
vi.spyOn(RedMgr, 'isRed').mockReturnValue(true)
vi.spyOn(ActivityModel, 'isOpeningAct').mockReturnValue(true)
vi.spyOn(Http, 'send').mockImplementation((_, __, hear = () => {}, ___, refused = () => {}) => {
  answer(hear, () => Reflect.apply(refused, undefined, []))
})

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: new Date(2026, 5, 3, 12) })
  Object.assign(LoginPopMgr, { begun: false, over: false, shown: new Set() })
  answer = hear => Reflect.apply(hear, undefined, [poster])
  missing = []
})

let players = 0
function enter(more: Partial<LoginAdditionInfo> = {}): void {
  const tlgMap = { 7: { id: 7, giftId: 5, buyNum: 0, endTime: Date.now() + DAY } }
  const mainLineInfoResult = { maxCheckpointId: 101, awardIdList: [], boxAwardIdList: [] }
  usePlayer({ mainLineInfoResult, tlgMap, ...more }, ++players)
  LoginPopMgr.init()
}

const open = () => Object.keys(UIMgr.allModuleInstance)

/** Closes one window after the other, and answers which there were. */
async function closeAll(): Promise<string[]> {
  const seen: string[] = []
  for (;;) {
    await client.loaded()
    const [window] = open()
    if (!window) return seen
    seen.push(window)
    MsgMgr.emit('HIDE', 'prefab/other/Window', undefined)
    await client.loaded()
    expect([open(), LoginPopMgr.isOverPop()]).toEqual([[window], false])
    UIMgr.allModuleInstance[window]?.hide()
  }
}

test('a window that does not exist, is locked or gets no answer does not keep the others away', async () => {
  missing = [CELEBRATIONSIGNIN, ACTIVITYWORLDBOSSPREVIEW]
  answer = (_, refused) => refused()
  enter({ mainLineInfoResult: { maxCheckpointId: 0, awardIdList: [], boxAwardIdList: [] } })
  expect(await closeAll()).toEqual([SIGNINDAILY, LIMITGIFT])

  Object.assign(LoginPopMgr, { begun: false, over: false, shown: new Set() })
  answer = () => {}
  enter()
  expect(await closeAll()).toEqual([FIRSTCHARGE, SIGNINDAILY])
  vi.advanceTimersByTime(30_000)
  expect(await closeAll()).toEqual([LIMITGIFT])
})

test('the windows that are due come one after the other, once, when no story is told', async () => {
  PlotMgr.ploting = true
  enter()
  await client.loaded()
  expect(open()).toEqual([])
  PlotMgr.ploting = false
  LoginPopMgr.init()
  expect(await closeAll()).toEqual([CELEBRATIONSIGNIN, FIRSTCHARGE, ACTIVITYWORLDBOSSPREVIEW, ACTIVITYGRAPH, LIMITGIFT])
  expect(LoginPopMgr.isOverPop()).toBe(true)
  LoginPopMgr.init()
  expect(await closeAll()).toEqual([])
})

test('the return to the login screen ends it', async () => {
  let late = () => {}
  answer = hear => {
    late = () => Reflect.apply(hear, undefined, [poster])
  }
  enter()
  await closeAll()
  GameTool.changeServer()
  late()
  vi.advanceTimersByTime(30_000)
  expect([await closeAll(), LoginPopMgr.isOverPop(), vi.getTimerCount()]).toEqual([[], true, 0])
})

test('whoever wants no preview of the world boss today is asked again tomorrow', () => {
  usePlayer({}, ++players)
  LoginPopMgr.isActBossPop = false
  expect(LoginPopMgr.isActBossPop).toBe(false)
  vi.setSystemTime(new Date(2026, 5, 4, 0, 0, 1))
  expect(LoginPopMgr.isActBossPop).toBe(true)
  expect(platform.storage.get(`actBossPop${players}`)).toBe('1')
})
