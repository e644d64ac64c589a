/*
 * Plays the real client against a live server, from the launch through the login into the main
 * screen and back again. The tests share one launch and one account and must run in order: the
 * first starts at the splash and ends in the game, and the next two begin by leaving the game in
 * which the test before them ended.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { platform, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
/**
 * The spy only counts; requests still go out to the server.
 */
const requests = vi.spyOn(platform.http, 'request')

beforeAll(async () => {
  await server.start()
  game.launch(server, '?playerId=newcomer')
})
afterAll(() => server.stop())

test('the splash gives way to the login screen, and that to the main screen with the player in it', async () => {
  expect(client.node('Canvas/first').activeInTree).toBe(true)
  await game.pass(6)
  expect(client.node('Canvas/first').activeInTree).toBe(false)
  expect(client.sees('开始游戏')).toBe(true)

  await game.enter()
  expect(client.sees('开始游戏')).toBe(false)
  expect(client.read('Canvas/MainUI/topui/head/TouXian/userName')).toBe(UserModel.instance.userName)
  expect(platform.storage.get('xieyikey4')).toBe('newcomer')
})

test('the main screen shows with the portrait, and never over a login screen to which the player has gone back', async () => {
  // The callbacks are collected instead of run, so the test itself decides when the portrait is
  // painted.
  const painted: (() => void)[] = []
  const whenPainted = vi.spyOn(figureDrawings, 'whenPainted').mockImplementation((_, done) => void painted.push(done))
  const show = () => painted.splice(0).forEach(done => void done())
  const isCovered = () => client.node('Canvas/bg').activeInTree
  GameTool.changeServer()
  await game.pass(5)

  await game.enter()
  expect(isCovered()).toBe(true)
  // The player leaves before the portrait is ready, so the callback that then runs belongs to a
  // login that he has given up. It must not uncover a main screen.
  GameTool.changeServer()
  show()
  await game.pass(5)
  expect(client.sees('开始游戏')).toBe(true)

  await game.enter()
  expect(isCovered()).toBe(true)
  show()
  expect(isCovered()).toBe(false)
  whenPainted.mockRestore()
})

test('ten returns to the login leave nothing of the old logins', async () => {
  const heard: Map<string, unknown[]> = Reflect.get(MsgMgr, '_list')
  const left = () => ({
    timers: vi.getTimerCount(),
    listeners: [...heard].flatMap(([name, list]) => (list.length ? `${name} ${list.length}` : [])),
    windows: Object.keys(UIMgr.allModuleInstance),
    scene: stage.canvas.children.map(node => node.name),
  })
  /** Goes back while a window is open, a timer runs and a request is under way. */
  const goBack = async () => {
    TipMgr.alert('去还是留？')
    await game.until(() => expect(client.sees('去还是留？')).toBe(true))
    TimeMgr.setInterval(() => {}, 1000)
    server.fault = 'silent'
    Http.send(13712)
    GameTool.changeServer()
    server.fault = undefined
    // Counted after the return: in the 40 seconds that follow, neither the silent request nor the
    // timer may send anything more.
    const { length } = requests.mock.calls
    await game.pass(40)
    expect(requests.mock.calls.length).toBe(length)
  }
  await goBack()
  // The first return sets the measure, so what is made once and kept does not count. Only what
  // grows over the next ten does.
  const first = left()
  for (let i = 0; i < 10; i++) {
    await game.enter()
    await goBack()
  }
  expect(left()).toEqual(first)
})
