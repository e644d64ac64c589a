/*
 * Lists a hero's pills by star stage and sends the requests to eat one dose, eat all at once or
 * reset. updateInfo fills the stages, and each stage gets its own rows of doses and a status; the
 * statuses decide folding, the lock tip and the one-key button. After a reply the counts are
 * rewritten in place instead of filling the rows anew, so the player's folds survive. A flag with
 * a timeout keeps a second eating request from starting while one is open.
 */
import { showAvailable } from '#common/showAvailable.ts'
import { Label, type Node } from '#engine'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GrowthFrame } from './frame/GrowthFrame.ts'
import { HeroModel } from './HeroModel.ts'
import { pillQuality, showPill, showPillCounts } from './pillRow.ts'
import { type Dose, dosesOf, eatableOf, eatenOf, type PillStage, PillStageStatus } from './pillRules.ts'

const { FULL, LOCK, CAN_EAT, NOT_PILL } = PillStageStatus
/** Without a reply, eating is possible again after so many seconds. */
const EAT_TIMEOUT = 3

/** The pills that a hero may eat, stage by stage. */
export class HeroPill extends GrowthFrame {
  protected readonly tab = GrowthTab.PILLS
  protected override readonly currencies = [ItemEnums.EXPDAN, ItemEnums.UPDAN, ItemEnums.COIN, ItemEnums.GOLD]
  private readonly oneKeyButton = this.infos.need('pulic_btn_yellow')
  private readonly stages = new BoundRows<PillStage>(this.infos.need('scrollView/view/content'), (row, stage) =>
    this.tap(row.need('title'), () => this.starLvPillHandler(row, stage())),
  )
  /** Both by the node of the stage. */
  private readonly pills = new Map<Node, BoundRows<Dose>>()
  /**
   * Written by refreshEatPillStarItem; the tap handler and the one-key button read it without
   * working the status out again.
   */
  private readonly statuses = new Map<Node, PillStageStatus>()
  /** Which stages stay open or closed: the player has tapped them, or has eaten since they were drawn. */
  private readonly unfolded = new Map<Node, boolean>()
  private canEat = true

  override init(): void {
    super.init()
    this.hear('HEROPILLRESETTIPCONFIRM', this.onReSetConfiem)
    this.tap(this.oneKeyButton, this.onOncePillEat)
    this.tap(this.infos.need('btn_lingdan_jiacheng'), this._onAttTip)
    this.tap('FuncBtns/btnReset', this.on_btnReset_tap)
  }

  // The panel

  protected override updateView(): void {
    // Cleared before the redraw, so that the stages fold by their status again and not by what was
    // tapped earlier.
    this.unfolded.clear()
    super.updateView()
  }

  protected updateInfo(): void {
    // The stages have to be filled first: showOneKey goes by the statuses that this leaves behind.
    this.stages.fill(DBMgr.roleAttributePill(this.role.id) ?? [], (row, stage) => this.refreshStarItem(row, stage))
    this.showOneKey()
  }

  /**
   * The order of the tests matters. For a stage of star 5, a hero with 4 stars gets LOCK whatever
   * he has eaten. With 5 stars and two doses eaten 10 of 10 and 3 of 5, just the second is still
   * wanted: if 2 of it can be eaten the answer is CAN_EAT, if none NOT_PILL. Once both limits are
   * reached, or if the stage has no doses, it is FULL.
   */
  private getstarLvStatus({ roleId, starLv }: HeroRecord, stage: PillStage): PillStageStatus {
    if (starLv < stage.star) return LOCK
    const { info } = UserModel.instance
    const wanted = dosesOf(stage).filter(dose => eatenOf(info, roleId, dose) < dose.limit)
    if (!wanted.length) return FULL
    return wanted.some(dose => eatableOf(info, roleId, dose) > 0) ? CAN_EAT : NOT_PILL
  }

  private refreshStarItem(row: Node, stage: PillStage): void {
    row.need('title/lab_title', Label).text = DBMgr.getStarLvName(stage.star)
    // The dose rows must exist before the status step, which writes the counts into them.
    this.refreshPillContent(row, stage)
    const status = this.refreshEatPillStarItem(row, stage)
    // A fold that was recorded wins; otherwise stages with something left to eat open, while full
    // and locked ones stay closed.
    this.unfold(row, this.unfolded.get(row) ?? (status === CAN_EAT || status === NOT_PILL))
  }

  /**
   * The bound rows are made once for a stage's node and then reused, so the nested list keeps its
   * rows between fills.
   */
  private refreshPillContent(row: Node, stage: PillStage): void {
    const pills = this.pills.get(row) ?? new BoundRows(row.need('content_pill'), this.bindPill)
    this.pills.set(row, pills)
    const doses = dosesOf(stage).sort((one, other) => pillQuality(one) - pillQuality(other))
    pills.fill(doses, showPill)
  }

  private readonly bindPill = (row: Node, dose: () => Dose): void => {
    // the copy of a row that was drawn has a lifeless copy of its item cell
    row.need('item').clear()
    this.tap(row.need('pulic_btn_yellow'), () => this.onPillEat(dose()))
    this.tap(row.need('pulic_btn_zi'), () => this.onPillWay(dose()))
  }

  /** Rewrites the counts in place; lists stay open or closed. */
  private refreshEatPill(): void {
    // Records the present fold as the player's own. A stage that becomes full through this meal
    // thus stays open at the next updateInfo, though its status alone would close it.
    for (const [row, stage] of this.stages.shown) {
      this.refreshEatPillStarItem(row, stage)
      this.unfolded.set(row, row.need('content_pill').active)
    }
    this.showOneKey()
    this.updateFight()
  }

  /**
   * The counts of a locked stage are drawn too, with the last argument false. Works out the status
   * from the current data and stores it for the other methods.
   */
  private refreshEatPillStarItem(row: Node, stage: PillStage): PillStageStatus {
    const status = this.getstarLvStatus(this.hero, stage)
    row.need('title/lab_2').active = status === FULL
    row.need('title/lock').active = status === LOCK
    for (const [pillRow, dose] of this.pills.get(row)?.shown ?? []) {
      showPillCounts(pillRow, dose, this.role.id, status !== LOCK)
    }
    this.statuses.set(row, status)
    return status
  }

  private get hasEatable(): boolean {
    // Goes through the rows on show, so a status left over from a row that is now unused does not
    // count.
    return this.stages.shown.some(([row]) => this.statuses.get(row) === CAN_EAT)
  }

  private showOneKey(): void {
    showAvailable(this.oneKeyButton, 'lb', this.hasEatable)
  }

  private unfold(row: Node, isOpen: boolean): void {
    row.need('content_pill').active = isOpen
    row.need('title/btn').scaleY = isOpen ? -1 : 1
  }

  private starLvPillHandler(row: Node, { star }: PillStage): void {
    // A locked stage does not unfold; the tap names the star level it needs.
    if (this.statuses.get(row) === LOCK)
      TipMgr.showTip(DBMgr.getLang(1888 /* 英雄达到…后解锁 */, DBMgr.getStarLvName(star)))
    else {
      const isOpen = !row.need('content_pill').active
      this.unfolded.set(row, isOpen)
      this.unfold(row, isOpen)
    }
  }

  /** The player may have bought pills there. */
  protected override windowAboveClosed(): void {
    super.windowAboveClosed()
    this.refreshEatPill()
  }

  protected override isWeaponRed(): boolean {
    return [RedMgr.YIBAOJC, RedMgr.YIBAOQH].some(key => RedMgr.isRed(key, this.role.id))
  }

  // Eating

  private onPillEat({ pill, star }: Dose): void {
    const heroId = this.role.id
    // The gate comes first: afterChange and the request are reached just when no other meal is
    // open.
    if (this.beginEating()) Http.send(13921, { heroId, pelletId: pill, starlv: star }, this.afterChange(this.endEating))
  }

  private onOncePillEat(): void {
    // The button takes taps even without anything to eat, so that is tested before the gate
    // closes.
    if (!this.hasEatable || !this.beginEating()) return
    Http.send(13922, { heroId: this.role.id }, this.afterChange(this.endEating))
  }

  /** Answers false while the last request is still open. */
  private beginEating(): boolean {
    // The timer opens the gate again after 3 seconds in case no reply arrives.
    if (!this.canEat) return false
    this.canEat = false
    this.scheduleOnce(this.endEating, EAT_TIMEOUT)
    return true
  }

  /**
   * Kept as a field so that schedule and unschedule get the same function. Without the unschedule,
   * a reply after 1 second and a new meal at 2 would let the old timer open the gate at 3, while
   * the second request is still running.
   */
  private readonly endEating = (): void => {
    this.canEat = true
    this.unschedule(this.endEating)
  }

  /** The callback of a request that changes his pills. Power and badges follow whatever has become of the window. */
  private afterChange<Reply>(first: (reply: Reply) => void): (reply: Reply) => void {
    // Taken when the request is sent, so the badge update concerns that hero even if another is on
    // show when the reply comes.
    const heroId = this.role.id
    const redraw = this.whileOpen((reply: Reply) => {
      first(reply)
      this.refreshEatPill()
      this.updateRed()
      this.updateHoubi()
    })
    return reply => {
      AttMgr.updateFight(false)
      RedMgr.updateRed(RedMgr.HEROPILL, heroId)
      redraw(reply)
    }
  }

  private onPillWay({ pill }: Dose): void {
    TipMgr.getItem(pill)
  }

  private _onAttTip(): void {
    TipMgr.heroPillAttTip(this.role.id)
  }

  // The reset

  private on_btnReset_tap(): void {
    // The popup is opened just for a hero who has eaten; it emits the event that leads to
    // onReSetConfiem.
    if (HeroModel.heroHasEatPill(this.role.id)) UIMgr.show(UIEnums.HEROPILLRESETTIP)
    else TipMgr.langTip(2319 /* 该英雄还没有服用过灵… */)
  }

  /**
   * The fee was checked in the popup. This request does not pass the eating gate, but shares the
   * redraw after the reply.
   */
  private onReSetConfiem(): void {
    Http.send(
      13923,
      { heroId: this.role.id },
      this.afterChange(({ itemNumMap, shareResult }) => TipMgr.modifyRewardDataTip(itemNumMap, shareResult)),
    )
  }
}
