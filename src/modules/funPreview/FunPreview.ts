/*
 * Shows one announced feature at a time, with its tasks, box and reward, beside a list of tabs.
 * The reply to 14100 goes into the shared model, which orders the tabs and holds the chosen index,
 * and each redraw reads from there. A tab changes that index and emits an event that redraws this
 * window. A claim merges its answer into the model before the same redraw.
 */
import { Label, type Node, ScrollView, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { FunPreviewModel as Model } from './FunPreviewModel.ts'

export const TASK_BAR_WIDTH = 299

/** The features to come, each with tasks that teach it once it is open. */
export class FunPreview extends UIBase {
  private readonly tabs = this.need('tabScrollView', UIScrollView)

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnGet', this.claimReward)
    this.tapRequest('boxReward', this.openBox)
    this.hear('FUNPREVIEWTABCLICK', this.updateView)
    this.atEnd(() => Model.clear())
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(14100, {}, reply => {
      Model.setData(reply)
      this.tabs.setDataList(Model.dataListArr)
      this.updateView()
    })
  }

  updateView(): void {
    const preview = Model.curFunctionPreviewTb
    // Nothing is chosen while the list is empty, as it is before the first reply.
    if (!preview) return
    const { id } = preview
    const isOpen = Model.isOpenFunPreview(id)
    const description = this.need('descScrollView', ScrollView)
    // A preview without tasks counts as achieved, since `every` holds for an empty list. Whether
    // the feature is open plays no part in this choice.
    const state = !Model.isAchievedAllTask(id) ? 'btnGray' : Model.isClaimed(id) ? 'btnGeted' : 'btnGet'
    this.tabs.flush()
    this.need('funNameLbl', Label).text = preview.name
    this.need('funImg', Sprite).src = `others/${preview.picture}`
    description.stop()
    description.content.need('lb', Label).text = preview.description
    for (const button of ['btnGray', 'btnGeted', 'btnGet']) this.need(button).active = button === state
    fillRows(this.need('taskPanel'), preview.task, (row, task) => this.showTask(row, task, isOpen))
    this.need('boxReward').active = isOpen
    for (const part of ['boxImg1', 'red']) this.need(`boxReward/${part}`).active = Model.isCanGetBoxReward(id)
    this.need('boxReward/boxImg2').active = !Model.isCanGetBoxReward(id)
    GameTool.updateItems(this.need('rewardContent'), preview.reward)
  }

  private showTask(row: Node, id: number, isOpen: boolean): void {
    const { name = '', getWayID = 0 } = DBMgr.row('TaskDB', id) ?? {}
    const { progress, target } = Model.progressOf(id)
    const isDone = progress >= target
    const state = !isOpen ? 'btnGray' : isDone ? 'achieved' : 'btnGo'
    for (const part of ['btnGray', 'achieved', 'btnGo']) row.need(part).active = part === state
    row.need('nameLbl', Label).text = name
    row.need('progressLbl', Label).text = `${progress}/${target}`
    // Progress 3 of 4 gives 0.75 * 299 = 224.25; the cap keeps the bar at 299 once progress passes
    // the target.
    row.need('bar').width = Math.min(1, progress / target) * TASK_BAR_WIDTH
    row.need('itemBg', Sprite).src = isDone ? 'ui/funPreview#dk_common_tiaomuyidacheng' : 'ui/public#dk_common_tiaomu'
    // Each redraw binds the button again, so on a reused row the old handler has to go first, or
    // one tap would run several.
    row.need('btnGo').off('click')
    row.need('btnGo').on('click', () => {
      this.hide()
      UserModel.instance.itemWay(getWayID)
    })
  }

  private claimReward(): void {
    const preview = Model.curFunctionPreviewTb
    if (preview) Http.send(14101, { id: preview.id }, reply => this.claimed(reply))
  }

  private openBox(): void {
    const preview = Model.curFunctionPreviewTb
    // The box stays visible after it is opened, so a further tap on it has to be dropped here.
    if (preview && Model.isCanGetBoxReward(preview.id))
      Http.send(14102, { configId: preview.id }, reply => this.claimed(reply))
  }

  private claimed({ reward, shareResult, ...changed }: Answer<14102>): void {
    // The reply may come after the window has closed and the model was cleared, which leaves
    // nothing to merge into.
    if (!this.valid || !Model.rspdData) return
    TipMgr.modifyRewardDataTip(reward, shareResult)
    // An answer to 14101 brings the claim states and the list of opened boxes, one to 14102 only
    // the list. Each field is replaced whole, and the progress of the tasks stays as loaded.
    Object.assign(Model.rspdData, changed)
    this.updateView()
  }
}
