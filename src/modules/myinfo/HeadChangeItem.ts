/*
 * One cell of the avatar tab: it draws the row's icon as a portrait, greyed while the player has
 * no record of it.
 */
import type { Row } from '#model/db.ts'
import type { OwnedOrnament } from './messages.ts'
import { OrnamentCell } from './OrnamentCell.ts'
import { avatars } from './ornamentKinds.ts'

export class HeadChangeItem extends OrnamentCell<Row<'HeadsDB'>> {
  protected readonly kind = avatars

  protected draw({ icon }: Row<'HeadsDB'>, record: OwnedOrnament | undefined): void {
    this.showPortrait(icon, !!record)
  }
}
