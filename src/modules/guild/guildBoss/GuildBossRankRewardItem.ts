/*
 * Draws one row of the reward list, with a medal for the top ranks and text for the others.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'

const LAST_MEDAL = 3

/** The ranks that share a reward, and the reward. */
export class GuildBossRankRewardItem extends Component implements ListCell<Row<'GuildCopyRankingDB'>> {
  showItem({ ranking: [first = 0, last = first], reward }: Row<'GuildCopyRankingDB'>): void {
    // The whole range must lie within the first three ranks. [1] shows the medal of 1, [4, 10]
    // shows `4-10`, and [5] shows `5` because `last` falls back to `first`.
    const medal = last <= LAST_MEDAL ? SceneModel.rankIcon[first] : undefined
    this.need('rankImg').active = medal !== undefined
    if (medal) this.need('rankImg', Sprite).src = `ui/public#${medal}`
    this.need('rankLbl', Label).text = medal ? '' : first === last ? first : `${first}-${last}`
    GameTool.updateItems(this.need('rewards'), reward)
  }
}
