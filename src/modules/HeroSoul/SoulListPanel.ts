/*
 * Slides a filtered and sorted list of souls in and out. The panel owns the filter record; rebuild
 * enters the hero in it, clears the chosen soul and fills the list with the matching ids. List
 * work is skipped while the panel is away, so slide(true) has to come before rebuild.
 */
import { Component, stopTweens, tween } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Global } from '#src/Global.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { FilterFrame, showFilterButton, showSortButton } from './listControls.ts'
import { newFilter } from './lists.ts'
import { SoulModel } from './SoulModel.ts'

const SLIDE = { seconds: 0.3, awayX: -1280 }
const LONG_SCREEN = { x: -245, width: 563, listWidth: 552, buttonWidths: [157, 186, 186] }

/** The souls for one slot, on the left of the hero's soul window. Its sort and filters last as long as it does. */
export class SoulListPanel extends Component {
  readonly record = newFilter({ isUseHero: true, isShowUseChose: true })
  private readonly list = this.need('scrollView', UIScrollView<number>)
  /**
   * The place that slide moves the panel to. widenOnLongScreens changes it, so that belongs before
   * the first slide.
   */
  #restingX = this.node.x
  #isShown = false

  widenOnLongScreens(): void {
    if (!Global.isLong) return
    const { node, list } = this
    this.#restingX = LONG_SCREEN.x - edgeShift()
    // Needs the old width, so it has to run before the next line. The button moves by half the
    // gain: from 500 to 563 that is 31.5.
    this.need('btn_back').x += (LONG_SCREEN.width - node.width) / 2
    node.width = LONG_SCREEN.width
    for (const part of [list.node, list.need('view'), list.content]) part.width = LONG_SCREEN.listWidth
    for (const [k, button] of this.need('btns').children.entries()) button.width = LONG_SCREEN.buttonWidths[k] ?? 0
  }

  slide(shows: boolean): void {
    // A repeated call must not restart a slide that is under way or done.
    if (shows === this.#isShown) return
    const { node } = this
    this.#isShown = shows
    // Without this, an unfinished slide out could still switch the panel off after it was called
    // back.
    stopTweens(node)
    const move = tween(node)
    if (shows) {
      Object.assign(node, { active: true, opacity: 0, x: SLIDE.awayX })
      move.to(SLIDE.seconds, { x: this.#restingX, opacity: 255 }, 'sineOut')
    } else move.to(SLIDE.seconds, { x: SLIDE.awayX }).call(() => Object.assign(node, { active: false }))
    move.start()
  }

  /** Lists what the hero doesn't wear himself. */
  rebuild(hero: number): void {
    const { record } = this
    // The buttons follow the record even while the panel is away; the rest waits until it is
    // shown.
    this.#showButtons()
    if (!this.#isShown) return
    record.roleId = hero
    // The soul chosen before may be missing from the new list.
    SoulModel.heroSoulChooseId = 0
    const ids = SoulModel.filter(record)
    SoulModel.sort(ids, record.sort, record.reverse)
    this.list.setDataList(ids)
    this.need('empty').active = !ids.length
  }

  refreshCells(): void {
    if (this.#isShown) this.list.flush()
  }

  #showButtons(): void {
    const { suite, initAttrNum, subAttrList, mainAttr } = this.record
    const frame = (isSet: unknown) => (isSet ? FilterFrame.SMALL : FilterFrame.CHOSEN)
    showSortButton(this.need('btns/btn_sort'), this.record)
    showFilterButton(this.need('btns/btn_base'), frame(suite.length || initAttrNum.length))
    showFilterButton(this.need('btns/btn_attr'), frame(subAttrList.length || mainAttr))
  }
}
