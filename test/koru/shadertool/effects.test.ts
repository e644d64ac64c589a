/*
 * Checks how sprite effects run over time. The tests share one sprite and move clock and ticker by
 * hand; after each of them no ticker may be left, so an effect has to end its own when it is done
 * or restored.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Node, Sprite } from '#engine'
import { Flash } from '#koru/shadertool/Flash.ts'
import { OldPhoto } from '#koru/shadertool/OldPhoto.ts'
import { Saturation } from '#koru/shadertool/Saturation.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'

const sprite = new Node().use(Sprite)

/** The clock goes on, and the game with it unless it is paused. */
function pass(seconds: number, paused = false): void {
  vi.advanceTimersByTime(seconds * 1000)
  // In a pause only the clock goes on, so effects get no tick.
  if (!paused) TickerMgr.instance.doTick(seconds)
}

const rounded = (value = 0) => Math.round(value * 1000) / 1000

beforeEach(() => vi.useFakeTimers())
afterEach(() => expect(TickerMgr.instance.length).toBe(0))

test('a flash rises and falls, and begins anew with the next hit', () => {
  const flash = new Flash(sprite)
  const course = (steps: number) =>
    Array.from({ length: steps }, () => {
      pass(0.05)
      return rounded(sprite.flash)
    })
  // The flash rises for half of its duration and falls for the other: 0.05 of 0.1 seconds give
  // 0.5. Setting the duration starts it from 0, even at its peak.
  flash.duration = 0.2
  expect(course(2)).toEqual([0.5, 1])
  flash.duration = 0.2
  expect(sprite.flash).toBe(0)
  expect(course(4)).toEqual([0.5, 1, 0.5, 0])
  flash.duration = 0.2
  course(1)
  flash.restore()
  expect(course(1)).toEqual([0])
})

test('effects grow with the clock, stand still in a pause and then make up for it', () => {
  const photo = new OldPhoto(sprite)
  photo.time = 2
  pass(1)
  expect(sprite.effect).toEqual({ kind: 'oldPhoto', amount: 0.5 })
  pass(30, true)
  expect(sprite.effect?.amount).toBe(0.5)
  pass(0.02)
  // The clock stands at 31.02 seconds, far beyond the 2 that were set, so the amount stops at 1.
  expect(sprite.effect?.amount).toBe(1)
  const saturation = new Saturation(sprite)
  saturation.adjust(0.8, 1)
  pass(0.5)
  // Half of the one second has gone by: 0.8 * 0.5 = 0.4.
  expect(sprite.effect).toEqual({ kind: 'saturation', amount: 0.4 })
  saturation.restore()
  pass(0.5)
  expect(sprite.effect?.amount).toBe(0)
})
