/*
 * Fills one row with a trade of the player's own. The shared parts are written by `showTrade`; the
 * status then selects a pair from a table, the first value for the tag and the second for the text
 * below.
 */
import { Component, Label } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { AuctionModel } from './AuctionModel.ts'
import { LotStatus, type OwnTrade } from './rules.ts'
import { showTrade } from './trades.ts'

const { AuctionFail, Bidding, AuctionSuccess } = GameEnum.AuctionTagStatusEnum
const OUTCOMES = {
  [LotStatus.UNSOLD]: [AuctionFail, 2283 /* 被他人拍走，仙玉已退回 */],
  [LotStatus.OPEN]: [Bidding, 2282 /* 竞拍尚在进行 */],
  [LotStatus.WON]: [AuctionSuccess, 2284 /* 竞价拍得，物品已由邮件… */],
  [LotStatus.BID_TO_THE_TOP]: [AuctionSuccess, 2284 /* 竞价拍得，物品已由邮件… */],
  [LotStatus.BOUGHT]: [AuctionSuccess, 2285 /* 一口价买下，物品已由邮件… */],
} as const

/**
 * Looks the number up among the table's keys, so -1 and 0 to 3 pass, and narrows the type for the
 * lookup.
 */
const isKnown = (status: number): status is keyof typeof OUTCOMES => status in OUTCOMES

/** What became of one of the player's bids. */
export class AuctionRecordPersonItem extends Component implements ListCell<OwnTrade> {
  showItem(trade: OwnTrade): void {
    showTrade(this.node, trade, trade.price)
    // A status that the table lacks, say 7, is shown as still open; destructuring a missing pair
    // would throw.
    const [tag, note] = OUTCOMES[isKnown(trade.status) ? trade.status : LotStatus.OPEN]
    AuctionModel.setAuctionStateTag(tag, this.need('state'))
    this.need('descLbl', Label).text = DBMgr.getLang(note)
  }
}
