/*
 * Draws a menu of two levels from names and two chosen indexes, and reports touches on the lower
 * level. It keeps no selection of its own: a touch only hands the group's index to the callback,
 * and the marks move when `show` is called again with new numbers.
 */
import { Label, type Node } from '#engine'
import { BoundRows } from '#utils/BoundRows.ts'

const COLORS = { chosen: '#583c29', main: '#ffffff', sub: '#d0cddc' }

interface Group {
  name: string
  index: number
}

/** The menu of the auction's window: its main entries, and below the chosen one the groups of its lots. */
export class AuctionMenu {
  readonly #entries: readonly Node[]
  readonly #groups: readonly BoundRows<Group>[]

  constructor(menu: Node, onGroup: (index: number) => void) {
    this.#entries = menu.children
    // The handler asks for the group at the moment of the touch, not when it is bound, so it
    // reports what the row stands for by then.
    const bind = (row: Node, group: () => Group) => void row.on('touchend', () => onGroup(group().index))
    this.#groups = menu.children.map(entry => new BoundRows<Group>(entry.need('subGroup'), bind))
  }

  show(names: readonly string[], groupNames: readonly string[][], main: number, sub: number): void {
    for (const [index, entry] of this.#entries.entries()) {
      const isChosen = index === main
      const groups = (groupNames[index] ?? []).map((name, group) => ({ name, index: group }))
      const head = entry.need('mainGroup')
      // A chosen entry is marked itself only when it has no groups; otherwise the mark belongs to
      // the group whose index equals `sub`.
      const isMarked = isChosen && !groups.length
      head.need('nameLbl', Label).text = names[index] ?? ''
      head.need('nameLbl').color = isMarked ? COLORS.chosen : COLORS.main
      head.need('checkmark').active = isMarked
      head.need('arrow').active = groups.length > 0
      head.need('arrow').scaleY = isChosen ? -1 : 1
      const list = entry.need('subGroup')
      list.active = isChosen && groups.length > 0
      // Groups of a closed entry aren't filled; that waits until the entry is chosen.
      if (list.active)
        this.#groups[index]?.fill(groups, (row, group) => showGroup(row, group.name, group.index === sub))
    }
  }
}

function showGroup(row: Node, name: string, isChosen: boolean): void {
  row.need('nameLbl', Label).text = name
  row.need('nameLbl').color = isChosen ? COLORS.chosen : COLORS.sub
  row.need('checkmark').active = isChosen
}
