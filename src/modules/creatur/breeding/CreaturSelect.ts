/*
 * Lists the creatures to choose from: the player's own, or possible partners for the creature in
 * the first slot. The shared `selectState` picks the texts and the request at the start, and one
 * method draws either reply. The window closes when a choice is announced.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { showList } from '../cards.ts'
import { BreedingHouse } from './BreedingHouse.ts'

/** Chooses the creature for one of the breeding house's two slots. */
export class CreaturSelect extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.hear('CRECTURSELECTED', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    const isOwn = BreedingHouse.selectState === 'self'
    this.need('title0').active = isOwn
    for (const path of ['title1', 'hintLbl']) this.need(path).active = !isOwn
    // Partners are asked for by the id in the first slot, or by 0 while that slot is empty.
    if (isOwn) this.request(13450, {}, this.updateView)
    else this.request(13455, { creaturId: BreedingHouse.HasSelectedArr[0]?.id ?? 0 }, this.updateView)
  }

  updateView({ creaturList }: { creaturList?: CreaturRecord[] | null }): void {
    showList(this.need('scrollView', UIScrollView), this.need('empty'), creaturList)
  }
}
