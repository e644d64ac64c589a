import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { num } from '#utils/num.ts'
import { growCard, layoutCard, rowsOf, showItem } from './cards.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** The player wants to use the herb that he reads about. */
    MEADICINALMATERIALTIPSELECT: []
  }
}

/** The language texts of the elements follow this one. */
const ELEMENTS = 1657
/** The card's height without attributes and button, unless a long description asks for more. */
const BASE_HEIGHT = 275
const BUTTON_ROOM = 75

/** Tells about a herb and, where `showBtn` is set, lets the player choose it. */
export class MedicinalMaterialTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly card = this.need('info')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('MEADICINALMATERIALTIP', this.showHerb, true)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('info/select', () => {
      MsgMgr.emit('MEADICINALMATERIALTIPSELECT')
      this.hide()
    })
  }

  private showHerb(herb: Events['MEADICINALMATERIALTIP'][0]): void {
    const { id, showBtn } = typeof herb === 'object' ? herb : { id: herb, showBtn: false }
    const item = DBMgr.row('itemsDB', id)
    if (!item) return
    const { card } = this
    showItem(card, id, item)
    const owned = UserModel.instance.getPanaceaNumById(id)
    card.need('quality/type', Label).text = `${DBMgr.getLang(1174 /* 类型 */)}：${item.type2text}`
    card.need('quality/num', Label).text = `${DBMgr.getLang(1248 /* 拥有数量 */)}：${DBMgr.formatNum(owned)}`
    card.need('desc', Label).text = item.desc
    const elements = (item.param3 ?? []).filter(([, value]) => num(value) !== 0)
    for (const name of ['aboveHeading', 'dk_common_tipsxbt', 'attributes']) card.need(name).active = elements.length > 0
    for (const [k, row] of rowsOf(card.need('attributes'), elements.length).entries()) {
      const [element, value] = elements[k]!
      row.need('', Label).text = `${DBMgr.getLang(ELEMENTS + num(element))}：${value}`
    }
    for (const name of ['line', 'select']) card.need(name).active = showBtn
    layoutCard(card, card.need('desc'))
    growCard(card, BASE_HEIGHT + card.need('attributes').height + (showBtn ? BUTTON_ROOM : 0))
    this.show()
  }
}
