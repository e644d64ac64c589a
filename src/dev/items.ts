/*
 * Lays out one item cell per row of a table, so that kinds and states can be compared side by
 * side. A row pairs an item's id with an optional change; on start the sheet creates the cell,
 * adds it to `cells`, and only then applies the change.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component } from '#engine'
import { UserModel } from '#model/UserModel.ts'

/** One of each kind, then the same item in every state that a holder may give it. */
const cells: readonly [id: number, state?: (cell: ItemView) => void][] = [
  [3, cell => (cell.num = 123_456)],
  [4, cell => (cell.num = 123_456)],
  [5, cell => (cell.num = 2)],
  [11105],
  [11104, cell => (cell.lv = 12)],
  [12501],
  [15001],
  [91001],
  [91003],
  [31001, cell => (cell.num = 30)],
  [32103, cell => (cell.num = 80)],
  [33003],
  [7023, cell => (cell.num = 5)],
  [7015],
  [260141],
  [260255, cell => (cell.realId = 1)],
  ...states(
    cell => (cell.forceShowNum = 0),
    cell => (cell.selected = true),
    cell => (cell.red = true),
    cell => (cell.canGetEffect = true),
    cell => (cell.geted = true),
    cell => (cell.unlock = true),
    cell => (cell.rewarded = true),
    cell => (cell.first = true),
    cell => (cell.isMarkup = true),
    cell => (cell.showTag = 1988),
    cell => (cell.showSpecialTag = true),
    cell => (cell.changeGray = true),
    cell => cell.setStars(true, 4),
    cell => cell.setStars(true, 8),
    cell => Object.assign(cell, { lock: true, lock2: true }),
    cell => (cell.useHeroId = 1002),
    cell => cell.showName('#ffd161'),
    cell => cell.transformDebrisEff(),
  ),
]

/**
 * A function declaration, because the table above calls it while the module loads; a constant
 * defined down here would not be ready by then.
 */
function states(...all: ((cell: ItemView) => void)[]): [number, (cell: ItemView) => void][] {
  return all.map(state => [20, state])
}

/** Fills the sheet "prefab/dev/Items". */
export class ItemSheet extends Component {
  override start(): void {
    // Stored under 1 before the loop, as the table's row for 260255 gives its cell the `realId` 1.
    const soul = { id: 1, itemId: 260255, lv: 9, useHeroId: 1001, initAttrNum: 3, lock: true }
    Object.assign(UserModel.instance.soulMap, { 1: soul })
    for (const [id, state = () => {}] of cells) state(this.#add(id))
  }

  #add(id: number): ItemView {
    const cell = ItemView.create()
    cell.id = id
    return this.need('cells').add(cell)
  }
}
