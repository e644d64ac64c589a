/*
 * Lets the player choose what a star-up consumes. The choice is written straight into
 * `CreaturModel.costIdList`: the list's cells add and drop ids and emit an event that makes
 * `showChoice` redraw the positions, while a tap on a position takes its id back here. Confirming
 * sends no request; it closes the window and tells the listeners that the choice is made.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { dropMaterial, materialQuality, type Star, showPositions } from './starUp.ts'

/** Fills the positions of a star-up with creatures and cores. */
export class CreaturStarUpSelect extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView)
  private readonly slots = this.need('posGroup')
  private kindName = ''

  override init(): void {
    this.openOn('CREATURSTARUPSELECT', this.listMaterials)
    this.hear('CREATURSTARUPSELECTCONFIRM', this.showChoice)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnSelect', this.confirm)
    for (const [index, slot] of this.slots.children.entries()) this.tap(slot, () => this.takeBack(index))
  }

  private listMaterials({ type: group }: Star): void {
    const [kind] = DBMgr.creaturRaceMap[group] ?? []
    this.kindName = kind?.name ?? ''
    // The item is one extra row behind the creatures, and its `itemId` key is what tells the cell
    // to draw it as an item.
    this.list.setDataList([...CreaturModel.getOrangeCreaturList(group), { itemId: kind?.starItem }])
    this.need('descLbl2', Label).text = DBMgr.getLang(2363 /* 请选择灵兽或专属材料… */)
    this.showChoice()
  }

  private showChoice(): void {
    showPositions(this.slots)
    const filled = `${CreaturModel.costIdList.length}/${CreaturModel.posCount}`
    this.need('descLbl1', Label).text = DBMgr.getLang(2364 /* 需要…：… */, materialQuality() + this.kindName, filled)
  }

  private takeBack(position: number): void {
    // A tap on an empty position passes undefined, which `dropMaterial` ignores.
    dropMaterial(CreaturModel.costIdList[position])
    this.showChoice()
    // The cells mark chosen ids, so the list has to be redrawn too.
    this.list.flush()
  }

  private confirm(): void {
    if (!CreaturModel.costIdList.length) return void TipMgr.langTip(2381 /* 请先选择升星材料 */)
    this.hide()
    MsgMgr.emit('CREATURSTARUPSELECTCOMPLETE')
  }
}
