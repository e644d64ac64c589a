import type { Node, TouchInfo } from '#engine'
import { Http } from '../net/Http.ts'

const locked = new WeakSet<Node>()

export function isLocked(button: Node): boolean {
  return locked.has(button)
}

/**
 * Runs `send` unless the button is locked, and locks it until every request that `send` made is answered, refused or
 * lost for good. If `send` asks nothing, there is no lock.
 */
export function lockDuringRequest(button: Node, send: () => void): void {
  if (locked.has(button)) return
  locked.add(button)
  Http.track(send, () => locked.delete(button))
}

/** Binds a button whose tap asks the server: it ignores further taps until the request has ended. */
export function onRequestTap(button: Node, send: (touch: TouchInfo) => void): void {
  button.on('touchend', touch => lockDuringRequest(button, () => send(touch)))
}
