/*
 * Drives the clock by hand, with a stubbed frame request and document, and counts the stage steps
 * that each simulated second of display frames brings.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { stage } from '#engine'
import { Clock } from '#src/render/Clock.ts'

test('the stage keeps its rate on any display, and stands still while nobody looks', () => {
  let next: FrameRequestCallback = () => {}
  const page = new EventTarget()
  vi.stubGlobal('requestAnimationFrame', (run: FrameRequestCallback) => {
    next = run
  })
  vi.stubGlobal('document', page)
  const step = vi.spyOn(stage, 'step')
  onTestFinished(() => {
    stage.rate = 60
    vi.restoreAllMocks()
    vi.unstubAllGlobals()
  })
  let now = 0
  const second = (display: number) => {
    step.mockClear()
    // A display of 59.94 gets 60 frames here, about 1001 ms, and one of 30 must step twice a
    // frame.
    for (let i = 0; i < display; i++) {
      now += 1000 / display
      next(now)
    }
    return step.mock.calls.length
  }
  new Clock({ draw() {}, sweep() {} }).run()
  next(now)
  expect([60, 59.94, 120, 30].map(second)).toEqual([60, 60, 60, 60])
  stage.rate = 50
  expect([60, 144, 50].map(second)).toEqual([50, 50, 50])
  // The minute that passed unseen must be dropped, not caught up on.
  now += 60_000
  page.dispatchEvent(new Event('visibilitychange'))
  step.mockClear()
  next(now)
  expect(step).not.toHaveBeenCalled()
})
