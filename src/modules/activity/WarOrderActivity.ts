/*
 * Runs the battle pass page from the server's answers. Opening sends 13606 and then 13600, whose
 * answer is stored in WarOrderActivityModel.s_warInfoMap, and the list, the strip of levels, the
 * experience bar and the right panel are all drawn from there. The list cells and the purchase
 * window read the same static state, so it must be replaced before anything is redrawn. Claims and
 * purchases change nothing here directly: they end in refreshView, which loads again. Scrolling
 * only moves the strip and picks the big reward for the right panel.
 */
import { Countdown } from '#common/Countdown.ts'
import { ItemView } from '#common/ItemView.ts'
import { LevelStrip } from '#common/pass/LevelStrip.ts'
import { levelShare, showPassProgress } from '#common/pass/passProgress.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Button, Label, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { WelfareActivityBase } from '#modules/welfare/WelfareActivityBase.ts'
import { fillRows } from '#utils/fillRows.ts'
import { updateItems } from '#utils/itemCells.ts'
import { showPassReward } from './showPassReward.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'
import { PASS_EXPERIENCE, type PassLevel, PassRow } from './warOrder.ts'

const EXPERIENCE_BAR_LENGTH = 1105
const SCROLL_DELAY_SECONDS = 0.2
/** So near to its end, the list shows the last big reward. */
const END_OF_LIST = 442
/** What the box's bar leaves free of its groove. */
const BOX_BAR_RIM = 4

/** The battle pass: levels with free and paid rewards, the next big one of them, and boxes beyond the last level. */
export class WarOrderActivity extends WelfareActivityBase {
  /**
   * Kept so that the requests of this page agree on one pass. The getter asks the model again as
   * long as this is empty; after that, the id changes only where an answer or flushData renews it.
   */
  private _curActivityId: number | undefined
  /** The levels, then the box. */
  private listArr: readonly PassLevel[] = []
  /** Places of the big rewards, the one that the right panel is to show, and the one that it shows. */
  private bigrewardArr: readonly number[] = []
  /**
   * Both are places in listArr, not in bigrewardArr. The -1 is no place at all, so nothing counts
   * as shown until updateRight has run.
   */
  private curBigIndex = 0
  private preIndex = -1
  /** Boxes that are full. */
  private count = 0
  /** Where the strip of levels rests. */
  private readonly _offx = -387
  private readonly list = this.need('scrollView', UIScrollView<PassLevel>)
  /**
   * Fields are set in the order of their declaration, so list and _offx, which are read here, must
   * stay above.
   */
  private readonly strip = new LevelStrip(this.list.node, {
    restX: this._offx,
    reached: { color: '#fff5d4', outline: '#c68d4d' },
    ahead: { color: '#f5f5f5', outline: '#8a8a8a' },
  })

  /** Seconds until the pass ends. */
  static get surplustime(): number {
    // Static, so that a list cell can ask without holding the page. It goes by the model's present
    // activity, not by the id that the page keeps, and callers take 0 or less as ended.
    return ActivityModel.activityEndRemainder(WarOrderActivityModel.getWarOrderActyId() ?? 0)
  }

  get curActivityId(): number | undefined {
    this._curActivityId ||= WarOrderActivityModel.getWarOrderActyId()
    return this._curActivityId
  }

  set curActivityId(id: number | undefined) {
    this._curActivityId = id
  }

  override init(): void {
    super.init()
    this.tap('btnUpgrade', this.on_btnUpgrade_tap)
    this.tapRequest('btnOneKey', this.on_btnOneKey_tap)
    this.tap('btnHuoYue', this.on_btnHuoYue_tap)
    this.tap('left/btnLuxury', this.on_btnLuxury_tap)
    this.tapRequest('right/state2/full/btnFullBox', this.on_btnFullBox_tap)
    this.tap('right/state2/unFull/btnUnFullBox', this.on_btnUnFullBox_tap)
    this.hear('GETWARORDERREWARD', this.refreshView)
    // A cell says this when its claim came too late. Starting again from 13606 lets a newer pass
    // take the place of the old one.
    this.hear('WARORDERITEMHANDLE', () => this.open())
    // the daily tasks open over this page
    this.hear('COMMONITEMCHANGE', this.followExperience)
  }

  override onLoad(): void {
    this.timer()
    this.open()
  }

  /** By now the list hears itself scroll, and moves its cells first. */
  override onEnable(): void {
    this.list.node.on('scrolling', this.scrolling, this)
  }

  override flushData(): void {
    this._curActivityId = WarOrderActivityModel.getWarOrderActyId()
    super.flushData()
    // With false, the player's place in the list survives the refresh, unless load finds a new
    // pass and scrolls anyway.
    this.open(false)
  }

  /** A page that was opened after the pass had ended stays empty. */
  private open(leadsToClaim = true): void {
    const activityId = this.curActivityId
    if (!activityId) return
    // Has to come before 13600: when the answer says refresh, the kept id is out of date, and load
    // would otherwise ask for the old pass.
    this.request(13606, { activityId }, ({ refresh }) => {
      if (refresh) this._curActivityId = WarOrderActivityModel.getWarOrderActyId()
      this.load(leadsToClaim)
    })
  }

  private load(leadsToClaim = true): void {
    const activityId = this.curActivityId
    if (!activityId) return
    this.request(13600, { activityId }, reply => {
      const levels = WarOrderActivityModel.activityListArr()
      // Compares the arrays themselves, not their contents. The model hands out the same array
      // until its activity changes, so a different one means another pass; the first load counts
      // as one too.
      const isNewPass = levels !== this.listArr
      // Stored before any drawing, since updateView, updateRight, updateProgressBar and the
      // model's own checks all read it.
      WarOrderActivityModel.s_warInfoMap = reply
      this.listArr = levels
      // The strip must have the levels of the new pass before updateProgressBar asks it for a
      // marker.
      if (isNewPass) this.startPass()
      this.updateView()
      if (isNewPass || leadsToClaim) this.scrollToClaim()
      this.updateRight()
      this.updateProgressBar()
    })
  }

  private startPass(): void {
    this.bigrewardArr = WarOrderActivityModel.getBigRewardIndexArr()
    this.curBigIndex = this.bigrewardArr[0] ?? 0
    // showBox sets the count only at the last level, so without this reset the full boxes of the
    // previous pass would carry over.
    this.count = 0
    this.initProgressBar()
  }

  private scrollToClaim(): void {
    this.scheduleOnce(() => {
      // When nothing waits, the model answers with the current level. That works as an index
      // because the rows begin at level 0.
      this.list.moveTo(WarOrderActivityModel.getCanGetIndex())
      // Called by hand, so that the strip and the right panel match the new place even if the list
      // does not report this move.
      this.scrolling()
    }, SCROLL_DELAY_SECONDS)
  }

  /**
   * The countdown is restarted at once, while the rest waits for the answer. Since load is called
   * with its default, the list then moves on to the next reward that can be claimed.
   */
  refreshView(): void {
    this.timer()
    this.load()
  }

  private followExperience(): void {
    const { totalExp } = WarOrderActivityModel.s_warInfoMap
    // The event tells of item changes in general; comparing the experience held with the total of
    // the last answer avoids a request when some other item changed.
    if (totalExp !== UserModel.instance.getItemNum(PASS_EXPERIENCE)) this.refreshView()
  }

  private timer(): void {
    Countdown.start(this.need('timeLbl'), ActivityModel.activityEndTime(this.curActivityId ?? 0) ?? 0, {
      format: captionedTimeLeft,
      roundDown: true,
    })
  }

  private updateView(): void {
    this.timer()
    // The last entry is the box, which belongs to the right panel and not to the list. An empty
    // list stays empty under this slice.
    this.list.setDataList(this.listArr.slice(0, -1))
    const { lv = 0, exp = 0, upNum = 0, chargeState } = WarOrderActivityModel.s_warInfoMap
    const progress = { lv, exp, need: upNum, isMax: WarOrderActivityModel.isMaxLv() }
    showPassProgress(this.need('progress'), progress, EXPERIENCE_BAR_LENGTH)
    this.need('left/imgLock').active = !chargeState
    this.need('btnUpgrade').active = !chargeState
    this.need('left/btnLuxury', Button).interactable = !chargeState
  }

  // --- levels

  private initProgressBar(): void {
    // Cut like the data of the list, so that the labels of the strip and the rows count the same
    // levels.
    this.strip.setLevels(this.listArr.slice(0, -1).map(({ warOrderLv }) => warOrderLv))
  }

  private updateProgressBar(): void {
    const { lv = 0, exp = 0, upNum = 0 } = WarOrderActivityModel.s_warInfoMap
    // The bar ends at the marker of the current level plus the share of the next one, measured in
    // row widths. With a share of 0.25 and rows 200 wide, it ends 50 past the marker.
    this.strip.show(lv, this.strip.markerX(lv) + levelShare(exp, upNum) * (this.list.item?.width ?? 0))
  }

  private scrolling(): void {
    // The strip moves first, because the test below reads its new x.
    this.strip.follow()
    this.curBigIndex = this.strip.nextBeyondView(this.bigrewardArr, this.curBigIndex)
    // The strip's x falls as the list moves on. With content 2000 wide the limit is 442 - 2000 =
    // -1558: at -1560 the last big reward is chosen, at -1500 it is not yet.
    if (this.strip.x < END_OF_LIST - this.list.content.width) {
      this.curBigIndex = this.bigrewardArr.at(-1) ?? this.curBigIndex
    }
    // This runs again and again during a scroll, so the panel is redrawn only when the choice has
    // changed.
    if (this.curBigIndex !== this.preIndex) this.updateRight()
  }

  // --- the next big reward

  private updateRight(): void {
    this.preIndex = this.curBigIndex
    // Undefined while the list is empty; then both panels are hidden and neither is filled.
    const level = this.listArr[this.curBigIndex]
    this.need('right/state1').active = level?.rewardType === PassRow.LEVEL
    this.need('right/state2').active = level?.rewardType === PassRow.BOX
    if (level?.rewardType === PassRow.LEVEL) this.showBigReward(level)
    else if (level) this.showBox(level)
  }

  private showBigReward({ warOrderLv, freeReward, paidReward }: PassLevel): void {
    const panel = this.need('right/state1')
    panel.need('lvNode/lvLbl', Label).text = warOrderLv
    updateItems(panel.need('wupin1'), freeReward)
    fillRows<Pair>(panel.need('wupin2'), paidReward, (row, [item, count]) => {
      Object.assign(ItemView.in(row.need('wupin')), { id: item, num: count })
      row.need('imgLock').active = !WarOrderActivityModel.s_warInfoMap.chargeState
    })
  }

  /**
   * The box's entry carries the experience that one box takes in its active field, hence the
   * renaming to size.
   */
  private showBox({ active: size }: PassLevel): void {
    const isMax = WarOrderActivityModel.isMaxLv()
    this.need('right/state2/unFull').active = !isMax
    const full = this.need('right/state2/full')
    full.active = isMax
    if (!isMax) return
    // Experience past the last level fills boxes. With 5300 in total, a way of 5000 and a size of
    // 120, beyond is 300: two full boxes and 60/120 of the next. A groove 204 wide then gets a bar
    // of (204 - 4) * 60 / 120 = 100. A missing or smaller total counts as 0.
    const beyond = Math.max(0, (WarOrderActivityModel.s_warInfoMap.totalExp ?? 0) - WarOrderActivityModel.maxLvExp)
    this.count = Math.floor(beyond / size)
    full.need('btnFullBox/num').active = this.count > 0
    full.need('btnFullBox/num/lbl', Label).text = this.count
    full.need('btnFullBox/box', Skeleton).setAnimation(0, this.count > 0 ? '2' : '1', true)
    const bar = full.need('progressBar')
    bar.need('progressLbl', Label).text = `${beyond % size}/${size}`
    bar.need('node/bar').width = ((bar.width - BOX_BAR_RIM) * (beyond % size)) / size
  }

  // --- buttons

  /** After the end of the pass, says so, looks whether another one has begun, and answers true. */
  private refuseAfterEnd(): boolean {
    if (WarOrderActivity.surplustime > 0) return false
    TipMgr.langTip(1686 /* 本期战令已结束 */)
    this.open()
    return true
  }

  on_btnOneKey_tap(): void {
    if (this.refuseAfterEnd()) return
    // Asked of the local state, so that no request goes out when there is nothing to claim.
    if (!WarOrderActivityModel.hasCanGetOneKey()) TipMgr.langTip(1910 /* 暂无可领取的奖励 */)
    else this.claim(13604)
  }

  on_btnFullBox_tap(): void {
    if (this.refuseAfterEnd()) return
    // Without a full box the same button opens the preview instead of claiming.
    if (this.count <= 0) this.on_btnUnFullBox_tap()
    else this.claim(13605)
  }

  private claim(id: 13604 | 13605): void {
    const activityId = this.curActivityId
    if (!activityId) return
    this.request(id, { activityId }, ({ rewardMap, dataChange }) => {
      // The id is renewed before refreshView, whose request uses it.
      if (dataChange) this._curActivityId = WarOrderActivityModel.getWarOrderActyId()
      this.openGetItemView(rewardMap)
      this.refreshView()
    })
  }

  openGetItemView(rewardMap: ById<number>): void {
    showPassReward(rewardMap)
  }

  on_btnUpgrade_tap(): void {
    UIMgr.show(UIEnums.WARORDERVIPBUY)
  }

  on_btnLuxury_tap(): void {
    // Looks at the button's state itself, so that the purchase window stays shut once the paid
    // track is bought, however the tap was bound.
    if (this.need('left/btnLuxury', Button).interactable) UIMgr.show(UIEnums.WARORDERVIPBUY)
  }

  on_btnHuoYue_tap(): void {
    UIMgr.show(UIEnums.DAILY)
  }

  on_btnUnFullBox_tap(): void {
    UIMgr.show(UIEnums.REWARDBOXPREVIEW)
  }
}
