/*
 * Starts the game with a config bundle that is cut short and follows it until a whole one is
 * served. The alert returns when a retry fails, logging in works meanwhile, and the main screen
 * comes only after a good load.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { log, platform, stage } from '#engine'
import { Global } from '#src/Global.ts'
import { packDb } from '../scripts/packDb.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
beforeAll(() => server.start())
afterAll(() => server.stop())

test('a damaged config bundle is named, and play begins as soon as a sound one comes', async () => {
  const named = vi.spyOn(log, 'error').mockReturnValue()
  let loads = 0
  let bundle = packDb().slice(0, 1000)
  // The callback reads `bundle` at each load, so the assignment further down reaches the game that
  // is already running.
  game.launch(server, '?playerId=early', () => {
    loads++
    return bundle
  })
  await game.until(() => expect(client.sees('游戏数据损坏')).toBe(true))
  // once more at once, then every three seconds
  expect(loads).toBe(2)

  const restart = vi.spyOn(platform, 'restart')
  stage.touches.press(1, 30, 30)
  stage.touches.lift(1, 30, 30)
  // A tap beside the alert closes it without a restart; only its button asks for one.
  expect([client.sees('游戏数据损坏'), restart.mock.calls.length], 'closed by a tap beside it').toEqual([false, 0])
  await game.pass(3.1)
  expect([client.sees('游戏数据损坏'), loads]).toEqual([true, 3])
  client.tap('Canvas/pop/alert/ok')
  expect(restart).toHaveBeenCalledOnce()

  Global.platform?.login()
  // The first login yields a server, and the second one enters it.
  await game.until(() => expect(Global.platform?.curserver).toBeTruthy())
  Global.platform?.login()
  await game.until(() => expect(Global.isLogin).toBe(true))
  expect(stage.find('Canvas/MainUI')).toBeUndefined()

  // From here on the next retry gets the whole bundle, and three seconds are enough for it to
  // come.
  bundle = packDb()
  await game.pass(3)
  expect(client.sees('游戏数据损坏')).toBe(false)
  expect(stage.find('Canvas/MainUI')?.activeInTree).toBe(true)
  expect(named.mock.calls[0]?.[0]).toBe('the game can not begin')
})
