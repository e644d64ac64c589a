/*
 * Shows the ranking against one beast, with a tab for each beast and a row for the player's own
 * place. Opening, refreshing and choosing another tab lead to showBeast, which redraws the tabs
 * and asks for the ranking of copyId; the answer goes through showRanking into the list, and
 * showResult fills the ranked rows as well as the player's own. Until a tab is tapped, copyId
 * follows the open copy in DaoyunModel.info.
 */
import { padRanks } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { showChosen } from '#common/showChosen.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { sameId } from '#utils/num.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import type { RealmRank, RealmRanking } from './messages.ts'
import { getPercent, lifeOf, RewardKind } from './rules.ts'

const PLACES = 30
/**
 * The names stand one after another in the language table: difficulty 1 reads text 2177,
 * difficulty 2 reads 2178.
 */
export const difficultyName = (hard: number): string => DBMgr.getLang(2176 + hard)

/** The ranking against each beast: that of the open one, and of the last terms of the others. */
export class DaoyunRank extends UIBase {
  private readonly tabs = new BoundRows<string>(this.need('cebian/scrollView/view/content'), (tab, copyId) =>
    tab.on('touchend', () => this.choose(copyId())),
  )
  private readonly list = new RankList<RealmRank>(this.need('rank'), {
    player: entry => entry,
    row: (body, { value1, value2, rank }) => this.showResult(body, value1, value2, rank),
    teams: (group, { teamInfoList }) => {
      for (const [index, team] of teamInfoList.entries()) showTeamStrip(group.need(`team${index + 1}/info`), team)
    },
  })
  private copyId = ''
  /** The player has chosen a beast himself, and stays with it. */
  private hasChosen = false

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnReward', () => {
      // The reward window copies this value while it is being made, so it has to be set before the
      // window is shown.
      DaoyunModel.showRewardType = RewardKind.RANK
      UIMgr.show(UIEnums.DAOYUNRANKREWARD)
    })
    for (const name of ['cebian', 'btnReward']) this.need(name).x -= edgeShift()
  }

  override start(): void {
    this.showBeast()
  }

  /** Another beast may have come. */
  override flushData(): void {
    DaoyunModel.sendDaoyunInfo().then(this.whileOpen(this.showBeast))
  }

  private choose(copyId: string): void {
    this.hasChosen = true
    // The choice is noted before this check, so tapping the tab that is already open still keeps a
    // later refresh from leaving it, without a second request.
    if (copyId === this.copyId) return
    this.copyId = copyId
    this.showBeast()
  }

  private showBeast(): void {
    if (!this.hasChosen) this.copyId = String(DaoyunModel.info?.currCopyId ?? '')
    this.showTabs()
    this.load()
  }

  private showTabs(): void {
    this.need('btnReward').active = sameId(this.copyId, DaoyunModel.info?.currCopyId)
    this.tabs.fill(DaoyunModel.getRankList(), (tab, copyId) =>
      showChosen(tab.need('lb', Label), DaoyunModel.getBossName(copyId), copyId === this.copyId),
    )
  }

  private load(): void {
    const { copyId } = this
    // The answer may come after another tab was tapped. The id at the time of asking is compared
    // with the present one, so a late ranking is dropped instead of being drawn under the wrong
    // beast.
    const show = this.whileOpen((ranking: RealmRanking) => {
      if (copyId === this.copyId) this.showRanking(ranking)
    })
    if (copyId) DaoyunModel.sendDaoyunRank(copyId).then(show)
    else this.showRanking({ userRank: 0, hard: 0, maxRankDamage: 0 })
  }

  private showRanking({ rankList, userRank, hard, maxRankDamage }: RealmRanking): void {
    this.need('rank/myRank/notRank', Label).text = this.copyId
      ? DBMgr.getLang(2336 /* 尚未上榜，挑战异兽即… */)
      : DBMgr.getLang(2184 /* 请选择一头异兽 */)
    this.list.show(padRanks(rankList, PLACES, false), this.copyId)
    const own = this.list.showOwn(userRank)
    // Rank 0 stands for no place, as in the empty ranking that load passes, and there is then no
    // result to fill in.
    if (userRank > 0) this.showResult(own, hard, maxRankDamage, userRank)
  }

  /**
   * `hard` is the difficulty of this very result, not the player's present one; it picks the
   * picture, the name and the life that the damage is measured against.
   */
  private showResult(body: Node, hard: number, damage: number, rank: number): void {
    body.need('hardImg', Sprite).src = `ui/Daoyun#dk_yslx_nandu${hard}`
    body.need('hardLbl', Label).text = difficultyName(hard)
    body.need('hurtLbl', Label).text = `${getPercent(damage, lifeOf(this.copyId, hard), hard)}%`
    GameTool.updateItems(body.need('rewards'), DaoyunModel.getRankRewardDB(rank, this.copyId))
  }
}
