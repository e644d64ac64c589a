/*
 * Draws one row of the selection list and changes the shared choice when it is tapped. `showItem`
 * picks one of two faces, and `add` and `drop` edit `CreaturModel.costIdList`. Both end in
 * `announce`, which redraws this cell and then tells the window to redraw its positions.
 */
import { Component, Label, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { showCreatureRow } from '../cards.ts'
import { dropMaterial } from './starUp.ts'

type Material = CreaturRecord | { itemId: number }

/** A creature that can be given up for a star, or the kind's cores. */
export class CreaturStarUpSelectItem extends Component implements ListCell<Material> {
  private readonly creatureFace = this.need('state1')
  private readonly itemFace = this.need('state2')
  /** The creature's id or the item's. */
  #id = 0

  override onLoad(): void {
    // A creature can be chosen once, so a tap toggles it. The item may fill several positions and
    // therefore has separate buttons to add and to take away.
    this.creatureFace.on('touchend', () => (CreaturModel.costIdList.includes(this.#id) ? this.drop() : this.add()))
    this.itemFace.need('btnAdd').on('touchend', this.add, this)
    this.itemFace.need('btnSub').on('touchend', this.drop, this)
  }

  showItem(material: Material): void {
    const isItem = 'itemId' in material
    // The id must be set before anything is drawn, since `showCores` and `showChoice` both read
    // it.
    this.#id = isItem ? material.itemId : material.id
    this.creatureFace.active = !isItem
    this.itemFace.active = isItem
    if (isItem) this.showCores()
    else showCreatureRow(this.creatureFace, material, { showsTips: false })
    this.showChoice()
  }

  private showCores(): void {
    const item = DBMgr.row('itemsDB', this.#id)
    if (!item) return
    this.itemFace.need('nameLbl', Label).text = item.name
    this.itemFace.need('item', Sprite).src = `ui/public#quality0${item.quality}`
    this.itemFace.need('item/icon', Sprite).src = `icon/${item.icon}`
    this.itemFace.need('rateLbl', Label).text = CreaturModel.starItemNum
  }

  private showChoice(): void {
    const { itemFace } = this
    this.creatureFace.need('mask').active = CreaturModel.costIdList.includes(this.#id)
    // The rest concerns the item's face only.
    if (!itemFace.active) return
    const { selectedCount, starItemNum } = CreaturModel
    // One position costs `starItemNum` items. With 2 selected at 10 each and 25 owned, 20 are
    // used; the 5 left are fewer than 10, so adding is disabled and taking away stays enabled.
    const used = selectedCount * starItemNum
    const owned = UserModel.instance.getItemNum(this.#id)
    itemFace.need('curLbl', RichText).text = used ? DBMgr.getLang(2384 /* …… */, owned, `-${used}`) : `${owned}`
    itemFace.need('countLbl', Label).text = selectedCount
    for (const [button, isUsable] of Object.entries({ btnAdd: owned - used >= starItemNum, btnSub: used > 0 })) {
      itemFace.need(button).active = isUsable
      // Each button has a twin whose name ends in 1, shown in its place while it cannot be used.
      itemFace.need(`${button}1`).active = !isUsable
    }
  }

  private add(): void {
    if (CreaturModel.isFullPos()) return void TipMgr.langTip(2380 /* 升星材料已选满 */)
    CreaturModel.costIdList.push(this.#id)
    this.announce()
  }

  private drop(): void {
    // One occurrence is removed per call, so an item that fills three positions still fills two
    // afterwards.
    dropMaterial(this.#id)
    this.announce()
  }

  private announce(): void {
    this.showChoice()
    MsgMgr.emit('CREATURSTARUPSELECTCONFIRM')
  }
}
