/*
 * Pairs a page with its list cells through one shared `Selection`. A tapped cell writes its index
 * there and emits the selection's event; the page hears it, redraws the cells and fills the right
 * side with the entry at that index. Page and cells must therefore use the same object, or the tap
 * would never reach the details.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { HuiJuanModel } from './HuiJuanModel.ts'
import { ScrollPage } from './ScrollPage.ts'

const UNKNOWN_NAME = '? ? ?'

/** What a page and its cells share: the page's class, which keeps the selection for both. */
interface Selection {
  /**
   * An index into `entriesOf(kind)`, not a `paintId`; it holds only as long as list and details
   * use the same order.
   */
  selectIndex: number
  readonly kind: number
  readonly event: 'HUIJUANSHENBINGHANDLE' | 'HUIJUANMONSTERHANDLE'
}

/** Base of the pages with cells on the left and the selected entry on the right: weapons and monsters. */
export abstract class Catalogue extends ScrollPage {
  protected abstract readonly selection: Selection
  private readonly list = this.need('scrollView', UIScrollView)

  /** Draws what the kinds of entries show in their own ways. */
  protected abstract showDetail(entry: PaintingRow, isUnlocked: boolean): void

  override init(): void {
    super.init()
    const entries = HuiJuanModel.entriesOf(this.selection.kind)
    const unlocked = entries.filter(({ paintId }) => HuiJuanModel.isUnlockPainting(paintId))
    // Reset before the list gets its data, because the cells compare their index with it while
    // drawing.
    this.selection.selectIndex = 0
    this.hear(this.selection.event, this.itemHandle)
    this.need('count', Label).text = `${unlocked.length}/${entries.length}`
    this.list.setDataList(entries)
    this.updateRightView()
  }

  itemHandle(): void {
    this.list.flush()
    this.updateRightView()
  }

  updateRightView(): void {
    const entry = HuiJuanModel.entriesOf(this.selection.kind)[this.selection.selectIndex]
    // A kind without entries has nothing at index 0, so the right side is left as it was.
    if (!entry) return
    const isUnlocked = HuiJuanModel.isUnlockPainting(entry.paintId)
    this.need('name', Label).text = isUnlocked ? entry.paintTitle : UNKNOWN_NAME
    this.need('text', Label).text = isUnlocked ? entry.paintText : ''
    this.need('locked').active = !isUnlocked
    this.showDetail(entry, isUnlocked)
  }
}

/** Base of their cells. */
export abstract class CatalogueCell extends Component implements ListCell<PaintingRow> {
  protected abstract readonly selection: Selection
  private readonly newMark = this.need('new')
  private paintId = 0
  private index = 0

  protected abstract showPicture(entry: PaintingRow, isUnlocked: boolean): void

  override onLoad(): void {
    this.node.on('click', this.itemHandler, this)
  }

  showItem(entry: PaintingRow, index: number): void {
    const isUnlocked = HuiJuanModel.isUnlockPainting(entry.paintId)
    this.paintId = entry.paintId
    this.index = index
    this.need('lock').active = !isUnlocked
    this.need('select').active = index === this.selection.selectIndex
    // The mark's `active` also serves as state: `itemHandler` reads it to decide whether the entry
    // must be saved as viewed.
    this.newMark.active = HuiJuanModel.isNew(entry.paintId)
    this.showPicture(entry, isUnlocked)
  }

  itemHandler(): void {
    // A second tap on the selected cell changes nothing and emits nothing.
    if (this.index === this.selection.selectIndex) return
    this.selection.selectIndex = this.index
    if (this.newMark.active) HuiJuanModel.saveCheckPainting(this.paintId)
    // Comes last, since the page redraws the cells in answer: the new index and the viewed entry
    // must already be stored for the frame to move and the mark to go out.
    MsgMgr.emit(this.selection.event)
  }
}
