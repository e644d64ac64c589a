import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { piecesInBag } from './equipment.ts'

declare module '#types' {
  interface Events {
    /** Lists the pieces for a slot. */
    HEROEQUIPLIST: [slot: { type: number }]
    /** The items that the player has chosen to wear. */
    HEROEQUIPWEAR: [items: string[]]
  }
}

/** The pieces in the bag that fit one slot. The equipment window puts the chosen one on. */
export class HeroEquipList extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<string>)

  override init(): void {
    this.hear('HEROEQUIPLIST', this.showPieces)
    this.hear('HEROEQUIPWEAR', this.hide)
  }

  private showPieces({ type }: { type: number }): void {
    const pieces = piecesInBag(type)
    this.show()
    this.need('dk_common_juese').active = !pieces.length
    this.list.setDataList(pieces)
  }
}
