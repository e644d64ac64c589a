/*
 * Draws one listing and sends the player's bids, purchases and follow changes for it. A tap on a
 * price checks the gold, opens the confirming window with a callback, and only that callback sends
 * the request. The listing is not altered here after an answer; `tellChange` emits an event
 * instead, and the window that holds the list loads it afresh. The `from` mark set by that window
 * decides which event this is.
 */
import { Countdown } from '#common/Countdown.ts'
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { AuctionModel } from './AuctionModel.ts'
import { type AuctionListing, AuctionType, bidPrice, itemOf, LotStatus } from './rules.ts'

declare module '#types' {
  interface Events {
    AUCTIONBUYTIP: [question: AuctionQuestion]
    /** Something has changed that the list of followed lots shows. */
    UPDATEAUCTIONMYAUCTION: []
  }
}

/**
 * What the confirming window needs to know. `price` is in gold, and `cb` runs when the player
 * agrees; closing or cancelling drops it.
 */
export interface AuctionQuestion {
  /** 0 a bid, 1 buying outright. */
  state: number
  price: number
  itemId: number
  cb?: () => void
}

const { NotStarted, InProgress, Ended } = GameEnum.AuctionStatusEnum
const TIME_COLORS = { ahead: '#d95557', running: '#409a43' }

/** A lot with its prices, and the ways to get it. */
export class AuctionItem extends Component implements ListCell<AuctionListing> {
  /**
   * The lot shown last. Every tap reads it at that moment, since `showItem` may have given the
   * cell another lot.
   */
  private listing: AuctionListing | undefined

  override onLoad(): void {
    this.need('btnBuy1').on('touchstart', this.askBid, this)
    this.need('btnOne1').on('touchend', this.askPurchase, this)
    onRequestTap(this.need('follow'), () => this.changeFollowing())
  }

  showItem(listing: AuctionListing): void {
    this.listing = listing
    const [item, count] = itemOf(listing)
    const cell = ItemView.in(this.need('wupin'))
    cell.id = item
    cell.num = count
    this.need('name', Label).text = cell.base?.name ?? ''
    this.need('buyLbl', Label).text = bidPrice(listing)
    this.need('oneLbl', Label).text = listing.priceTotal
    AuctionModel.setAuctionStateTag(AuctionModel.getAuctionTagState(listing), this.need('tag'))
    this.need('follow', Sprite).src = `ui/auction#icon_paimaihang_${listing.attention ? 'yi' : 'wei'}shoucang`
    this.showState(listing)
  }

  private showState(listing: AuctionListing): void {
    // A lot that is no longer open counts as ended even while its `endTime` is still ahead. Only
    // for open lots does the clock decide.
    const state = listing.status === LotStatus.OPEN ? AuctionModel.getAuctionState(listing) : Ended
    const isAhead = state === NotStarted
    for (const button of ['btnBuy', 'btnOne']) {
      // The buttons ending in 1 carry the tap handlers; those ending in 2 take their place before
      // the start, when nothing can be bought. An ended lot keeps the first kind beneath its mask.
      this.need(`${button}1`).active = !isAhead
      this.need(`${button}2`).active = isAhead
    }
    this.need('mask').active = state === Ended
    const time = this.need('time')
    time.active = state !== Ended
    time.color = isAhead ? TIME_COLORS.ahead : TIME_COLORS.running
    time.y = isAhead ? 14 : 0
    const words = this.need('state', Label)
    // While the lot runs, the countdown stands alone in the middle; before the start it moves up
    // to make room for these words.
    words.text = state === InProgress ? '' : state === Ended ? DBMgr.getLang(2271) : DBMgr.getLang(2270)
    words.node.y = isAhead ? -14 : 0
    const ended = () => MsgMgr.emit('UPDATEAUCTIONVIEW', false)
    // The cell may still be counting for the lot it showed before, so an ended lot has to stop
    // that countdown.
    if (state === Ended) Countdown.stop(time)
    else Countdown.start(time, isAhead ? listing.startTime : listing.endTime, { ended })
  }

  private get isGuilds(): boolean {
    const { auctionType, from } = this.listing ?? {}
    // The type given by the server goes first. Without one, `from` decides, and a followed lot,
    // marked 'mine', then counts as the world's.
    return auctionType ? auctionType === AuctionType.GUILD : from === 'guild'
  }

  private askBid(): void {
    const { listing } = this
    if (!listing) return
    // The price is fixed at the tap: the amount that the player confirms is the amount sent, even
    // if the listing changes in between.
    const price = bidPrice(listing)
    const { id } = listing
    const message = this.isGuilds ? 14602 : 14612
    this.ask(0, price, done => Http.send(message, { id, actionPrice: price }, done))
  }

  private askPurchase(): void {
    const { listing } = this
    if (!listing) return
    const { id } = listing
    const message = this.isGuilds ? 14603 : 14613
    // Buying outright sends the id alone; the total is used for the check and the question.
    this.ask(1, listing.priceTotal, done => Http.send(message, { id }, done))
  }

  /** Has the player confirm a price that he can pay. The cell may show another lot by the time he does. */
  private ask(state: number, price: number, send: (done: () => void) => void): void {
    // Held in a local constant, so that item, success message and event belong to the lot that was
    // tapped, whatever the cell shows when the answer comes.
    const { listing } = this
    if (!listing) return
    // Too little gold leads to the ways of getting more, and no question is asked.
    if (!TipMgr.checkItem(ItemEnums.GOLD, price, false)) {
      TipMgr.itemWay(ItemEnums.GOLD)
      return
    }
    const done = () => {
      TipMgr.langTip(2276 /* 出价成功 */)
      tellChange(listing)
    }
    const question = { state, price, itemId: itemOf(listing)[0], cb: () => send(done) }
    UIMgr.dispatch(UIEnums.AUCTIONBUYTIP, 'AUCTIONBUYTIP', question)
  }

  private changeFollowing(): void {
    const { listing } = this
    if (!listing) return
    const { id } = listing
    // Ending the following needs just the id, while starting it also has to name the auction. The
    // `attention` flag stays as it is until the list is loaded again.
    if (listing.attention) Http.send(14608, { id }, () => tellChange(listing))
    else {
      const auctionType = this.isGuilds ? AuctionType.GUILD : AuctionType.WORLD
      Http.send(14607, { id, auctionType }, () => {
        TipMgr.langTip(2294 /* 已关注，可在“我的关注… */)
        tellChange(listing)
      })
    }
  }
}

/**
 * A change made in the followed list refreshes that list; any other refreshes the auction window
 * without forcing a new menu.
 */
function tellChange({ from }: AuctionListing): void {
  if (from === 'mine') MsgMgr.emit('UPDATEAUCTIONMYAUCTION')
  else MsgMgr.emit('UPDATEAUCTIONVIEW', false)
}
