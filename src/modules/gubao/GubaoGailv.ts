/*
 * Lists what a draw can give, in groups with their percentages. The figures are worked out once at
 * the start from the draw table, and GroupGrid builds titles and cells from them. Closing is
 * possible only after the grid has reported that it is done. From then on scrolling merely fades
 * nodes in and out.
 */
import { intersects, Label, type Node, Sprite } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type GridShape, GroupGrid } from './GroupGrid.ts'
import { showName } from './parts.ts'
import { GUARANTEED_POOL } from './rules.ts'

const SHAPE: GridShape = { top: 0, itemLeft: -3, itemTop: 14, itemBottom: 0, spacingX: -1, spacingY: 15, groupGap: 15 }
/** Language ids by `itemsType`, from 1 on. */
const TITLES = [1287, 1286, 1285, 1207, 1206] as const
/** "碎片", which the fragment mark says already. */
const FRAGMENT_SUFFIX_LENGTH = 2

const weightOf = (rows: readonly Row<'GubaoCallDB'>[]) => rows.reduce((sum, { weight }) => sum + weight, 0)

/** The groups of the usual pool, each with its share in percent and its items, the best first. */
function rateGroups() {
  // Rows of the guaranteed pool are left out of both the groups and the total weight, so the
  // percentages describe the remaining rows alone.
  const pool = Object.values(DBMgr.data.GubaoCallDB).filter(({ type }) => type !== GUARANTEED_POOL)
  const kinds = [...new Set(pool.map(({ itemsType }) => itemsType))].sort((one, other) => one - other)
  return kinds.map(kind => {
    const rows = pool.filter(({ itemsType }) => itemsType === kind)
    // An id without an item row yields an empty list, which flatMap drops. The set keeps an item
    // row from showing twice when several draw rows lead to it.
    const items = new Set(rows.flatMap(({ items }) => DBMgr.row('itemsDB', items[0]?.[0] ?? 0) ?? []))
    // A weight of 1 out of 3 gives 33.33. Number() removes trailing zeros, so 12.50 shows as 12.5.
    // Because each group is rounded by itself, three equal groups add up to 99.99.
    const percent = Number(((100 * weightOf(rows)) / weightOf(pool)).toFixed(2))
    return { kind, percent, items: [...items].sort((one, other) => other.quality - one.quality) }
  })
}

/** What the treasure draw can give, and how often. */
export class GubaoGailv extends UIBase {
  private readonly list = this.need('srollView')
  private readonly content = this.list.need('view/content')
  private readonly grid = new GroupGrid(this, this.content, SHAPE)
  private isCreateEnd = false

  override init(): void {
    this.popup = Entrance.ZOOM
    // Both ways out do nothing until the grid is complete, so the window isn't hidden while cells
    // are still being made.
    for (const path of ['dk_common_menhei80', 'panel/pulic_btn_close'])
      this.tap(path, () => this.isCreateEnd && this.hide())
    this.list.on('scrolling', () => {
      for (const node of this.content.children) this.cull(node)
    })
  }

  override start(): void {
    const groups = rateGroups()
    this.grid.build(
      groups.map(({ items }) => items),
      {
        title: (node, index) => {
          const { kind = 0, percent } = groups[index] ?? {}
          node.need('lab', Label).text = `${this.getTitleName(kind)}（${percent}%）`
        },
        cell: (node, item) => this.showCell(node, item),
        done: () => {
          this.isCreateEnd = true
        },
      },
    )
  }

  private getTitleName(itemsType: number): string {
    // Type 1 reads the first entry, 1287. A type outside 1 to 5 falls back to 1206, the title of
    // type 5.
    return DBMgr.getLang(TITLES[itemsType - 1] ?? 1206)
  }

  private showCell(cell: Node, item: Row<'itemsDB'>): void {
    const isFragment = item.type === ItemTypeEnums.GUBAODEBRIS
    const name = isFragment ? item.name.slice(0, -FRAGMENT_SUFFIX_LENGTH) : item.name
    cell.need('frame', Sprite).src = `ui/public#quality0${item.quality}`
    cell.need('icon', Sprite).src = `icon/${item.icon}`
    cell.need('icon_yxlb_yxsp').active = isFragment
    // A copy carries the shortened name; writing it to the item would change the shared table row.
    showName(cell.need('lab'), { ...item, name }, SceneModel.qualityColorBaidi)
    this.tap(cell, () => TipMgr.itemTip(item.id))
    // No scroll event has come yet for a new cell, so its first visibility is settled here.
    this.cull(cell)
  }

  /** What is out of sight isn't drawn. */
  private cull(node: Node): void {
    const { x, y, width, height } = node.bounds
    // Bounds are relative to the content, which moves as the list scrolls. Adding its position
    // turns them into the view's coordinates: y -350 in content at 300 becomes -50.
    const inView = { x: x + this.content.x, y: y + this.content.y, width, height }
    node.opacity = intersects(inView, this.list.need('view').box) ? 255 : 0
  }
}
