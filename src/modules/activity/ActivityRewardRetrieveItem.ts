import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'

/** A feature whose missed rewards can be had back. */
export class ActivityRewardRetrieveItem extends Component implements ListCell<Row<'RewardRecoveryDB'>> {
  showItem({ functionID }: Row<'RewardRecoveryDB'>): void {
    this.need('lab1', Label).text = DBMgr.row('FunctionUnlockDB', functionID)?.name ?? ''
  }
}
