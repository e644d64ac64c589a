/*
 * Switches between three panels, of which the one named by `tab` is active. Taps on the side
 * buttons and `jump` set `tab`, and `updateView` then applies it to panels and buttons. The daily
 * and achievement panels are redrawn from here, whereas the guild panel loads its own data when it
 * is enabled.
 */
import { showEdgeTab } from '#common/showChosen.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Achievement } from './Achievement.ts'
import { DailyPanel } from './DailyPanel.ts'
import { GuildTask } from './GuildTask.ts'

/**
 * The numbers are also part of the button names, `btn1` to `btn3`, and are what `jump` receives.
 */
const Tab = { DAILY: 1, ACHIEVEMENTS: 2, GUILD: 3 } as const
const PAGES = [
  { tab: Tab.DAILY, panel: 'richang', badge: 'MISSIONGET' },
  { tab: Tab.ACHIEVEMENTS, panel: 'chengjiu', badge: 'ACHIEVEMENT' },
  { tab: Tab.GUILD, panel: 'xianmeng', badge: 'GUILDTASK' },
] as const

/** The tasks window: daily tasks, achievements and the guild's tasks. */
export class Daily extends UIBase {
  private readonly daily = this.need('richang', DailyPanel)
  private tab: number = Tab.DAILY

  override init(): void {
    this.popup = Entrance.POP
    // Only the daily rows' claim is passed on here; the other two panels listen for their rows'
    // events themselves.
    this.hear('DAILYITEM', () => this.daily.claimTasks())
    this.hear('DAILYUPDATE', this.updateView)
    this.hear('DAILYITEMEFFECT', () => this.daily.flyPoints(this.need('icon_huoyuedu'), this.node))
    this.tap('dk_common_menhei80', this.hide)
    this.tap('richang/btnWarOrder', () => UIMgr.show(UIEnums.WARORDERACTIVITY, this.whileOpen(this.hide)))
    for (const { tab } of PAGES) this.tap(`cebian/btn${tab}`, () => this.chooseTab(tab))
  }

  override jump(tab: number): void {
    this.tab = tab
    // An open window changes its page at once; for a closed one the tab is just noted before it
    // shows.
    if (this.isShow) this.updateView()
    this.show()
  }

  override start(): void {
    const hasDaily = SceneModel.funOpen(Feature.DAILY_TASKS)
    const hasAchievements = SceneModel.funOpen(Feature.ACHIEVEMENTS)
    this.need('cebian/btn1').active = hasDaily
    this.need('cebian/btn2').active = hasAchievements
    // Has to come before `updateView`, or the window would open on the daily page although its
    // button is hidden.
    if (!hasDaily && hasAchievements) this.tab = Tab.ACHIEVEMENTS
    for (const { tab, badge } of PAGES) RedMgr.bindRed(RedMgr[badge], this.need(`cebian/btn${tab}/red`), UIEnums.DAILY)
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
    // If the guild page is already active, `updateView` does not enable it anew, so fresh data
    // must be asked for explicitly.
    if (this.tab === Tab.GUILD) this.need('xianmeng', GuildTask).load()
  }

  private chooseTab(tab: number): void {
    if (tab === this.tab || (tab === Tab.ACHIEVEMENTS && !SceneModel.funOpen(Feature.ACHIEVEMENTS, true))) return
    if (tab === Tab.GUILD && !UserModel.instance.inGang) return void TipMgr.langTip(2212 /* 请先加入仙盟 */)
    this.tab = tab
    // Ends a running flight of points before its panel is hidden.
    this.daily.stopFlight()
    this.updateView()
  }

  updateView(): void {
    for (const { tab, panel } of PAGES) {
      this.need(panel).active = tab === this.tab
      showEdgeTab(this.need(`cebian/btn${tab}`), 'lb', tab === this.tab)
    }
    if (this.tab === Tab.DAILY) this.daily.updateView()
    if (this.tab === Tab.ACHIEVEMENTS) this.need('chengjiu', Achievement).updateView()
  }
}
