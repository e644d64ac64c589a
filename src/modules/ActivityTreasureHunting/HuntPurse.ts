/*
 * Shows three counts and keeps them current: each currency has an event, and any of them redraws
 * all three. The listeners are removed when the component ends.
 */
import { smallIconOf } from '#common/costs.ts'
import { Component, Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'

/**
 * The order is binding: place 0 belongs to the node item1, place 1 to item2, and showCounts()
 * names the same items for the same nodes.
 */
const CURRENCIES = [ItemEnums.HUANGJING, ItemEnums.JINJUE, ItemEnums.GOLD]
const EVENTS = ['UPDATEHUANGJING', 'UPDATEJINJUE', 'UPDATEGOLD'] as const

/** The bar with the hunt's two currencies and gold, each with the way to get more. */
export class HuntPurse extends Component {
  override onLoad(): void {
    for (const [index, item] of CURRENCIES.entries()) {
      this.need(`item${index + 1}/icon`, Sprite).src = smallIconOf(item)
      this.need(`item${index + 1}/btn_common_huobijia`).on('touchend', () => TipMgr.itemWay(item))
    }
    for (const event of EVENTS) {
      MsgMgr.on(event, this.showCounts, this)
      // Takes the same function and target as the registration, so that just this component's
      // listener goes.
      this.atEnd(() => MsgMgr.off(event, this.showCounts, this))
    }
    // Fills in the counts at the start, before any event has come.
    this.showCounts()
  }

  private showCounts(): void {
    const user = UserModel.instance
    this.need('item1/num', Label).text = user.getItemNumFormat(ItemEnums.HUANGJING)
    this.need('item2/num', Label).text = user.getItemNumFormat(ItemEnums.JINJUE)
    this.need('item3/num', Label).text = user.getItemNum(ItemEnums.GOLD)
  }
}
