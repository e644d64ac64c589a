/*
 * Fills a row from a suite's database row and from the quality that the window stamped on the
 * entry. The quality picks the colours, the frames and the effect text, while the suite's type
 * picks which group of pieces is seen.
 */
import { Component, Label, RichText, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SuiteType } from './kinds.ts'
import { showSuiteBadge, soulFrame, suiteEffectText, writeColored } from './looks.ts'
import { SoulModel } from './SoulModel.ts'

export interface SuiteEntry {
  id: number
  quality: number
  isSuggest: boolean
}

/** A row of the suite preview. */
export class SoulSuitePreviewItem extends Component implements ListCell<SuiteEntry> {
  showItem({ id, quality, isSuggest }: SuiteEntry): void {
    const suite = DBMgr.row('SoulSuiteDB', id)
    // An id without a row leaves the cell as it was.
    if (!suite) return
    showSuiteBadge(this.need('badge'), id, soulFrame(SoulModel.suiteKuang[quality]))
    writeColored(this.need('name', Label), suite.suitename, SceneModel.qualityColorBaidi[quality])
    this.need('count', Label).text = DBMgr.getLang(2311 /* …件套 */, suite.number.length)
    this.need('effect', RichText).text = suiteEffectText(id, quality)
    this.need('tuijian').active = isSuggest
    // Both groups are set, so one from an earlier suite does not stay: type 1 turns `pieces1` on
    // and `pieces2` off.
    for (const type of Object.values(SuiteType)) this.need(`pieces${type}`).active = type === suite.type
    // The pieces share the suite's icon and differ in nothing that is set here.
    for (const piece of this.need(`pieces${suite.type}`).children) {
      piece.need('', Sprite).src = `icon/${suite.icon}`
      piece.need('kuang', Sprite).src = `ui/public2#${SceneModel.souleQualityKuang[quality]}`
    }
  }
}
