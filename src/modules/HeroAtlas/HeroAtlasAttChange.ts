/*
 * Sets the attribute totals from before a raise of all pages beside the present ones, and fades
 * the two sides in one after the other. The earlier totals come with the event that opens the
 * window; the present ones are worked out at that moment, so the raised pages must be stored
 * first.
 */
import { Label, Sprite, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { sortedEntries } from '#utils/record.ts'
import { atlasTotals, referenceAttributes } from './pages.ts'

/** When each side appears, in seconds, and from which opacity it fades in. */
const APPEARANCES = [
  { name: 'leftPanel', delay: 0.47, opacity: 128 },
  { name: 'rightPanel', delay: 0.65, opacity: 0 },
] as const
const FADE_SECONDS = 0.13

/** The totals of the atlas before and after all its pages were raised. */
export class HeroAtlasAttChange extends UIBase {
  override init(): void {
    this.openOn('HEROATLASATTCHANGE', this.showTotals)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showTotals(before: ById<number>): void {
    const totals = sortedEntries(atlasTotals())
    for (const [index, reference] of referenceAttributes().entries()) {
      const [attribute, total] = totals[index] ?? [reference, 0]
      // An attribute that had no total before counts as 0, so a present total of 120 shows a gain
      // of 120.
      const earlier = before[attribute] ?? 0
      const left = this.need(`leftPanel/att${index + 1}`)
      const right = this.need(`rightPanel/layout${index + 1}`)
      AttMgr.setAttIcon(reference, left.need('icon', Sprite))
      left.need('nameLbl', Label).text = AttMgr.attName[attribute] ?? ''
      left.need('valueLbl', Label).text = earlier
      right.need('att2', Label).text = `${total}（`
      right.need('att3', Label).text = ` ${total - earlier}）`
    }
    for (const { name, delay, opacity } of APPEARANCES) {
      const panel = this.need(name)
      panel.opacity = 0
      // The step of 0 seconds sets the starting opacity only once the delay is over; until then
      // the panel is invisible. The left one jumps to 128 at 0.47 s and is full at 0.6 s, and the
      // right one fades from 0 between 0.65 s and 0.78 s.
      tween(panel).delay(delay).to(0, { opacity }).to(FADE_SECONDS, { opacity: 255 }).start()
    }
  }

  override hide(): void {
    super.hide()
    AttMgr.updateFight()
  }
}
