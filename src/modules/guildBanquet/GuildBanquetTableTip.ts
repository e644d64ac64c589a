/*
 * Shows one tapped table and lets the player sit down at it with a gift. The gift panels are
 * filled once at opening, while `showTable` runs for each table handed over by event and chooses
 * between the gifts and a note that says why there is no seat. `join` uses the table remembered
 * there, sends the gift together with a request for the tables, and announces the new list by
 * event before it closes.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Merged } from '#koru/net/merged.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showDish, showPrice } from './dishes.ts'
import { type BanquetTables, reducedCost, type Seat } from './rules.ts'

export interface TappedTable extends Seat {
  isFull: boolean
  dish: number
  banquetId: number
}

declare module '#types' {
  interface Events {
    GUILDBANQUETTABLETIP: [table: TappedTable]
    /** The player has sat down; the tables as they are now. */
    GUILDBANQUETJOIN: [tables: BanquetTables]
  }
}

/** A table from near: its dish, and the gifts with which a guest may sit down. */
export class GuildBanquetTableTip extends UIBase {
  /**
   * Set by `showTable` once the dish is known; until then `join` does nothing.
   */
  private table: TappedTable | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUILDBANQUETTABLETIP', this.showTable)
    this.tap('blackBg', this.hide)
    this.tap('not/btn', this.hide)
    for (const gift of Object.values(DBMgr.data.GuildGiftDB)) {
      const panel = this.need(`can/item${gift.id}`)
      // A gift without a price gets item 0 and count 0, so that the cell and the button still have
      // a pair to show.
      const [cost = [0, 0]] = this.costOf(gift)
      panel.need('name', Label).text = gift.name
      panel.need('describe', Label).text = gift.describe
      const cell = ItemView.in(panel.need('item'))
      cell.id = cost[0]
      cell.num = cost[1]
      showPrice(panel.need('btn/cost'), cost)
      this.tapRequest(panel.need('btn'), () => this.join(gift))
    }
  }

  private showTable(table: TappedTable): boolean {
    const dish = DBMgr.row('GuildBanquetDB', table.dish)
    // Leaves before anything is stored or drawn, so an unknown dish does not replace the table
    // held so far.
    if (!dish) return false
    this.table = table
    showDish(this.need('dish'), dish)
    this.need('dish/name').color = SceneModel.qualityColorBaidi[dish.quality] ?? ''
    const isClosed = table.isJion || table.isFull
    this.need('can').active = !isClosed
    this.need('not').active = isClosed
    // A full table goes first: if the player has already sat down and the table is full too, the
    // text speaks of the full table. It is filled in any case, but seen only while `not` is
    // active.
    this.need('not/lb', Label).text = table.isFull
      ? DBMgr.getLang(1607 /* 这一桌已经坐满了 */)
      : DBMgr.getLang(1608 /* 你今日已经入席 */)
    return true
  }

  private costOf(gift: Row<'GuildGiftDB'>) {
    return reducedCost(gift.consume, UserModel.instance.guildSkillMap)
  }

  private join(gift: Row<'GuildGiftDB'>): void {
    if (!this.table || !TipMgr.checkItems(this.costOf(gift))) return
    const { banquetId } = this.table
    const close = this.whileOpen(this.hide)
    const sitDown = ({ 2532: reward, 2530: tables }: Merged<readonly [12532, 12530]>) => {
      const { state, rewardItemMap, shareResult } = reward
      // Without `state` there is no reward to show, yet the tables are still announced and the
      // window still closes.
      if (state) TipMgr.modifyRewardDataTip(rewardItemMap, shareResult, 1, SceneModel.gubaoMarkupType.GUILDBANQUEST)
      MsgMgr.emit('GUILDBANQUETJOIN', tables)
      close()
    }
    // after a refusal somebody else has the seat, as the hall shows by now
    Http.mergeSend([12532, 12530], [{ banquetId, courtesy: gift.id }, {}], sitDown, 0, close)
  }
}
