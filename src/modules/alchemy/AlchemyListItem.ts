/*
 * Draws one recipe in the list of AlchemyList and reports a tap on it by event, with its position
 * instead of the recipe. The list answers by setting the selected mark on its cells.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { AlchemyList } from './AlchemyList.ts'
import { productOf, type Recipe } from './rules.ts'

declare module '#types' {
  interface Events {
    /** A recipe of the list was tapped. */
    ALCHEMYLISTITEMHANDLE: [index: number]
  }
}

/**
 * The state is a snapshot taken when the list was built or refreshed, and does not follow the
 * player's stock.
 */
export type ListedRecipe = Recipe & { state: number }

const { canRefine, canUnlock, notEnough } = GameEnum.AlchemyListStateEnum
/**
 * The state lock has no entry here, so a locked recipe is told apart by showing no mark.
 */
const MARKS = { state1: canRefine, state2: canUnlock, state3: notEnough }

export class AlchemyListItem extends Component implements ListCell<ListedRecipe> {
  index = 0

  override onLoad(): void {
    // Reads the index at the time of the tap, so a cell that was given another row reports the new
    // one.
    this.node.on('touchend', () => MsgMgr.emit('ALCHEMYLISTITEMHANDLE', this.index), this)
  }

  showItem(recipe: ListedRecipe, index: number): void {
    this.index = index
    const cell = ItemView.in(this.need('itemIcon'))
    cell.showtip = false
    cell.id = productOf(recipe).item
    this.need('name', Label).text = cell.base?.name ?? ''
    this.selected = index === AlchemyList.selectedIndex
    for (const [mark, state] of Object.entries(MARKS)) this.need(mark).active = recipe.state === state
  }

  set selected(selected: boolean) {
    this.need('selected').active = selected
  }
}
