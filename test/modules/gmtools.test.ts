/*
 * Checks the tools for testers: who can open the request window, how commands are searched and
 * sent, how free requests and their parameters are read, and what the hero power window logs.
 * Access depends on the stubbed GM_LOGIN and on two global switches, all of which must be set
 * before the login. The remaining tests open the windows directly through game.open, and then
 * judge by the requests that reach the server.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { GmCommand } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { parseParameters } from '#modules/gmtools/parameters.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { REQUESTTEST, HEROATTTEST } = UIEnums
const at = (path: string) => `${REQUESTTEST}:${path}`

async function login(isGameMaster: boolean): Promise<void> {
  vi.stubEnv('GM_LOGIN', isGameMaster ? '1' : '')
  await game.login({}, { main: true })
}

// Both switches are module state shared by the tests here, so they are put back after each one,
// also when it failed.
afterEach(() => {
  Global.isLocal = false
  settings.developer = true
})

// The press has to last longer than a limit between 0.4 and 0.6 s, and even 2 s do nothing for an
// ordinary player.
test.each([
  [true, 0.4, false],
  [true, 0.6, true],
  [false, 2, false],
])('game master %s, a press of %f s: the window opens %s', async (isGameMaster, seconds, opens) => {
  await login(isGameMaster)
  client.hold('Canvas/MainUI/topui/gmBtn', seconds)
  await game.pass(1)
  expect(UIMgr.isShow(REQUESTTEST)).toBe(opens)
})

test.each([true, false])('keys and test fights are offered in a developer’s build only: %s', async developer => {
  Global.isLocal = true
  settings.developer = developer
  await login(false)
  expect(client.sees('战斗测试')).toBe(developer)
  stage.canvas.emit('keydown', { key: 't' })
  await game.pass(0.5)
  expect(UIMgr.isShow(REQUESTTEST)).toBe(developer)
})

test('a command is found by any of the typed characters, and sent with its parameters', async () => {
  await login(true)
  await game.open(REQUESTTEST)
  await game.tap(at('menu/btn2'))
  // One character alone is enough for a match: 邮 finds the mail command, 主 the two others. A
  // search for the whole text would find none.
  client.type(at('gmGroup/xiala'), '邮主')
  await game.pass(0.1)
  const commands = client.node(at('gmGroup/filterGroup/scrollView/view/content'))
  expect(client.texts(commands)).toEqual(['设置主角等级', '设置已通关的主线关卡', '发送邮件'])
  await game.tap(commands.children[0]!)
  client.type(at('gmGroup/paramEditbox1'), '20')
  await game.tap(at('gmGroup/btnConfirm1'))
  // Parameters travel as texts, so 20 arrives as '20', and the unused ones are sent as empty
  // strings.
  expect(game.server.asked(10004)).toEqual([{ gmId: GmCommand.LEVEL, param1: '20', param2: '', param3: '' }])
  expect([UserModel.instance.userLv, client.sees('请求成功~')]).toEqual([20, true])
})

test('any request can be sent, once its id is a number and all rows have a colon', async () => {
  await game.login()
  await game.open(REQUESTTEST)
  await game.tap(at('rqstGroup/btnAdd'))
  const row = client.node(at('rqstGroup/scrollView/view/paramGroup')).children[1]!.need('editbox')
  // Opening the game has sent requests already, so only those from here on are compared.
  const before = game.server.requests.length
  // The tries fail in turn for a missing id, an id that is no number and a row without a colon.
  // Only the last one may reach the server, where it renames the player.
  for (const [id, text] of [
    ['', ''],
    ['abc', ''],
    ['11402', 'name'],
    ['11402', 'name: 沧海客'],
  ] as const) {
    client.type(at('rqstGroup/editboxId'), id)
    client.type(row, text)
    await game.tap(at('rqstGroup/btnConfirm'))
  }
  expect(game.server.requests.slice(before).map(({ id }) => id)).toEqual([11402])
  expect(game.player.info.baseInfo.name).toBe('沧海客')
})

test('values are read as JSON where they are, and else as texts', () => {
  // Keys are trimmed and lose their quotes, and only the first colon separates, so 'b' keeps
  // 'hello: world'. Empty rows are skipped. '"a"b"' is no valid JSON and stays a text with its
  // quotes. '__proto__' must become an ordinary key, which shows in the JSON text only if it is
  // the object's own.
  const rows = ['"name":"haha"', ' age : 18', '', 'a:[1,2]', 'b:hello: world', 'c:', 'd:"a"b"', '__proto__:{"x":1}']
  expect(JSON.stringify(parseParameters(rows))).toBe(
    '{"name":"haha","age":18,"a":[1,2],"b":"hello: world","c":"","d":"a\\"b","__proto__":{"x":1}}',
  )
  // The empty row is skipped but still counted, so 'b' is reported as row 3.
  expect(() => parseParameters(['a:1', '', 'b'])).toThrow('参数 3 格式错误，缺少冒号分隔符')
})

test('only the power of a hero whom the player has is logged', async () => {
  await game.login()
  await game.open(HEROATTTEST)
  const log = vi.spyOn(flog, 'log')
  for (const hero of ['x', '9', '1004']) {
    client.type(`${HEROATTTEST}:editBox`, hero)
    client.tap(`${HEROATTTEST}:btn`)
  }
  // Neither 'x' nor the hero 9, whom the player lacks, may leave an entry, so three taps give one
  // line.
  expect(log.mock.calls).toEqual([[`战力：${AttMgr.myHeroFight(1004)}`]])
})
