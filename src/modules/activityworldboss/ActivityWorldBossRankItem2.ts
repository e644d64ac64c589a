/*
 * Draws one row of the reward table: the ranks it covers and their items. A medal, chosen by the
 * first rank of the range, replaces the text when there is one.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'

/** A range of ranks and what it brings. */
export class ActivityWorldBossRankItem2 extends Component implements ListCell<Row<'WorldBossRankingRewardsDB'>> {
  /**
   * A range with one number is its own end, so [4] reads "4-4" and [4, 10] reads "4-10".
   */
  showItem({ ranking: [first = 0, last = first], Reward }: Row<'WorldBossRankingRewardsDB'>): void {
    const medal = SceneModel.rankIcon[first]
    this.need('rankImg').active = medal !== undefined
    this.need('rankLbl').active = !medal
    if (medal) this.need('rankImg', Sprite).src = `ui/public#${medal}`
    this.need('rankLbl', Label).text = `${first}-${last}`
    GameTool.updateItems(this.need('rewards'), Reward)
  }
}
