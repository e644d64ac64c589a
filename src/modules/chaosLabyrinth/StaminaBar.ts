/*
 * Shows gold and stamina and redraws them on the item and gold events. It listens from loading
 * until its end, and the stamina item and its ceiling are read from the rules on each redraw.
 */
import { smallIconOf } from '#common/costs.ts'
import { Component, Label, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { runCost, staminaCeiling } from './rules.ts'

/**
 * Uses no `this`, so it can be passed as a touch handler as it stands.
 */
export function showStaminaSources(): void {
  UIMgr.dispatch(UIEnums.ITEMWAY2, 'ITEMWAY2', runCost()[0])
}

/** The player's gold and stamina, in the corner of each window of the labyrinth. It keeps itself current. */
export class StaminaBar extends Component {
  override onLoad(): void {
    this.node.x += edgeShift()
    this.need('icon1', Sprite).src = smallIconOf(ItemEnums.GOLD)
    this.need('icon2', Sprite).src = smallIconOf(runCost()[0])
    // The plus buttons are optional: a bar without them just shows the numbers.
    this.find('add1')?.on('touchend', () => TipMgr.itemWay(ItemEnums.GOLD))
    this.find('add2')?.on('touchend', showStaminaSources)
    for (const event of ['COMMONITEMCHANGE', 'UPDATEGOLD'] as const) {
      MsgMgr.on(event, this.updateView, this)
      // Without this, MsgMgr would go on calling a bar that has ended.
      this.atEnd(() => MsgMgr.off(event, this.updateView, this))
    }
    // The events only report changes, so the first values are drawn here.
    this.updateView()
  }

  updateView(): void {
    const user = UserModel.instance
    this.need('lb_1', Label).text = user.formatGold
    this.need('lb_2', Label).text = `${user.getItemNumFormat(runCost()[0])}/${staminaCeiling()}`
  }
}
