/*
 * Shows a ranking on one tab and the rewards for its ranks on the other. The ranking arrives with
 * the opening event, which stores it and redraws the tab chosen last; showTab switches the panels
 * and calls the method that fills the visible one. The rewards come from the tables, are gathered
 * when their tab is first shown and are kept until the next opening.
 */
import { ownEntry, rankText, showPlace, showRankedPlayer } from '#common/ranking/places.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Component, Label, type Node } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import type { StrongholdRank } from './messages.ts'

/**
 * The numbers follow the order of the buttons under "btns", counted from 1; init and showTab both
 * rely on index + 1.
 */
const Tab = { RANKING: 1, REWARDS: 2 } as const

/** The place, the player and the damage, in a row of the ranking or the player's own below it. */
function showRow(
  row: Node,
  rank: number,
  player: Parameters<typeof showRankedPlayer>[1],
  level: number,
  damage: number,
) {
  showPlace(row.need('rankIcon'), row.need('lb_rank'), rank)
  showRankedPlayer(row, player, level)
  row.need('lb_damage', Label).text = damage
}

export class WorldStrongholdRankItem extends Component implements ListCell<StrongholdRank> {
  showItem(entry: StrongholdRank): void {
    showRow(this.node, entry.rank, entry, entry.lv, entry.value1)
  }
}

/** Who has done most against a stronghold, and what the ranks get once it is taken. */
export class WorldStrongholdRank extends UIBase {
  private tab: number = Tab.RANKING
  /**
   * Set by the opening event before showTab runs, which both tabs depend on.
   */
  private ranking!: Events['WORLDSTRONGGHLDRANK'][0]
  private rewards: Row<'strongholdRankingDB'>[] | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDSTRONGGHLDRANK', ranking => {
      this.ranking = ranking
      // Dropped because the new ranking may be of another stronghold, and showRewards filters only
      // when nothing is kept.
      this.rewards = undefined
      this.showTab(this.tab)
    })
    for (const [index, button] of this.need('btns').children.entries()) {
      this.tap(button, () => this.showTab(index + 1))
    }
    for (const name of ['pulic_btn_close', 'dk_common_menhei80']) this.tap(name, this.hide)
  }

  private showTab(tab: number): void {
    this.tab = tab
    this.need('rank').active = tab === Tab.RANKING
    this.need('reward').active = tab === Tab.REWARDS
    for (const [index, button] of this.need('btns').children.entries()) showEdgeTab(button, 'lb', index + 1 === tab)
    if (tab === Tab.RANKING) this.showRanking()
    else this.showRewards()
  }

  private showRanking(): void {
    const { rankList, userRank, userValue1 } = this.ranking
    const own = this.need('rank/myRank')
    this.fill('rank/scrollView', rankList ?? [])
    this.need('rank/empty').active = !rankList?.length
    showRow(own, userRank, ownEntry(), UserModel.instance.userLv, userValue1)
    // Has to follow showRow, as it replaces the label there: a rank of 0 or less is put into words
    // by rankText.
    if (userRank <= 0) own.need('lb_rank', Label).text = rankText(userRank)
  }

  private showRewards(): void {
    const { shId } = this.ranking
    this.rewards ??= Object.values(DBMgr.data.strongholdRankingDB).filter(({ strongholdId }) => strongholdId === shId)
    this.fill('reward/scrollView', this.rewards)
  }

  private fill(path: string, entries: readonly unknown[]): void {
    const list = this.need(path, UIScrollView)
    list.setDataList(entries)
    // Each filling starts at the top, also on return to a tab that was scrolled before.
    list.moveTo(0)
  }
}
