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
    const { rankList, sortNum, harm = 0 } = NewHeroActyModel.trialRankRspdData ?? {}
    const list = this.need('scrollView', UIScrollView)
    showPodium(this.need('topThree'), padRanks(rankList, 3))
    list.setDataList(padRanks(rankList, PLACES))
    this.scheduleOnce(() => list.moveToBigen())
    const own = showOwnRank(this.need('myRank'), sortNum)
    const entry = rankList?.find(({ uId }) => sameId(uId ?? 0, UserModel.instance.uId))
    own.need('hurtLbl', Label).text = DBMgr.formatNum(harm)
    own.need('info').active = entry !== undefined
    if (entry) showTeamStrip(own.need('info'), entry)
  }
}
