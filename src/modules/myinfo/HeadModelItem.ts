/*
 * One cell of the model tab: the row only points to a role, whose icon becomes the portrait; a
 * role without a row gives an empty icon name.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { OwnedOrnament } from './messages.ts'
import { OrnamentCell } from './OrnamentCell.ts'
import { models } from './ornamentKinds.ts'

export class HeadModelItem extends OrnamentCell<Row<'HeadsModelDB'>> {
  protected readonly kind = models

  protected draw({ roleId }: Row<'HeadsModelDB'>, record: OwnedOrnament | undefined): void {
    this.showPortrait(DBMgr.row('RoleDB', roleId)?.icon ?? '', !!record)
  }
}
