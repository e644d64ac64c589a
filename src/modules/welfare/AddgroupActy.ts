import { ItemView } from '#common/ItemView.ts'
import { Label, platform } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { Global } from '#src/Global.ts'
import { ADD_GROUP_ENTRY, WelfareActivityBase } from './WelfareActivityBase.ts'

/** Invites the player into the community's chat group. */
export class AddgroupActy extends WelfareActivityBase {
  override curActivityId = ADD_GROUP_ENTRY

  override onLoad(): void {
    this.need('group', Label).text = Global.platform?.groupnum ?? ''
    for (const id of DBMgr.setting('GROUP_BONUS_ICONS').split('|')) {
      const cell = this.need('content').add(ItemView.create())
      Object.assign(cell, { id, num: 0 })
      cell.showName()
    }
    this.tap('add', this.join)
  }

  /** Nobody tells the game whether the player has joined; so the tap counts, on this device. */
  private join(): void {
    platform.storage.set(`addgroup1${Global.playerId}`, '1')
    RedMgr.updateRed(RedMgr.ADDGROUP)
    Global.platform?.addGroup()
  }
}
