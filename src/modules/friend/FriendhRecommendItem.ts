/*
 * Fills one row of the recommendations, showing the apply button or the mark of a pending
 * application. A tap only emits the player's id with FRIENDAPPLY; the page sends the request and
 * redraws the rows.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { PlayerBaseInfo } from './messages.ts'
import { PlayerRow } from './PlayerRow.ts'

/** A recommended player. */
export class FriendhRecommendItem extends PlayerRow {
  private readonly add = this.need('btnAdd')
  private readonly applied = this.need('imgHas')

  override onLoad(): void {
    this.tap('btnAdd', ({ uId }) => MsgMgr.emit('FRIENDAPPLY', uId))
  }

  override showItem(player: PlayerBaseInfo): void {
    super.showItem(player)
    this.add.active = !player.isApply
    this.applied.active = !!player.isApply
  }
}
