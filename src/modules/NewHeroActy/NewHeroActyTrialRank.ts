/*
 * Draws the trial ranking: the top three, the long list and the player's own row. Opening it uses
 * the ranking already in the model, while `flushData` asks for a fresh one, stores it and draws
 * again.
 */
import { padRanks, showOwnRank, showPodium } from '#common/ranking/places.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { sameId } from '#utils/num.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

const PLACES = 100

/** The trial's ranking by damage, as the trial's screen has loaded it. */
export class NewHeroActyTrialRank extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
  }

  override start(): void {
    this.showRanking()
    // The list is moved to its beginning after the rows are set, not in the same step.
    this.scheduleOnce(() => this.need('scrollView', UIScrollView).moveToBigen())
  }

  /** Each run of the event has a ranking of its own. */
  override flushData(): void {
    this.request(15204, { pAId: NewHeroActyModel.getHeroTrialActyId() }, ranking => {
      // Stored in the model, which the trial's own panel reads too.
      NewHeroActyModel.trialRankRspdData = ranking
      this.showRanking()
    })
  }

  private showRanking(): void {
    const { rankList, sortNum, harm = 0 } = NewHeroActyModel.trialRankRspdData ?? {}
    showPodium(this.need('topThree'), padRanks(rankList, 3))
    // The list is filled up to 100 places, and a free one reaches its cell as undefined.
    this.need('scrollView', UIScrollView).setDataList(padRanks(rankList, PLACES))
    const own = showOwnRank(this.need('myRank'), sortNum)
    // The player's team is known from his entry in the list alone; without one the strip is
    // hidden, while his damage still shows.
    const entry = rankList?.find(({ uId }) => sameId(uId ?? 0, UserModel.instance.uId))
    own.need('hurtLbl', Label).text = DBMgr.formatNum(harm)
    own.need('info').active = entry !== undefined
    if (entry) showTeamStrip(own.need('info'), entry)
  }
}
