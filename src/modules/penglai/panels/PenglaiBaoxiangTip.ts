/*
 * Shows what a chest node may hold and, once answered, steps onto the node, credits the items,
 * shows the reward and hands the reply to the screen.
 */
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { NodeEvent } from '../messages.ts'
import { NodePanel } from './EventPanel.ts'
import { showDrop } from './showDrop.ts'

/** A chest, with what may lie in it. */
export class PenglaiBaoxiangTip extends NodePanel<NodeEvent> {
  protected override draw(_entry: NodeEvent, { parameter }: Row<'ExpeditionEventDB'>): void {
    showDrop(this.need('info/items'), parameter[0])
  }

  protected override answer(): void {
    if (!this._data) return
    this.send({ nodeId: this._data.id }, reply => {
      // The items are credited even if the screen has closed meanwhile.
      UserModel.instance.updateItem(reply.itemNumMap)
      this.toast()
      TipMgr.modifyRewardDataTip(reply.dropItemMap ?? {}, reply.shareResult)
      this.finish(reply)
      this.hide()
    })
  }
}
