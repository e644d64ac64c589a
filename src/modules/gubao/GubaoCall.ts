/*
 * Runs the treasure draw from the tap to the closed result window. draw() checks the lock, the
 * counters, the daily limit and the price before it sends; the reply books the items and joins a
 * queue. playResult() takes the head of that queue, plays the pillars and starts showNext(), which
 * is called again after each new treasure until it opens the result window. Closing that window
 * removes the head and plays the next one. The day's counters live in GubaoModel and the free
 * draws in a constant of the module, so both outlast the page.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, RichText, Sprite } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RewardRow } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { StoreActivityGoIcon } from '#modules/StoreActivity/StoreActivityGoIcon.ts'
import { FreeDraws } from '#modules/summon/FreeDraws.ts'
import { showPrivilege } from '#modules/summon/sidePanels.ts'
import { GubaoModel } from './GubaoModel.ts'
import type { DrawResult } from './messages.ts'
import { playPillars } from './pillars.ts'
import { Purses } from './prices.ts'
import { dailyDrawLimit, drawPrice, freeDrawsLeft, TEN_DRAWS } from './rules.ts'
import { TreasureSound } from './sounds.ts'
import { Page, TreasurePage } from './TreasurePage.ts'

/**
 * The wait between the start of the pillars and the first treasure or result.
 */
const PILLAR_SECONDS = 0.86
/** Of `PrivilegeExhibitionDB`. */
const PRIVILEGE_ROW = 2
/** The activity of the store rotation that counts treasure draws. */
const STORE_ACTIVITY = 24002

const freeDraws = new FreeDraws()
const priceOf = (times: number) => drawPrice(times, item => UserModel.instance.getItemNum(item))

/** The treasure draw: pillars of light, then each new treasure, then all results. */
export class GubaoCall extends TreasurePage {
  protected _pageIndex: Page = Page.DRAW
  private readonly single = this.need('an_soushen_dcsh')
  private readonly ten = this.need('an_soushen_scsh')
  private readonly purses = new Purses(this.need('ziyuan'))
  private readonly storeIcon = this.need('weaponAct').use(StoreActivityGoIcon, { storeActId: STORE_ACTIVITY })
  private readonly _isCalling = new TimedLock(this.node)
  /** Of the last draw, what is still to be shown. */
  private _addGubaoRetList: number[] = []
  /**
   * Set from playResult() until the result window is asked for; showNext() does nothing without
   * it.
   */
  private _recallDropList: RewardRow[] | undefined
  /** The result on show, and those behind it: a reply that is slower than the lock lets a second draw out. */
  private readonly results: DrawResult[] = []

  override get isUndisturbed(): boolean {
    return this.results.length > 0
  }

  override init(): void {
    this.hear('UPDATEGOLD', this.refreshView)
    this.hear('COMMONITEMCHANGE', this.refreshView)
    this.hear('FREEDRAWSCHANGE', this.refreshView)
    this.hear('CallSHowNextGubao', this.showNext)
    this.hear('HIDE', this.resultClosed)
    // A result window that fails to load never closes, so without this the queue would stand
    // still.
    this.hear('LOAD_MODULE_FAILED', this.resultClosed)
    this.tap(this.single, () => this.draw(1))
    this.tap(this.ten, () => this.draw(TEN_DRAWS))
    this.tap('btn_gubao_jlyl', () => UIMgr.show(UIEnums.GUBAOCALLGAILV))
    this.tap('weaponAct', () => UIMgr.show(UIEnums.STOREACTIVITY, this.whileOpen(this.hide)))
    this.tap('privilege/btnPrivilege', () => {
      this.hide()
      UserModel.instance.itemWay(DBMgr.data.PrivilegeExhibitionDB[PRIVILEGE_ROW]?.getWayID ?? 0)
    })
  }

  override start(): void {
    super.start()
    this.storeIcon.rqstRefreshStoreAct()
    RedMgr.bindRed(RedMgr.GUBAO_CALL_FREE, this.single.need('red'), UIEnums.GUBAOCALL)
    RedMgr.bindRed(RedMgr.GUBAO_CALL_TEN, this.ten.need('red'), UIEnums.GUBAOCALL)
    showPrivilege(this.need('privilege'), DBMgr.data.PrivilegeExhibitionDB[PRIVILEGE_ROW], 'label')
    this.need('dk_gubao_tishi/rt', RichText).text = DBMgr.getLang(1423 /* 每寻宝10次，必得史… */)
    // Draws what is known already; the reply to the counters draws it again.
    this.refreshView()
    this.askCounters()
  }

  override hide(): void {
    // the popups that would have announced the new power don't come any more
    if (this._recallDropList) AttMgr.updateFight()
    super.hide()
  }

  override flushData(): void {
    this.askCounters()
  }

  private askCounters(): void {
    this.request(12901, {}, counters => {
      GubaoModel.drawsToday = counters
      this.refreshView()
    })
  }

  private get freeDrawsLeft(): number {
    const { drawsToday } = GubaoModel
    // The inner name is the imported rule, not this getter. Until the counters have come, no draw
    // counts as free.
    return drawsToday ? freeDraws.left(freeDrawsLeft(drawsToday)) : 0
  }

  private refreshView(): void {
    const free = this.freeDrawsLeft
    this.single.need('lb_free').active = free > 0
    this.single.need('lb_free', Label).text = DBMgr.getLang(1424 /* 免费次数：… */, free)
    // Before the counters arrive neither the free label nor the price shows, as it is not known
    // which one holds.
    this.single.need('xiaohao').active = GubaoModel.drawsToday !== undefined && free <= 0
    showPrice(this.single, 1)
    showPrice(this.ten, TEN_DRAWS)
    this.purses.show([ItemEnums.GUBAOJUAN, ItemEnums.GOLD])
  }

  private draw(times: number): void {
    if (this._isCalling.isHeld) return
    const { drawsToday } = GubaoModel
    if (!drawsToday) {
      // The first request for the counters may have failed.
      this.askCounters()
      // This tap draws nothing; the player has to tap again once the counters are there.
      return
    }
    const isSingle = times === 1
    // A ten-draw must fit as a whole: were the limit 100, 90 draws made would let it pass, and 91
    // would not.
    if (drawsToday.callNum + times > dailyDrawLimit()) {
      TipMgr.langTip(isSingle ? 1449 : 1450)
      return
    }
    // Only a single draw can be free, and it then skips the price check.
    const isFree = isSingle && this.freeDrawsLeft > 0
    if (!isFree && !TipMgr.checkItem(...priceOf(times))) return
    // Held before sending, so that a second quick tap ends at the check on top.
    this._isCalling.hold(TimedLock.REPLY_MS)
    const takeResult = (result: DrawResult) => {
      UserModel.instance.updateItem(result.itemNumMap)
      RedMgr.updateRed(RedMgr.GUBAOSUITE)
      const { freeRecallNum, callNum, guaranteePro } = result
      // Only these three counters are overwritten, in the object that the model already holds.
      if (GubaoModel.drawsToday) Object.assign(GubaoModel.drawsToday, { freeRecallNum, callNum, guaranteePro })
      // The reply can come after the page is gone. The items are booked all the same, but no
      // popups follow, so the new power is announced here.
      if (!this.valid) AttMgr.updateFight()
      else if (this.results.push(result) === 1) this.playResult(result)
    }
    const unlock = this.whileOpen(() => this._isCalling.release())
    const send = () => Http.send(isSingle ? 12902 : 12903, {}, takeResult, 1, unlock)
    if (isFree) freeDraws.use(send)
    else send()
  }

  private resultClosed(window: string): void {
    // These events come for other windows too, and those must not move the queue.
    if (window !== UIEnums.GUBAOCALLTIP) return
    // The head stays in the queue until its window closes, which is what lets draw() tell from the
    // length whether one is on show.
    this.results.shift()
    if (this.results[0]) this.playResult(this.results[0])
  }

  private playResult({ recallDropList, shareResult }: DrawResult): void {
    const { newGubaoList, rewardList } = SceneModel.modifyRewardData(recallDropList, shareResult)
    this._addGubaoRetList = newGubaoList
    this._recallDropList = rewardList
    // Held without a time this time; the timer below releases it once the pillars are over.
    this._isCalling.hold()
    playPillars(this, recallDropList)
    this.scheduleOnce(() => {
      this.showNext()
      this._isCalling.release()
    }, PILLAR_SECONDS)
    this.storeIcon.rqstRefreshStoreAct()
    this.refreshView()
  }

  private showNext(): void {
    const rows = this._recallDropList
    if (!rows) return
    // With two new treasures, the first two calls show one each and the third opens the results.
    // The next call comes from the event that GetGubaoTip emits when it was given no callback.
    const treasure = this._addGubaoRetList.shift()
    if (treasure) TipMgr.getGubaoTip(treasure, true)
    else {
      // Cleared first, so that a further event can't open the results twice and hide() no longer
      // updates the power.
      this._recallDropList = undefined
      MsgMgr.emit('SOUND', TreasureSound.DRAW_RESULT)
      UIMgr.dispatch(UIEnums.GUBAOCALLTIP, 'GUBAOCALLTIP', rows)
    }
  }
}

function showPrice(button: Node, times: number): void {
  // The item can change with what the player owns, so the icon is set along with the count.
  const [item, count] = priceOf(times)
  button.need('xiaohao/icon', Sprite).src = smallIconOf(item)
  button.need('xiaohao/num', Label).text = `${count}`
}
