/*
 * Lists the talents in one row per quality, with a heading and a cell for each talent. `start`
 * fills the rows from `creaturTalentMap`, and a quality without talents keeps its heading above an
 * empty row.
 */
import { Label, type Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { fillRows } from '#utils/fillRows.ts'
import { CreaturTalentItem } from './CreaturTalentItem.ts'

/**
 * Also the order of the rows from first to last. Quality 5 takes its title from text 2373 + 5 =
 * 2378.
 */
const QUALITIES = [5, 4, 3, 2]
/** A quality's title is this text's id plus the quality. */
const TITLES = 2373

/** Every talent that there is, by quality. */
export class CreaturTalentAtlas extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    fillRows(this.need('scrollView/view/content'), QUALITIES, (row, quality) => {
      row.need('heading/lb', Label).text = DBMgr.getLang(TITLES + quality)
      this.updateItemView(row, DBMgr.creaturTalentMap[quality] ?? [])
    })
  }

  updateItemView(row: Node, talents: readonly Row<'CreatursTalentDB'>[]): void {
    fillRows(row.need('talents'), talents, (cell, talent) => {
      // `false` silences the item's own tap handler; otherwise it would open the tip as well as
      // the tap set below.
      cell.need('', CreaturTalentItem).showHandler(talent, false)
      cell.need('nameLbl', Label).text = talent.talentName
      this.tap(cell, () => this.on_item_tap(cell, talent.id))
    })
  }

  on_item_tap(cell: Node, talentId: number): void {
    TipMgr.showCreaturTalentTip(cell, talentId)
  }
}
