import type { Node, TouchInfo } from '#engine'
import { Http } from '../net/Http.ts'

/** Buttons; and objects of their own for requests of which only one may be under way, though their window is reopened. */
const locked = new WeakSet<object>()

export function isLocked(lock: object): boolean {
  return locked.has(lock)
}

/**
 * Runs `send` unless the lock holds, and lets it hold until every request that `send` made is answered, refused or lost
 * for good. If `send` asks nothing, there is no lock.
 */
export function lockDuringRequest(lock: object, send: () => void): void {
  if (locked.has(lock)) return
  locked.add(lock)
  Http.track(send, () => locked.delete(lock))
}

/** Binds a button whose tap asks the server: it ignores further taps until the request has ended. */
export function onRequestTap(button: Node, send: (touch: TouchInfo) => void): void {
  button.on('touchend', touch => lockDuringRequest(button, () => send(touch)))
}
