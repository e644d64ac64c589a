import { clone, type Node } from '#engine'
import type { RewardRow } from '#model/scene/rewards.ts'
import { breakIfDuplicate, fillDrawCell, popIn } from './drawCells.ts'

/** Lets the results of a treasure draw pop up on a node. */
export class GetCallGubaoTip {
  readonly #cells: readonly { cell: Node; row: RewardRow }[]

  /** A single result shows in `pattern` itself, several in copies of it in `holder`. */
  constructor(holder: Node, pattern: Node, rows: readonly RewardRow[]) {
    holder.active = rows.length > 1
    this.#cells = rows.map(row => ({ cell: holder.active ? holder.add(clone(pattern)) : pattern, row }))
    for (const { cell, row } of this.#cells) fillDrawCell(cell, row)
  }

  /** `done` runs once all cells stand, as the duplicates begin to break into their fragments. */
  play(done: () => void): void {
    const cells = this.#cells.map(({ cell }) => cell)
    popIn(cells, () => {
      for (const { cell, row } of this.#cells) breakIfDuplicate(cell, row)
      done()
    })
  }
}
