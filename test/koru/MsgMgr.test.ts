/*
 * Checks whom `MsgMgr` calls, in what order and how often, also when listeners change the bus
 * during an emit. Listeners write into the shared `heard`, whose order is compared at the end. Bus
 * and list are emptied before each test, since both outlive it.
 */
import { beforeEach, expect, test } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'

const EVENT = 'prefab/test/BusJUMP'
let heard: string[] = []

/**
 * All ears share one `hear`, so only the target tells them apart: the name in `heard` proves which
 * one was passed as `this`.
 */
class Ear {
  name: string
  constructor(name: string) {
    this.name = name
  }
  hear(page: number) {
    heard.push(`${this.name}${page}`)
  }
}
const a = new Ear('a')
const b = new Ear('b')
const c = new Ear('c')

beforeEach(() => {
  MsgMgr.clearAll()
  heard = []
})

test('calls persistent listeners in order, then one-shot ones once; a pair counts once in each list', () => {
  MsgMgr.once(EVENT, c.hear, c)
  MsgMgr.once(EVENT, c.hear, c)
  MsgMgr.on(EVENT, a.hear, a)
  MsgMgr.on(EVENT, a.hear, a)
  // The `true` puts `b` ahead of those who registered earlier, hence `b1` before `a1`.
  MsgMgr.on(EVENT, a.hear, b, true)
  MsgMgr.on(EVENT, c.hear, c)
  MsgMgr.emit(EVENT, 1)
  MsgMgr.emit(EVENT, 2)
  expect(heard).toEqual(['b1', 'a1', 'c1', 'c1', 'b2', 'a2', 'c2'])
})

test('`off` takes the one pair from both lists, or everybody who hears the event', () => {
  for (const ear of [a, b]) {
    MsgMgr.on(EVENT, ear.hear, ear)
    MsgMgr.once(EVENT, ear.hear, ear)
  }
  MsgMgr.off(EVENT, a.hear, a)
  // `b` has the same function, yet stays: without a target this does not match its pair.
  MsgMgr.off(EVENT, a.hear)
  MsgMgr.emit(EVENT, 1)
  MsgMgr.off(EVENT)
  MsgMgr.emit(EVENT, 2)
  expect(heard).toEqual(['b1', 'b1'])
})

test('an emit calls nobody who left or joined while it ran', () => {
  const change = () => {
    MsgMgr.off(EVENT, a.hear, a)
    MsgMgr.off(EVENT, b.hear, b)
    // Leaving and joining again does not count as having stayed: `a` is passed over in both emits.
    MsgMgr.on(EVENT, a.hear, a)
    MsgMgr.on(EVENT, c.hear, c, true)
  }
  MsgMgr.once(EVENT, change)
  MsgMgr.once(EVENT, b.hear, b)
  MsgMgr.on(EVENT, change)
  MsgMgr.on(EVENT, a.hear, a)
  MsgMgr.emit(EVENT, 1)
  expect(heard).toEqual([])
  // `c` joined at the front during the first emit, so it is called before `change` runs again.
  MsgMgr.emit(EVENT, 2)
  expect(heard).toEqual(['c2'])
})

test('a one-shot listener that registers itself again waits for the next emit', () => {
  const again = (page: number) => {
    heard.push(`again${page}`)
    MsgMgr.once(EVENT, again)
    // The inner emit uses up the new registration. The outer one must not call the listener again
    // when it goes on.
    if (page === 1) MsgMgr.emit(EVENT, 2)
  }
  MsgMgr.once(EVENT, again)
  MsgMgr.emit(EVENT, 1)
  expect(heard).toEqual(['again1', 'again2'])
})

test('a listener may clear the whole bus and register anew', () => {
  const restart = () => {
    heard.push('restart')
    MsgMgr.clearAll()
    MsgMgr.on(EVENT, restart)
    MsgMgr.on(EVENT, a.hear, a)
  }
  MsgMgr.on(EVENT, restart)
  MsgMgr.on(EVENT, a.hear, a)
  MsgMgr.once(EVENT, b.hear, b)
  MsgMgr.emit(EVENT, 1)
  expect(heard).toEqual(['restart'])
})
