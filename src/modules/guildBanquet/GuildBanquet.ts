/*
 * Holds the latest list of tables, derives the player's own seat from it, and shows it five tables
 * at a time. The answer at opening, the answer to a refresh and the events of the two smaller
 * windows all run through `keepTables`, which replaces the list and redraws. The order there
 * matters: the seat decides the page, and page and page count decide what is drawn. A tap on a
 * table hands it to the tip window or, where no banquet is held, leads to the menu for hosting
 * one.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { type BanquetTables, isFull, type Seat, seatOf } from './rules.ts'
import { showTable } from './tables.ts'

const TABLES_PER_PAGE = 5
const FIRST_RETRY = 5
const INVITE_LOCK_SECONDS = 2
const EDGE_GAPS = { title: 20, buttons: 40 }

/** The guild's banquet hall: who hosts tables today, and who sits at them. */
export class GuildBanquet extends UIBase {
  private readonly tables = this.need('page').children
  private reply: BanquetTables | undefined
  /**
   * Derived from `reply` by `_myStatus`; it has to be worked out again whenever the list is
   * replaced, since `index` points into that list.
   */
  private seat: Seat = { isJion: false, isToastmaster: false }
  private _index = 0
  private _count = 1
  private _isInviteBtning = false

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.hear('GUILDBANQUETOPEN', this.keepTables)
    this.hear('GUILDBANQUETJOIN', this.keepTables)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btn_ghyh_yanhuikaixi', () => UIMgr.show(UIEnums.GUILDBANQUETMENU))
    this.tap('dk_ghyh_yaoqing/btn_ghyh_yaoqing', this.inviteHandler)
    this.tap('left', () => this.turnPage(-1))
    this.tap('right', () => this.turnPage(1))
    for (const table of this.tables) this.tap(table, this._tableHandler)
    if (Global.isLong) this.spreadOut()
    Http.send(12530, {}, this.whileOpen(this.keepTables), FIRST_RETRY)
  }

  private spreadOut(): void {
    const { longdis } = Global
    this.need('right').x += longdis + EDGE_GAPS.title
    for (const name of ['left', 'title']) this.need(name).x -= longdis + EDGE_GAPS.title
    for (const name of ['dk_ghyh_yaoqing', 'btn_ghyh_yanhuikaixi']) this.need(name).x += longdis + EDGE_GAPS.buttons
  }

  override flushData(): void {
    this.request(12530, {}, reply => {
      // Read before `keepTables`, which jumps to the player's own table or the first free one;
      // putting it back keeps a refresh from turning the page. The list may have shrunk: page 2 of
      // 11 tables becomes page 1 when 10 are left.
      const page = this._index
      this.keepTables(reply)
      this._index = Math.min(page, this._count - 1)
      this._updatePage()
    })
  }

  private get list() {
    return this.reply?.guildBanquetResult ?? []
  }

  private keepTables(reply: BanquetTables): void {
    this.reply = reply
    this._myStatus()
    this._index = this._pageIndex()
    this._count = this._pageNum()
    this._updateView()
  }

  _myStatus(): Seat {
    this.seat = seatOf(this.list, UserModel.instance.uId)
    return this.seat
  }

  /** The page of the player's table, else of the first with a free seat. */
  _pageIndex(): number {
    // Index 7 gives page 1. If the player has no seat and all tables are full, or there are none,
    // the position is -1, which would floor to page -1 and is raised to 0.
    const position = this.seat.index ?? this.list.findIndex(table => !isFull(table))
    return Math.max(0, Math.floor(position / TABLES_PER_PAGE))
  }

  _pageNum(): number {
    // An empty list still has one page, so that the upper bound in `turnPage` never drops to -1; 6
    // tables make 2 pages.
    return Math.max(1, Math.ceil(this.list.length / TABLES_PER_PAGE))
  }

  _updateView(): void {
    const { isJion, isToastmaster } = this.seat
    this.need('dk_ghyh_yaoqing').active = isToastmaster
    this.need('btn_ghyh_yanhuikaixi').active = !isJion
    this.need('lab1', Label).text = isJion
      ? DBMgr.getLang(1600 /* 你已入席，明日五点可再… */)
      : DBMgr.getLang(1601 /* 每日可入席一次：自己开… */)
    Countdown.start(this.need('dk_ghyh_yaoqing/lab_timer'), SceneModel.getEveryDayRefreshTime())
    this._updatePage()
  }

  _updatePage(): void {
    this.need('left').active = this._index > 0
    this.need('right').active = this._index < this._count - 1
    for (const [index, node] of this.tables.entries()) showTable(node, this.tableAt(index), !this.seat.isJion)
  }

  private tableAt(index: number) {
    // On page 1 the third node shows entry 5 + 2 = 7. Past the end this is undefined, which
    // `showTable` draws as a bare table.
    return this.list[TABLES_PER_PAGE * this._index + index]
  }

  private turnPage(by: number): void {
    this._index = Math.min(this._count - 1, Math.max(0, this._index + by))
    this._updatePage()
  }

  _tableHandler({ target, currentTarget }: TouchInfo): void {
    // a tap on a portrait is for that player
    if (!this.reply || target !== currentTarget) return
    const seat = this._myStatus()
    const table = this.tableAt(this.tables.indexOf(currentTarget))
    if (table) {
      const { id, dish } = table.guildHoldBanquet
      // `isJion` and `isToastmaster` tell of the player himself, wherever he sits; `isFull`,
      // `dish` and `banquetId` tell of the table tapped.
      const tapped = { ...seat, isFull: isFull(table), dish, banquetId: id }
      UIMgr.dispatch(UIEnums.GUILDBANQUETTABLETIP, 'GUILDBANQUETTABLETIP', tapped)
    } else if (seat.isJion) TipMgr.langTip(1608 /* 你今日已经入席 */)
    else UIMgr.show(UIEnums.GUILDBANQUETMENU)
  }

  inviteHandler(): void {
    // Without a seat the index is -1, which finds no table, so the handler ends on the next line.
    const table = this.list[this.seat.index ?? -1]
    if (!table || !this.seat.isToastmaster) return
    if (isFull(table)) {
      TipMgr.langTip(1617 /* 宾客已经坐满了 */)
      return
    }
    if (this._isInviteBtning) return
    const dish = DBMgr.row('GuildBanquetDB', table.guildHoldBanquet.dish)
    // The lock and the tip follow only a message that went out; after a failed send the player can
    // try again at once.
    if (!ChatMgr.send(12704, { content: DBMgr.getLang(1618 /* 我摆下了…，快来赴宴！ */, dish?.name ?? '') })) return
    this._isInviteBtning = true
    TickerMgr.setTimeout(INVITE_LOCK_SECONDS, () => {
      this._isInviteBtning = false
    })
    TipMgr.langTip(1609 /* 已在仙盟频道发出邀请 */)
  }
}
