/*
 * Shows the attribute totals that come with its opening event, one row for each, and stretches the
 * panel to hold them. An empty set shows a note instead.
 */
import { Label, Layout, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import { sortedEntries } from '#utils/record.ts'
import { gainText } from './pillRow.ts'

/** What the panel needs above and below its list. */
const PANEL_MARGINS = 79

/** What a hero's pills add together. */
export class HeroPillAttTip extends UIBase {
  protected override layer = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROPIllATTTIP', this.showGains)
    this.tap('black', this.hide)
  }

  private showGains(gains: ById<number>): void {
    const panel = this.need('info')
    const list = panel.need('content')
    const entries = sortedEntries(gains)
    fillRows(list, entries, (row, [attribute, total]) => {
      row.need('lab_att', Label).text = gainText(attribute, total)
      AttMgr.setAttIcon(attribute, row.need('icon', Sprite))
    })
    // The height of the list is read below, so the layout has to run now.
    list.need('', Layout).layoutNow()
    panel.need('lab_not').active = !entries.length
    // A panel of 300 with a list of 400 becomes 479 high and sits at y 239.5. It never gets
    // smaller here.
    panel.height = Math.max(panel.height, list.height + PANEL_MARGINS)
    panel.y = panel.height / 2
  }
}
