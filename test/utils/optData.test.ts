/*
 * Feeds patches to GameTool and checks both what they change in the models and which events go
 * out. Listeners push an event's name and then its values into the flat list `heard`, so one
 * comparison covers order, number and content. Fake timers let a test step through work that is
 * put off, and login data and item counts start afresh before each test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { newPlayer } from '#server/newplayer.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { packDb } from '../../scripts/packDb.ts'

const heard: unknown[] = []
const user = UserModel.instance

beforeAll(() => {
  DBMgr.parse(packDb())
  const items = DBMgr.data.itemsDB
  // Rows that exist are kept; a missing one becomes a bare { id }, so that both items can be
  // looked up.
  for (const id of [3, 163]) Object.assign(items, { [id]: items[id] ?? { id } })
  const events = [
    'UPDATECOIN',
    'UPDATESOULSPAR',
    'COMMONITEMCHANGE',
    'RECHARGECB',
    'FORCEUPDATE',
    'TASKFINISHTIP',
  ] as const
  for (const event of events) MsgMgr.on(event, (...values: unknown[]) => heard.push(event, ...values))
})
afterEach(() => {
  // This has to come before the real timers return, since vi can run only the ones it fakes.
  vi.runAllTimers()
  vi.useRealTimers()
})
beforeEach(() => {
  vi.useFakeTimers()
  heard.length = 0
  user.logindata = newPlayer(1, 1, 'a', 0).replies[10001]
  user.info.itemNumMap = {}
})

test('changed counts are told by currency, then once for all', () => {
  // Item 3 counts up from nothing to 7. Three changed items give two currency events and a single
  // COMMONITEMCHANGE at the end.
  const itemNumMap = { 163: { '@set': 5 }, 99999: { '@set': 1 }, 3: { '@incr': 7 } }
  GameTool.optData({ redTip: { 7: 1 }, 10001: { loginAdditionInfo: { itemNumMap } } })
  expect(heard).toEqual(['UPDATECOIN', 'UPDATESOULSPAR', 'COMMONITEMCHANGE'])
  expect(user.logindata?.loginAdditionInfo.itemNumMap).toEqual({ 3: 7, 163: 5, 99999: 1 })
})

test('replies that the client does not have stay away, and a broken patch spoils no other', () => {
  ShopModel.instance.rspdData = undefined
  // Integer keys are walked upwards, so 10001 comes first, whatever the order here. Its bare `lv:
  // 5` is no operation, nor is the 5 under 11901, yet 11701 must still bring gLv to 2.
  const patch = {
    11301: { a: { '@set': 1 } },
    11701: { gLv: { '@set': 2 } },
    11901: 5,
    10001: { loginAdditionInfo: { heroMap: { 1: { lv: 5 } } } },
  }
  GameTool.optData(patch)
  expect([ShopModel.instance.rspdData, user.logindata?.loginAdditionInfo.gLv]).toEqual([undefined, 2])
  // With a target in place the same patch now arrives, beside the key that was there.
  ShopModel.instance.rspdData = { shopBuyNumMap: {} }
  GameTool.optData(patch)
  expect(ShopModel.instance.rspdData).toEqual({ shopBuyNumMap: {}, a: 1 })
})

test('a new hero takes over the level that the main heroes share', () => {
  const hero = (lv: number, realmLv: number) => ({ '@set': { lv, realmLv } })
  // The shared level is the lowest of each value: 40 of 50, 40 and 60, and 2 of 3, 5 and 2, though
  // they belong to different heroes.
  const heroMap = { 101: hero(50, 3), 102: hero(40, 5), 103: hero(60, 2) }
  GameTool.optData({ 10001: { loginAdditionInfo: { mainHeroList: { '@set': [101, 102, 103] }, heroMap } } })
  GameTool.optData({ 10001: { loginAdditionInfo: { heroMap: { 205: hero(1, 0) } } } })
  vi.runAllTimers()
  expect(user.logindata?.loginAdditionInfo.heroMap).toMatchObject({ 101: { lv: 50 }, 205: { lv: 40, realmLv: 2 } })
})

test('a new offer waits for the reward that came with it, and no longer than it holds', () => {
  const offer = { id: 9999, giftId: 5, buyNum: 0, endTime: Date.now() + 1e6 }
  const patch = (tlgMap: object, more = {}) => GameTool.optData({ 10001: { loginAdditionInfo: { tlgMap, ...more } } })
  const waiting = () => Object.values(limitGiftModel.waitData)
  // The item count in the same patch is what holds the offer back, for 1000 ms; further down, the
  // offer alone is there at once.
  patch({ 9999: { '@set': offer } }, { itemNumMap: { 3: { '@incr': 1 } } })
  vi.advanceTimersByTime(999)
  expect(waiting()).toEqual([])
  vi.advanceTimersByTime(1)
  expect(waiting()).toEqual([offer])
  patch({ '@del': '9999' })
  expect(waiting()).toEqual([])
  patch({ 9999: { '@set': offer } })
  expect(waiting()).toEqual([offer])
})

test('tasks that a patch completes are named while their feature is open', () => {
  const open = vi.spyOn(SceneModel, 'funOpen').mockReturnValue(true)
  const tasks = Object.values(DBMgr.data.TaskDB).filter(({ typeTask }) => typeTask === 2)
  const [done, claimed, begun] = tasks.map(({ id }) => String(id))
  // A progress of 1e9 passes the goal and 0 does not; a `state` of true means already claimed. So
  // `done` alone is announced.
  const record = (state: boolean, progress: number) => ({ taskId: 0, state, progress })
  user.dailyDB = { taskDailyMap: {} }
  const taskDailyMap = {
    [done!]: { '@set': record(false, 1e9) },
    [claimed!]: { '@set': record(true, 1e9) },
    [begun!]: { '@set': record(false, 0) },
  }
  GameTool.optData({ 10809: { taskDailyMap } })
  open.mockReturnValue(false)
  GameTool.optData({ 10809: { taskDailyMap } })
  expect(heard).toEqual(['TASKFINISHTIP', [done]])
})

test('each settled payment is announced with what all of them share', () => {
  GameTool.shareResult({ finishOrderResultList: [{ orderId: 'a' }, { orderId: 'b' }], gold: 1 })
  expect(heard).toEqual(['RECHARGECB', { orderId: 'a' }, { gold: 1 }, 'RECHARGECB', { orderId: 'b' }, { gold: 1 }])
})

test('another client version than at first calls for an update; what is no version is none', () => {
  Global.isNative = true
  Global.platform = { channel: 'ios' } as typeof Global.platform
  // The first valid entry, ending in 1.1, becomes the one to compare with. The empty text and
  // '../1.2' are passed over, and 1.2 is announced at both of its checks, not just once.
  for (const ios of ['', '1.0|1.1', '1.0|1.1', '1.0|../1.2', '1.0|1.2', '1.0|1.2']) GameTool.checkVersion({ ios })
  expect(heard).toEqual(['FORCEUPDATE', false, 'FORCEUPDATE', false])
})
