/*
 * Puts the cost of a deed before the player, and calls the deed back only after a yes. A subclass
 * supplies the deed, which names the opening event, the cost and the flag in `SceneModel`.
 */
import { showCost } from '#common/costs.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { PaidDeed } from './paidDeeds.ts'

/** Asks whether a deed is worth its cost. Only a yes stores the tick that ends the asking. */
export abstract class CostConfirmTip extends UIBase {
  protected abstract readonly deed: PaidDeed
  private readonly tick = this.need('dk_common_gouxuan/img_common_gou')

  override init(): void {
    const { tick, deed } = this
    this.popup = Entrance.ZOOM
    this.tap('btn_common_zi', this.hide)
    this.tap('dk_common_gouxuan', () => Object.assign(tick, { active: !tick.active }))
    this.openOn(deed.question, ({ cb }) => {
      showCost(this.need('words/cost'), ...deed.cost())
      // The flag is the opposite of the tick: true leaves the box empty, and a yes with the box
      // ticked stores false.
      tick.active = !SceneModel[deed.flag]
      this.tap('pulic_btn_yellow', () => {
        SceneModel[deed.flag] = !tick.active
        cb()
        this.hide()
      })
    })
  }
}
