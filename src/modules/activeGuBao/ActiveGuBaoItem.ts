/*
 * Draws one treasure of the collection from its table row and the player's record of it, and
 * decides what a tap does. `showItem` has to come before a tap can have an effect, since it stores
 * the row and sets the wake button that the tap goes by. After a successful wake the tile itself
 * isn't touched: it announces the change, and the collection window redraws the list.
 */
import { Component, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { showFragmentBar, showQualityGlow } from '#modules/gubao/parts.ts'
import { int } from '#utils/num.ts'
import { heroStar2 } from '#utils/stars.ts'
import { ActiveGuBaoModel, starUpCost } from './ActiveGuBaoModel.ts'
import { requestActivation } from './requests.ts'
import { showActiveTags } from './tags.ts'

const TINTS = { owned: '#FFFFFF', lacking: '#787878' }

/** An active treasure in the collection. A tap wakes it if its fragments are there, and else shows its stars. */
export class ActiveGuBaoItem extends Component {
  private readonly wakeButton = this.need('btnHeCheng')
  #row: Row<'ActiveGubaoDB'> | undefined
  #index = 0

  override onLoad(): void {
    onRequestTap(this.node, () => this.tapped())
  }

  showItem(row: Row<'ActiveGubaoDB'>, index: number): void {
    this.#row = row
    // Passed on as `idx` to the star window, which finds its treasure by that place alone, so it
    // has to be the place in `DBMgr.activeGuBaoArr`.
    this.#index = index
    const user = UserModel.instance
    const record = user.activeGubaoMap[row.id]
    const canWake = ActiveGuBaoModel.isCanActiveActiveGuBao(row.id)
    showQualityGlow(this.need('qualityEffect'), row.quality)
    this.need('img', Sprite).src = `icon/${row.img}`
    this.need('img').color = record ? TINTS.owned : TINTS.lacking
    this.need('name', Label).text = row.name
    heroStar2(this.need('stars'), record?.star ?? 0)
    showActiveTags(this.need('flags'), row)
    this.wakeButton.active = canWake
    this.need('fragment').active = !canWake
    // The bar counts towards the next star for a treasure the player has, and towards its first
    // making for one he lacks.
    const needed = record ? int(starUpCost(record)?.[0]?.[1]) : row.synthesisNum
    showFragmentBar(this.need('fragment'), user.getItemNum(row.debrisId), needed)
    // The two cases exclude each other: waking needs a missing record, a further star an existing
    // one.
    this.need('red').active = canWake || ActiveGuBaoModel.isCanLianHuaActiveGuBao(row.id)
  }

  private tapped(): void {
    const activeGubaoTb = this.#row
    if (!activeGubaoTb) return
    // The button's visibility holds the answer from the last drawing, so the tap does what the
    // tile shows.
    if (this.wakeButton.active) this.wake(activeGubaoTb.id)
    else UIMgr.dispatch(UIEnums.ACTIVEGUBAOSTARIP, 'ACTIVEGUBAOSTARUP', { activeGubaoTb, idx: this.#index })
  }

  private wake(id: number): void {
    requestActivation(id, () => {
      // the power follows when the popup closes; without a popup it has to follow now
      if (!this.valid) return AttMgr.updateFight(false)
      TipMgr.getActiveGubaoTip(id, true)
      MsgMgr.emit('ACTIVEGUBAOFINISH')
    })
  }
}
