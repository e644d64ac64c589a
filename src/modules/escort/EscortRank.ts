/*
 * Shows three tabs on two pages: last week and this week share the `week` page and differ only in
 * the request, while the rewards have a page of their own. Every change of tab goes through
 * `showTab`, which marks the button, switches the page and asks for its data. `tab` also tells
 * whether a reply still belongs on screen, and `ownRank` keeps the player's place for the rewards.
 */
import { Countdown } from '#common/Countdown.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { OWN_RANK } from '#common/ranking/places.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { TouXian } from '#common/TouXian.ts'
import { activityTimeLeft } from '#common/timeLeft.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRow } from '#modules/tips/rewardList.ts'
import type { Answer } from '#types'
import { num } from '#utils/num.ts'
import { EscortModel } from './EscortModel.ts'
import { REWARDS_WIDTH } from './EscortRankItem.ts'

/**
 * These numbers are also part of the menu buttons' names and the pages that `jump` accepts.
 */
const Tab = { LAST_WEEK: 1, THIS_WEEK: 2, REWARDS: 3 } as const
const ALL_RANKS = { minRank: 0, maxRank: 99 }
const OWN_REWARDS_WIDTH = 520

/** The ranking by supplies: the last week, this one, and what it pays. */
export class EscortRank extends UIBase {
  private tab: number = Tab.LAST_WEEK
  /** The player's rank of this week, once the rewards have asked for it. */
  private ownRank = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    for (const button of this.need('menu').children) {
      // Takes the tab from the name: `btn2` gives 2. A button named otherwise would choose no
      // valid tab.
      this.tap(button, () => this.choose(Number(button.name.slice('btn'.length))))
    }
    this.startCountdown()
    // Both pages stay hidden until `showTab` picks one.
    for (const name of ['week', 'reward']) this.need(name).active = false
  }

  override jump(page: number): void {
    this.tab = page
    // A window not yet on screen only stores the page here; `start` then draws it.
    if (this.isShow) this.showTab()
    else this.show()
  }

  override start(): void {
    this.showTab()
  }

  override flushData(): void {
    // Forgotten so that the rewards ask for the rank again, which may have changed since.
    this.ownRank = 0
    this.startCountdown()
    this.showTab()
  }

  private startCountdown(): void {
    const { servertime } = UserModel.instance
    // The model returns a span, while the countdown takes a moment, so the current time is added.
    const end = servertime + EscortModel.getTimeUntilNextMondayFiveAM(servertime)
    Countdown.start(this.need('timeLbl'), end, { format: activityTimeLeft, roundDown: true })
  }

  private choose(tab: number): void {
    // Tapping the current tab neither asks again nor loses the scroll position.
    if (tab === this.tab) return
    this.tab = tab
    this.showTab()
    // Both weeks use the same list, which would otherwise keep the position reached in the other
    // week.
    for (const name of ['week', 'reward']) this.need(`${name}/scrollView`, UIScrollView).moveTo(0)
  }

  private showTab(): void {
    const { tab } = this
    for (const button of this.need('menu').children) showEdgeTab(button, 'lb', button.name === `btn${tab}`, 'selected')
    this.need('week').active = tab !== Tab.REWARDS
    this.need('reward').active = tab === Tab.REWARDS
    if (tab === Tab.REWARDS) this.showRewards()
    else {
      this.request(tab === Tab.THIS_WEEK ? 14012 : 14013, ALL_RANKS, reply => {
        // a late reply of another tab is not drawn
        if (tab === this.tab) this.showWeek(reply)
      })
    }
  }

  private showWeek({ rankList, userRank, userValue1 = 0 }: Answer<14012>): void {
    const week = this.need('week')
    const entries = rankList ?? []
    const isEmpty = !entries.length
    week.need('empty').active = isEmpty
    // With nobody ranked, the player's own row is hidden along with the list.
    for (const name of ['scrollView', 'my']) week.need(name).active = !isEmpty
    if (isEmpty) return
    const list = week.need('scrollView', UIScrollView)
    list.setDataList(entries)
    this.showOwn(userRank, userValue1)
  }

  private showOwn(rank: number, supplies: number): void {
    const own = this.need('week/my')
    const { uId, userPicId, userLv, userPicFrame, userHeadsFrameExt, maxTianDaoId, name } = UserModel.instance
    // The last reward band is open-ended, and ranks within it aren't given exactly. If it starts
    // at 101, this is 100: rank 100 reads "100", rank 250 reads "100+". Rank 0 means unranked and
    // gets a text instead.
    const lastNumbered = num(DBMgr.escortRankRewardArr.at(-1)?.ranking[0]) - 1
    const text = rank > lastNumbered ? `${lastNumbered}+` : rank
    own.need('lab_rank', Label).text = rank > 0 ? text : DBMgr.getLang(1114 /* 未上榜 */)
    own.need('fight/power', Label).text = AttMgr.totalFight
    own.need('supplies', Label).text = Tool.formatNum(supplies)
    own
      .need('PlayerAvatar', PlayerAvatar)
      .updateView(uId, userPicId, userLv, userPicFrame, null, true, userHeadsFrameExt)
    own.need('TouXian', TouXian).updateView(maxTianDaoId, name)
    // Rank 0 belongs to no band, so it isn't looked up.
    const band = rank > 0 ? DBMgr.getEscortRankingData(rank) : undefined
    fillRow(own.need('rewards'), band?.Reward, REWARDS_WIDTH)
  }

  private showRewards(): void {
    const list = this.need('reward/scrollView', UIScrollView)
    list.setDataList(DBMgr.escortRankRewardArr)
    // Drawn at once with what is known, then again when the reply brings the rank.
    this.showOwnReward()
    // A known rank is not asked for again. An unranked player stays at 0, so each visit to the tab
    // asks anew.
    if (this.ownRank > 0) return
    // Needs no check of the tab, unlike the weeks: the reply touches only the rewards page, even
    // if that is hidden by now.
    this.request(14012, OWN_RANK, ({ userRank }) => {
      this.ownRank = userRank
      this.showOwnReward()
    })
  }

  private showOwnReward(): void {
    const own = this.need('reward/my')
    // A rank that falls into no band is shown like no rank at all, with `not` instead of `rank`.
    const band = this.ownRank > 0 ? DBMgr.getEscortRankingData(this.ownRank) : undefined
    own.need('not').active = !band
    own.need('rank').active = band !== undefined
    own.need('rank/lab_rank', Label).text = this.ownRank
    fillRow(own.need('rank/rewards'), band?.Reward, OWN_REWARDS_WIDTH)
  }
}
