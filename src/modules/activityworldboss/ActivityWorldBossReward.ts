/*
 * Lists what the ranks of the current stage bring, with a tab for each kind of ranking, and shows
 * the player's own rank and reward. The rankings arrive with the opening message, and flushData
 * asks for them again later. Both ways store them before _refreshReward, which draws everything
 * from the stored rankings and the chosen kind.
 */
import { rankText } from '#common/ranking/places.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { StageRankings } from './events.ts'
import { RankKind, rankRewardRows, rewardOfRank } from './rules.ts'
import { askRankings, currentStage } from './stages.ts'

/** What the ranks against the world boss bring, and what the player's own does. */
export class ActivityWorldBossReward extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView)
  private kind: RankKind = RankKind.SERVER
  private rankings: StageRankings | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ACTIVITYWORLDBOSSREWARD', rankings => {
      this.rankings = rankings
      this.showTab(RankKind.SERVER)
    })
    this.tap('dk_common_menhei80', this.hide)
    for (const kind of Object.values(RankKind)) this.tap(`tabs/tab${kind}`, () => this.showTab(kind))
  }

  override flushData(): void {
    const show = (rankings: StageRankings) => {
      this.rankings = rankings
      this._refreshReward()
    }
    askRankings(currentStage(), this.whileOpen(show))
  }

  private showTab(kind: RankKind): void {
    this.kind = kind
    // The kind doubles as the index of the tab, so the children of "tabs" have to stand in the
    // order of the RankKind values.
    for (const [index, tab] of this.need('tabs').children.entries()) showEdgeTab(tab, 'lb', index === kind)
    this._refreshReward()
    // A new tab starts at the top, while flushData leaves the scroll position alone.
    this.list.moveTo(0)
  }

  _refreshReward(): void {
    const rows = rankRewardRows(currentStage(), this.kind)
    const rank = (this.kind === RankKind.GROUP ? this.rankings?.subRank : this.rankings?.severRank)?.sortNum ?? 0
    const reward = rewardOfRank(rows, rank)
    this.list.setDataList(rows)
    // The reward decides, not the rank: a player whose rank lies outside the reward rows is shown
    // as unranked too.
    this.need('own/ranked').active = reward.length > 0
    this.need('own/unranked').active = !reward.length
    this.need('own/ranked/rank', Label).text = rankText(rank, Number.POSITIVE_INFINITY)
    GameTool.updateItems(this.need('own/ranked/rewards'), reward)
  }
}
