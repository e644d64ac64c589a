/*
 * Lists the creatures from 13450 for one camp slot. The popup closes on the event that a row emits
 * once its creature has been stationed.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { showList } from '../cards.ts'
import type { CampPlace } from './messages.ts'

/** Chooses the creature for a slot of the camp. */
export class CreaturIdleSelect extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CREATURIDLESELECT', this.listCreatures)
    this.hear('CREATURIDLESELECTITEMHANDLE', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private listCreatures(place: CampPlace): void {
    this.request(13450, {}, ({ creaturList }) => {
      // Each row carries the slot's upPos and oldCreaturId, since the row itself sends the order.
      const rows = creaturList?.map(creature => ({ ...creature, ...place }))
      showList(this.need('scrollView', UIScrollView), this.need('empty'), rows)
    })
  }
}
