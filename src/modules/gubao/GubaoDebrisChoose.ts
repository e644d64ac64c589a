/*
 * Opens on top of a star window to gather the extra fragments for one star. Opening works out how
 * many are needed and which held fragments qualify; sliders and the fill button then change the
 * counts in _debris, and showChoice draws everything from those counts. Confirming emits the
 * choice as an event, which the star windows listen to. Row number and index in _canDebrisArr must
 * stay in step, since showChoice finds each row by index.
 */
import { Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { CustomSlider } from './CustomSlider.ts'
import { GubaoModel } from './GubaoModel.ts'
import type { ChosenFragments } from './messages.ts'
import { donorFragments, starPrice, sumOf } from './rules.ts'

/** A share times a count may come out just below the whole number that it was made from. */
const ROUNDING_SLACK = 1e-6

const held = (item: number) => UserModel.instance.getItemNum(item)

/** Lets the player choose the extra fragments that a treasure's next star takes. */
export class GubaoDebrisChoose extends UIBase {
  protected override layer: string = Layer.TOP
  private readonly rows = this.need('scrollView/view/content')
  private _need = 0
  private _debris: ChosenFragments = {}
  private _canDebrisArr: number[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('GUBAODEBRISCHOOSE', this.open)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnOneKey', () => (this.missing > 0 ? this.fillUp() : this.confirm()))
  }

  /** Negative while a slider is dragged beyond the need. */
  private get missing(): number {
    // With a need of 10 and 4 + 8 chosen this gives -2, which the end of the drag takes back.
    return this._need - sumOf(this._debris)
  }

  private open({ id, starLv }: GubaoRecord): void {
    const treasure = DBMgr.row('GubaoDB', id)
    const extra = treasure && starPrice(treasure, starLv)?.extra
    // There is nothing to choose if the treasure is unknown, or if its next star has no price or
    // takes no extra fragments.
    if (!extra) {
      this.destorybase()
      return
    }
    this._need = extra.count
    this._debris = {}
    this._canDebrisArr = this._getCanSuipian(extra.quality)
    const universal = DBMgr.data.itemsDB[GubaoModel.gubaoCurrencyFragment(extra.quality) ?? 0]
    this.need('quality', Sprite).src = `ui/public#quality0${extra.quality}`
    this.need('quality/icon', Sprite).src = universal ? `icon/${universal.icon}` : ''
    this.need('title', Label).text = universal?.name ?? ''
    this.need('tip_not_hero').active = !this._canDebrisArr.length
    fillRows(this.rows, this._canDebrisArr, (row, item) => this.bindRow(row, item))
    this.showChoice()
    this.need('pro', Label).text += ' '
    this.show()
  }

  private _getCanSuipian(quality: number): number[] {
    const inHand = donorFragments(quality, UserModel.instance.gubaoMap).filter(item => held(item) > 0)
    // The largest stock comes first, so fillUp draws on the most plentiful fragments before the
    // scarce ones.
    return inHand.sort((one, other) => held(other) - held(one))
  }

  private bindRow(row: Node, item: number): void {
    const { icon, quality, name = '' } = DBMgr.row('itemsDB', item) ?? {}
    row.need('frame', Sprite).src = `ui/public#quality0${quality}`
    row.need('frame/icon', Sprite).src = `icon/${icon}`
    row.need('name', Label).text = name
    const slider = row.need('Slider', CustomSlider)
    const follow = () => {
      // For 29 of 100 the product 100 * 0.29 is 28.999999999999996, which would be cut to 28; the
      // slack lets it reach 29.
      this._debris[item] = Math.floor(held(item) * slider.progress + ROUNDING_SLACK)
      this.showChoice()
    }
    slider.handleDragStart(follow)
    slider.handleDragMove(follow)
    slider.handleDragEnd(() => {
      // Once released, the slider gives back what exceeds the need. With a need of 10, 6 in other
      // rows and 7 here, missing is -3 and this row drops to 4. Math.min(0, …) leaves the count
      // alone while fragments are still missing, and Math.max keeps it from going below zero.
      this._debris[item] = Math.max(0, (this._debris[item] ?? 0) + Math.min(0, this.missing))
      this.showChoice()
    })
  }

  private showChoice(): void {
    const { formatNum } = DBMgr
    for (const [index, item] of this._canDebrisArr.entries()) {
      const chosen = this._debris[item] ?? 0
      const row = this.rows.children[index]
      row?.need('Slider', CustomSlider).setProgress(chosen / held(item))
      if (row) row.need('lb', Label).text = `${formatNum(chosen)}/${formatNum(held(item))}`
    }
    // The sum is capped for display, so a slider dragged too far reads 10/10 and not 13/10.
    this.need('pro', Label).text = `${formatNum(Math.min(sumOf(this._debris), this._need))}/${formatNum(this._need)}`
    const hasCandidates = this._canDebrisArr.length > 0
    this.need('btnOneKey').active = hasCandidates
    this.need('btnGray').active = !hasCandidates
    const caption = DBMgr.getLang(this.missing > 0 ? 1381 : 1260)
    for (const button of ['btnOneKey', 'btnGray']) this.need(`${button}/lb`, Label).text = caption
  }

  private fillUp(): void {
    for (const item of this._canDebrisArr) {
      // The getter counts again on each pass, so every row sees what the rows before it have
      // added. A need of 10 with 6, 3 and 5 held takes 6, 3 and 1; later rows would add 0. Counts
      // that the player had already set are kept and topped up.
      this._debris[item] = Math.min(held(item), (this._debris[item] ?? 0) + this.missing)
    }
    this.showChoice()
  }

  private confirm(): void {
    // Rows that were dragged back to zero are left out, so listeners get just the fragments that
    // will be spent.
    const chosen = Object.entries(this._debris).filter(([, count]) => count > 0)
    MsgMgr.emit('GUBAODEBRISCHOOSEFINISH', Object.fromEntries(chosen))
    this.hide()
  }
}
