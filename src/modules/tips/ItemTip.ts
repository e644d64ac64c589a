import { ItemView } from '#common/ItemView.ts'
import { Label, Sprite, stopTweens, tween } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ownedCount } from '#modules/newbag/items.ts'
import type { Num } from '#types'
import { Dialog } from './Dialog.ts'

/** Where the panel stands beside the contents of a pack, as high as they are. */
const BESIDE_CONTENTS_X = -157
const SLIDE = 0.2
/** Room below the description, and the height of the smallest panel. */
const FOOT = 22
const MIN_HEIGHT = 240
/** For a higher description the panel gets wider, and then the letters get smaller. */
const WIDE_PANEL_WIDTH = 560
const MAX_TEXT_HEIGHT = 330
const SCREEN = 500

/** Tells about an item of any kind that has no window of its own. */
export class ItemTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly info = this.need('info')
  private readonly contents = this.need('info2')
  private unfolded = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ITEMTIPSHOW', this.showItem, true)
    this.need('blackBg').once('touchend', () => this.hide())
    this.tap('info/btn_common_yulan', this.fold)
  }

  private showItem(id: Num): void {
    const item = DBMgr.row('itemsDB', id)
    if (!item) return
    const cell = ItemView.in(this.need('info/item'))
    cell.showtip = false
    cell.id = id
    this.need('info/quality', Sprite).src = `ui/public#${SceneModel.itemquality[item.quality]}`
    this.need('info/name').color = SceneModel.colors[item.quality] ?? ''
    this.need('info/name', Label).text = item.name
    this.need('info/type', Label).text = `${DBMgr.getLang(1174 /* 类型 */)}：${item.type2text}`
    this.need('info/num', Label).text = `${DBMgr.getLang(1248 /* 拥有数量 */)}：${DBMgr.formatNum(ownedCount(item))}`
    this.unfolded = item.type === ItemTypeEnums.CHOICE_CHEST
    this.describe(item.desc)
    this.contents.active = this.unfolded
    this.need('info/btn_common_yulan').active = this.unfolded
    this.info.x = this.unfolded ? BESIDE_CONTENTS_X : 0
    if (this.unfolded) this.need('info2/scrollView', UIScrollView).setDataList(item.param2)
    this.show()
  }

  /** The panel grows with the text and stays in the middle of the screen. */
  private describe(text: string): void {
    const label = this.need('info/des', Label)
    label.text = text
    if (label.node.height > MAX_TEXT_HEIGHT && !this.unfolded) this.info.width = WIDE_PANEL_WIDTH
    while (label.node.height > SCREEN && label.size > 9) label.size--
    this.info.height = Math.max(MIN_HEIGHT, label.node.height - label.node.y + FOOT)
    this.info.y = Math.max(this.info.height, this.unfolded ? this.contents.height : 0) / 2
    this.contents.y = this.info.y
  }

  /** Shows and hides what is in a pack. */
  private fold(): void {
    this.unfolded = !this.unfolded
    for (const panel of [this.info, this.contents]) stopTweens(panel)
    this.contents.active = true
    tween(this.info)
      .to(SLIDE, { x: this.unfolded ? BESIDE_CONTENTS_X : 0 })
      .start()
    tween(this.contents)
      .to(SLIDE, { opacity: this.unfolded ? 255 : 0 })
      // what is not seen must not be in the way of fingers
      .call(() => {
        this.contents.active = this.unfolded
      })
      .start()
  }
}
