/*
 * Fills one row of a week's ranking with the player's portrait, title, power, supplies and reward.
 * Place and reward follow from the row's position, not from the entry, so the list must already be
 * in order.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { showPlace } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRow } from '#modules/tips/rewardList.ts'
import type { EscortRankEntry } from './messages.ts'

const NAME_SIZE = 22
/**
 * Also used by `EscortRank` for the player's own row, to match the rows above it.
 */
export const REWARDS_WIDTH = 250

/** A place in the ranking of a week. */
export class EscortRankItem extends Component implements ListCell<EscortRankEntry> {
  showItem(entry: EscortRankEntry, index: number): void {
    const { id = 0, pic, lv, userHeadsFrame, tianDaoId, name = '', fightValue = 0, value1 = 0 } = entry
    showPlace(this.need('icon_rank'), this.need('lab_rank'), index + 1)
    this.need('PlayerAvatar', PlayerAvatar).updateView(id, pic, lv, userHeadsFrame, null, false)
    const tag = this.need('TouXian', TouXian)
    // Anchored at its left edge, so names of different lengths start at the same place.
    tag.anchorX = 0
    tag.updateView(tianDaoId, name)
    tag.userNameFontSize = NAME_SIZE
    this.need('fight/power', Label).text = fightValue
    this.need('supplies', Label).text = Tool.formatNum(value1)
    // Positions count from 0 and ranks from 1: the first row gets the reward of rank 1.
    fillRow(this.need('rewards'), DBMgr.getEscortRankingData(index + 1)?.Reward, REWARDS_WIDTH)
  }
}
