import { rankText } from '#common/ranking/places.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { StageRankings } from './events.ts'
import { RankKind, rankRewardRows, rewardOfRank, WORLD_BOSS_TEMPLATE } from './rules.ts'

/** What the ranks against the world boss bring, and what the player's own does. */
export class ActivityWorldBossReward extends UIBase {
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

  private showTab(kind: RankKind): void {
    this.kind = kind
    for (const [index, tab] of this.need('tabs').children.entries()) showEdgeTab(tab, 'lb', index === kind)
    this._refreshReward()
  }

  _refreshReward(): void {
    const activity = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0
    const rows = rankRewardRows(DBMgr.activityToStageValue(activity) ?? 1, this.kind)
    const list = this.need('scrollView', UIScrollView)
    const rank = (this.kind === RankKind.GROUP ? this.rankings?.subRank : this.rankings?.severRank)?.sortNum ?? 0
    const reward = rewardOfRank(rows, rank)
    list.setDataList(rows)
    list.moveTo(0)
    this.need('own/ranked').active = reward.length > 0
    this.need('own/unranked').active = !reward.length
    this.need('own/ranked/rank', Label).text = rankText(rank, Number.POSITIVE_INFINITY)
    GameTool.updateItems(this.need('own/ranked/rewards'), reward)
  }
}
