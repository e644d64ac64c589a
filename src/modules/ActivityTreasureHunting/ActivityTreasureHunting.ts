/*
 * Runs the page on which the player calls for finds: it loads the board and the task records,
 * sends calls and plays their answers on the tiles one at a time. An answer passes from call()
 * through takeResult() and playResult() to the map, then through _showResultReward() to
 * showNextResult(); where a layer ended, a popup and _resetMap() come in between. _data takes in
 * an answer before it is played, so it can be ahead of what the tiles show. _isCalling and
 * _isPause decide together whether a new call may begin. A timer notices the close of the hunt and
 * leads to reload().
 */
import { Stage } from '#common/claims.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, Skeleton } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HallPage } from '#modules/activity/HallPage.ts'
import { type Standing, standingOf, tasksOfKind } from '#modules/Daily/standing.ts'
import { int } from '#utils/num.ts'
import { playOnce } from '#utils/playOnce.ts'
import { HuntTiles } from './HuntTiles.ts'
import { showLayers } from './layers.ts'
import type { HuntBoard, HuntCall, HuntTasks } from './messages.ts'
import { callCost, HUNT_TEMPLATE, layersOf, nextStart } from './rules.ts'
import { SkipSwitch } from './SkipSwitch.ts'

/** After so long without an answer the player may call again. */
const CALL_GUARD_MS = 5000
/**
 * In seconds from the start of the change: the tiles begin to fade in at 0.3 and take 0.7, so they
 * are complete at 0.3 + 0.7 = 1, just when calls are unlocked. Whoever changes one of the three
 * has to keep that sum.
 */
const NEW_LAYER = { fadeDelay: 0.3, fade: 0.7, unlock: 1 }
const RELOAD_DELAY_SECONDS = 1

/** The board of the treasure hunt, with the way to all that belongs to the event. */
export class ActivityTreasureHunting extends HallPage {
  protected override readonly timeLabel = undefined
  private readonly map = this.need('map', HuntTiles)
  /**
   * A pair of item and count: the item is looked up in the bag and handed to TipMgr.itemWay, the
   * count is what stands behind the slash on the call button.
   */
  private readonly _consume = callCost()
  private readonly skip = new SkipSwitch(int(DBMgr.setting('TREASURE_SKIP_UNLOCK')))
  /**
   * A copy of the last loaded board that takeResult() writes into; undefined until the first
   * answer, and until then calls, shop and layer list don't react to taps.
   */
  private _data: HuntBoard | undefined
  private _taskData: HuntTasks | undefined
  /** The task that the strip beside the board shows. */
  private mainTask: Standing | undefined
  /** Place in its ring at which the next walk begins. */
  private _startIdx = 0
  /** Results that are to be shown, one after the other; the first one is playing. */
  private readonly results: HuntCall[] = []
  /**
   * A request for a call is out. It ends with the answer, with the callback that mergeSend gets
   * last, or after CALL_GUARD_MS, whichever comes first.
   */
  private isWaiting = false
  /**
   * Set by coverAnew() while the tiles fade in. It is needed beside the queue because reload()
   * covers the board anew without any result waiting.
   */
  private isChangingLayer = false
  /**
   * The hunt has closed and no new board has arrived yet; stops calls as well as the timer, and is
   * lifted by reload().
   */
  private _isPause = false
  /** It was to be brought up to date while a call was shown. */
  private isRefreshDue = false
  /** When this hunt closes, on the server's clock. */
  private closeTime = 0

  /**
   * Undefined while no hunt is running; lookups that need a number then get 0.
   */
  protected get curActivityId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(HUNT_TEMPLATE)
  }

  override get isUndisturbed(): boolean {
    return this._isCalling
  }

  override init(): void {
    super.init()
    const windows = {
      'title/btn_common_xq': UIEnums.ACTICITYTREASUREHUNTINGRULE,
      'title/btn_yijiwabao_gailv': UIEnums.ACTICITYTREASUREHUNTINGCALLTIP,
      'btn_func/btn_yijiwabao_renwu': UIEnums.ACTICITYTREASUREHUNTINGTASK,
      'btn_func/btn_yijiwabao_libao': UIEnums.ACTICITYTREASUREHUNTINGGIFT,
    } as const
    for (const [button, window] of Object.entries(windows)) this.tap(button, () => UIMgr.show(window))
    this.tap('btn_func/btn_yijiwabao_shangdian', this.openShop)
    this.tap('btn_func/btn_yijiwabao_dajiang', this.openLayers)
    for (const cell of this.need('content_reward').children) this.tap(cell, this.openLayers)
    this.tap('btn_call', this.call)
    this.tap('btn_skip', this.toggleSkip)
    this.tapRequest('main_task', this.claimMainTask)
    // The shop, the gift packs and the task entries send this after something may have changed the
    // number of shovels.
    this.hear('UPDATEHUANGCHAN', this.showCalls)
    // Leads on from the reward popup at the end of a layer: without it the queue would stop there
    // and calls would stay locked.
    this.hear('GETITEMSTYLEBTN', this._resetMap)
  }

  override onLoad(): void {
    super.onLoad()
    const badges = {
      'btn_func/btn_yijiwabao_renwu': RedMgr.ACTIVITYTREASUREHUNTING_TASK,
      'btn_func/btn_yijiwabao_libao': RedMgr.ACTIVITYTREASUREHUNTING_GIFT,
      btn_call: RedMgr.ACTIVITYTREASUREHUNTING_CALL,
    }
    for (const [button, badge] of Object.entries(badges)) {
      RedMgr.bindRed(badge, this.need(`${button}/red`), UIEnums.ACTICITYTREASUREHUNTING)
    }
    this.need('btn_call/progress/num2', Label).text = `/${this._consume[1]}`
    this.schedule(() => this.timerHander(), 1)
  }

  /**
   * Can run while a call is being shown. Loading then would redraw the tiles under the marker, so
   * the wish is kept in isRefreshDue and showNextResult() starts again once the queue is empty.
   * After a close it takes the way through reload() instead, which also lifts the pause.
   */
  override start(): void {
    this.showCalls()
    if (this._isPause) {
      this.reload()
      return
    }
    this.readPeriod()
    this.isRefreshDue = this._isCalling
    if (!this._isCalling) this.load(() => this._data && this.map._initMap(this._data))
  }

  /**
   * Fetches board and task records together and redraws what depends on them; `then` comes last
   * because it draws the tiles from the new _data.
   */
  private load(then: () => void): void {
    const store = this.whileOpen((board: HuntBoard, taskMap: HuntTasks) => {
      // Copied, list included, because takeResult() later writes into _data, while the answer
      // itself goes out with HUNTBOARDLOADED.
      this._data = { ...board, openIdList: [...board.openIdList] }
      this._taskData = { ...taskMap }
      this._reshfreshReward()
      this._refreshMainTask()
      this.showSkip()
      // Brings the shop and the layer list up to date where they are open, as both take their
      // layer from this event.
      MsgMgr.emit('HUNTBOARDLOADED', board)
      then()
    })
    // Merged answers are keyed by the message number less 10000: 13208 is found under 3208 and
    // 10815 under 815.
    Http.mergeSend([13208, 10815], [{}, {}], ({ 3208: board, 815: tasks }) => store(board, tasks.taskMap))
  }

  private openShop(): void {
    if (this._data) UIMgr.dispatch(UIEnums.ACTICITYTREASUREHUNTINGSHOP, 'ACTICITYTREASUREHUNTINGSHOP', this._data)
  }

  private openLayers(): void {
    const { _data } = this
    if (!_data) return
    UIMgr.dispatch(UIEnums.ACTICITYTREASUREHUNTINGLAYERREWARD, 'ACTICITYTREASUREHUNTINGLAYERREWARD', _data)
  }

  // What the player has

  private showCalls(): void {
    this.need('btn_call/progress/num1', Label).text = UserModel.instance.getItemNum(this._consume[0])
  }

  /**
   * Without a hunt closeTime becomes 0, so the next tick of the timer finds the time used up and
   * pauses the page.
   */
  private readPeriod(): void {
    this.closeTime = ActivityModel.activityCloseTime(this.curActivityId ?? 0) ?? 0
    this.showPeriod()
  }

  /**
   * The text names activityEndTime, whereas the timer counts down to activityCloseTime, so the two
   * needn't coincide.
   */
  private showPeriod(): void {
    const id = this.curActivityId
    const times = id ? [ActivityModel.activityOpenTime(id), ActivityModel.activityEndTime(id) ?? 0] : []
    const [from = '', to = ''] = times.map(momentText)
    this.need('lab_1', Label).text = id
      ? DBMgr.getLang(1914 /* 活动时间：… - … */, from, to)
      : DBMgr.getLang(1464 /* 已结束 */)
  }

  _reshfreshReward(): void {
    if (this._data) showLayers(this.need('content_reward'), layersOf(this.curActivityId ?? 0), this._data.layerId)
  }

  // The task beside the board

  _refreshMainTask(): void {
    const tasks = tasksOfKind(TaskKind.HUNT_MAIN)
    // The first task in order whose record is missing or has no state yet; once each has one, the
    // strip disappears and mainTask is undefined, which also makes claimMainTask() do nothing.
    const task = tasks.find(({ id }) => !this._taskData?.[id]?.state)
    const strip = this.need('main_task')
    this.mainTask = task && standingOf(task, this._taskData)
    strip.active = task !== undefined
    if (!task || !this.mainTask) return
    // The strip has room for one item, so further rewards of the task aren't shown here, though
    // the popup after the claim gets the whole list.
    const [item = 0, count = 0] = task.rewardItemsId[0] ?? []
    const { progress, need } = this.mainTask
    Object.assign(ItemView.in(strip.need('item')), { id: item, num: count })
    strip.need('lab_name', Label).text = task.name
    strip.need('lab_pro', Label).text = `（${progress}/${need}）`
    strip.need('uiEft_wb_kelingqu').active = progress >= need
  }

  private claimMainTask(): void {
    const { task, stage } = this.mainTask ?? {}
    if (!task || stage !== Stage.CLAIMABLE) return
    const redraw = this.whileOpen(() => {
      this._refreshMainTask()
      this.showCalls()
    })
    // The popup and the merge of the records stand outside whileOpen and so don't depend on the
    // page; just the redrawing does. The records are merged before redraw(), which picks the next
    // task from them.
    Http.send(10816, { id: task.id }, ({ updateTaskList, shareResult }) => {
      TipMgr.modifyRewardDataTip(task.rewardItemsId, shareResult)
      for (const record of updateTaskList) this._taskData = { ...this._taskData, [record.taskId]: record }
      redraw()
    })
  }

  // Calls

  /** From the tap until all that was found has been shown. */
  private get _isCalling(): boolean {
    // The three follow one another without a gap that a tap could use: an answer clears isWaiting
    // and queues its result in the same run, and a finished result stays first in the queue until
    // the new layer is covered.
    return this.isWaiting || this.isChangingLayer || this.results.length > 0
  }

  private call(): void {
    if (!this._data || this._isCalling || this._isPause) return
    if (UserModel.instance.getItemNum(this._consume[0]) <= 0) {
      TipMgr.itemWay(this._consume[0])
      return
    }
    this.isWaiting = true
    const unlock = () => {
      this.isWaiting = false
    }
    // Unlocks calls when nothing comes back. The request itself isn't withdrawn, so its answer may
    // still arrive later and is then queued by takeResult().
    const guard = TimeMgr.setTimeout(unlock, CALL_GUARD_MS)
    const take = this.whileOpen(this.takeResult)
    const stopWaiting = () => {
      clearTimeout(guard)
      unlock()
    }
    // The timer is cleared before the result is taken, and outside whileOpen, so it doesn't
    // outlive an answer to a page that has closed.
    const answered = (result: HuntCall, taskMap: HuntTasks) => {
      stopWaiting()
      take(result, taskMap)
    }
    Http.mergeSend(
      [13209, 10815],
      [{}, {}],
      ({ 3209: result, 815: tasks }) => answered(result, tasks.taskMap),
      1,
      stopWaiting,
    )
  }

  /** An answer that came late waits until the one before it has been shown. */
  private takeResult(result: HuntCall, taskMap: HuntTasks): void {
    const { _data } = this
    if (!_data) return
    const { circleId, layerId, openIdList } = result
    this._taskData = { ...taskMap }
    // The run is counted here, since nothing in the answer is read for it. playResult() therefore
    // asks the skip switch with this call included: after 9 runs the tenth is judged with 10.
    Object.assign(_data, { circleId, layerId, openIdList: [...openIdList], totalRunNum: _data.totalRunNum + 1 })
    this._refreshMainTask()
    if (result.layerToRewardMap) this._reshfreshReward()
    this.showCalls()
    this.results.push(result)
    // With a longer queue another result is still playing, and showNextResult() will come to this
    // one.
    if (this.results.length === 1) this.playResult(result)
  }

  private playResult(result: HuntCall): void {
    // Kept before _startIdx moves on: the marker has to set out from the old place, while the new
    // one belongs to the call after this. A finished layer puts it back to 0.
    const start = this._startIdx
    const landing = DBMgr.row('TreasureHuntingDB', result.cellId)
    if (landing) this._startIdx = result.layerToRewardMap ? 0 : nextStart(landing, result.circleId)
    this.map.play(result, start, this._isSkipEff(), () => this._showResultReward(result))
  }

  /** The end of a layer is announced, and the next one begins when that popup closes. */
  _showResultReward({ layerToRewardMap, shareResult }: HuntCall): void {
    // Takes one item for each finished layer: { 4: { 101: 2, 102: 1 } } becomes [['101', 2]]. With
    // nothing to announce no popup will close, so the queue has to move on directly.
    const rewards = Object.values(layerToRewardMap ?? {}).flatMap(items => Object.entries(items).slice(0, 1))
    if (rewards.length) TipMgr.modifyRewardDataTip(rewards, shareResult, 2)
    else this.showNextResult()
  }

  private showNextResult(): void {
    // Removed only now, so that _isCalling stayed true during the whole play and _resetMap() could
    // still see whether the result ended a layer.
    this.results.shift()
    if (this.results[0]) this.playResult(this.results[0])
    else if (this.isRefreshDue) this.start()
  }

  /** The layer's rewards have been seen: the board is covered anew. */
  _resetMap(): void {
    // Other popups may send the same event, so it counts only while the first result in the queue
    // ended a layer.
    if (this.results[0]?.layerToRewardMap) this.coverAnew(() => this.showNextResult())
  }

  /**
   * Locks calls, plays the burst, fades the tiles in from _data as it is by then, and hands on to
   * `then` after the lock is lifted. That order matters: start(), reached through
   * showNextResult(), would put off its loading if _isCalling were still true.
   */
  private coverAnew(then: () => void): void {
    this.isChangingLayer = true
    this._startIdx = 0
    const burst = this.need('uiEft_wb_gezicx', Skeleton)
    playOnce(burst, 'uiEft_wb_gezicx', () => {
      burst.node.active = false
    })
    this.scheduleOnce(() => this._data && this.map.fadeIn(this._data, NEW_LAYER.fade), NEW_LAYER.fadeDelay)
    this.scheduleOnce(() => {
      this.isChangingLayer = false
      then()
    }, NEW_LAYER.unlock)
  }

  // Skipping the marker's way

  _isSkipEff(): boolean {
    return this.skip.isOn(this._data?.totalRunNum ?? 0)
  }

  private toggleSkip(): void {
    if (!this._data) return
    // While calls are still missing the tap just tells how many; after that it turns skipping on
    // or off.
    const callsLeft = this.skip.callsLeft(this._data.totalRunNum)
    if (callsLeft > 0) TipMgr.langTip(1915 /* 再寻宝…次后可跳过动… */, callsLeft)
    else this.skip.set(!this._isSkipEff())
    this.showSkip()
  }

  private showSkip(): void {
    this.need('btn_skip/img_common_gou').active = this._isSkipEff()
  }

  // The end of the event

  private get _remainder(): number {
    return this.closeTime - UserModel.instance.servertime
  }

  /**
   * Ticks once a second. It sets the pause first, so the close is handled a single time, then
   * shows the new period text and looks for the next hunt a second later.
   */
  timerHander(): void {
    if (this._isPause || this._remainder > 0) return
    this._isPause = true
    this.showPeriod()
    this.scheduleOnce(() => this.reload(), RELOAD_DELAY_SECONDS)
  }

  /** The next hunt has a board of its own. Until the client knows of one, the page stays closed for calls. */
  private reload(): void {
    // Without a new hunt the pause remains and the timer no longer acts, so the next attempt comes
    // with start().
    if (!this.curActivityId) return
    this.readPeriod()
    this.load(() => {
      this.coverAnew(() => {})
      this._isPause = false
    })
  }
}

/** "12/26 05:00:00" on the device's clock. */
function momentText(time: number): string {
  // Months count from 0, hence the + 1. Just the clock is padded: 5 January, five in the morning,
  // gives "1/5 05:00:00".
  const date = new Date(time)
  const clock = [date.getHours(), date.getMinutes(), date.getSeconds()].map(part => String(part).padStart(2, '0'))
  return `${date.getMonth() + 1}/${date.getDate()} ${clock.join(':')}`
}
