/*
 * Checks when an effect removes itself. Animation time (client.step) and the ticks of TickerMgr
 * are moved separately, which shows which of the two ends which effect.
 */
import { expect, test, vi } from 'vitest'
import { SktBase } from '#common/SktBase.ts'
import { stage } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { client } from '../client.ts'

client.begin()

test('an effect ends with its animation or its time, unless its owner keeps it', () => {
  const once = SktBase.create('effect/fire_hit')
  const looped = SktBase.create('effect/fire_hit', true)
  const kept = SktBase.create('effect/fire_hit', false, '', false)
  const done = vi.fn()
  once.completedCallBack = done
  for (const effect of [once, looped, kept]) stage.canvas.add(effect)
  client.step(2)
  expect([done.mock.calls.length, once.valid, looped.valid, kept.valid]).toEqual([1, false, true, true])
  // The looped effect goes by its time, not its animation; the kept one stays until it is given a
  // timeout.
  TickerMgr.instance.doTick(5)
  expect([done.mock.calls.length, looped.valid, kept.valid]).toEqual([1, false, true])
  kept.timeout = 1
  TickerMgr.instance.doTick(1)
  expect(kept.valid).toBe(false)
})
