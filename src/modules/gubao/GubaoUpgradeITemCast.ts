/*
 * Converts one grade of skyfire into the next at a fixed ratio, with one tab for each conversion.
 * The chosen tab fixes the recipe, and the recipe gives the two item cells, the limit of the
 * stepper and the texts. Switching tabs starts again from an amount of 0, while a data refresh
 * keeps the chosen amount and recomputes the limit from what the player holds. Confirming checks
 * the cost, sends the request and shows the gain if the window is still open.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Label, RichText, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { MAX_CONVERTED, SKYFIRE, skyfireRatio } from './rules.ts'

/** Each tab makes the grade of skyfire with its number. */
const TABS = [1, 2, 3] as const
const CHOSEN_TAB = { frame: 'dk_common_sjfenlan2', color: '#ffffff', outline: '#8a4f1c' }
const OTHER_TAB = { frame: 'dk_common_sjfenlan1', color: '#363137', outline: '' }

/** Turns skyfire into its next grade. */
export class GubaoUpgradeITemCast extends UIBase {
  private readonly amount = new Stepper(this.need('fill'))
  private _page: (typeof TABS)[number] = 1

  override init(): void {
    this.popup = Entrance.POP
    this.amount.min = 0
    this.amount.onChange = () => this.refreshTransformNum()
    // A tap on the tab that is already open does nothing, so it does not throw away the chosen
    // amount.
    for (const tab of TABS) this.tap(`choosed/btn${tab}`, () => tab !== this._page && this.jump(tab))
    this.tap('fill/min', () => this.amount.reset(this.transformMax, 0))
    this.tap('fill/max', () => this.amount.reset(this.transformMax))
    this.tapRequest('fill/btnConfirm', this.convert)
    this.refreshView()
  }

  override jump(page: number): void {
    // A page that is not one of the tabs falls back to tab 1.
    this._page = TABS.find(tab => tab === page) ?? 1
    this.refreshView()
    this.show()
  }

  override flushData(): void {
    this.refreshFill(this.amount.value)
  }

  private get recipe() {
    // The tab number is also the index of the made grade: tab 2 turns SKYFIRE[1] into SKYFIRE[2].
    return { source: SKYFIRE[this._page - 1] ?? 0, made: SKYFIRE[this._page], ratio: skyfireRatio(this._page) }
  }

  private get transformMax(): number {
    const { source, ratio } = this.recipe
    // Counts whole conversions: 25 held at a ratio of 4 gives floor(6.25) = 6, then capped at
    // MAX_CONVERTED.
    return Math.min(Math.floor(UserModel.instance.getItemNum(source) / ratio), MAX_CONVERTED)
  }

  private refreshView(): void {
    const { source, made } = this.recipe
    for (const [path, id] of [
      ['item1', source],
      ['item2', made],
    ] as const) {
      const cell = ItemView.in(this.need(path))
      cell.id = id
      cell.showName()
    }
    for (const tab of TABS) {
      const { frame, color, outline } = tab === this._page ? CHOSEN_TAB : OTHER_TAB
      this.need(`choosed/btn${tab}`, Sprite).src = `ui/public#${frame}`
      this.need(`choosed/btn${tab}/lb`).color = color
      this.need(`choosed/btn${tab}/lb`, Label).outline = outline
    }
    this.refreshFill(0)
  }

  /**
   * Runs on each change of the stepper. At a ratio of 4 and a value of 3 the rows show -12 and +3;
   * at 0 both changes are hidden.
   */
  private refreshTransformNum(): void {
    const { source, made, ratio } = this.recipe
    const { value } = this.amount
    for (const [row, item, change] of [
      ['num1', source, `-${ratio * value}`],
      ['num2', made, `+${value}`],
    ] as const) {
      this.need(`${row}/lb_num1`, Label).text = UserModel.instance.getItemNumFormat(item)
      this.need(`${row}/lb_num2`, Label).text = change
      this.need(`${row}/lb_num2`).active = value > 0
    }
  }

  private refreshFill(amount: number): void {
    const { source, ratio } = this.recipe
    this.amount.reset(this.transformMax, amount)
    // The stepper and the shortage text exclude each other: with less than one conversion's worth
    // in hand, only the text is visible.
    this.need('fill').active = this.transformMax > 0
    this.need('rt1').active = this.transformMax === 0
    this.need('fill/rt1', RichText).text = DBMgr.getLang(1991 /* 合成比例 … */, `${ratio}:1`)
    this.need('rt1', RichText).text = DBMgr.getLang(
      1992 /* …不足…个，无法合成 */,
      DBMgr.data.itemsDB[source]?.name ?? '',
      ratio,
    )
  }

  private convert(): void {
    const { source, made, ratio } = this.recipe
    // Read once before the request, because the result tip must name the amount that was sent,
    // whatever the stepper holds by then.
    const num = this.amount.value
    if (num <= 0 || !TipMgr.checkItem(source, ratio * num)) return
    const showResult = () => {
      this.refreshFill(this.amount.value)
      TipMgr.modifyRewardDataTip([[made, num]])
    }
    Http.send(11605, { quality: DBMgr.data.itemsDB[made]?.quality ?? 0, num }, this.whileOpen(showResult))
  }
}
