/*
 * Drives the login screen against a live server: forced updates, the age notice, the agreement,
 * the choice of a server and what happens when one is full, closed or silent. The client is
 * launched once for the whole run, and the tests depend on their order. Each finds the account and
 * the server that the one before it left, so the newcomer's server is the one offered in the next
 * test, and the last server entered is the one expected after the kick.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { Button, Label, platform, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { servers } from '#server/features/servers.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from './client.ts'
import { game } from './launch.ts'
import { LiveServer } from './server/live.ts'

const server = new LiveServer()
const UI = 'Canvas/loading/ui'
const START = `${UI}/btn_denglu_kaishiyouxi`
const SERVERS = UIEnums.SERVERS

beforeAll(async () => {
  await server.start()
  game.launch(server, '?playerId=newcomer')
  await game.pass(6)
})
afterAll(() => server.stop())

/**
 * Counts the login requests that reached the server. The message travels encoded in the address,
 * so it has to be decoded before its id can be found.
 */
const logins = () => server.seen.filter(({ url }) => decodeURIComponent(url).includes('"id":10001')).length
const inGame = () => expect(stage.find('Canvas/MainUI')).toBeTruthy()

/** Opens the server list and taps the server of this name. */
async function choose(name: string): Promise<void> {
  client.tap(`${UI}/server`)
  await game.until(() => expect(UIMgr.isShow(SERVERS) && client.sees('推荐服务器')).toBe(true))
  await game.pass(0.5)
  // The server is looked for under the last tab, so it must be listed there. A name that is
  // missing makes the tap below fail.
  const tab = client.node(`${SERVERS}:tabs/view/content`).children.at(-1)!
  client.tap(tab)
  client.step(0.1)
  const rows = client.node(`${SERVERS}:scrollview/view/content`).children
  client.tap(rows.find(row => row.need('lb', Label).text === name)!)
  expect(UIMgr.isShow(SERVERS)).toBe(false)
  expect(client.read(`${UI}/server/server`)).toBe(name)
}

test('a build that is too old leads to the store and nowhere else', () => {
  const channel = Global.platform!
  const store = vi.spyOn(channel, 'forceUpdate')
  MsgMgr.emit('EXEFORCEUPDATE')
  // Hides an ordinary login alert, but must not take away this one: two taps on its button lead to
  // the store twice, and it is still there.
  MsgMgr.emit('LOGINALERTHIDE')
  client.tap('Canvas/pop/alert/ok')
  client.tap('Canvas/pop/alert/ok')
  expect([store.mock.calls.length, client.sees(StartPop.lang6)]).toEqual([2, true])
  // Undone by hand, or the tests below could not get past the update.
  channel.needUpdate = false
  client.node('Canvas/pop/alert').active = false
})

test('signs drawn on the age notice are known, the right way up', () => {
  const switched = vi.spyOn(Global.platform!, 'toTestSvr')
  // Draws a line through the points with one finger. The press lands 2 beside the first point, and
  // 310 ms pass before each move, so that the points are taken as separate steps.
  const draw = (...points: (readonly [x: number, y: number])[]) => {
    const [x, y] = points[0]!
    stage.touches.press(1, x - 2, y)
    for (const point of points) {
      vi.advanceTimersByTime(310)
      stage.touches.move(1, ...point)
    }
    stage.touches.lift(1, ...points.at(-1)!)
  }
  client.tap(`${UI}/icon_denglu_shilingtishi`)
  // The strokes are deliberately not quite straight: y strays by 2 here, and x by up to 3 in the
  // second one. Together they have to switch the server once and close the notice.
  draw([500, 400], [600, 402], [701, 400])
  draw([600, 400], [602, 300], [599, 200])
  expect([switched.mock.calls.length, client.sees('建议未成年人')]).toEqual([1, false])
})

test('a newcomer reads the notices, agrees and is in the game', async () => {
  server.fault = 500
  client.tap(START)
  // another question may fail first, while the button still waits for its own answer
  await game.until(() => expect(client.sees('网络连接失败') && client.get(START, Button).interactable).toBe(true))
  server.fault = undefined
  client.tap(START)
  await game.until(() => expect(client.sees('初入沧海') && client.sees('蓬莱')).toBe(true))
  client.tap(`${UIEnums.NOTICE}:pulic_btn_close`)

  // Counted before the press without consent, so a login sent by that press would spoil the sums
  // below.
  const before = logins()
  client.tap(START)
  expect(client.sees(StartPop.tip3)).toBe(true)
  client.tap(`${UI}/xieyi/dk_common_gouxuan`)
  // on a slow line, a second press finds the first one under way until that is lost
  server.fault = 'silent'
  client.tap(START)
  await game.pass(3)
  client.tap(START)
  // Two presses, but only one login has gone out.
  expect([logins(), client.read(START)]).toEqual([before + 1, '正在登录……'])
  server.fault = undefined
  // With the 3 seconds before, 16 have passed, enough for the silent login to be given up and the
  // button to work again.
  await game.pass(13)
  client.tap(START)
  // Pressed twice at once, which must again send a single login, the second since the count was
  // taken.
  client.tap(START)
  await game.until(inGame)
  expect(logins()).toBe(before + 2)
})

test('a server that takes nobody says why, and another one can be chosen', async () => {
  GameTool.changeServer()
  await game.pass(4)
  expect(client.read(`${UI}/server/server`)).toBe('蓬莱')
  await choose('方丈')
  client.tap(START)
  await game.until(() => expect(client.sees('服务器正在维护')).toBe(true))

  // The status is replaced on the server's side, so the client learns of it in the usual way.
  const state = vi.spyOn(servers[1]!, 'status', 'get')
  for (const [status, reason] of [
    [6, '服务器人数已满'],
    [4, '10:00:00开服'],
  ] as const) {
    state.mockReturnValue(status)
    await choose('昆仑')
    await game.pass(2)
    client.tap(START)
    await game.until(() => expect(client.sees(reason)).toBe(true))
  }
  client.tap('Canvas/pop/alert/ok')
  // The real status has to be back before the player can get in.
  state.mockRestore()

  await choose('昆仑')
  await game.pass(2)
  client.tap(START)
  await game.until(inGame)
})

/** The chosen server answers nothing from now on, until the returned function is called. */
function silenceServer(): () => void {
  const { http } = platform
  // The address is fixed at the time of the call, so a server chosen later is reached as usual.
  const { url } = Global.platform!.curserver!
  platform.http = {
    request(request, done) {
      if (!request.url.startsWith(url)) return http.request(request, done)
      // Plays a lost connection: status 0 once the request's own timeout is over. An aborted
      // request never reports, because its timer is cleared.
      const timer = setTimeout(() => done(0, ''), request.timeout)
      return { abort: () => clearTimeout(timer) }
    },
  }
  return () => {
    platform.http = http
  }
}

// After 4 seconds the first try is still waiting; after 30 the client has given up and asks
// whether to connect again.
test.each([
  ['before the first try is lost', '蓬莱', 4],
  ['after the question whether to connect again', '昆仑', 30],
])('who gives a silent server up %s gets into another one', async (_, other, seconds) => {
  GameTool.changeServer()
  await game.pass(4)
  const endSilence = silenceServer()
  client.tap(START)
  await game.pass(seconds)
  // Only the longer wait comes to this question. The button must be free again by then.
  if (client.sees(StartPop.nettip1)) {
    expect(client.get(START, Button).interactable).toBe(true)
    client.tap('Canvas/pop/alert/ok')
    stage.touches.press(1, 10, 10)
    stage.touches.lift(1, 10, 10)
  }
  await choose(other)
  client.tap(START)
  // The list of servers must not open while the login is under way, which the last expectation
  // checks.
  client.tap(`${UI}/server`)
  await game.until(inGame)
  endSilence()
  // The connection has to belong to the server chosen last, not to the silent one.
  expect([Http.url, UIMgr.isShow(SERVERS)]).toEqual([Global.platform?.curserver?.url, false])
})

test('back from a kick the server is still chosen; another account chooses anew', async () => {
  GameTool.changeServer()
  await game.pass(4)
  expect(client.read(`${UI}/server/server`)).toBe('昆仑')
  // With true the account is left as well, so the server row is not there until somebody has
  // logged in.
  GameTool.changeServer(true)
  await game.pass(4)
  expect(client.node(`${UI}/server`).active).toBe(false)
})

test('the sound switch holds for the next start', () => {
  // One tap writes both keys, for music and for sounds. They are kept as text.
  client.tap(`${UI}/btns/btn_denglu_shengyin`)
  expect([platform.storage.get('VY_bgm'), platform.storage.get('VY_sound')]).toEqual(['0', '0'])
})
