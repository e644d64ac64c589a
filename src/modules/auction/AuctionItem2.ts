/*
 * Shows one row of the dividends, with the expected range until the guild's auction is over and
 * the real share afterwards. The phase comes from a single lot that `AuctionModel` picks for the
 * whole auction, the share and claim state from `rspdBonusMap`. When a phase ends or a share is
 * claimed, the cell emits `UPDATEAUCTIONBONUS`, and the auction window requests the figures and
 * draws the cells again.
 */
import { Component, Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { AuctionModel } from './AuctionModel.ts'

declare module '#types' {
  interface Events {
    /** Leads from the dividends to the guild's lots. */
    AUCTIONGO: []
    UPDATEAUCTIONBONUS: []
  }
}

const { NotStarted, InProgress, Ended } = GameEnum.AuctionStatusEnum
/** Where a row's `dividend` has the player's share. */
const SHARE = 4
/**
 * A row that is absent from `stateMap` gives undefined, which is not equal to 0, so it can't be
 * claimed.
 */
const CLAIMABLE = 0
const CLAIMED = 1

/** The player's share in what one source of lots has brought his guild. */
export class AuctionItem2 extends Component implements ListCell<Row<'AuctionDB'>> {
  private row: Row<'AuctionDB'> | undefined
  /** When the next phase of the auction begins, if one is to come. */
  private phaseEnd = 0

  override onLoad(): void {
    this.need('btnGo').on('touchstart', () => MsgMgr.emit('AUCTIONGO'), this)
    const button = this.need('btnGet')
    button.on('touchstart', () => lockDuringRequest(button, () => this.claim()), this)
  }

  showItem(row: Row<'AuctionDB'>): void {
    this.row = row
    this.need('itemImg', Sprite).src = `ui/auction#${row.rewardPicture}`
    this.need('name', Label).text = row.typeTitle
    const listing = AuctionModel.getAuctionStateData()
    // With no lots known, the auction counts as not started.
    const phase = listing ? AuctionModel.getAuctionState(listing) : NotStarted
    const { auctionDividendMap, stateMap } = AuctionModel.rspdBonusMap ?? {}
    // The share stays undefined before the end even if the server already names one, and the
    // expected range is shown instead.
    const share = phase === Ended ? auctionDividendMap?.[row.id]?.dividend[SHARE] : undefined
    // A text such as '100|500' gives 100 as the least and 500 as the most; a missing part stays
    // blank.
    const [least = '', most = ''] = row.rewardExpect.split('|')
    this.need('state1').active = share !== undefined
    this.need('state2').active = share === undefined
    this.need('state1/numLbl', Label).text = share ?? ''
    this.need('state2/numLbl1', Label).text = least
    this.need('state2/numLbl2', Label).text = most
    const canClaim = phase === Ended && stateMap?.[row.id] === CLAIMABLE
    // Exactly one of the three buttons is active: `btnGo` while the auction runs, `btnGet` after
    // it with a share to claim, `btnGray` otherwise.
    this.need('btnGo').active = phase === InProgress
    this.need('btnGet').active = canClaim
    this.need('btnGray').active = phase !== InProgress && !canClaim
    this.need('phase', Label).text =
      phase === NotStarted
        ? DBMgr.getLang(1314 /* 未解锁 */)
        : phase === InProgress
          ? DBMgr.getLang(2350 /* 仙盟拍卖进行中 */)
          : DBMgr.getLang(2351 /* 仙盟拍卖已结束 */)
    // Before the start this is the start, during the auction its end. Afterwards, or without a
    // lot, it is 0, which turns off the check in `update`.
    this.phaseEnd = (phase === NotStarted ? listing?.startTime : phase === InProgress && listing?.endTime) || 0
  }

  override update(): void {
    if (!this.phaseEnd || UserModel.instance.servertime < this.phaseEnd) return
    // Cleared before the event, so that later updates don't emit again while the new figures are
    // on their way. `showItem` sets it anew.
    this.phaseEnd = 0
    MsgMgr.emit('UPDATEAUCTIONBONUS')
  }

  private claim(): void {
    // The row is held for the answer, by which time the cell may show another one.
    const { row } = this
    if (!row) return
    Http.send(14621, { auctionId: row.id }, ({ rewardMap }) => {
      const { stateMap } = AuctionModel.rspdBonusMap ?? {}
      // Marked in the model at once, so a redraw from it no longer offers the claim.
      if (stateMap) stateMap[row.id] = CLAIMED
      TipMgr.showItems(rewardMap)
      MsgMgr.emit('UPDATEAUCTIONBONUS')
    })
  }
}
