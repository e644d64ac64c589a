/*
 * Slides a drawer of herbs in and out and fills it with those of one element at a time. The
 * elements' display above moves along with it. A tap on a herb asks for its count at once, while a
 * long press opens its description first; in both cases the herb is remembered here, so that
 * askCount can be called later from outside.
 */
import { type Node, stopTweens, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { AlchemyMaterialsItem } from './AlchemyMaterialsItem.ts'
import { AlchemyModel } from './AlchemyModel.ts'
import { ELEMENTS } from './rules.ts'

const SLIDE_SECONDS = 0.2
/** Of the drawer with the herbs, and of the elements above it. */
const OPEN_Y = { drawer: -204, elements: -164 }
const CLOSED_Y = { drawer: -360, elements: -238.4 }

/** The drawer at the foot of the alchemy's room, from which the player adds herbs, sorted by element. */
export class HerbPicker {
  readonly #node: Node
  readonly #elements: Node
  #element = 0
  #chosen = 0

  constructor(node: Node, elements: Node) {
    this.#node = node
    this.#elements = elements
    node.need('mask').on('touchend', () => this.close())
    for (let element = 0; element < ELEMENTS; element++) {
      node.need(`dibu/btns/btn${element}`).on('touchend', () => {
        // Tapping the tab already on show does nothing; open calls #showElement directly and so
        // refreshes the first tab even if it was the last one used.
        if (element !== this.#element) this.#showElement(element)
      })
    }
  }

  open(): void {
    this.#node.active = true
    this.#slide(OPEN_Y)
    this.#showElement(0)
  }

  close(): void {
    // The node stays active until the slide has ended, as it would otherwise vanish at once. A
    // drawer that is already inactive is left alone.
    if (this.#node.active) this.#slide(CLOSED_Y, () => (this.#node.active = false))
  }

  /** Asks how many of the chosen herb to add. */
  askCount(): void {
    UIMgr.dispatch(UIEnums.MATERIALADDTIP, 'MATERIALADDTIP', {
      elementValueList: AlchemyModel.getElementSumValue(),
      curSelectId: this.#chosen,
    })
  }

  #showElement(element: number): void {
    this.#element = element
    const drawer = this.#node.need('dibu')
    drawer.need('btns/selected').x = drawer.need(`btns/btn${element}`).x
    // Herbs lying in any place are left out, the recipe's own included, so a herb can't be picked
    // for a second place.
    const herbs = AlchemyModel.getSelectListByType(element)
    drawer.need('empty').active = herbs.length === 0
    fillRows(drawer.need('itemsNode'), herbs, (row, herb) => {
      const cell = row.need('', AlchemyMaterialsItem)
      cell.updateView(herb)
      cell.onChoose = () => {
        this.#chosen = herb
        this.askCount()
      }
      cell.onRead = () => {
        // Remembered before the description opens, because choosing the herb there comes back
        // through AlchemyRoom to askCount, which reads it.
        this.#chosen = herb
        UIMgr.dispatch(UIEnums.MEADICINALMATERIALTIP, 'MEADICINALMATERIALTIP', { id: herb, showBtn: true })
      }
    })
  }

  #slide(to: typeof OPEN_Y, done: () => void = () => {}): void {
    const drawer = this.#node.need('dibu')
    // Opening during a closing slide must stop the old tween: its final call would otherwise
    // switch off the drawer that has just been opened.
    for (const node of [drawer, this.#elements]) stopTweens(node)
    tween(this.#elements).to(SLIDE_SECONDS, { y: to.elements }).start()
    tween(drawer).to(SLIDE_SECONDS, { y: to.drawer }).call(done).start()
  }
}
