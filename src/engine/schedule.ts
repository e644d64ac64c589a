import type { Component } from './component.ts'
import { guarded } from './guard.ts'
import { own } from './own.ts'

interface Timer {
  run: (dt: number) => void
  interval: number
  /** Seconds until the next call. */
  left: number
  times: number
  /** Time since the last call. */
  passed: number
  /** The frame in which it was made: it waits for the next one. */
  frame: number
}

const timers = new Map<Component, Timer[]>()
let frame = 0

export function addTimer(owner: Component, run: (dt: number) => void, interval: number, times: number): void {
  if (!owner.node.valid) return
  const list = timers.get(owner) ?? []
  const known = list.find(t => t.run === run)
  if (known) Object.assign(known, { interval, left: interval, times })
  else timers.set(owner, [...list, { run, interval, left: interval, times, passed: 0, frame }])
}

export function dropTimers(owner: Component, run?: (dt: number) => void): void {
  const left = run ? (timers.get(owner) ?? []).filter(t => t.run !== run) : []
  if (left.length) timers.set(owner, left)
  else timers.delete(owner)
}

/** One frame for everything scheduled on components that are on the stage. */
export function runTimers(dt: number): void {
  const now = frame++
  for (const [owner, list] of timers) {
    if (!owner[own].on) continue
    for (const timer of list) if (timer.frame <= now) runTimer(owner, timer, dt)
  }
}

function runTimer(owner: Component, timer: Timer, dt: number): void {
  const waits = () => owner[own].on && timers.get(owner)?.includes(timer)
  timer.left -= dt
  timer.passed += dt
  // rounding must not push a call into the next frame
  while (timer.left <= 1e-9 && waits()) {
    const { passed } = timer
    timer.passed = 0
    timer.left += timer.interval
    if (--timer.times <= 0) dropTimers(owner, timer.run)
    guarded(owner, 'a scheduled call', () => timer.run(passed))
    if (timer.interval <= 0) {
      timer.left = 0
      break
    }
  }
}

export function timerCount(): number {
  return timers.size
}
