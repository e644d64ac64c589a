import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { EventName, Events } from '#types'

/** One page of the friends' window. It lives as long as the window, and keeps the last reply of its tab. */
export class FriendBase {
  readonly node: Node
  /** The window's root, which holds the counts that pages write. */
  protected readonly frame: Node
  private readonly releases: (() => void)[] = []

  constructor(frame: Node, name: string) {
    this.frame = frame
    this.node = frame.need(name)
  }

  show(): void {
    this.node.active = true
  }

  hide(): void {
    this.node.active = false
  }

  /** Stops listening, when the window closes. */
  release(): void {
    for (const release of this.releases.splice(0)) release()
  }

  protected hear<K extends EventName>(event: K, run: (this: this, ...values: Events[K]) => void): void {
    MsgMgr.on(event, run, this)
    this.releases.push(() => MsgMgr.off(event, run, this))
  }

  /** Wraps the callback of a request so that it is skipped once the window has closed. */
  protected whileOpen<T>(draw: (this: this, reply: T) => void): (reply: T) => void {
    return reply => {
      if (this.node.valid) draw.call(this, reply)
    }
  }
}
