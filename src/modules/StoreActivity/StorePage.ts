import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Answer, Ask, EventName, Events, MessageId } from '#types'

/** A page of the store window. It loads each time that it comes up, and drops replies for which it is gone by then. */
export abstract class StorePage extends Component {
  #visits = 0

  /** Asks the server and draws. */
  abstract load(): void

  override onEnable(): void {
    this.load()
  }

  override onDisable(): void {
    this.#visits++
    this.unschedule()
  }

  protected request<K extends MessageId>(id: K, params: Ask<K>, draw: (this: this, reply: Answer<K>) => void): void {
    Http.send(id, params, this.whileShown(draw))
  }

  /** Wraps a callback so that it is skipped once the page has been left. */
  protected whileShown<A extends unknown[]>(draw: (this: this, ...values: A) => void): (...values: A) => void {
    const visit = this.#visits
    return (...values) => {
      if (this.valid && visit === this.#visits) draw.apply(this, values)
    }
  }

  /** Hears an event as long as the page is shown. */
  protected hear<K extends EventName>(event: K, run: (this: this, ...values: Events[K]) => void): void {
    const answer = (...values: Events[K]) => {
      if (this.node.activeInTree) run.apply(this, values)
    }
    MsgMgr.on(event, answer, this)
    this.atEnd(() => MsgMgr.off(event, answer, this))
  }
}
