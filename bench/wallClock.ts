import { stage } from '#engine'

// Fights wait for the wall clock too. A bench runs faster than that, so it moves the clock with its frames.

const real = { setTimeout, clearTimeout }
const timers = new Map<number, { at: number; run: () => void }>()
let now = Date.now()
let lastId = 0

/** Lets loads come in, which takes real time. */
export const nextTurn = () => new Promise(resolve => real.setTimeout.call(globalThis, resolve))

/** Timers that wait for their time. */
export const wallTimerCount = (): number => timers.size

/** While `run` runs, timers and the date move only by `stepFrame`. */
export async function withFrameClock<T>(run: () => Promise<T>): Promise<T> {
  const realNow = Date.now
  Date.now = () => Math.round(now)
  Object.assign(globalThis, {
    setTimeout(callback: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) {
      timers.set(++lastId, { at: now + delay, run: () => callback(...values) })
      return lastId
    },
    clearTimeout: (id: number) => timers.delete(id),
  })
  try {
    return await run()
  } finally {
    Date.now = realNow
    Object.assign(globalThis, real)
  }
}

export function stepFrame(): void {
  now += 1000 / stage.rate
  for (const [id, { at, run }] of timers) {
    if (at > now) continue
    timers.delete(id)
    run()
  }
  stage.step()
}
