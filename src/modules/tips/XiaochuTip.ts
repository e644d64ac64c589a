import { clone, Label, RichText, Sprite } from '#engine'
import { DBMgr } from '../../managers/DBMgr.ts'
import { Dialog } from './Dialog.ts'

/** Explains how heroes' cards are cleared. */
export class XiaochuTip extends Dialog {
  override init(): void {
    const list = this.need('scrollView/view/content')
    for (const [k, { name, describe, picture }] of Object.values(DBMgr.data.EliminateLabelDescriptionDB).entries()) {
      const item = list.children[k] ?? list.add(clone(list.children[0]!))
      item.need('lb', Label).text = name
      item.need('rt', RichText).text = describe
      item.need('img', Sprite).src = `others/${picture}`
    }
    this.tap('blackBg', this.hide)
  }
}
