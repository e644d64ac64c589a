import { Label, type Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { Ask, Num } from '#types'
import type { NodeAnswer } from '../messages.ts'
import { eventOf } from '../rules.ts'
import { Panel } from './Panel.ts'

/** Hears the server's reply to an answer. */
export type Done = (reply: NodeAnswer) => void

/** Plays an event's effect in a loop; it has the same name as its file. */
export function showEventIcon(icon: Skeleton, name: string): void {
  ResMgr.loadSpine(`effect/${name}`, icon, () => icon.setAnimation(0, name, true))
}

/** A panel that tells of an event. Its answer button is there only if the event can be answered from where the piece is. */
export abstract class EventPanel<Data extends { eventId: number }> extends Panel {
  protected _data: Data | undefined
  protected _cb: Done | undefined
  protected _isActive = false

  constructor(node: Node) {
    super(node)
    const answer = node.find('info/pulic_btn_yellow')
    if (answer) this.tapRequest(answer, () => this.answer())
  }

  protected showEvent(data: Data, active: boolean, done?: Done): void {
    this._data = data
    this._isActive = active
    this._cb = done ?? this._cb
    const event = eventOf(data)
    if (!event) return
    this.need('info/title', Label).text = event.name
    this.need('info/lb', Label).text = event.describe
    showEventIcon(this.need('info/icon', Skeleton), event.icon)
    const answer = this.node.find('info/pulic_btn_yellow')
    if (answer) answer.active = active
    this.draw(data, event)
    this.show()
  }

  protected abstract draw(data: Data, event: Row<'ExpeditionEventDB'>): void

  protected answer(): void {}

  /** Steps onto the node; `told` runs when that has been accepted, whether or not the screen is still there. */
  protected send(ask: Ask<12007>, told: (reply: NodeAnswer) => void): void {
    Http.send(12007, ask, told)
  }

  protected finish(reply: NodeAnswer): void {
    if (this.isThere) this._cb?.(reply)
  }

  /** The text that follows an answer, where the event has one. */
  protected get event(): Row<'ExpeditionEventDB'> | undefined {
    return this._data && eventOf(this._data)
  }

  protected toast(...values: Num[]): void {
    const text = this.event?.tipsText
    if (text) TipMgr.langTip<number>(text, ...values)
  }
}

/** The usual kind: the screen hands over just what belongs to the node. */
export abstract class NodePanel<Data extends { eventId: number }> extends EventPanel<Data> {
  updateView(data: Data, active = false, done?: Done): void {
    this.showEvent(data, active, done)
  }
}
