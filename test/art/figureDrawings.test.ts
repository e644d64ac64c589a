/*
 * Checks that a figure painted too early is painted again once its drawings have been loaded, with
 * the import failing at first and fake timers standing in for the wait.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { drawFigure, figureDrawings } from '#art/paint/figureDrawings.ts'
import { importWithRetry } from '#platform/reimport.ts'

vi.mock('#platform/reimport.ts', () => ({ importWithRetry: vi.fn() }))
afterEach(() => void vi.useRealTimers())

test('who was painted before the drawings came is painted anew, also when they first could not be had', async () => {
  vi.useFakeTimers()
  const draw = vi.fn()
  // The first import fails and every later one succeeds.
  vi.mocked(importWithRetry).mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ drawFigure: draw })
  const paint = () => drawFigure({} as CanvasRenderingContext2D, 'houyi', 160)
  const repaint = vi.spyOn(figureDrawings, 'repaint').mockImplementation(paint)
  paint()
  await vi.advanceTimersByTimeAsync(1000)
  // After one second the failure has led to no repaint.
  expect(repaint).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(10_000)
  // Once only: the early paint had nothing to draw with, and the repaint draws.
  expect(draw).toHaveBeenCalledTimes(1)
})
