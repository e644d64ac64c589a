/*
 * Fills one row with a guild trade and opens a tip about the buyer when his name is touched. The
 * touch handler is registered once, so it reads the buyer from a field that `showItem` renews with
 * each trade.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { sameId } from '#utils/num.ts'
import { type GuildTrade, LotStatus } from './rules.ts'
import { showTrade } from './trades.ts'

/** What became of one of the guild's lots. */
export class AuctionRecordGuildItem extends Component implements ListCell<GuildTrade> {
  private buyer = 0

  override onLoad(): void {
    this.need('buyerLbl').on('touchstart', () => {
      // The player's own name opens nothing.
      if (!sameId(this.buyer, UserModel.instance.uId)) TipMgr.friendTip(this.buyer)
    })
  }

  showItem(trade: GuildTrade): void {
    // Every status but -1 counts as sold; the buyer's name and the unsold label never show
    // together.
    const isSold = trade.status !== LotStatus.UNSOLD
    this.buyer = trade.auctionUId
    showTrade(this.node, trade, trade.auctionPrice)
    this.need('source', Label).text = DBMgr.data.AuctionDB[trade.auctionId]?.typeTitle ?? ''
    this.need('buyerLbl', Label).text = trade.auctionUName
    this.need('buyerLbl').active = isSold
    this.need('stateLbl').active = !isSold
  }
}
