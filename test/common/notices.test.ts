/*
 * Checks the texts that pass over the screen: stacked toasts, chat lines that run by one at a
 * time, and the login notices that roll in a bar. Timers, wall clock and frames are moved together
 * by wait(), so a test can say what is visible after so many seconds. Toasts and chat lines live
 * in state shared by the whole file, so a test has to let them finish or clear them before the
 * next one counts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { LoopRollNotice } from '#common/LoopRollNotice.ts'
import { PaoMa } from '#common/PaoMa.ts'
import { SimpleTip } from '#common/SimpleTip.ts'
import { stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { LoopNotice } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  usePlayer()
})
afterEach(() => vi.useRealTimers())

/** Lets frame time and the wall clock pass together. */
function wait(seconds: number): void {
  // Small slices keep timers and frames within a tenth of a second of each other. One big step
  // would fire all timers before the first frame was drawn.
  for (let i = 0; i < Math.round(seconds * 10); i++) {
    vi.advanceTimersByTime(100)
    client.step(0.1)
  }
}

const toasts = () => SimpleTip.all.map(tip => [client.read(tip), Math.round(tip.y)])

test('toasts stand one on the other, each for its time, and a return to the login screen lets them finish', () => {
  // An empty text makes no toast, so the list below starts with the next one.
  TipMgr.showTip('')
  TipMgr.showTip('一')
  wait(0.5)
  TipMgr.showTip('二')
  TipMgr.langTip(2399, '<b>三</b>')
  // The newest stands at 200 and each older one 41 higher: 241, then 282. Tags in a toast are
  // shown as text.
  expect(toasts()).toEqual([
    ['一', 282],
    ['二', 241],
    [expect.stringContaining('<b>三</b>'), 200],
  ])
  // The first toast is now 1.7 seconds old and gone; the other two are 1.2 and remain.
  wait(1.2)
  expect(toasts()).toHaveLength(2)
  GameTool.changeServer()
  wait(0.6)
  expect([toasts(), stage.canvas.children.filter(node => node instanceof SimpleTip)]).toEqual([[], []])
})

test('a long toast takes several lines, and the older ones make room', () => {
  TipMgr.showTip('短')
  TipMgr.showTip('很长的提示会分成几行。'.repeat(8))
  wait(0.3)
  const [older, latest] = SimpleTip.all.map(tip => tip.bounds)
  expect(latest!.height).toBeGreaterThan(60)
  expect(older!.y).toBeGreaterThanOrEqual(latest!.y + latest!.height)
  // Lets both toasts run out, so that the next test starts with an empty list.
  wait(1.7)
})

test('a toast that was taken away early has its whole time at its next use', () => {
  TipMgr.showTip('一')
  SimpleTip.all[0]?.recovery()
  wait(1)
  TipMgr.showTip('二')
  // Two seconds after the first toast its old timer would have run out, but the new one has had
  // only one and must still stand. It goes at 1.7, like a fresh one.
  wait(1)
  expect(toasts()).toEqual([['二', 200]])
  wait(0.7)
  expect(toasts()).toEqual([])
})

test('chat lines run by one after the other, and those that a fight reaches are lost', () => {
  const texts = ['一', '二', '三', '四']
  for (const content of texts) TipMgr.paoma({ content })
  const shown = () => (PaoMa.ins?.parent ? client.read(PaoMa.ins) : '')
  expect(shown()).toBe('一')
  wait(6.2)
  expect(shown()).toBe('二')
  // The second line ends during the fight, and the two still waiting are dropped instead of being
  // shown later.
  SceneModel.running = true
  wait(6.2)
  SceneModel.running = false
  expect([shown(), PaoMa.running]).toEqual(['', false])
  TipMgr.paoma({ content: '五' })
  expect(shown()).toBe('五')
})

/** The bar with the notices of the login, as the main screen makes it. */
async function bar(notices: Partial<LoopNotice>[]) {
  const now = UserModel.instance.servertime
  // Times are given in seconds from now and turned into milliseconds of server time. By default a
  // notice holds for the next 1000 seconds, has no pause, and shows its own id as its text.
  const whole = notices.map((notice, i) => {
    const { startTime = 0, endTime = 1000, ...rest } = notice
    const times = { startTime: now + startTime * 1000, endTime: now + endTime * 1000 }
    return { id: i + 1, content: `${i + 1}`, intervalTime: 0, ...rest, ...times }
  })
  UserModel.instance.info.loopNoticeMap = Object.fromEntries(whole.map(notice => [notice.id, notice]))
  const node = await new Promise<ReturnType<typeof ResMgr.instantiatePrefab>>(done =>
    ResMgr.loadPrefab('prefab/public/LoopRollNotice', prefab => done(ResMgr.instantiatePrefab(prefab))),
  )
  stage.canvas.add(node)
  node.need('', LoopRollNotice).init()
  const shown = () => (node.need('rollNotice').active ? client.read(node.need('rollNotice/mask/rt_1')) : '')
  /** What rolls by in so many seconds, looked at every second. */
  const watch = (seconds: number) => {
    const seen: string[] = []
    for (let i = 0; i < seconds; i++) {
      wait(1)
      // Only changes are noted, so the list gives the order of texts and gaps, not how long they
      // lasted.
      if (seen.at(-1) !== shown()) seen.push(shown())
    }
    return seen
  }
  return { node, watch }
}

test.each([
  ['a story', (isOn: boolean) => (PlotMgr.ploting = isOn)],
  ['the tutorial', (isOn: boolean) => (GuideMgr.guideid = isOn ? 1 : 0)],
])('%s hides the lines that run, and they go on behind it', async (_, set) => {
  // The test before leaves a line running, which would come ahead of these two.
  PaoMa.clearAll()
  const { node } = await bar([{}])
  TipMgr.paoma({ content: '一' })
  TipMgr.paoma({ content: '二' })
  const seen = () => ['一', '二', '1'].filter(text => client.sees(text))
  wait(3)
  expect(seen()).toEqual(['一', '1'])
  set(true)
  // Far longer than a line needs to run by, yet the first one is still there when the cover is
  // lifted, and the second follows within about four seconds.
  wait(20)
  expect(seen()).toEqual([])
  set(false)
  wait(0.1)
  expect(seen()).toEqual(['一', '1'])
  wait(4)
  expect(seen()).toEqual(['二', '1'])
  node.destroy()
})

test('notices roll by in turn while they hold, each after its own pause', async () => {
  // The third notice ended a second ago and must not appear. In the first 44 seconds only the
  // first one rolls, at 0 and, after 5.5 + 30, again at about 35.5.
  const { node, watch } = await bar([{ intervalTime: 30 }, { startTime: 45 }, { endTime: -1 }])
  // a roll takes about five and a half seconds
  expect(watch(44)).toEqual(['1', '', '1', ''])
  // The second joins at 45 and, having no pause, repeats until the first is due again at about 41
  // + 30 = 71; then it takes over once more.
  expect(watch(40)).toEqual(['', '2', '1', '2'])
  const [first, second] = [1, 2].map(id => UserModel.instance.loopNoticeMap[id]!)
  UserModel.instance.updateLoopNoticeMap(3, first)
  UserModel.instance.updateLoopNoticeMap(2, { ...second!, content: 'new' })
  // Twelve seconds cover the rest of a roll and the start of the next, so only the last text seen
  // is compared.
  expect(watch(12).at(-1)).toBe('new')
  node.destroy()
})
