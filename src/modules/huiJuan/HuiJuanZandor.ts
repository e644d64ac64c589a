/*
 * Shows the chapters of the story as tabs, and beside them the text and scenes of the selected
 * one. All rows come from one list: those with `tabView` 1 make the tabs, and the `chapter` number
 * ties scenes to them. A tap on a tab changes `selected` and redraws both sides; playing an
 * unlocked scene records it and redraws the marks.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { Label, type Node, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { HuiJuanModel } from './HuiJuanModel.ts'
import { ScrollPage } from './ScrollPage.ts'

const TAB_COLORS = { selected: '#885f2f', other: '#56505d', placeholder: '#88848d' }
const ENTRY_COLORS = { unlocked: '#1D88AB', locked: '#777777' }

/** The page of the story, whose scenes can be played again chapter by chapter. */
export class HuiJuanZandor extends ScrollPage {
  private readonly entries = HuiJuanModel.entriesOf(GameEnum.huiJuanEnum.zandorStory)
  /**
   * Built from `entries`, so it has to stay below that field: initializers run from the top down.
   */
  private readonly chapters = this.entries.filter(({ tabView }) => tabView === 1)
  private readonly tabs = this.need('tabs/view/content')
  private selected = 0

  override init(): void {
    super.init()
    this.initTab()
    this.updateRightView()
  }

  initTab(): void {
    this.updateTab()
    // The rows exist only after `updateTab`. The handler holds just the index, which stays right
    // because `chapters` does not change, so later calls of `updateTab` need not bind again.
    for (const [index, tab] of this.tabs.children.entries()) tab.on('click', () => this.on_item_tap(index))
  }

  updateTab(): void {
    fillRows(this.tabs, this.chapters, (tab, chapter, index) => this.updateItem(tab, chapter, index))
  }

  updateItem(tab: Node, { paintIndex, chapterTitle, chapter }: PaintingRow, index: number): void {
    const isSelected = index === this.selected
    const label = tab.need('lb', Label)
    label.text = paintIndex ? chapterTitle : DBMgr.getLang(1502 /* 敬请期待 */)
    label.node.color = TAB_COLORS[paintIndex ? (isSelected ? 'selected' : 'other') : 'placeholder']
    tab.need('frame', Sprite).src = `ui/huijuan#dk_huijuan_tiaomu${paintIndex ? '' : 'zhihui'}`
    tab.need('frame').active = !isSelected
    tab.need('select').active = isSelected
    // One new entry anywhere in the chapter is enough for the red dot.
    tab.need('red').active = this.entriesIn(chapter).some(({ paintId }) => HuiJuanModel.isNew(paintId))
  }

  on_item_tap(index: number): void {
    // Neither the open tab nor a chapter that is still only announced can be selected.
    if (index === this.selected || !this.chapters[index]?.paintIndex) return
    this.selected = index
    this.updateTab()
    this.updateRightView()
  }

  updateRightView(): void {
    const chapter = this.chapters[this.selected]
    this.need('heading', Label).text = chapter?.chapterTitle ?? ''
    this.need('summary', Label).text = chapter?.paintText ?? ''
    this.updateRightList()
  }

  updateRightList(): void {
    // The row that makes the tab has the same `chapter` number, so it is listed here along with
    // the others.
    const entries = this.entriesIn(this.chapters[this.selected]?.chapter)
    fillRows(this.need('entries/view/content'), entries, (row, entry) => this.chapterItem(row, entry))
  }

  chapterItem(row: Node, entry: PaintingRow): void {
    const isUnlocked = HuiJuanModel.isUnlockPainting(entry.paintId)
    const [label, play] = [row.need('lb', Label), row.need('btnPlay')]
    label.text = isUnlocked ? entry.paintTitle : DBMgr.getLang(1271 /* 暂未开放 */)
    label.node.color = ENTRY_COLORS[isUnlocked ? 'unlocked' : 'locked']
    row.need('lock').active = !isUnlocked
    row.need('new').active = HuiJuanModel.isNew(entry.paintId)
    play.active = isUnlocked
    // `updateRightList` fills the same rows again for another chapter. Without this a tap would
    // also play the entry that the row showed before.
    play.off('click')
    play.on('click', () => this.on_btnPlay_tap(entry))
  }

  on_btnPlay_tap({ paintId, paintIndex }: PaintingRow): void {
    PlotMgr.check(int(paintIndex), '', '', '', true)
    if (!HuiJuanModel.isUnlockPainting(paintId)) return
    // Comes before the redraw, since both the tabs and the list ask `isNew` again.
    HuiJuanModel.saveCheckPainting(paintId)
    this.updateTab()
    this.updateRightList()
  }

  private entriesIn(chapter: number | undefined): PaintingRow[] {
    return this.entries.filter(entry => entry.chapter === chapter)
  }
}
