/*
 * Checks the ways in which numbers and small gains are shown: digits built from pictures, the
 * banner that counts up a gain in power, a label that rolls to a new value, a floating line and
 * the notice of a new entry. Counting is driven by ticks of TickerMgr or by fake timers, while
 * movement is driven by client.step, so each test moves just the clock it needs. The tests that
 * load a prefab or open a window go back to real timers first.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ChangeNum } from '#common/ChangeNum.ts'
import { PiaoZiEffect } from '#common/PiaoZiEffect.ts'
import { SpriteNumber } from '#common/SpriteNumber.ts'
import { Label, Node, Sprite, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()
usePlayer()

beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] }))
afterEach(() => vi.useRealTimers())

const glyphs = (number: SpriteNumber) =>
  number.children.filter(node => node.active).map(node => [node.need('', Sprite).frame?.name ?? '', node.x, node.y])

test('a number is written with pictures, and shorter ones leave nothing behind', () => {
  const number = stage.canvas.add(SpriteNumber.create())
  number.sheet2('ui/game', 'wlbj', '0123456789+dw', 20, 30)
  // The question mark is not among the characters of the sheet.
  number.value = '+1d5w?'
  // the point is narrow and low; what has no picture keeps its room
  expect(glyphs(number)).toEqual([
    ['wlbj+', -50, 0],
    ['wlbj1', -25, 0],
    ['wlbjdian', -10, -11],
    ['wlbj5', 5, 0],
    ['wlbjwan', 25, 0],
    ['', 50, 0],
  ])
  // The plus and the unknown sign take 30 each, the digits and the w 20, the point 10: 30 + 20 +
  // 10 + 20 + 20 + 30 = 130. The row is centred, so it begins at -65 and the plus sits at -50.
  expect(number.width).toBe(130)
  number.sheet('ui/main', 'wz_zhanli_', 9, '0123456789', 24, 0, 1)
  number.value = 42
  // This row starts at 0 instead of being centred: 24 / 2 = 12, then 12 + 24 = 36. The four
  // pictures that are no longer needed must be gone.
  expect(glyphs(number)).toEqual([
    ['wz_zhanli_4', 12, 0],
    ['wz_zhanli_2', 36, 0],
  ])
  number.recovery()
  // The recovered number is handed out again by the next create(), so its last owner must not go
  // on using it.
  expect([glyphs(number), SpriteNumber.create() === number]).toEqual([[], true])
})

// The ticks fit a step of a fiftieth of the gain, rounded down and at least 1: 30 goes by ones,
// 1000 by 20 in 50 ticks, and 1049 also by 20, which needs 53 because 52 reach only 1040.
test.each([
  [30, 30],
  [1000, 50],
  [1049, 53],
])('a gain of %d counts up in %d ticks, then the banner goes', (gain, ticks) => {
  TipMgr.fightUp(99_990, gain)
  const banner = stage.canvas.need('FightUpTip')
  const [power, plus] = banner.children.filter(node => node instanceof SpriteNumber)
  expect([power?.value, plus?.value, plus?.x]).toEqual(['99990', `+${gain}`, 60])
  client.step(0.15)
  // One tick short of the end the total must not be reached yet.
  for (let k = 0; k < ticks - 1; k++) TickerMgr.instance.doTick(0.01)
  expect(power?.value).not.toBe(`${99_990 + gain}`)
  TickerMgr.instance.doTick(0.01)
  // From 99,990 each gain leads to a sixth digit, so the plus moves by one digit's width, from 60
  // to 84.
  expect([power?.value, plus?.x]).toEqual([`${99_990 + gain}`, 84])
  client.step(0.7)
  expect(banner.active).toBe(false)
})

test('a return to the login screen takes a counting banner along', () => {
  TipMgr.fightUp(1, 100)
  client.step(0.15)
  GameTool.changeServer()
  expect(stage.canvas.need('FightUpTip').active).toBe(false)
})

test('a number in a label rolls to the last one that was asked for, and stops with its label', () => {
  const label = stage.canvas.add(new Node()).use(Label, { text: '120' })
  new ChangeNum(label, 60, 0.5)
  vi.advanceTimersByTime(250)
  // Half of the time gives half of the way from 120 to 60.
  expect(label.text).toBe('90')
  // The earlier roll would pull towards 60; the newer one takes over the label, and afterwards no
  // timer is left.
  new ChangeNum(label, 900, 0.5)
  vi.advanceTimersByTime(1000)
  expect([label.text, vi.getTimerCount()]).toEqual(['900', 0])
  // With the target already reached, the timer must stop at its first run.
  new ChangeNum(label, 900, 0.5)
  vi.advanceTimersByTime(1)
  expect(vi.getTimerCount()).toBe(0)
  new ChangeNum(label, 0, 5)
  // The roll would last five seconds, but it ends as soon as its label is gone.
  label.node.destroy()
  vi.advanceTimersByTime(1)
  expect(vi.getTimerCount()).toBe(0)
})

test('a floating line lives a little more than a second', async () => {
  vi.useRealTimers()
  const node = await new Promise<Node>(done =>
    ResMgr.loadPrefab('prefab/common/PiaoZiEffect', prefab => done(ResMgr.instantiatePrefab(prefab))),
  )
  stage.canvas.add(node).need('', PiaoZiEffect).updateView('tongbi', '铜币', '1', '2')
  client.step(1)
  expect([client.texts(node), node.need('tip').y > 166]).toEqual([['铜币', '1', '2'], true])
  client.step(0.2)
  expect(node.valid).toBe(false)
})

test('the notice of a new entry can not be sent away at once', async () => {
  vi.useRealTimers()
  const now = vi.spyOn(Date, 'now').mockReturnValue(1_000_000)
  const window = await client.open(UIEnums.STORYTIP, 'STORYTIP')
  client.tap(window.need('bg'))
  // Neither a tap nor a direct hide() closes the window while the clock stands at the moment of
  // opening; three seconds later the same tap does.
  UIMgr.hide(UIEnums.STORYTIP)
  expect(UIMgr.isShow(UIEnums.STORYTIP)).toBe(true)
  now.mockReturnValue(1_003_000)
  client.tap(window.need('bg'))
  expect(UIMgr.isShow(UIEnums.STORYTIP)).toBe(false)
  now.mockRestore()
})
