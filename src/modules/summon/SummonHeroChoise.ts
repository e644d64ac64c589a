/*
 * Lets the player exchange a set number of pulls for one hero from the choice pool. The event that
 * opens the window brings the record with the pull count, which decides between the progress
 * display and the button. A tapped cell reports its hero by an event; the choice is written into
 * every entry and the list is redrawn. A successful exchange lowers the count and announces the
 * new one.
 */
import { Label, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { OccupationFilter } from '#modules/herolist/hall.ts'
import type { Events } from '#types'
import type { SummonData } from './messages.ts'
import { CHOICE_POOL } from './rules.ts'
import type { ChoiceEntry } from './SummonHeroChoiseItem.ts'
import { SummonModel } from './SummonModel.ts'
import { SummonRefreshType } from './SummonRefreshType.ts'

/** Heroes who can gain no more stars come last. */
const rankOf = (hero: number) => hero + (SceneModel.isRoleMaxStarLv(hero) ? 10_000_000 : 0)

/** Turns the pulls that the player has made into one hero of his choice. */
export class SummonHeroChoise extends UIBase {
  private readonly list = this.need('ScrollView', UIScrollView)
  private readonly filter = new OccupationFilter(this.need('fenlan'), () => this._onTypeBtn())
  private readonly _onclickEnable = new TimedLock(this.node)
  /**
   * Counts no pulls until fill brings the real record.
   */
  private record: Pick<SummonData, 'callSelectionNum'> = { callSelectionNum: 0 }
  private entries: ChoiceEntry[] = []
  private _chooseID = 0

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('SUMMOMHEROCHOISE', this.fill)
    this.hear('SUMMOMHEROCHOISEREFRESH ', this._choiceHerohandler)
    this.tap('pulic_btn_yellow', this._onGetBtn)
  }

  private fill(...[record]: Events['SUMMOMHEROCHOISE']): boolean {
    // The same event is also emitted with a refresh kind in first place, as _onGetBtn does; only a
    // record can fill the window.
    if (typeof record !== 'object') return false
    // Kept by reference, so the subtraction after an exchange also changes the object that the
    // sender passed.
    this.record = record
    this.need('rt_tip', RichText).text = DBMgr.getLang(
      1742 /* 累计求仙…次，可任选… */,
      SummonModel.callChoiceHeroCondition,
    )
    this.showList()
    this._refreshGetProgressView()
    return true
  }

  /** Another filter takes the choice back. */
  private _onTypeBtn(): void {
    this._chooseID = 0
    this.showList()
  }

  /** Another hero may join the pool on a new day. */
  override flushData(): void {
    this.showList()
  }

  private showList(): void {
    // getHeroCallPool builds a new array, so sorting in place disturbs nobody else. Of heroes 12
    // and 30, a fully starred 12 ranks as 10,000,012 and moves behind 30.
    const pool = SummonModel.getHeroCallPool(CHOICE_POOL).sort((a, b) => rankOf(a) - rankOf(b))
    // Heroes without a row or outside the filter are dropped. Each new entry carries the current
    // choice, so a rebuild on a new day keeps the mark.
    this.entries = pool.flatMap(id => {
      const role = DBMgr.row('RoleDB', id)
      return role && this.filter.admits(role) ? { id, choiseId: this._chooseID } : []
    })
    this.list.setDataList(this.entries)
  }

  private get isDue(): boolean {
    return this.record.callSelectionNum >= SummonModel.callChoiceHeroCondition
  }

  private _refreshGetProgressView(): void {
    // Button and progress exclude each other: with a condition of 50, a count of 49 shows the
    // progress and 50 shows the button.
    this.need('pulic_btn_yellow').active = this.isDue
    this.need('progress').active = !this.isDue
    this.need('progress/lab_2', Label).text = `${this.record.callSelectionNum}/${SummonModel.callChoiceHeroCondition}`
  }

  private _choiceHerohandler(hero: number): void {
    this._chooseID = hero
    // Each cell compares its own id with this value, so all entries have to change for the old
    // mark to go as the new one appears.
    for (const entry of this.entries) entry.choiseId = hero
    this.list.flush()
  }

  private _onGetBtn(): void {
    if (this._onclickEnable.isHeld || !this.isDue) return
    if (!this._chooseID) {
      TipMgr.langTip(1743 /* 请先选择一位英雄 */)
      return
    }
    this._onclickEnable.hold(TimedLock.REPLY_MS)
    Http.send(10610, { heroId: this._chooseID }, ({ itemNumMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(itemNumMap, shareResult)
      this._onclickEnable.release()
      // Subtracts the price instead of resetting to 0, so surplus pulls stay: 120 at a condition
      // of 50 leaves 70, enough for another hero.
      this.record.callSelectionNum -= SummonModel.callChoiceHeroCondition
      MsgMgr.emit('SUMMOMHEROCHOISE', SummonRefreshType.GETHERO, this.record.callSelectionNum)
      // The count and the event above must go through even if the window is gone by now; only the
      // drawing needs it.
      if (!this.valid) return
      this._refreshGetProgressView()
      this.list.flush()
    })
  }
}
