/*
 * Draws one band of ranks with either a medal or a text, and the items it brings.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'

const LAST_MEDAL = 3

/** The reward of a band of ranks. */
export class StoreActivityRankRewardItem extends Component implements ListCell<Row<'StoreRankingRewardsDB'>> {
  /**
   * A band with a single number ends where it begins: [2] gives first 2 and last 2.
   */
  showItem({ ranking: [first = 0, last = first], reward }: Row<'StoreRankingRewardsDB'>): void {
    // The last rank decides: [2] gets a medal, while [4, 10] gets the text "4-10".
    const hasMedal = last <= LAST_MEDAL
    this.need('icon_rank').active = hasMedal
    this.need('lab_rank').active = !hasMedal
    if (hasMedal) this.need('icon_rank', Sprite).src = `ui/public#${SceneModel.rankIcon[first]}`
    this.need('lab_rank', Label).text = first === last ? first : `${first}-${last}`
    GameTool.updateItems(this.need('content'), reward)
  }
}
