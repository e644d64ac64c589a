import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { RankBand } from '#managers/tip/events.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { num } from '#utils/num.ts'
import { fillRow } from './rewardList.ts'

/** The last rank of a band that has no end. */
const ENDLESS = 99_999
/** Width of a row's rewards. */
export const REWARDS_WIDTH = 710

/** The ranks that share a reward, and the reward. */
export class CommonRankRewardItem extends Component implements ListCell<RankBand> {
  private readonly medal = this.need('icon_rank', Sprite)
  private readonly ranks = this.need('lab_rank', Label)

  showItem({ ranking: [first = 0, last = first], dayReward, Reward, reward }: RankBand): void {
    const medal = SceneModel.rankIcon[first]
    this.medal.node.active = medal !== undefined
    this.ranks.node.active = !medal
    if (medal) this.medal.src = `ui/public#${medal}`
    else this.ranks.text = num(last) === ENDLESS ? `${first}+` : `${first}-${last}`
    fillRow(this.need('content'), dayReward ?? Reward ?? reward, REWARDS_WIDTH)
  }
}
