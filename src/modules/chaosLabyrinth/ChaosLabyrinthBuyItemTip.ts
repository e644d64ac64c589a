/*
 * Shows a price and asks for consent, without buying anything itself. Confirming emits an event
 * with the id of the wanted item and closes the window; the listener has to do the rest.
 */
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { runCost } from './rules.ts'

/** Asks before stamina is bought. */
export class ChaosLabyrinthBuyItemTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHAOSLABYRINTHBUYITEMTIP', this.showPrice)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnCancel', this.hide)
    // The choice is written to `SceneModel` at once, so cancelling afterwards doesn't undo it.
    this.tap('checkBox', () => {
      SceneModel.chaosLabyrinthTip = !SceneModel.chaosLabyrinthTip
      this.showTick()
    })
    this.tap('btnConfirm', () => {
      MsgMgr.emit('CHAOSLABYRINTHBUYITEMTIPCB', runCost()[0])
      this.hide()
    })
  }

  /**
   * Two items are involved: the icon belongs to the one paid with, the name in the text to the one
   * that a run costs.
   */
  private showPrice([item, price]: Events['CHAOSLABYRINTHBUYITEMTIP'][0]): void {
    this.need('labs/itemImg', Sprite).src = `icon/${DBMgr.row('itemsDB', item)?.icon}`
    this.need('labs/descLbl', Label).text = DBMgr.getLang(
      1987 /* …，购买1枚…？ */,
      price,
      DBMgr.row('itemsDB', runCost()[0])?.name ?? '',
    )
    this.showTick()
  }

  private showTick(): void {
    this.need('checkBox/bg/checkImg').active = SceneModel.chaosLabyrinthTip
  }
}
