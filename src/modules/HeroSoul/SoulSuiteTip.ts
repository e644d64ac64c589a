/*
 * Fills a bubble with a suite's badge, name and effect, then places it at the world point that
 * came with the event. The texts are set at once, the placing and the popup follow after a short
 * delay.
 */
import { Label, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { roundFrame, showSuiteBadge, suiteEffectText, writeColored } from './looks.ts'

const PLACING_DELAY = 0.01

/** A bubble that explains one suite at one quality. */
export class SoulSuiteTip extends UIBase {
  protected override layer = Layer.MAIN

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.openOn('SOULSUITETIP', this.explain)
  }

  private explain({ id, quality, wpos }: Events['SOULSUITETIP'][0]): void {
    const bubble = this.need('info')
    // A suite without a row gets an empty name instead of an error.
    const name = DBMgr.row('SoulSuiteDB', id)?.suitename ?? ''
    showSuiteBadge(bubble.need('badge'), id, roundFrame(quality))
    writeColored(bubble.need('name', Label), name, SceneModel.qualityColorHeidi[quality])
    bubble.need('effect', RichText).text = suiteEffectText(id, quality)
    // Keeps the bubble unseen at its former place until the delayed step has moved it.
    bubble.opacity = 0
    this.scheduleOnce(() => {
      // `wpos` is a world point, while the bubble is placed in the window's own coordinates.
      const { x, y } = this.node.toLocal(wpos)
      bubble.place(x, y)
      this.popup2(bubble)
    }, PLACING_DELAY)
  }
}
