/*
 * Runs the friends' window: it switches between four pages, requests the data of the current one
 * and keeps the badges up to date. Opening the window and choosing a tab both go through refresh,
 * which shows the page first and then asks the server. Further tab changes are ignored until the
 * reply or the timeout ends the refresh. The pages share this window's node, and each draws itself
 * from the reply it is handed.
 */
import { showTab } from '#common/showChosen.ts'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { FriendApply } from './FriendApply.ts'
import { FriendBlackList } from './FriendBlackList.ts'
import { FriendhRecommend } from './FriendhRecommend.ts'
import { FriendList } from './FriendList.ts'

const Tab = { FRIENDS: 1, RECOMMENDED: 2, APPLICATIONS: 3, BLACK_LIST: 4 } as const
type Tab = (typeof Tab)[keyof typeof Tab]

/** The tabs take taps again after so long, even if the reply never comes. */
const REFRESH_TIMEOUT_SECONDS = 4

/** The friends' window: four tabs, each of which asks the server anew and hands the reply to its page. */
export class FriendMgr extends UIBase {
  private readonly pages = {
    [Tab.FRIENDS]: new FriendList(this.node),
    [Tab.RECOMMENDED]: new FriendhRecommend(this.node),
    [Tab.APPLICATIONS]: new FriendApply(this.node),
    [Tab.BLACK_LIST]: new FriendBlackList(this.node),
  }
  private tab: Tab = Tab.FRIENDS
  private isRefreshing = false

  constructor() {
    super()
    // The pages live as long as the window, hidden ones included, so they are all released
    // together at its end.
    this.atEnd(() => {
      for (const page of Object.values(this.pages)) page.release()
    })
  }

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.hear('UPDATESERVERRED', this.showBadges)
    this.hear('FRIENDAPPLYRED', this.showBadges)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnService', this.openService)
    for (const tab of Object.values(Tab)) this.tap(`cebian/cebian${tab}`, () => this.chooseTab(tab))
  }

  override start(): void {
    this.need('btnService').active = SceneModel.isShowHeighValueBtn()
    this.refresh()
  }

  /**
   * Asks again for the current page without show(), so a page keeps what it resets only on a new
   * visit, such as a search.
   */
  override flushData(): void {
    this.askForPage()
  }

  private chooseTab(tab: Tab): void {
    if (tab === this.tab || this.isRefreshing) return
    this.tab = tab
    this.refresh()
  }

  private refresh(): void {
    this.showTabs()
    this.showBadges()
    this.isRefreshing = true
    // The timer is a fallback; a reply normally ends the refresh earlier.
    this.scheduleOnce(this.endRefresh, REFRESH_TIMEOUT_SECONDS)
    this.askForPage()
  }

  /**
   * An arrow function in a field keeps `this` and is one and the same reference for scheduleOnce
   * and unschedule. Cancelling matters: a timer left from an earlier tab would otherwise unlock
   * the tabs in the middle of a later refresh.
   */
  private readonly endRefresh = (): void => {
    this.isRefreshing = false
    this.unschedule(this.endRefresh)
  }

  /** Wraps the callback of a tab's request: its reply ends the refresh, and is drawn if the window is still open. */
  private refreshed<T>(draw: (reply: T) => void): (reply: T) => void {
    return this.whileOpen((reply: T) => {
      this.endRefresh()
      draw(reply)
    })
  }

  private askForPage(): void {
    // The tab is read once, when asking. If the player changes tabs after the timeout, a late
    // reply still goes to the page that asked for it.
    const { pages, tab } = this
    if (tab === Tab.FRIENDS) {
      Http.mergeSend(
        [12401, 12411],
        [{}, {}],
        this.refreshed(({ 2401: friends, 2411: { blackListBaseInfoMap } }) =>
          pages[tab].draw({ ...friends, blackListBaseInfoMap: blackListBaseInfoMap ?? {} }),
        ),
      )
    } else if (tab === Tab.RECOMMENDED) {
      Http.mergeSend(
        [12401, 12414],
        [{}, {}],
        this.refreshed(replies => pages[tab].draw(replies[2401], replies[2414])),
      )
    } else if (tab === Tab.APPLICATIONS) {
      // This request does not go through refreshed(), so the tabs are unlocked here at once
      // instead of on its reply.
      this.endRefresh()
      this.request(12407, {}, reply => pages[tab].draw(reply))
    } else {
      Http.send(
        12411,
        {},
        this.refreshed(reply => pages[tab].draw(reply)),
      )
    }
  }

  private showTabs(): void {
    for (const tab of Object.values(Tab)) {
      const isCurrent = tab === this.tab
      showTab(this.need(`cebian/cebian${tab}`), isCurrent)
      // Showing comes before the request in refresh, so a page has reset itself by the time its
      // reply is drawn.
      if (isCurrent) this.pages[tab].show()
      else this.pages[tab].hide()
    }
    this.need('lab1').active = this.tab !== Tab.BLACK_LIST
    this.need('lab2').active = this.tab === Tab.BLACK_LIST
  }

  private showBadges(): void {
    // Both badges of a group follow one flag: the one on the tab and the one on the button inside
    // its page.
    for (const badge of ['cebian/cebian3/red', 'shenqing/pulic_btn_yellow/red']) {
      this.need(badge).active = RedMgr.getServerRed(RedMgr.FRIEND)
    }
    for (const badge of ['cebian/cebian1/red', 'haoyou/pulic_btn_yellow/red']) {
      this.need(badge).active = RedMgr.getServerRed(RedMgr.FRIENDREWARD)
    }
  }

  private openService(): void {
    UIMgr.show(UIEnums.HEIGHVALUEUSERTIP)
    platform.storage.set(`highValue${UserModel.instance.uId}`, '0')
    RedMgr.updateRed(RedMgr.FRIEND)
  }
}
