/*
 * Lets the player choose how many of one item to use and sends that number to the server. An
 * accepted use redraws the window with the new count and sets a flag, and on closing the flag
 * decides whether listeners are told.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { RunCounter } from './RunCounter.ts'
import { runCost } from './rules.ts'

/** Turns items into stamina. */
export class ChaosLabyrinthUseItemTip extends UIBase {
  private readonly counter = new RunCounter(this.node)
  private itemId = 0
  private maxNum = 99
  private isBuySucess = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHAOSLABYRINTHUSEITEMTIP', this.showItem)
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnUse', this.useItems)
  }

  override flushData(): void {
    this.showItem(this.itemId)
  }

  private showItem(itemId: Num): boolean {
    const item = DBMgr.row('itemsDB', itemId)
    // An id without a table row leaves the window's state and labels as they were.
    if (!item) return false
    const held = UserModel.instance.getItemNum(itemId)
    this.itemId = int(itemId)
    this.maxNum = Math.min(held, this.maxNum)
    this.counter.limitTo(this.maxNum)
    Object.assign(ItemView.in(this.need('item')), { id: itemId, showtip: false })
    this.need('nameLbl', Label).text = item.name
    this.need('hasLbl', Label).text = `${DBMgr.getLang(1199 /* 拥有 */)}：${DBMgr.formatNum(held)}`
    this.need('descLbl', Label).text = item.desc
    // Exactly one of the two buttons shows: the working one while any are held, the grey one at
    // zero.
    this.need('btnUse').active = held > 0
    this.need('btnGray').active = held <= 0
    return true
  }

  private useItems(): void {
    // Read once, so the floating text names the amount that was sent even if the counter is moved
    // before the answer.
    const itemNum = this.counter.value
    this.request(10301, { itemId: this.itemId, itemNum }, () => {
      this.isBuySucess = true
      TipMgr.rewardFloatingText([[runCost()[0], itemNum]], this.need('btnUse'))
      this.showItem(this.itemId)
    })
  }

  override hide(): void {
    // The window closes first, so listeners to the event below run after it is hidden.
    super.hide()
    if (this.isBuySucess) MsgMgr.emit('CHAOSLABYRINTHUSEITEMCB')
  }
}
