/*
 * One cell of the frame tab: it plays the frame's animation, puts a lock on a frame without a
 * record, and shows the serial text, hiding its label when that text is empty.
 */
import { serialText } from '#common/PlayerAvatar.ts'
import { Label } from '#engine'
import type { Row } from '#model/db.ts'
import type { OwnedOrnament } from './messages.ts'
import { OrnamentCell } from './OrnamentCell.ts'
import { frames } from './ornamentKinds.ts'

export class HeadFrameChangeItem extends OrnamentCell<Row<'HeadsFrameDB'>> {
  protected readonly kind = frames

  protected draw({ icon }: Row<'HeadsFrameDB'>, record: OwnedOrnament | undefined): void {
    const serial = this.need('bg/lab', Label)
    this.need('lock').active = !record
    this.showSkeleton(`headFrames/${icon}`)
    serial.text = serialText(record?.ext)
    serial.node.active = serial.text !== ''
  }
}
