import type { Node } from '#engine'
import { fillRows } from './fillRows.ts'

/** Gives a row its listeners, once. `record` answers what the row shows at the time of the call. */
type Bind<T> = (row: Node, record: () => T) => void

/** `fillRows` for rows that take taps: they are used again for other records, and bound only once. */
export class BoundRows<T> {
  readonly #holder: Node
  readonly #bind: Bind<T>
  readonly #records = new Map<Node, T>()

  constructor(holder: Node, bind: Bind<T>) {
    this.#holder = holder
    this.#bind = bind
    // the pattern is no record
    for (const row of holder.children) row.active = false
  }

  fill(records: readonly T[], draw: (row: Node, record: T) => void): void {
    fillRows(this.#holder, records, (row, record) => {
      const isNew = !this.#records.has(row)
      this.#records.set(row, record)
      if (isNew) this.#bind(row, () => this.#records.get(row) ?? record)
      draw(row, record)
    })
  }

  get shown(): [row: Node, record: T][] {
    return [...this.#records].filter(([row]) => row.active)
  }
}
