/*
 * Runs the window in which the player picks a title on a wheel, sees what it brings and works
 * through its tasks. A load asks the server for the task progress and, unless a celebration is
 * running, stores it in the model, redraws the wheel and both panels, and then tries to take a
 * title whose tasks are all claimed. The selected index lives in the model, so wheel entries and
 * panels follow the same choice. A title taken while the window is shown starts a chain of
 * animations that ends in its announcement, and the success event that follows clears the effects
 * and loads anew.
 */
import { ItemView } from '#common/ItemView.ts'
import { clone, Label, marks, Skeleton } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { CircularScrollView2 } from '#koru/ui/CircularScrollView2.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { playOnce } from '#utils/playOnce.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { showLegacy } from './legacy.ts'
import { announceTitle, remember, takeEarnedTitle } from './rise.ts'
import { TianDaoTaskModel as Model, type Title, type TitleTask } from './TianDaoTaskModel.ts'
import { TianDaoTaskTabItem } from './TianDaoTaskTabItem.ts'

declare module '#types' {
  interface Events {
    /** A task of a title was claimed. */
    TIANDAOTASKREWARD: [wasLast: boolean]
  }
}

const FIRST_ENTRY_SOUND = 3031
const ENTRY_ANGLE = Math.PI / 6
/** A finger that has moved further up or down has dragged the wheel. */
const TAP_SLACK = 5
/**
 * Position in this list is the sort rank: claimable tasks come first, then unfinished ones, then
 * claimed ones.
 */
const LIST_ORDER = [GameEnum.rewardEnum.can, GameEnum.rewardEnum.cannot, GameEnum.rewardEnum.has]

const nextTitleId = () => UserModel.instance.maxTianDaoId + 1

/** The titles on a wheel, what the selected one brings, and its tasks. */
export class TianDaoTask extends UIBase {
  static taskListData: TitleTask[] = []

  private readonly wheel = this.need('zhuanPan', CircularScrollView2)
  private readonly tasks = this.need('right/task/scrollView', UIScrollView)
  private readonly clouds = this.need('effect/clouds', Skeleton)
  private readonly seal = this.need('effect/seal', Skeleton)
  private entries: TianDaoTaskTabItem[] = []
  /** The title that was just earned, until the window has asked anew. */
  private earned: Title | undefined
  /**
   * Set from the first clouds until the title is announced; while it is set, replies to a load are
   * dropped and hiding the window announces at once.
   */
  private isCelebrating = false

  override init(): void {
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnInfo', this.on_btnInfo_tap)
    this.tap('effect/effectBtnNode', this.on_effectBtnNode_tap)
    for (const preview of ['hero', 'gubao']) this.tap(`middle/${preview}`, this.on_reward_tap)
    this.hear('TIANDAOTASKREWARD', this.onItemGetHandler)
    this.hear('TIANDAOTASKSCROLLENDED', this.on_tabItem_tap)
    this.hear('TIANDAOTASKLVUPSUCESS', this.isLvUpSucessView)
    this.atEnd(() => MsgMgr.emit('UPDATETIANDAOTIP'))
  }

  override start(): void {
    this.autoUI()
    this.load()
  }

  autoUI(): void {
    for (const name of ['title', 'zhuanPan']) this.need(name).x -= edgeShift()
    this.need('right').x += edgeShift()
  }

  /**
   * With `keepsChoice` the selected title survives the reload and the first-entry effect is left
   * out; otherwise the model selects the next title to earn.
   */
  private load(keepsChoice = false): void {
    this.request(12204, {}, reply => {
      // the celebration ends by loading anew
      if (this.isCelebrating) return
      // Read before `setData`, which overwrites the selection; it is put back afterwards if the
      // choice is to be kept.
      const chosen = Model.curSelecteIdx
      if (reply.open === 0 && !keepsChoice) this.showFirstEffect()
      remember('TianDaoFirstEnter')
      // Has to run before `earned` is cleared: the flag tells whether this load follows a title
      // that was just taken.
      SceneModel.isTianDaoCurLogin = this.earned !== undefined
      this.earned = undefined
      Model.setData(reply)
      if (keepsChoice) Model.curSelecteIdx = chosen
      this.updateZhuanPanView()
      this.updateView()
      this.on_btnUpStage_tap()
    })
  }

  override flushData(): void {
    // The effect layer stays active until the success event arrives, so no refresh redraws the
    // window beneath the celebration or the announcement.
    if (!this.need('effect').active) this.load(true)
  }

  showFirstEffect(): void {
    const effect = this.need('firstEffect', Skeleton)
    MsgMgr.emit('SOUND', FIRST_ENTRY_SOUND)
    playOnce(effect, 'animation', () => {
      effect.node.active = false
    })
  }

  updateZhuanPanView(): void {
    const titles = DBMgr.tiandaoTaskArr
    // The entries are cloned once, on the first load; later loads only fill them again, so their
    // touch handlers aren't added twice.
    if (!this.entries.length) this.entries = titles.map((_, index) => this.addEntry(index))
    this.wheel.target = this.entries.map(({ node }) => node)
    this.wheel.dtArr = titles
    for (const [index, title] of titles.entries()) this.entries[index]?.showItem(title, index)
    this.wheel.moveToIndex(Model.curSelecteIdx)
  }

  private addEntry(index: number): TianDaoTaskTabItem {
    const node = this.wheel.node.add(clone(this.wheel.need('tabItem')))
    node.name = `tabItem${index + 1}`
    // Neighbours lie 30 degrees apart: index 0 gets 0, index 3 gets a quarter turn.
    Object.assign(marks(node), { index, radian: ENTRY_ANGLE * index })
    node.on('touchend', ({ y, startY }) => {
      if (Math.abs(y - startY) <= TAP_SLACK && !this.wheel.isAction) this.on_tabItem_tap(index)
    })
    return node.need('', TianDaoTaskTabItem)
  }

  on_tabItem_tap(index: number): void {
    // A scroll event may come before the first reply has built the entries; there is nothing to
    // select then.
    if (!this.entries.length) return
    this.wheel.moveToIndex(index)
    // Must be set before the entries and panels are redrawn, since they all read the selection
    // from the model.
    Model.curSelecteIdx = index
    for (const entry of this.entries) entry.updataView()
    this.updateView()
    this.tasks.moveTo(0)
  }

  updateView(): void {
    this.updateMiddlePanel()
    this.updateRightPanel()
  }

  updateMiddlePanel(): void {
    if (Model.curTianDaoTaskTb) showLegacy(this.need('middle'), Model.curTianDaoTaskTb)
  }

  updateRightPanel(): void {
    const title = Model.curTianDaoTaskTb
    if (!title) return
    const part = this.need('right/task')
    // Tasks show for titles already held and for the next one. With title 4 held, title 5 shows
    // its tasks, while title 6 shows the lock.
    part.active = title.id <= nextTitleId()
    this.need('right/lock').active = !part.active
    if (!part.active) return
    TianDaoTask.taskListData = Model.getDataListArr()
    // The list leaves out unfinished tasks that can't be done at present, so it may be shorter
    // than the title's own task list. With five tasks, one of them left out, four claims count as
    // achieved.
    const [claimed, listed] = [Model.getComleteCount(), TianDaoTask.taskListData.length]
    const [item = 0, count = 0] = title.reward[0] ?? []
    part.need('achieved').active = claimed >= listed
    part.need('progress').active = claimed < listed
    part.need('progress/has', Label).text = claimed
    part.need('progress/need', Label).text = `/${listed}`
    Object.assign(ItemView.in(part.need('progress/reward')), { id: item, num: count })
    this.updateTaskScrollView()
  }

  updateTaskScrollView(): void {
    // Sorts a copy, so the shared list keeps its order; tasks of equal state stay in the order of
    // the title's list.
    this.tasks.setDataList(TianDaoTask.taskListData.toSorted(this.sortTaskListData))
    this.tasks.beginAt(0)
  }

  sortTaskListData(a: TitleTask, b: TitleTask): number {
    return LIST_ORDER.indexOf(a.state) - LIST_ORDER.indexOf(b.state)
  }

  onItemGetHandler(wasLast: boolean): void {
    this.updateRightPanel()
    if (wasLast) this.on_btnUpStage_tap()
  }

  on_btnUpStage_tap(): void {
    takeEarnedTitle(title => {
      this.earned = title
      // The reply may arrive after the window was closed; the title is then announced without the
      // animations.
      if (this.isShow) this.playerCCEffect()
      else this.announce()
    })
  }

  // The rise: clouds close and part, a seal waits for the player's tap, it breaks, and the new title is announced.

  playerCCEffect(): void {
    this.isCelebrating = true
    this.need('effect').active = true
    playOnce(this.clouds, 'dazhuanchang1', () => this.showEffectStep1())
  }

  showEffectStep1(): void {
    this.need('effect/fengyin').active = true
    this.clouds.setAnimation(0, 'dazhuanchang3')
    this.showEffectStep2()
  }

  showEffectStep2(): void {
    playOnce(this.seal, 'animation', () => {
      this.seal.setAnimation(0, 'animation1', true)
      this.need('effect/effectBtnNode').active = true
    })
  }

  /**
   * The button is switched off first, so that a second tap can't start the breaking of the seal
   * again.
   */
  on_effectBtnNode_tap(): void {
    this.need('effect/effectBtnNode').active = false
    playOnce(this.seal, 'animation2', () => this.showEffectStep3())
  }

  showEffectStep3(): void {
    playOnce(this.need('effect/rise', Skeleton), 'uiEft_tdzl_jinjie', () => this.announce())
  }

  private announce(): void {
    this.isCelebrating = false
    if (this.earned) announceTitle(this.earned)
  }

  /** Who leaves in the middle still hears of his title. */
  override hide(): void {
    super.hide()
    if (this.isCelebrating) this.announce()
  }

  isLvUpSucessView(): void {
    // Resets the layers that the celebration switched on, so that a later one starts from a hidden
    // stage and `flushData` may reload again.
    for (const path of ['effect/fengyin', 'effect/seal', 'effect/rise', 'effect']) this.need(path).active = false
    this.load()
  }

  on_reward_tap(): void {
    const [item] = Model.curTianDaoTaskTb?.reward[0] ?? []
    if (item) TipMgr.itemTip(item)
  }

  on_btnInfo_tap(): void {
    UIMgr.show(UIEnums.TIANDAOTASKDRTAILS)
  }
}
