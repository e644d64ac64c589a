/*
 * Draws one day of the week card: its free and paid rewards, its number, and the pieces of the
 * line to the days before and after. The stage of both rewards is kept from the last drawing, and
 * a tap consults it to decide whether to ask the page for a claim.
 */
import { markCell, Stage, stageOf } from '#common/claims.ts'
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { updateItems } from '#utils/itemCells.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

type CardDay = Row<'newHeroActivityWeekDB'>

const REACHED = { frame: 'dk_dengjijijing_dengji1', outline: '#b3760b' }
const AHEAD = { frame: 'dk_dengjijijing_dengji2', outline: '#6c6c6c' }

/** A day of the week card, on the line that joins it to its neighbours. */
export class NewHeroActyWeeklyCardItem extends Component implements ListCell<CardDay> {
  /**
   * Keyed by the names of the holder nodes, so that the tap handlers, set once, find the stage of
   * the row now shown.
   */
  private readonly stages = { wupin1: Stage.UNDER_WAY as Stage, wupin2: Stage.UNDER_WAY as Stage }

  override onLoad(): void {
    for (const holder of ['wupin1', 'wupin2'] as const) {
      onRequestTap(this.need(holder), () => {
        // The event carries no row, as a single claim takes everything that is due.
        if (this.stages[holder] === Stage.CLAIMABLE) MsgMgr.emit('NEWHEROACTYCLICKWEEKLYCARITEM')
      })
    }
  }

  showItem(row: CardDay, index: number): void {
    // Without a record no day is reached and the card counts as not bought.
    const { maxDay = 0, freeGetId = 0, payGetId = 0, recharge = false } = NewHeroActyModel.weekCardRspdData ?? {}
    const isReached = row.day <= maxDay
    const { frame, outline } = isReached ? REACHED : AHEAD
    // Undefined for the last day, which then has no line after it.
    const next = NewHeroActyModel.getLimitWeekCardDataList()[index + 1]
    // Claims are kept as the last claimed row, so a `freeGetId` of 2 marks the rows with ID 1 and
    // 2 as claimed.
    this.stages.wupin1 = stageOf(isReached, row.ID <= freeGetId)
    // The paid reward also needs the card: a reached day stays under way until it is bought.
    this.stages.wupin2 = stageOf(isReached && recharge, row.ID <= payGetId)
    showRewards(this.need('wupin1'), row.free, this.stages.wupin1)
    // The last argument marks the paid items as locked while the card isn't bought.
    showRewards(this.need('wupin2'), row.pay, this.stages.wupin2, !recharge)
    this.need('lvBgImg', Sprite).src = `ui/newHeroActy#${frame}`
    this.need('lvBgImg/dayLbl', Label).text = `${row.day}${DBMgr.getLang(1096 /* 天 */)}`
    this.need('lvBgImg/dayLbl', Label).outline = outline
    this.need('barBg1').active = index > 0
    // Each half of the line is filled when the day at its far end, or this day itself, is reached.
    // With a `maxDay` of 3, the cell of day 3 fills the half before it but not the one after,
    // since day 4 is still ahead.
    this.need('barImg1').active = index > 0 && isReached
    this.need('barBg2').active = next !== undefined
    this.need('barImg2').active = next !== undefined && next.day <= maxDay
  }
}

/** A tap on a reward that waits goes on to its holder; any other tells about the item. */
function showRewards(holder: Node, rewards: readonly Pair[], stage: Stage, unlock = false): void {
  // The item's own tip is turned off for a claimable reward, so that the tap serves the claim.
  updateItems(holder, rewards, true, { unlock, showtip: stage !== Stage.CLAIMABLE })
  // Marked after the update, which puts the cells into the holder; children that aren't item views
  // are passed over.
  for (const cell of holder.children) if (cell instanceof ItemView) markCell(cell, stage)
}
