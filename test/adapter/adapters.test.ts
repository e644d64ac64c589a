/*
 * Puts the adapters on bare nodes of the stage, changes the size of the screen or its notches, and
 * checks the sizes and places that come out. The hook after each test restores both, since the
 * stage is shared.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { Node, stage, Widget } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { BackgroundAdapter } from '#src/adapter/BackgroundAdapter.ts'
import { BgMaskAdaptation } from '#src/adapter/BgMaskAdaptation.ts'
import { GameSafeArea } from '#src/adapter/GameSafeArea.ts'

afterEach(() => {
  stage.resize(1280, 720)
  stage.notches = { left: 0, right: 0 }
})

test('a cover follows the screen, also after a return to login, and hears of several changes within a frame once', () => {
  const heard = vi.fn()
  stage.root.on('CanvasResize', heard)
  stage.canvas.use(BackgroundAdapter)
  const cover = stage.canvas.add(new Node('cover'))
  cover.use(BgMaskAdaptation)
  stage.step()
  // The cover is 1000 larger than the screen in both directions: 1280 + 1000 and 720 + 1000.
  expect([cover.width, cover.height]).toEqual([2280, 1720])
  stage.resize(1400, 720)
  stage.resize(1560, 720)
  // The first change is told at once; the second falls into the same frame and is not told
  // separately.
  expect(heard).toHaveBeenCalledTimes(1)
  stage.step()
  // A return to login drops the listeners of MsgMgr, and the cover must follow the screen even
  // then.
  MsgMgr.clearAll()
  stage.resize(1600, 720)
  expect(heard).toHaveBeenCalledTimes(2)
  expect(cover.width).toBe(2600)
})

test('a notch moves the edges of the safe area, and nothing that is in it', () => {
  const area = stage.canvas.add(new Node('area'))
  area.use(Widget, { left: 0, right: 0, top: 10, bottom: 0 })
  const child = area.add(new Node('child'))
  const before = child.toWorld()
  stage.notches = { left: 44, right: 0 }
  area.use(GameSafeArea)
  // 1280 less the notch of 44, and 720 less the top margin of 10.
  expect([area.width, area.height]).toEqual([1236, 710])
  expect(area.toWorld(area.box.x).x).toBeCloseTo(44)
  expect(child.toWorld().x).toBeCloseTo(before.x)
})
