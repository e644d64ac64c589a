import type { Node, TouchInfo } from '#engine'
import { Http } from '../net/Http.ts'

/**
 * How many requests hold a lock. That is a button; or an object of its own, for requests of which only one may be under
 * way, though their window is reopened.
 */
const holds = new WeakMap<object, number>()

export function isLocked(lock: object): boolean {
  return (holds.get(lock) ?? 0) > 0
}

/**
 * Runs `send` unless the lock holds, and lets it hold until every request that `send` made is answered, refused or lost
 * for good. If `send` asks nothing, there is no lock.
 */
export function lockDuringRequest(lock: object, send: () => void): void {
  if (!isLocked(lock)) holdDuringRequest(lock, send)
}

/** The same for what has to be asked in any case. */
export function holdDuringRequest(lock: object, send: () => void): void {
  const count = (change: number) => holds.set(lock, (holds.get(lock) ?? 0) + change)
  count(1)
  Http.track(send, () => count(-1))
}

/** Binds a button whose tap asks the server: it ignores further taps until the request has ended. */
export function onRequestTap(button: Node, send: (touch: TouchInfo) => void): void {
  button.on('touchend', touch => lockDuringRequest(button, () => send(touch)))
}
