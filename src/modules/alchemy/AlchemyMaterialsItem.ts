/*
 * Shows a herb with its quality, icon and held number, and passes taps and long presses to two
 * callbacks that its owner sets. HerbPicker sets them anew whenever it fills its rows.
 */
import { LongPress } from '#common/press.ts'
import { Component, Label, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

/** A herb that the player may add. A tap chooses it, a long press tells about it. */
export class AlchemyMaterialsItem extends Component {
  onChoose: ((herb: number) => void) | undefined
  onRead: ((herb: number) => void) | undefined
  private herb = 0

  override onLoad(): void {
    // Callbacks and herb are looked up at the moment of the press, so wiring once is enough
    // however often the owner replaces them.
    const press = this.need('mask', LongPress)
    press.onTap = () => this.onChoose?.(this.herb)
    press.onPress = () => this.onRead?.(this.herb)
  }

  updateView(herb: Num): void {
    this.herb = int(herb)
    const item = DBMgr.row('itemsDB', herb)
    if (!item) return
    this.need('bg', Sprite).src = `ui/public#quality0${item.quality}`
    this.need('icon', Sprite).src = `icon/${item.icon}`
    this.need('count/layout/hasLbl', Label).text = DBMgr.formatNum(UserModel.instance.getPanaceaNumById(herb))
  }
}
