/*
 * Shows the hero pass page with two tabs, the levels with their rewards and the growth tasks. The
 * answer to request 14025 is stored in HeroWarOrderActModel.responseDataMap, from which the
 * levels, the experience bar and the paid locks are drawn. After a claim or a purchase that
 * request is sent again, directly or through the messages heard in init. The tasks come from
 * request 14030, sent when the tasks tab is drawn. While the levels scroll, the strip follows them
 * and the right panel changes to another big reward.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage } from '#common/claims.ts'
import { LevelStrip } from '#common/pass/LevelStrip.ts'
import { levelShare, showPassProgress } from '#common/pass/passProgress.ts'
import { Track } from '#common/pass/track.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { activityTimeLeft } from '#common/timeLeft.ts'
import { Button, Label, type Node, ScrollView, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { standingOf } from '#modules/Daily/standing.ts'
import { WelfareActivityBase } from '#modules/welfare/WelfareActivityBase.ts'
import { int } from '#utils/num.ts'
import { fillTrack } from './HeroWarItemView.ts'
import { HeroWarOrderActModel, type Level } from './HeroWarOrderActModel.ts'
import type { PassTaskEntry } from './HeroWarOrderTaskItem.ts'
import { PASS_GROUP } from './kinds.ts'
import { showLevelRewards } from './showLevelRewards.ts'

const LEVELS_TAB = 1
const TASKS_TAB = 2
const EXPERIENCE_BAR_LENGTH = 1463
/** From the start of the levels' bar to the first marker. */
const FIRST_MARKER_X = 59

/**
 * Reads the number at the end of a node's name: 'btn2' with the prefix 'btn' gives 2. The tabs are
 * told apart by it, so renaming their nodes breaks the switching.
 */
const numberAfter = ({ name }: Node, prefix: string) => int(name.slice(prefix.length))

/** The hero pass: its levels with their rewards, and the growth tasks that raise it. */
export class HeroWarOrderActy extends WelfareActivityBase {
  /**
   * Kept once it is found; the getter looks it up again only while it is empty. flushData
   * overwrites it, as the getter would hold on to the old id.
   */
  private activityId: number | undefined
  private tabIndex = LEVELS_TAB
  /**
   * Lets the hero choice open by itself once for a pass without a hero, and not again after each
   * further answer.
   */
  private isFirstEnter = true
  private heroWarOrderTbs: readonly Level[] = []
  /** Places of the big rewards, the one that the right panel is to show, and the one that it shows. */
  private bigRewardIndexArr: readonly number[] = []
  private curBigIndex = 0
  private preIndex = 0

  /**
   * Counts from 0, while task types count from 1: the tab 'btn0' holds the tasks of type 1.
   */
  private taskTabIndex = 0
  private responseTaskDataMap: ById<TaskRecord> | undefined
  /** By `PassTask`: whether something can be claimed. */
  private readonly taskTabRedMap: Record<number, boolean> = {}

  private readonly levels = this.need('hero/scrollView', UIScrollView<Level>)
  private readonly tasks = this.need('task/scrollView', UIScrollView<PassTaskEntry>)
  private readonly strip = new LevelStrip(this.levels.node, {
    restX: this.need('hero/scrollView/view/bg').x,
    reached: { color: '#402512' },
    ahead: { color: '#ffffff' },
  })

  get curActivityId(): number | undefined {
    this.activityId ||= HeroWarOrderActModel.getHeroWarOrderActyId()
    return this.activityId
  }

  set curActivityId(id: number | undefined) {
    this.activityId = id
  }

  override init(): void {
    super.init()
    this.tap('guide/dk_common_menhei80', () => this.showGuide(false))
    this.tap('guide/btnChoose', () => {
      this.showGuide(false)
      this.on_btnAdd_tap()
    })
    for (const tab of this.need('cebian').children) this.tap(tab, () => this.tabHandler(tab))
    for (const tab of this.need('task/taskTabs').children) this.tap(tab, () => this.taskTabHandler(tab))
    this.tapRequest('hero/btnOneKey', this.on_btnOneKey_tap)
    this.tapRequest('task/btnOneKey', this.on_btnTaskOneKey_tap)
    this.tap('hero/btnLuxury', this.on_btnLuxury_tap)
    this.tap('btnUpgrade', this.on_btnUpgrade_tap)
    this.tap('stage/btnAdd', this.on_btnAdd_tap)
    this.hear('HEROWARORDERACTYTASKGETHANDLE', () => this.rqstActDataMap())
    // No request is needed here: the confirming window has already written the hero into
    // responseDataMap before it sends this message.
    this.hear('HEROWARORDERACTYCHOOSTIPOK', () => this.updateHeroView())
    this.hear('HEROWARORDERVIPBUYCB', () => this.rqstActDataMap())
    this.hear('HEROWARORDERACTYITEMGETED', () => this.rqstActDataMap())
  }

  /** By now the list hears itself scroll, and moves its cells first. */
  override onEnable(): void {
    this.levels.node.on('scrolling', this.scrolling, this)
  }

  override onLoad(): void {
    this.updateRed()
  }

  /** A page that was opened after the pass had ended stays empty. */
  override start(): void {
    this.updateTimer()
    this.heroWarOrderTbs = this.curActivityId ? HeroWarOrderActModel.heroWarOrderTbs() : []
    this.bigRewardIndexArr = HeroWarOrderActModel.getBigRewardIndexArr()
    this.curBigIndex = this.bigRewardIndexArr[0] ?? 0
    this.initProgressBar()
    if (this.curActivityId) this.rqstActDataMap()
  }

  /** With a day the tasks of the last one end, and with some days the whole pass. */
  override flushData(): void {
    this.activityId = HeroWarOrderActModel.getHeroWarOrderActyId()
    this._initMenu()
    this.updateTimer()
    // The player did not ask for this refresh, so the lists keep their scroll position.
    if (this.activityId) this.rqstActDataMap(false)
  }

  private rqstActDataMap(leadsToClaim = true): void {
    this.request(14025, { activityId: this.curActivityId ?? 0 }, reply => {
      // the next pass begins without a hero
      if (HeroWarOrderActModel.responseDataMap?.heroWarOrder.heroId) this.isFirstEnter = true
      // The check above must see the previous answer, so the new one is stored only after it. If
      // that one had a hero and this one has none, a new pass has begun and the choice opens
      // again.
      HeroWarOrderActModel.responseDataMap = reply
      // at the turn of a pass its dates are only here by now
      this.updateTimer()
      if (!reply.heroWarOrder.heroId) {
        // The tasks tab may not be open without a hero, so an answer without one leads back to the
        // levels.
        this.tabIndex = LEVELS_TAB
        if (this.isFirstEnter) UIMgr.show(UIEnums.HEROWARORDERACTYCHOOSE)
      }
      this.isFirstEnter = false
      this.updateView(leadsToClaim)
      this.updateContent()
    })
  }

  private get surplustime(): number {
    return ActivityModel.activityEndRemainder(this.curActivityId ?? 0)
  }

  private updateTimer(): void {
    Countdown.start(this.need('timeLbl'), ActivityModel.activityEndTime(this.curActivityId ?? 0) ?? 0, {
      format: activityTimeLeft,
      roundDown: true,
    })
  }

  private updateRed(): void {
    for (const [key, tab, page] of [
      [RedMgr.HEROWARORDERTAB1, 'btn1', 'hero'],
      [RedMgr.HEROWARORDERTAB2, 'btn2', 'task'],
    ] as const) {
      // Each key drives two marks, the one on the side tab and the one on the claim-all button of
      // its page.
      RedMgr.bindRed(key, this.need(`cebian/${tab}/red`), UIEnums.HEROWARORDERACTY)
      RedMgr.bindRed(key, this.need(`${page}/btnOneKey/red`), UIEnums.HEROWARORDERACTY)
    }
  }

  // --- tabs

  private tabHandler(tab: Node): void {
    const index = numberAfter(tab, 'btn')
    if (index === this.tabIndex) return
    if (index === TASKS_TAB && !HeroWarOrderActModel.responseDataMap?.heroWarOrder.heroId) {
      TipMgr.langTip(1909 /* 请先选择心仪英雄 */)
      this.showGuide(true)
      return
    }
    this.tabIndex = index
    this.updateView()
  }

  /** Points at the place where a hero is to be chosen. */
  private showGuide(isShown: boolean): void {
    this.need('guide').active = isShown
  }

  /**
   * With `leadsToClaim` the levels move to the first claim and the tasks to the top; without it
   * both stay where they are. Only the tab in view is refreshed, so the tasks are not requested
   * while the levels are shown.
   */
  private updateView(leadsToClaim = true): void {
    this.need('hero').active = this.tabIndex === LEVELS_TAB
    this.need('task').active = this.tabIndex === TASKS_TAB
    if (this.tabIndex === LEVELS_TAB) this.updateHeroView(leadsToClaim)
    else this.rqstTaskData(leadsToClaim)
    this.updateTabView()
  }

  private updateTabView(): void {
    for (const tab of this.need('cebian').children) showEdgeTab(tab, 'lb', numberAfter(tab, 'btn') === this.tabIndex)
  }

  // --- the level

  private get experience() {
    const { lv = 0, exp = 0, totalExp = 0 } = HeroWarOrderActModel.responseDataMap?.heroWarOrder ?? {}
    // The search includes level 0, so a pass that has just begun finds its need too. If no row has
    // this level, the server's totalExp takes its place.
    const level = DBMgr.heroWarOrderMap[PASS_GROUP]?.find(({ warOrderLv }) => warOrderLv === lv)
    return { lv, exp, need: level?.active ?? totalExp }
  }

  private updateContent(): void {
    const isMax = HeroWarOrderActModel.isFullLevel()
    const isPaid = !!HeroWarOrderActModel.responseDataMap?.heroWarOrder.chargeState
    showPassProgress(this.need('progress'), { ...this.experience, isMax }, EXPERIENCE_BAR_LENGTH)
    this.need('hero/imgLock').active = !isPaid
    this.need('btnUpgrade').active = !isPaid
    this.need('hero/btnLuxury', Button).interactable = !isPaid
  }

  /** The bar below the levels and their markers. */
  private initProgressBar(): void {
    this.strip.setLevels(this.heroWarOrderTbs.map(({ warOrderLv }) => warOrderLv))
  }

  private updateProgressBar(): void {
    const { lv, exp, need } = this.experience
    const cell = this.levels.item?.width ?? 0
    const done = levelShare(exp, need)
    // The bar ends at the marker of the level reached plus a share of one cell. At level 3 with a
    // share of 0.5 that is markerX(2) and half a cell; at level 0 there is no marker behind, so it
    // is 59 * 0.5 = 29.5.
    this.strip.show(lv, lv ? this.strip.markerX(lv - 1) + cell * done : FIRST_MARKER_X * done)
  }

  // --- rewards

  private updateHeroView(leadsToClaim = true): void {
    // Made anew each time, because the model puts the chosen hero's fragments in place of the
    // placeholders.
    this.heroWarOrderTbs = HeroWarOrderActModel.heroWarOrderTbs()
    // The last level gets no cell in the list, but stays in heroWarOrderTbs, where updateRight can
    // still find it.
    this.levels.setDataList(this.heroWarOrderTbs.slice(0, -1))
    // The index leaves out level 0, as the list does. At level 3 with nothing to claim it is 3,
    // the fourth cell, which is the next level to reach.
    if (leadsToClaim) this.levels.moveTo(HeroWarOrderActModel.getCanGetIndex())
    // Runs the scroll handler once more a little later, so the strip and the right panel are
    // matched to the list even if it sends no scrolling event.
    this.scheduleOnce(() => this.scrolling(), 0.1)
    this.updateSelectedHero()
    this.updateRight()
    this.updateProgressBar()
  }

  private updateSelectedHero(): void {
    const role = DBMgr.data.RoleDB[HeroWarOrderActModel.responseDataMap?.heroWarOrder.heroId ?? 0]
    this.need('stage/btnAdd').active = !role
    this.need('stage/view/heroImg', Sprite).src = role ? `roleBig/${role.drawing}` : ''
  }

  /** The next big reward beyond the levels in view. */
  private updateRight(): void {
    // Big reward places count level 0, but heroWarOrderTbs starts after it: place 10 is found at
    // index 9. Place 0 stands for no big reward; it gives index -1, hence undefined, and hides the
    // panel.
    const level = this.heroWarOrderTbs[this.curBigIndex - 1]
    // Noted before the early return, or a hidden panel would be updated again on each scrolling
    // event.
    this.preIndex = this.curBigIndex
    const panel = this.need('hero/right/state')
    panel.active = level !== undefined
    if (!level) return
    fillTrack(panel.need('wupin1'), level, Track.FREE)
    fillTrack(panel.need('wupin2'), level, Track.PAID)
    panel.need('lvNode/lvLbl', Label).text = level.warOrderLv
  }

  private scrolling(): void {
    this.strip.follow()
    this.curBigIndex = this.strip.nextBeyondView(this.bigRewardIndexArr, this.curBigIndex)
    // Scrolling fires often, so the panel's rewards are filled again only when the target changes.
    if (this.curBigIndex !== this.preIndex) this.updateRight()
  }

  private on_btnOneKey_tap(): void {
    // The time is checked at the tap, as the pass can end while the page is open; then no claim is
    // sent and the page is set up again.
    if (this.surplustime <= 0) {
      TipMgr.langTip(1686 /* 本期战令已结束 */)
      this.start()
    } else if (HeroWarOrderActModel.hasCanGetOneKey()) {
      this.request(14027, { activityId: this.curActivityId ?? 0 }, ({ rewardMap }) => {
        this.openGetItemView(rewardMap)
        this.rqstActDataMap()
      })
    } else TipMgr.langTip(1910 /* 暂无可领取的奖励 */)
  }

  private openGetItemView(rewardMap: ById<number>): void {
    showLevelRewards(rewardMap)
  }

  private on_btnLuxury_tap(): void {
    if (this.need('hero/btnLuxury', Button).interactable) this.on_btnUpgrade_tap()
  }

  private on_btnUpgrade_tap(): void {
    UIMgr.show(UIEnums.HEROWARORDERVIPBUY)
  }

  private on_btnAdd_tap(): void {
    UIMgr.show(UIEnums.HEROWARORDERACTYCHOOSE)
  }

  // --- growth tasks

  private rqstTaskData(leadsToClaim: boolean): void {
    if (!this.curActivityId) return
    this.request(14030, {}, ({ taskHeroGrowMap }) => {
      // Stored first, since both the list and the red marks below read it.
      this.responseTaskDataMap = taskHeroGrowMap
      this.updateTaskView(leadsToClaim)
      this.updaeTaskTabRed()
    })
  }

  private updateTaskView(leadsToClaim = true): void {
    const heroId = HeroWarOrderActModel.responseDataMap?.heroWarOrder.heroId ?? 0
    const entries = HeroWarOrderActModel.getHeroWarOrderTaskList(PASS_GROUP, this.taskTabIndex + 1).map(
      ({ id, type }): PassTaskEntry => {
        // A task that the server sent no record for counts as unclaimed with no progress.
        const { progress = 0, state = false } = this.responseTaskDataMap?.[id] ?? {}
        return { id, type, progress, state, heroId }
      },
    )
    // Finished tasks weigh 10, unfinished ones 0 and claimed ones -10, and the heavier comes
    // first. Equal weights keep the order of the table, as the sort is stable. It sorts the new
    // array from map, not the table's own.
    this.tasks.setDataList(entries.sort(HeroWarOrderActModel.heroWarOrderTaskListSort))
    if (leadsToClaim) this.tasks.need('', ScrollView).scrollTo('top')
    this.updateTaskTabView()
  }

  private updateTaskTabView(): void {
    for (const tab of this.need('task/taskTabs').children) {
      const isCurrent = numberAfter(tab, 'btn') === this.taskTabIndex
      tab.need('label').color = isCurrent ? '#ffffff' : '#363137'
      tab.need('checkmark').active = isCurrent
    }
  }

  private taskTabHandler(tab: Node): void {
    const index = numberAfter(tab, 'btn')
    if (index === this.taskTabIndex) return
    this.taskTabIndex = index
    // The records of all types came with the last answer, so changing the tab needs no request.
    this.updateTaskView()
  }

  /** On the last level there is nothing left to hurry for. */
  private updaeTaskTabRed(): void {
    const isFull = HeroWarOrderActModel.isFullLevel()
    for (const tab of this.need('task/taskTabs').children) {
      const type = numberAfter(tab, 'btn') + 1
      const tasks = HeroWarOrderActModel.getHeroWarOrderTaskList(PASS_GROUP, type)
      const hasClaim = tasks.some(({ id }) => this.isClaimable(id))
      // Kept apart from the mark: on the last level the mark is hidden, yet the claim-all button
      // still finds the finished tasks here.
      this.taskTabRedMap[type] = hasClaim
      tab.need('red').active = hasClaim && !isFull
    }
  }

  private isClaimable(id: number): boolean {
    const task = DBMgr.row('TaskDB', id)
    return !!task && standingOf(task, this.responseTaskDataMap).stage === Stage.CLAIMABLE
  }

  private on_btnTaskOneKey_tap(): void {
    // Looks at the tasks of all tabs, not just the open one. The map is empty until the first task
    // answer, and then the tip is shown.
    if (!Object.values(this.taskTabRedMap).some(Boolean)) {
      TipMgr.langTip(1910 /* 暂无可领取的奖励 */)
      return
    }
    this.request(14032, {}, ({ itemNumMap }) => {
      TipMgr.showItems(itemNumMap)
      // Claimed tasks can raise the pass, so its state is loaded anew; with this tab open that
      // reloads the tasks as well.
      this.rqstActDataMap()
    })
  }
}
