/*
 * Opens on a boss's advice and gives the scroll view one entry for each tag, holding the tag and
 * its hero ids.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { heroGroupsOf } from './ChaosLabyrinthRecommendTeamItem.ts'

/** The line-ups that are recommended against a boss. */
export class ChaosLabyrinthRecommendTeam extends UIBase {
  override init(): void {
    this.openOn('CHAOSLABYRINTHRECOMMENDTEAM', advice =>
      this.need('scrollView', UIScrollView).setDataList(heroGroupsOf(advice)),
    )
    this.tap('dk_common_menhei80', this.hide)
  }
}
