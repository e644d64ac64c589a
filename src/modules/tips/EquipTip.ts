import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { EquipPiece } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { layoutCard, showItem } from './cards.ts'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** The player wants another piece in place of this one (1), or to take it off (2). */
    EQUIPTIPFUN: [piece: EquipPiece, button: number]
  }
}

/** Shows the buttons to change a worn piece and to take it off. */
const WORN = 2
const SUIT_ACTIVE_COLOR = '#8FFF3C'
const SUIT_INACTIVE_COLOR = '#E2E0D6'

/** Tells about a piece of equipment; the hero's page does what its buttons say. */
export class EquipTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly card = this.need('tip')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('EQUIPTIP', this.showEquipment)
    this.tap('bg', this.hide)
  }

  private showEquipment(piece: EquipPiece): boolean {
    const item = DBMgr.row('itemsDB', piece.id)
    const equip = item && DBMgr.itemEquip(item.id)
    if (!item || !equip) return false
    const { card } = this
    showItem(card, item.id, equip)
    card.need('quality/type', Label).text = DBMgr.getLang(SceneModel.equiptypes[equip.type] ?? 0)
    card.need('quality/score', Label).text = equip.score
    const attributes = equip.baseAttribute.map(([key, value]) => AttMgr.formatAtt(key, value))
    card.need('attributes', Label).text = attributes.join('    ')
    for (const name of ['suit', 'line2']) card.need(name).active = equip.SuitId > 0
    if (equip.SuitId > 0) this.showSuit(equip, piece)
    card.need('desc', Label).text = item.desc
    this.showButtons(piece)
    layoutCard(card, card.need('desc'))
    return true
  }

  /** What more pieces of a suit add. Where the hero wears so many, it is what his own suits give him. */
  private showSuit(equip: Row<'EquipDB'>, { data }: EquipPiece): void {
    const worn = data && UserModel.instance.heroEquipMap[data.heroId]
    for (const count of [2, 3, 4, 5, 6] as const) {
      const own = worn && AttMgr.equipSuit(count, worn)
      const { SuitId, quality, star } = own ?? equip
      const [bonus] = DBMgr.data.EquipSuitDB[SuitId]?.[`suiteAttribute${count}`] ?? []
      const pieces = DBMgr.getLang(1165 /* …星…件 */, `${SceneModel.qualityName[quality] ?? ''}${star}`, count)
      const line = this.card.need(`suit/count${count}`, Label)
      line.text = bonus ? `${AttMgr.formatAtt(...bonus)}(${pieces})` : ''
      line.node.color = own ? SUIT_ACTIVE_COLOR : SUIT_INACTIVE_COLOR
    }
  }

  private showButtons(piece: EquipPiece): void {
    const buttons = this.card.need('buttons')
    for (const node of [buttons, this.card.need('line3')]) node.active = piece.type === WORN
    buttons.need('change/lb', Label).text = DBMgr.getLang(1167 /* 替换 */)
    for (const [k, name] of ['change', 'takeOff'].entries()) {
      buttons.need(name).on('touchend', () => {
        MsgMgr.emit('EQUIPTIPFUN', piece, k + 1)
        this.hide()
      })
    }
  }
}
