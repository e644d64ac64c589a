/*
 * Fills a scrolling list with one row for each entry of a table while the window is set up.
 */
import { Label, RichText, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { rowsOf } from './cards.ts'
import { Dialog } from './Dialog.ts'

/** Explains how heroes' cards are cleared. */
export class XiaochuTip extends Dialog {
  override init(): void {
    const labels = Object.values(DBMgr.data.EliminateLabelDescriptionDB)
    // There are no more rows than labels, so the index of a row finds its entry.
    for (const [k, item] of rowsOf(this.need('scrollView/view/content'), labels.length).entries()) {
      const { name, describe, picture } = labels[k]!
      item.need('lb', Label).text = name
      item.need('rt', RichText).text = describe
      item.need('img', Sprite).src = `others/${picture}`
    }
    this.tap('blackBg', this.hide)
  }
}
