/*
 * Shows the idle income gathered so far with a running clock, and claims it. Each refresh asks the
 * server for the idle state, and updateView draws the rates, the sorted items and the time limit
 * from it; a timer then redraws only the clock. A claim needs at least a minute on that clock and
 * passes the clue limit question, then runs under a lock. Its reply updates the level, the held
 * idle state and the bag before the celebration starts and the window closes.
 */
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HangUpData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { askIdleState, celebrateIncome, confirmClues, idleSeconds, listIncome, storeLevel } from './idleIncome.ts'
import { ratesOf, rateText, showRateIcon } from './rates.ts'
import { clueLimit, idleLimit } from './rules.ts'

const CLAIM_SOUND = 3009
const CLAIM = 'btn_lingqu_guaji'
/** These come first; all other items weigh their quality. */
const WEIGHTS: ById<number> = {
  [ItemEnums.COIN]: 4000,
  [ItemEnums.EXPDAN]: 3000,
  [ItemEnums.EXP]: 2000,
  [ItemEnums.CLUE]: 1000,
}

/** The idle income that has gathered, and its claim. */
export class HangUpProfit extends UIBase {
  private readonly list = this.need('scrollview/view/content')
  private readonly _clueLimit = clueLimit()
  /**
   * Undefined until the first reply; the clock stays at 0 until then.
   */
  private _data: HangUpData | undefined
  /** The idle seconds on show, and their limit. */
  private _hanguptime = 0
  private _onHookLimitTime = 0

  override init(): void {
    this.popup = Entrance.POP
    this.tap('blackBg', this.hide)
    this.tap(CLAIM, this.getHandler)
    this.schedule(() => this._data && this.showTime(), 1)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    if (SceneModel.funOpen(Feature.IDLE_INCOME)) askIdleState(this.whileOpen(this.updateView))
  }

  /**
   * A missing rate still clears its label, so no text of an earlier checkpoint remains.
   */
  updateView(idle: HangUpData): void {
    this._data = idle
    for (const [index, rate] of ratesOf(UserModel.instance.threadCheckpoints).entries()) {
      showRateIcon(this.need(`icon${index + 1}`), rate)
      this.need(`add${index + 1}`, Label).text = rate ? rateText(rate) : ''
    }
    const ids = this.sortRaward(idle.earningeItemMap)
    listIncome(this.list, ids, idle.earningeItemMap)
    this.need('nothing').active = !ids.length
    this.need(`${CLAIM}/red`).active = RedMgr.guajiRed()
    this._onHookLimitTime = idleLimit(idle.extTimeLimit)
    this.showTime()
  }

  /**
   * Highest weight first: coins at 4000 come before clues at 1000, and those before an item of
   * quality 5. Equal weights stay in ascending id order, since the numeric keys are listed that
   * way and the sort is stable.
   */
  sortRaward(income: ById<number>): number[] {
    const weight = (id: number) => WEIGHTS[id] ?? DBMgr.data.itemsDB[id]?.quality ?? 0
    return Object.keys(income)
      .map(Number)
      .sort((a, b) => weight(b) - weight(a))
  }

  private showTime(): void {
    // Capped at the limit: with 43200 seconds allowed, 50000 idle seconds show as 43200.
    this._hanguptime = this._data ? Math.min(idleSeconds(this._data), this._onHookLimitTime) : 0
    this.need('time', Label).text = DateUtil.secondsFormat(this._hanguptime)
  }

  /**
   * Before the first reply the time is 0, so this check also stops a claim without data.
   */
  getHandler(): void {
    if (this._hanguptime < MINUTE) TipMgr.langTip(1151 /* 挂机不足1分钟，暂无… */)
    else confirmClues(this._data?.earningeItemMap[ItemEnums.CLUE] ?? 0, this._clueLimit, go => this.getRqts(go))
  }

  getRqts(go = true): void {
    if (go) this.lockDuring(CLAIM, () => this.claim())
    else this.hide()
  }

  private claim(): void {
    const user = UserModel.instance
    // Taken before the request, because storeLevel overwrites the level that celebrateIncome has
    // to compare with.
    const levelBefore = user.userLv
    const close = this.whileOpen(this.hide)
    Http.send(10112, {}, reply => {
      const { startTime, lastCalculateTime } = reply
      const earningeItemMap = reply.earningeItemMap ?? {}
      storeLevel(reply)
      // Has to precede UPDATEHANGUP, so that listeners who read the held state find the new start
      // time and income.
      if (SceneModel.hangupdata) Object.assign(SceneModel.hangupdata, { startTime, lastCalculateTime, earningeItemMap })
      user.updateItem(reply.itemNumMap)
      MsgMgr.emit('UPDATEHANGUP')
      MsgMgr.emit('SOUND', CLAIM_SOUND)
      celebrateIncome(earningeItemMap, levelBefore, this.list)
      close()
    })
  }
}
