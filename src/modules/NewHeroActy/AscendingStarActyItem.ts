/*
 * Draws one gift of the list and turns taps on its buttons into events that carry the gift.
 * Whether it is claimed comes from the page's static record, so the cell must be shown again after
 * a claim.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { Row } from '#model/db.ts'
import { AscendingStarActy } from './AscendingStarActy.ts'
import { showStarGift } from './starGift.ts'

type Gift = Row<'AscendingStarDB'>

/** The gift for a number of stars. */
export class AscendingStarActyItem extends Component implements ListCell<Gift> {
  private gift: Gift | undefined

  override onLoad(): void {
    // The gift is read at the tap, so a cell that was given another one sends the current gift,
    // and one without a gift sends nothing.
    onRequestTap(this.need('btnGet'), () => this.gift && MsgMgr.emit('ASCENDINGSTARACTYGET', this.gift))
    this.need('btnGo').on('touchend', () => this.gift && MsgMgr.emit('ASCENDINGSTARACTYGO', this.gift))
  }

  showItem(gift: Gift): void {
    this.gift = gift
    showStarGift(this.node, gift, AscendingStarActy.rspdData?.rewardIdList ?? [])
  }
}
