import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { FunEnums } from '#enums/FunEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
const user = UserModel.instance
const asked = (id: number) => server.seen.filter(({ url }) => decodeURIComponent(url).includes(`"id":${id}`)).length

beforeAll(async () => {
  await server.start()
  game.launch(server, '?playerId=newcomer')
  await game.pass(6)
  await game.enter()
})
afterAll(() => server.stop())

test('a new game day brings new tasks and activities, but not into the middle of a fight', async () => {
  await game.until(() => expect(user.dailyDB).toBeTruthy())
  const before = [asked(10809), asked(13201)]
  SceneModel.running = true
  vi.setSystemTime(SceneModel.getEveryDayRefreshTime())
  await game.pass(2)
  expect([asked(10809), asked(13201)]).toEqual(before)
  SceneModel.running = false
  await game.pass(2)
  expect(asked(10809)).toBe(before[0]! + 1)
  await game.pass(3)
  expect(asked(10809)).toBe(before[0]! + 1)
})

test('a feature that opens in the game lights its badge, and one that was open does not', () => {
  const { openred } = RedMgr
  expect([...openred]).toEqual([])
  user.info.mainLineInfoResult.maxCheckpointId = 101
  MsgMgr.emit('CHECKFUNOPEN', 2)
  expect(openred.has(UIEnums.SUMMON)).toBe(true)
  openred.clear()
  MsgMgr.emit('CHECKFUNOPEN', 2)
  expect([...openred]).toEqual([])
})

test('first payments are offered until all of their rewards are taken', async () => {
  expect(SceneModel.funOpen(FunEnums.FUN34)).toBe(true)
  await game.until(() => expect(asked(12603)).toBeGreaterThan(0))
  expect(Global.firstrechargeend).toBe(false)
})

test('an order counts once, by whichever way its news come', () => {
  const shown = vi.spyOn(TipMgr, 'modifyRewardDataTip').mockReturnValue()
  for (const orderId of ['1-1', '1-1', '1-2']) {
    MsgMgr.emit('RECHARGECB', { orderId, rewardMap: { 4: 60 }, itemNumMap: { 4: 700 }, payTotalNum: 6 })
  }
  expect(shown).toHaveBeenCalledTimes(2)
  expect([user.gold, client.read('Canvas/MainUI/topright/gold')]).toEqual([700, '700'])
})

test('rewards float up one after the other, until another window opens', async () => {
  const layer = client.node('Canvas/MainUI/top')
  const texts = () => layer.children.map(client.read)
  TipMgr.rewardFloatingText(
    [
      [3, 5],
      [4, 6],
      [2, 7],
    ],
    client.node('Canvas/MainUI/topui/head'),
  )
  await game.until(() => expect(texts()).toEqual(['X5']))
  client.step(0.2)
  expect(texts()).toEqual(['X5', 'X6'])
  MsgMgr.emit('SHOW', UIEnums.NOTICE)
  client.step(1)
  expect(texts()).toEqual([])
})

test('notices of the server roll over the main screen as long as that is there', async () => {
  const now = user.servertime
  user.updateLoopNoticeMap(1, { id: 9, content: '今晚维护', startTime: now, endTime: now + 60_000, intervalTime: 0 })
  await game.until(() => expect(client.sees('今晚维护')).toBe(true))
  GameTool.changeServer()
  client.step()
  expect([client.sees('今晚维护'), SceneModel.loopRollNotice]).toEqual([false, undefined])
})
