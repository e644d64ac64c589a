/*
 * Tells of an event that needs no choice beyond accepting it; accepting steps onto the node,
 * informs the screen and shows the event's closing text.
 */
import { playClick } from '#common/AudioBtn.ts'
import type { Row } from '#model/db.ts'
import { EventKind } from '../EventKind.ts'
import type { NodeEvent } from '../messages.ts'
import { NodePanel } from './EventPanel.ts'

const TEXT_Y = { answerable: -246, otherwise: -266 }

/** An event that is told, and accepted or not. */
export class PenglaiTip extends NodePanel<NodeEvent> {
  protected override draw(): void {
    this.need('info/dk_common_fgx').active = this._isActive
    // Without the answer button the text sits 20 lower, at -266 instead of -246.
    this.need('info/lb').y = this._isActive ? TEXT_Y.answerable : TEXT_Y.otherwise
  }

  protected override answer(): void {
    const { _data: entry } = this
    if (!entry) return
    playClick()
    this.send({ nodeId: entry.id }, reply => {
      this.finish(reply)
      // Only this kind's text takes a number, the stamina gained.
      if (this.kind === EventKind.DEW) this.toast(entry.stamina ?? 0)
      else this.toast()
      this.hide()
    })
  }

  private get kind(): Row<'ExpeditionEventDB'>['type'] | undefined {
    return this.event?.type
  }
}
