/*
 * Draws the page of one pass and redraws it after claims and payments. The activity id comes
 * first, through showHandler or jump; refreshView then draws what the configuration gives and, for
 * an unlocked activity, asks for the player's progress, upon which showOrder fills the count, the
 * list and the preview on the right. Configuration, steps and progress live in
 * ActivityTemplateModel, shared with the cells and the purchase window, so initView has to select
 * the activity there before it reads any of them.
 */
import { Countdown } from '#common/Countdown.ts'
import { inYuan } from '#common/prices.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { updateItems } from '#utils/itemCells.ts'
import { nameText } from '#utils/nameText.ts'
import { ActivityTemplateItem } from './ActivityTemplateItem.ts'
import { ActivityTemplateModel as Model } from './ActivityTemplateModel.ts'
import type { PassStep } from './battleOrder.ts'

const TIME_COLOR = '#409a43'
const RIGHT_DELAY_SECONDS = 0.1
/** Where the preview begins while the list has no cells yet. */
const FIRST_END_INDEX = 7
const LABYRINTH_HINT = 1

/** A pass that counts the fights of a mode. The screens of the modes open it. */
export class ActivityTemplate extends UIBase {
  private curActivityId = 0
  /**
   * Set once the fixed parts have been drawn with a configuration at hand; refreshView clears it
   * when it is given an id, so that they are drawn for that activity.
   */
  private isInit = false
  /** Index of the list for which the preview on the right was drawn. */
  private _endIndex = -1
  private readonly list = this.need('scrollView', UIScrollView<PassStep>)

  override init(): void {
    this.openOn('ACTIVITYTEMPLATE', this.showHandler)
    this.hear('REFRESHVIEW', this.refreshView)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnUpgrade', this.on_btnUpgrade_tap)
    this.tap('left/btnLuxury', this.on_btnLuxury_tap)
    this.tapRequest('btnOneKey', this.on_btnOneKey_tap)
    this.tap('goBtn', this.goBtnHandle)
    this.list.node.on('scrolling', this.scrolling, this)
  }

  showHandler(activityId: number): void {
    this.curActivityId = activityId
    // the way back has been gone
    if (SceneModel.jumpData?.uiName === UIEnums.ACTIVITYTEMPLATE) SceneModel.jumpData = undefined
  }

  override jump(activityId: number): void {
    this.showHandler(activityId)
    if (this.isShow) this.refreshView(activityId)
    else this.show()
  }

  override onLoad(): void {
    this.refreshView()
  }

  override onDisable(): void {
    MsgMgr.emit('CHAOSLABYRINTHREDREFRESH')
  }

  private get template(): number {
    return DBMgr.data.activityDB[this.curActivityId]?.activityId ?? 0
  }

  refreshView(activityId = 0): void {
    // An id of 0, as sent after a claim, keeps the activity and its fixed parts and renews only
    // the rest.
    if (activityId) {
      this.curActivityId = activityId
      this.isInit = false
    }
    // Forgets the last index, so the preview is drawn again with the new progress even if the list
    // has not moved.
    this._endIndex = -1
    const name = nameText(DBMgr.data.activityDB[this.curActivityId]?.name ?? '')
    this.need('title/lb', Label).text = name
    this.need('menuGroup/item/nameLbl', Label).text = name
    this.initView()
    this.timer()
    // For a locked activity nothing is requested, so the count, the list and the preview stay as
    // they were.
    if (ActivityModel.isUnlockAct(this.curActivityId)) {
      Model.sendWarOrderInfo(this.curActivityId).then(this.whileOpen(this.showOrder))
    }
  }

  override flushData(): void {
    this.refreshView()
  }

  private timer(): void {
    Countdown.start(this.need('timeLbl'), ActivityModel.activityEndTime(this.curActivityId) ?? 0, {
      format: seconds => captionedTimeLeft(seconds, { color: TIME_COLOR }),
      roundDown: true,
    })
  }

  private showOrder(): void {
    this.timer()
    const { count = 0, recharge } = Model.BattleOrder
    this.need('countLbl', Label).text = count
    this.need('btnUpgrade').active = !recharge
    this.updateView()
    this.updateRight()
  }

  /** A special last step is shown on the right alone. */
  private updateView(): void {
    const steps = Model.activityListArr(this.template, this.curActivityId)
    // The slice is a copy: of 30 steps the list gets 29, while the model keeps all 30, so
    // getSpecialReward can still find the last one.
    this.list.setDataList(steps.at(-1)?.show ? steps.slice(0, -1) : steps)
  }

  /** What does not depend on the player. */
  private initView(): void {
    // has the model tell of this pass from now on
    Model.activityListArr(this.template, this.curActivityId)
    const { config } = Model
    if (!config) return
    // One sprite for each character: a discount of 80 makes three, for 8, 0 and %.
    fillRows(this.need('btnUpgrade/discount'), [...`${config.discount}%`], showDigit)
    if (this.isInit) return
    this.isInit = true
    this.need('tipLbl', Label).text =
      config.type === LABYRINTH_HINT
        ? DBMgr.getLang(2358 /* 挑战混沌迷宫…次，领… */, config.number)
        : DBMgr.getLang(2359 /* 通关或扫荡铸剑池…次… */, config.number)
    this.need('bg', Sprite).src = `others/${config.background1}`
    const qualityOf = (item: number | string) => DBMgr.data.itemsDB[item]?.quality ?? 0
    // Best quality first; an item without a row counts as quality 0 and goes to the end. Equal
    // qualities keep their order, as the sort is stable.
    const rewards = Model.getAllReward().toSorted(([a], [b]) => qualityOf(b) - qualityOf(a))
    updateItems(this.need('scrollView2/view/content'), rewards)
    this.need('btnUpgrade/label', Label).text = inYuan(Model.getRechargeGiftConfig().price)
  }

  scrolling(): void {
    this.updateRight()
  }

  private updateRight(): void {
    // The end of the list is read when the delay is over, not at the moment of the scroll event.
    this.scheduleOnce(this.showSpecialStep, RIGHT_DELAY_SECONDS)
  }

  /** The next special step beyond the cells of the list. */
  private readonly showSpecialStep = (): void => {
    // This index is where the search through the steps starts: with the fallback of 7 it begins at
    // the eighth step.
    const end = this.list._endedItem?.index ?? FIRST_END_INDEX
    if (end === this._endIndex) return
    const step = Model.getSpecialReward(end)
    // Noted even if no step is found, so that further scrolling at the same end does not search
    // again.
    this._endIndex = end
    if (!step) return
    this.need('right').active = true
    this.need('right/item', ActivityTemplateItem).showItem(step)
  }

  on_btnUpgrade_tap(): void {
    UIMgr.show(UIEnums.ACTIVITYTEMPLATEVIPBUY)
  }

  on_btnLuxury_tap(): void {
    // showOrder hides the upgrade button once the paid track is bought, so from then on this tap
    // does nothing.
    if (this.need('btnUpgrade').active) this.on_btnUpgrade_tap()
  }

  on_btnOneKey_tap(): void {
    // The event makes refreshView ask for the progress again, so the claimed marks come from the
    // server's answer and are not worked out here.
    Model.sendWarOrderReward(this.curActivityId).then(() => MsgMgr.emit('REFRESHVIEW', 0))
  }

  /** Leads to where the count grows; closing that leads back here. */
  goBtnHandle(): void {
    const { config } = Model
    if (!config) return
    // Has to be set before itemWay leads away. showHandler removes it when this page opens again,
    // or it would linger as a way back already used.
    SceneModel.jumpData = { type: 2, uiName: UIEnums.ACTIVITYTEMPLATE, data: this.curActivityId }
    UserModel.instance.itemWay(config.skip)
  }
}

function showDigit(digit: Node, character: string): void {
  digit.need('', Sprite).src = `ui/ActivityTemplate#${character}`
}
