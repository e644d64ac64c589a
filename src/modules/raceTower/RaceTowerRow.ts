/*
 * Draws a pair of neighbouring floors in one row of the tower's list. Each child node takes the
 * floor at its own position, and its look follows from comparing the floor's id with the highest
 * cleared floor and the one to climb next.
 */
import { smallIconOf } from '#common/costs.ts'
import { Component, Label, type Node, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import type { Floor } from './rules.ts'

/** Two floors side by side; the last row may hold a single one. */
export interface FloorRow {
  floors: readonly Floor[]
  /** The floor to climb next. */
  current: number
}

export class RaceTowerRow extends Component implements ListCell<FloorRow> {
  private row: FloorRow | undefined

  override onLoad(): void {
    for (const [place, cell] of this.node.children.entries()) {
      cell
        .need('locked/prize')
        .on('touchend', () => TipMgr.itemTip(this.row?.floors[place]?.clearanceReward.at(-1)?.[0] ?? 0))
    }
  }

  showItem(row: FloorRow): void {
    this.row = row
    for (const [place, cell] of this.node.children.entries()) {
      const floor = row.floors[place]
      cell.active = floor !== undefined
      if (floor) showFloor(cell, floor, place, row.current)
    }
  }
}

function showFloor(cell: Node, { id, pagodaId, layer, clearanceReward }: Floor, place: number, current: number): void {
  const isCleared = id <= RaceTowerModel.getMaxStorey(pagodaId)
  // With floor 4 cleared and 5 next, 4 shows as cleared, 5 gets the marker and 6 is locked. At the
  // top of a cleared tower the next floor is also the highest cleared one, so no marker appears.
  const isLocked = id > current
  const [item = 0, count = 0] = clearanceReward.at(-1) ?? []
  const picture = DBMgr.data.RacePagodaDB[pagodaId]?.sceneImage[place]
  cell.need('tower', Sprite).src = `others/${picture}${isLocked ? '-1' : ''}`
  cell.need('layer/lb', Label).text = DBMgr.getLang(1580 /* 第…层 */, layer)
  cell.need('cleared').active = isCleared
  cell.need('marker').active = id === current && !isCleared
  cell.need('locked').active = isLocked
  // The prize sits inside the locked node, so an open floor needs no prize drawn.
  if (!isLocked) return
  cell.need('locked/prize/icon', Sprite).src = smallIconOf(item)
  cell.need('locked/prize/num', Label).text = count
}
