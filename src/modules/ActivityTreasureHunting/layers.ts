import { ItemView } from '#common/ItemView.ts'
import { Label, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Layer, layerPlace } from './rules.ts'

/** The layer before the current one, that one, and the next. */
export function showLayers(strip: Node, layers: readonly Layer[], layerId: number): void {
  const current = layerPlace(layers, layerId)
  for (const [index, cell] of strip.children.entries()) {
    const layer = layers[current - 1 + index]
    cell.active = layer !== undefined
    if (layer) showLayer(cell, layer, layerId)
  }
}

/** The main prize of a layer. A tap on it is the cell's. */
export function showLayer(cell: Node, { storey, reward }: Layer, layerId?: number): void {
  const [item = 0, count = 0] = reward[0] ?? []
  const view = ItemView.in(cell.need('item'))
  Object.assign(view, { id: item, num: count, showtip: false, geted: layerId !== undefined && storey < layerId })
  cell.need('lab_1', Label).text = DBMgr.getLang(1580 /* 第…层 */, storey)
}
