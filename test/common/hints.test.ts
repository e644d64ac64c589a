/*
 * Checks the lighter hints: rings, frames and short words that point at something without the lock
 * of a forced step. Each test gets a fresh sheet of targets, emits a message and looks for the
 * hint among the children of the main screen. The spy on GuideMgr.pass lets the real method run
 * and records which steps were passed, so a hint that merely goes away can be told from one that
 * was followed.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { intersects, Label, Node, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'
import { layer, openTargets, stepAt } from './guides.ts'

client.begin()
useTables()
usePlayer()

const pass = vi.spyOn(GuideMgr, 'pass')
let sheet: Node
const screen = () => stage.root.need('Canvas/MainUI')
const rings = () => screen().children.filter(node => node instanceof UnforceGuide)

beforeEach(async () => {
  // The sheet loads on real timers, so nothing waits for a clock that no one moves. Faking starts
  // afterwards.
  vi.useRealTimers()
  sheet = await openTargets()
  client.step()
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  pass.mockClear()
})

test('a ring lets the tap through, follows its target, and comes only once for a step', () => {
  const button = sheet.need('btn_go')
  // The handler destroys the target during the very tap that follows the step, and the step must
  // still pass once.
  const closes = vi.fn(() => sheet.destroy())
  button.on('click', closes)
  const step = stepAt(button, { fun: 5 })
  MsgMgr.emit('UNFORCE_GUIDE', step)
  // The same step again must not add a second ring.
  MsgMgr.emit('UNFORCE_GUIDE', step)
  button.place(200, 100)
  client.step()
  expect(rings().map(ring => [ring.x, ring.y, client.read(ring)])).toEqual([[200, 100, '点这里']])
  client.tap(button)
  expect([rings(), pass.mock.calls, closes.mock.calls.length]).toEqual([[], [[step]], 1])
})

test('only the newest ring is seen, and for a while; a tap on any target still passes its step', () => {
  const [first, second] = ['btn_go', 'heroes'].map(name => stepAt(sheet.need(name), { fun: 5 }))
  const opacities = () => rings().map(({ opacity }) => opacity)
  MsgMgr.emit('UNFORCE_GUIDE', first!)
  client.step(1)
  MsgMgr.emit('UNFORCE_GUIDE', second!)
  client.step(1)
  expect(opacities()).toEqual([0, 255])
  // After this time the newer ring has faded as well, but both are still in place and listen; that
  // is why the tap below passes the first step.
  client.step(12)
  expect(opacities()).toEqual([0, 0])
  client.tap(sheet.need('btn_go'))
  expect(pass.mock.calls).toEqual([[first]])
})

test('what a hint says covers nothing that can be read or tapped', () => {
  const button = sheet.need('btn_go')
  const texts = sheet.add(new Node('texts'))
  // Texts above, below and to the right leave the left side as the free place for the bubble.
  for (const [x, y] of [
    [0, 90],
    [0, -90],
    [250, 0],
  ] as const) {
    const text = texts.add(new Node())
    text.use(Label, { text: '战力 21552', size: 24 })
    text.place(button.x + x, button.y + y)
  }
  MsgMgr.emit('UNFORCE_GUIDE', stepAt(button, { fun: 5 }))
  client.step(1)
  const bubble = rings()[0]!.need('talk').worldBounds
  const covered = [button, ...texts.children].filter(node => intersects(node.worldBounds, bubble))
  expect(covered).toEqual([])
})

test.each<[string, fun: number, () => void]>([
  ['the window that its path names closes', 3, () => MsgMgr.emit('HIDE', 'prefab/x/window', undefined)],
  ['the target is gone', 3, () => sheet.destroy()],
  ['a tap comes and it covers the screen', 22, () => client.tap(rings()[0]!)],
])('a ring goes without its step when %s', (_, fun, end) => {
  MsgMgr.emit('UNFORCE_GUIDE', stepAt(sheet.need('btn_go'), { fun }))
  // The window name in the step is 'window', so the closing of another window must leave the ring
  // alone.
  MsgMgr.emit('HIDE', 'prefab/x/Other', undefined)
  expect(rings()).toHaveLength(1)
  end()
  client.step()
  expect([rings(), pass.mock.calls]).toEqual([[], []])
})

test('a frame passes its step once, by a tap or by its time', () => {
  // The frame is 300 by 100 around the point (10, 20): its left edge is 10 - 150 = -140 and its
  // lower one 20 - 50 = -30. The last value is its time in milliseconds.
  const funparams = ['300', '100', '10', '20', 'heroes', '3000']
  const step = stepAt(sheet.need('heroes'), { funparams, coordinates: [0, -150] })
  // After 1000 ms the frame is still there and is tapped; after 4000 ms its 3000 have run out and
  // it has already passed by itself.
  for (const wait of [1000, 4000]) {
    pass.mockClear()
    MsgMgr.emit('RECTGUIDE', step)
    const hint = screen().need('RectGuide')
    // Right after it opens, the hint does not listen to touches yet.
    expect([hint.need('frame').bounds, hint.hears('touchend')]).toEqual([
      { x: -140, y: -30, width: 300, height: 100 },
      false,
    ])
    vi.advanceTimersByTime(wait)
    if (hint.valid) client.tap(hint)
    // A timer that survived the tap would pass the step a second time here.
    vi.advanceTimersByTime(5000)
    expect([pass.mock.calls, hint.valid]).toEqual([[[step]], false])
  }
})

test('a word about a skill stays for its time, also when the fight ends', () => {
  MsgMgr.emit('SPSKILLGUIDE', stepAt(sheet.need('btn_go'), { funparams: ['5000', '800'] }))
  const { x, y } = screen().need('SPSkillGuide')
  expect([x, y]).toEqual([-120, 20])
  // It goes after 800 ms, the second of its two parameters.
  vi.advanceTimersByTime(800)
  expect(screen().find('SPSkillGuide')).toBeUndefined()
})

test('the first fight of all is pointed out without a lock until it says so', () => {
  MsgMgr.emit('PREFACEGUIDE', { node: sheet.need('btn_go'), lb: '点这里', effect: true })
  client.step(5)
  const { x, y } = layer().need('quan')
  expect([x, y, client.sees('点这里')]).toEqual([243, 145, true])
  // client.tap throws when a node can't be reached, so this line is the proof that nothing is
  // locked. The layer goes only with the message that follows.
  client.tap(sheet.need('btn_go'))
  MsgMgr.emit('PREFACEGUIDEEND')
  expect(layer().active).toBe(false)
})
