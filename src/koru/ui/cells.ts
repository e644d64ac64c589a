import type { Component, Node } from '#engine'

/**
 * What the lists ask of a cell: any component of it may draw one record. Cells are reused without being told, so
 * `showItem` sets everything that the cell shows.
 */
export interface ListCell<T = unknown> {
  showItem(data: T, index: number): void
}

/** Has a cell draw a record. */
export function showItem(cell: Node, data: unknown, index: number): void {
  for (const component of cell.components) if (draws(component)) component.showItem(data, index)
}

function draws(component: Component): component is Component & ListCell {
  return 'showItem' in component && typeof component.showItem === 'function'
}
