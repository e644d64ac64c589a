// The cells in which the results of a treasure draw appear.
import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RewardRow } from '#model/scene/rewards.ts'

/**
 * Seconds between the starts of two cells. A cell grows for 0.15, so the fourth starts just as the
 * first reaches its peak.
 */
const POP_INTERVAL = 0.05

/**
 * Even 0 fragments mark a duplicate, since only undefined means a new card.
 */
const isDuplicate = ([, , fragments]: RewardRow) => fragments !== undefined

/** Fills a cell, which stays unseen until `popIn`. */
export function fillDrawCell(cell: Node, row: RewardRow): void {
  const [id, count] = row
  const item = DBMgr.row('itemsDB', id)
  // An unknown item leaves the cell exactly as it was, former picture and handler included.
  if (!item) return
  const treasure = item.type === ItemTypeEnums.GUBAO ? DBMgr.data.GubaoDB[item.param[0] ?? 0] : undefined
  // Both start at 0 because `popIn` tweens them up from there.
  cell.scale = cell.opacity = 0
  cell.need('', Sprite).src = `ui/public#quality0${item.quality}`
  cell.need('icon', Sprite).src = `icon/${item.icon}`
  cell.need('name', Label).text = item.name
  cell.need('wz_soushen_xin').active = treasure !== undefined && !isDuplicate(row)
  cell.need('icon_yxlb_yxsp').active = item.type === ItemTypeEnums.GUBAODEBRIS
  cell.need('bq_gubao_bei').active = treasure !== undefined
  cell.need('bq_gubao_bei', Sprite).src = `ui/GuBao#bq_gubao_${treasure?.type === TreasureKind.SUPREME ? 'zhu' : 'bei'}`
  cell.need('bq_gubao_te').active = treasure?.type === TreasureKind.SPECIAL
  cell.need('num').active = !treasure
  cell.need('num', Label).text = Tool.formatNum(count)
  // A cell may be filled again; without this, handlers of earlier rows would pile up.
  cell.off('touchend')
  // A duplicate's tip tells of the fragments it turns into, not of the card.
  cell.on('touchend', () => TipMgr.itemTip(treasure && isDuplicate(row) ? treasure.debrisId : id))

  // Cleared before the early return, or an item without an effect would keep the previous gleam.
  cell.need('gleam').clear()
  if (!item.effectPlay) return
  const gleam = item.effectPlay === 'animation' ? 'uiEft_pinzhikuang' : 'uiEft_jianglitubiao'
  cell.need('gleam').add(SktBase.create(`effect/${gleam}`, true, item.effectPlay, false))
}

/** The cells appear one after the other; `done` runs when the last one stands. */
export function popIn(cells: readonly Node[], done: () => void): void {
  // With no cells there is no last tween to call `done`.
  if (!cells.length) done()
  for (const [index, cell] of cells.entries()) {
    cell.active = true
    // Ten cells: the last waits 9 × 0.05 = 0.45 seconds, then takes 0.25, so `done` runs after
    // about 0.7.
    tween(cell)
      .delay(index * POP_INTERVAL)
      .to(0.15, { scale: 1.2, opacity: 255 })
      .to(0.1, { scale: 1 })
      .call(() => index === cells.length - 1 && done())
      .start()
  }
}

/** A card that the player had already flips and breaks into its fragments. */
export function breakIfDuplicate(cell: Node, [id, , fragments]: RewardRow): void {
  if (fragments === undefined) return
  const burst = cell.need('uiEft_suipian', Skeleton)
  // Written ahead of time: `fillDrawCell` hid this label for a treasure, and the event below
  // reveals it.
  cell.need('num', Label).text = `${fragments}`
  // The face changes on the animation's own event, so card marks give way to fragment marks in
  // mid-burst.
  burst.setEventListener((_track, event) => {
    if (event.data.name !== 'chufa1') return
    cell.need('name', Label).text = DBMgr.data.itemsDB[DBMgr.itemToDebrisItemId(id)]?.name ?? ''
    cell.need('num').active = cell.need('icon_yxlb_yxsp').active = true
    cell.need('bq_gubao_bei').active = cell.need('bq_gubao_te').active = false
  })
  // The flip takes 0.225 seconds, and only then does the burst start that fires the event.
  tween(cell)
    .to(0.165, { scaleX: 0.2 })
    .to(0.06, { scaleX: 1 })
    .call(() => burst.setAnimation(0, 'uiEft_suipian', false))
    .start()
}
