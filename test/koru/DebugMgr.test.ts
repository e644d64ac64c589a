/*
 * Checks the two jobs of `DebugMgr`: passing uncaught errors on to the platform, and showing the
 * scene in an inspector. The first test calls the global error handler that `init` has set up. The
 * second works the inspector as a player would, by taps and typing, and compares its rows and
 * fields with the real nodes. `hide` runs after each test, so that no inspector is left on the
 * shared stage.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { Node, stage } from '#engine'
import { DebugMgr } from '#koru/manager/DebugMgr.tsx'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'
import { client } from '../client.ts'

afterEach(() => DebugMgr.hide())

test('what nothing has caught goes to the channel, without the session in it', () => {
  vi.spyOn(console, 'log').mockReturnValue()
  Global.isNative = true
  DebugMgr.init()
  // No platform can take this error yet. It must neither throw nor turn up later, as the single
  // call expected below shows.
  globalThis.onerror?.('before there is a channel')
  const report = vi.fn()
  Global.platform = Object.assign(new PlatformBase(), { errorReport: report })
  globalThis.onerror?.('no answer to {"gameSessionKey":"secret"}', 'game.js', 7)
  expect(report.mock.calls).toEqual([['no answer to {"gameSessionKey":"***"}\ngame.js:7\n']])
})

test('the inspector unfolds the scene, and changes the node that it shows', () => {
  const bag = stage.canvas.add(new Node('bag'))
  const coin = bag.add(new Node('coin'))
  coin.resize(40, 40)
  const rows = () => client.texts(client.node('Canvas/test/view/content/rows'))
  // Finds a row by the place of its text, which works as long as each row holds exactly one text.
  const row = (text: string) => client.node('Canvas/test/view/content/rows').children[rows().indexOf(text)]!

  DebugMgr.show()
  expect(rows()).toEqual(['▶bag'])
  client.tap(row('▶bag'))
  expect(rows()).toEqual(['▼bag', '  coin'])
  client.tap(row('  coin'))

  const info = DebugMgr._info!
  const [x] = info.children.filter(field => field.find('edit'))
  const [active] = info.children.filter(field => field.find('mark'))
  const warned = vi.spyOn(console, 'warn').mockReturnValue()
  client.type(x!.need('edit'), 'abc')
  // Text that is no number leaves the node at 0 and warns.
  expect([coin.x, warned.mock.calls]).toEqual([0, [['请输入正确数字']]])
  client.type(x!.need('edit'), '12')
  expect([coin.x, DebugMgr._kuan?.x]).toEqual([12, 12])
  client.tap(active!)
  expect([coin.active, active!.need('mark').active]).toEqual([false, false])

  DebugMgr.hide()
  expect(stage.canvas.children).toEqual([bag])
})
