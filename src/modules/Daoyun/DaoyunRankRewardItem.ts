/*
 * Fills one row of the rank rewards with a medal or a span of ranks, and the items that belong to
 * it.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { RankBand } from '#managers/tip/events.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'

/** The ranks that share a reward, and the reward. */
export class DaoyunRankRewardItem extends Component implements ListCell<RankBand> {
  /**
   * A ranking of one number is its own end, so [1] runs from 1 to 1 and may have a medal; [4, 10]
   * reads "4-10".
   */
  showItem({ ranking: [first = 0, last = first], dayReward, Reward, reward }: RankBand): void {
    const medal = first === last ? SceneModel.rankIcon[first] : undefined
    this.need('rankImg').active = medal !== undefined
    if (medal) this.need('rankImg', Sprite).src = `ui/public#${medal}`
    this.need('rankLbl', Label).text = medal ? '' : `${first}-${last}`
    GameTool.updateItems(this.need('rewards'), dayReward ?? Reward ?? reward)
  }
}
