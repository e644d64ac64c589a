/*
 * Keeps one item of a side menu highlighted. The constructor draws every item and hooks its taps;
 * a tap on another item moves the highlight first and then reports that item through `changed`.
 */
import { Label, type Node } from '#engine'

const CHOSEN = { color: '#ffeccf', outline: '#b0630d' }
const OTHER = { color: '#ffffff', outline: '#00000080' }

/** The side menu of the store window. */
export class StoreToggleMgr {
  readonly content: Node
  /** The chosen item. */
  chooseTogle: Node | undefined

  /**
   * `changed` isn't called for the item at `index`, only for later taps on another one.
   */
  constructor(menu: Node, changed: (item: Node) => void, index = 0) {
    this.content = menu.need('scrollView/view/content')
    this.chooseTogle = this.content.children[index]
    for (const item of this.content.children) {
      showItem(item, item === this.chooseTogle)
      item.on('touchend', () => {
        if (item === this.chooseTogle) return
        // Nothing is chosen yet if `index` had no child.
        if (this.chooseTogle) showItem(this.chooseTogle, false)
        this.chooseTogle = item
        showItem(item, true)
        changed(item)
      })
    }
  }
}

function showItem(item: Node, isChosen: boolean): void {
  const { color, outline } = isChosen ? CHOSEN : OTHER
  const label = item.need('nameLbl', Label)
  label.node.color = color
  label.outline = outline
  item.need('dianImg').active = item.need('selected').active = isChosen
}
