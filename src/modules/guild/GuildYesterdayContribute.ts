/*
 * Lists what the members gave the guild yesterday, with the total above. The data comes with the
 * event that opens the window, and is requested again when a new day is ready; both ways end in
 * showWork.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { Answer } from '#types'
import { DevotionRow } from './devotions.ts'

/** What the members did for the guild yesterday; the hall shows it once in a day. */
export class GuildYesterdayContribute extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUILDYESTERDAYCONTRIBUTE', this.showWork)
    this.hear('GAMEDAYREADY', () => this.request(14223, {}, this.showWork))
    this.tap('dk_common_menhei80', this.hide)
  }

  private showWork({ userDevoteMap }: Answer<14223>): void {
    // A reply without a map gives an empty list and a total of 0.
    const devotions = Object.values(userDevoteMap ?? {})
    this.need('total', Label).text = devotions.reduce((sum, { devotePoints }) => sum + devotePoints, 0)
    this.need('scrollView', UIScrollView).setDataList(devotions)
  }
}

export class GuildYesterdayContributeItem extends DevotionRow {
  protected readonly nameX = -92
}
