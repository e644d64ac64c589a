/*
 * Shows one level in the battle pass list and sends the claims made on it. showItem stores the
 * level and draws it from WarOrderActivityModel, while the tap handlers look the stored level up
 * later. A claim does not alter the cell itself: it emits an event, the page loads a new answer,
 * and the list is then given its data again.
 */
import { ItemView } from '#common/ItemView.ts'
import { Track } from '#common/pass/track.ts'
import { Component, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import type { Num } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { updateItems } from '#utils/itemCells.ts'
import { showPassReward } from './showPassReward.ts'
import { WarOrderActivity } from './WarOrderActivity.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'
import { type PassLevel, PassRow } from './warOrder.ts'

declare module '#types' {
  interface Events {
    /** A reward was claimed, or the paid track bought. */
    GETWARORDERREWARD: []
    /** Something was to be claimed after the pass had ended. */
    WARORDERITEMHANDLE: []
  }
}

/** A level of the battle pass with its free and its paid rewards. */
export class WarOrderActivityItem extends Component implements ListCell<PassLevel> {
  private level: PassLevel | undefined
  /**
   * The handler reads the level at the tap, not at binding, because showItem may have given the
   * cell another one since. Each paid row sends the same level and track and never its own item,
   * so the claim is for the track's reward at that level.
   */
  private readonly paid = new BoundRows<Pair>(this.need('reward2'), row =>
    onRequestTap(row.need('btnGet'), () => this.on_btnGet_tap(Track.PAID, this.level?.id ?? 0)),
  )

  override onLoad(): void {
    onRequestTap(this.need('reward1/btnGet1'), () => this.on_btnGet_tap(Track.FREE, this.level?.id ?? 0))
  }

  showItem(level: PassLevel): void {
    this.level = level
    // The box has no row of its own, so a cell that is given it hides and skips the drawing.
    this.node.active = level.rewardType !== PassRow.BOX
    if (!this.node.active) return
    const { id, mark, freeReward, paidReward } = level
    const { commonMap, vipMap, chargeState } = WarOrderActivityModel.s_warInfoMap
    this.need('ground', Sprite).src = `ui/warOrderActivity#dk_zhanling_tiaomu${mark ? 'teshu' : ''}`
    updateItems(this.need('reward1/wupin1'), freeReward)
    // Before the first answer the claim maps are absent, which reads as not claimed.
    showMarks(this.need('reward1'), '1', !!commonMap?.[id], WarOrderActivityModel.isCanGetReward(id, Track.FREE))
    this.paid.fill(paidReward, (row, [item, count]) => {
      Object.assign(ItemView.in(row.need('wupin')), { id: item, num: count })
      showMarks(row, '', !!vipMap?.[id], WarOrderActivityModel.isCanGetReward(id, Track.PAID))
      row.need('imgLock').active = !chargeState
    })
  }

  on_btnGet_tap(track: number, id: Num): void {
    const activityId = WarOrderActivityModel.getWarOrderActyId()
    // The id is read anew at the tap, so a cell drawn for an ended pass is caught here before
    // anything is sent.
    if (!activityId || WarOrderActivity.surplustime <= 0) {
      TipMgr.langTip(1686 /* 本期战令已结束 */)
      MsgMgr.emit('WARORDERITEMHANDLE')
      return
    }
    Http.send(13601, { activityId, type: track, id: Number(id) }, ({ rewardMap }) => {
      showPassReward(rewardMap)
      MsgMgr.emit('GETWARORDERREWARD')
    })
  }
}

/**
 * Gives three states: claimed shows only the has mark, due shows the effect and the button, and a
 * level that is neither shows none of them. The suffix fits the node names, as in has1 for the
 * free reward and has for a paid row.
 */
function showMarks(reward: Node, suffix: string, isClaimed: boolean, isDue: boolean): void {
  reward.need(`has${suffix}`).active = isClaimed
  reward.need(`effect${suffix}`).active = !isClaimed && isDue
  reward.need(`btnGet${suffix}`).active = !isClaimed && isDue
}
