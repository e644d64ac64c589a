import { Label } from '#engine'
import type { Row } from '#model/db.ts'
import type { OwnedOrnament } from './messages.ts'
import { OrnamentCell } from './OrnamentCell.ts'
import { titles } from './ornamentKinds.ts'

export class HeadTitleItem extends OrnamentCell<Row<'HeadsTitleDB'>> {
  protected readonly kind = titles
  protected override wornMark = 'tag'

  protected draw({ icon, desc2 }: Row<'HeadsTitleDB'>, record: OwnedOrnament | undefined): void {
    this.need('bg2').active = !record
    this.showSkeleton(`headTitles/${icon}`)
    this.need('lblDesc', Label).text = desc2
  }

  /** The title that is left has been seen too, even if it was selected without a tap. */
  protected override select(): void {
    this.markSelectedSeen()
    super.select()
  }
}
